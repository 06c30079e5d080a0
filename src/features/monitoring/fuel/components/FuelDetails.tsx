import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useIsMarsolvUser } from '@/core/access/users';
import { useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useToday } from '@/ui/dates/useToday';
import { useReloadOnChange } from '../hooks/useReloadOnChange';
import { getFuelInfo, setTiming } from '../state/fuel';
import { getCurrentPeriod } from '../tankPeriod';
import { ControlPanel } from './ControlPanel';
import { DateControlBar } from './DateControlBar';
import { FuelStatus } from './FuelStatus';
import { FuelStatusTabs } from './FuelStatusTabs';
import { TankPage } from './TankPage';

export function FuelDetails({ vehicleId }: { vehicleId: string }) {
  const dispatch = useDispatch();
  const isStaff = useIsMarsolvUser();
  const accountId = useVehicleValue('account_id', vehicleId);
  const timing = getCurrentPeriod(useStateAtPath('fuel.timing'), useToday());
  const loading = useStateAtPath('fuel.loading');
  const error = useStateAtPath('fuel.error');
  const [isIgnored, setIsIgnored] = useState(false);
  const [isVerified, setIsVerified] = useState(true);

  const request = { vehicleId, isIgnored, isVerified, accountId };
  const reloadData = () => dispatch(getFuelInfo(request));
  useReloadOnChange(timing, request, reloadData);

  return (
    <TankPage
      testID="fuel-tab"
      status={<FuelStatus vehicleId={vehicleId} reloadData={reloadData} />}
      {...{ loading, error, reloadData }}
    >
      <DateControlBar timing={timing} onValueChange={(period) => dispatch(setTiming(period))} />
      {isStaff && <ControlPanel {...{ isIgnored, setIsIgnored, isVerified, setIsVerified }} />}
      <FuelStatusTabs />
    </TankPage>
  );
}
