/*
 * Fills the common alert body with the facts of one alert log. describeRow supplies the title and
 * the facts, with labels that are translated here before they reach the grid. Camera alerts get a
 * section of their own above the facts, and the address comes last if there is one.
 */
import { capitalizeFirstChar } from '@/core/format/text';
import type { AlertLog } from '@/core/records/alert';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { typeOf } from '@/features/monitoring/alerts/details/alertRecord';
import { describeRow } from '@/features/monitoring/alerts/details/describeRow';
import { returnIsVTAlert } from '@/features/monitoring/alerts/returnIsVTAlert';
import { useTranslation } from '@/i18n';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { AlertBody } from './AlertBody';
import { AlertIcon } from './AlertIcon';
import { CameraFacts } from './CameraFacts';
import { FactGrid } from './FactGrid';

/** The body of an alert that was opened from the alerts list. */
export function AlertContextualInfo({ data }: { data: AlertLog }) {
  const { t, dateWords } = useTranslation();
  // An empty name is replaced as well, not just a missing one.
  const accountName = useOwnAccountValue('display_name') || '--';
  const { energy } = useVehicleFuel({ vehicleId: data.vehicle_id, specId: data.spec_id });
  const { title, facts } = describeRow(data, energy === 'electricity', dateWords);
  // Translated first and capitalised after, because the key has to reach t unchanged.
  const toLabel = (key: string) => capitalizeFirstChar(t(key));
  // A missing timestamp becomes an empty text, which AlertBody leaves out, rather than the word
  // "undefined".
  return (
    <AlertBody
      title={title}
      time={String(data.timestamp ?? '')}
      vehicle={{ accountName, plate: data.plate, icon: <AlertIcon data={data} /> }}
    >
      {returnIsVTAlert(typeOf(data)) && <CameraFacts data={data} />}
      <FactGrid facts={facts.map((fact) => ({ ...fact, label: toLabel(fact.label) }))} />
      {data.address ? <LabeledInfo label={toLabel('location')} value={data.address} /> : null}
    </AlertBody>
  );
}
