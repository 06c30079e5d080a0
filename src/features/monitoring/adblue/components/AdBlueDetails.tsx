import { useDispatch } from 'react-redux';
import { useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { DateControlBar } from '@/features/monitoring/fuel/components/DateControlBar';
import { TankPage } from '@/features/monitoring/fuel/components/TankPage';
import { useReloadOnChange } from '@/features/monitoring/fuel/hooks/useReloadOnChange';
import { getCurrentPeriod } from '@/features/monitoring/fuel/tankPeriod';
import { useToday } from '@/ui/dates/useToday';
import { getAdBlueInfo, setTiming } from '../state/adblue';
import { AdBlueChart } from './AdBlueChart';
import { AdBlueFillingList } from './AdBlueFillingList';
import { AdBlueStatus } from './AdBlueStatus';

export function AdBlueDetails({ vehicleId }: { vehicleId: string }) {
  const dispatch = useDispatch();
  const accountId = useVehicleValue('account_id', vehicleId);
  const timing = getCurrentPeriod(useStateAtPath('adblue.timing'), useToday());
  const loading = useStateAtPath('adblue.loading');
  const error = useStateAtPath('adblue.error');

  const request = { vehicleId, isIgnored: false, accountId };
  const reloadData = () => dispatch(getAdBlueInfo(request));
  useReloadOnChange(timing, request, reloadData);

  return (
    <TankPage
      testID="adblue-tab"
      status={<AdBlueStatus vehicleId={vehicleId} reloadData={reloadData} />}
      {...{ loading, error, reloadData }}
    >
      <DateControlBar timing={timing} onValueChange={(period) => dispatch(setTiming(period))} />
      <AdBlueChart />
      <AdBlueFillingList type="def_bhara" />
      <AdBlueFillingList type="def_chori" />
    </TankPage>
  );
}
