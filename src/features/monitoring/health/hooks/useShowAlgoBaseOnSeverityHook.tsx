/*
 * Turns the stored results of the vehicle in focus into card elements, in the order that
 * orderBySeverity gives.
 */
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { orderBySeverity } from '../algorithms';
import { AID } from '../components/cards/AID';
import { BAT } from '../components/cards/BAT';
import { DPF } from '../components/cards/DPF';
import { ECT } from '../components/cards/ECT';
import { Frp } from '../components/cards/Frp';

/**
 * Every key that orderBySeverity can give needs a card here.
 */
const CARDS = { aid: AID, ect: ECT, bat: BAT, frp: Frp, dpf: DPF };

/** The cards of the vehicle in focus, the worst finding first. */
export function useShowAlgoBaseOnSeverityHook() {
  const results = useCurrentVehicleField('health_algos') || undefined;
  const displayName = useCurrentVehicleField('account_name');
  return {
    componentArray: orderBySeverity(results).map((key) => {
      const Card = CARDS[key];
      // Keyed by algorithm, not by place, so a card keeps its state when a new result moves it.
      return <Card key={key} displayName={displayName} />;
    }),
  };
}
