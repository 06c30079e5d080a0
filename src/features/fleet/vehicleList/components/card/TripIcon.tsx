/*
 * Draws a route between two pins, coloured by whether the vehicle has an ongoing trip, as the
 * anchor of a popover that says the same in words. The vehicle's trip picks one of two constant
 * looks, which supplies the text and both colours together.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useVehicleValue } from '@/core/store/selectors';
import { Popover } from '@/ui/controls/Popover';
import { Typography } from '@/ui/text/Typography';

/**
 * The route colour also fills the start pin, and only the goal pin uses the second colour.
 */
const ASSIGNED = { text: 'Assigned to a Trip', route: '#2185d0', goal: '#f27063' };
const UNASSIGNED = { text: 'Unassigned to a Trip', route: '#9e9e9e', goal: '#9e9e9e' };

/**
 * An open line, so it is stroked and not filled. The pins are closed shapes and rely on the
 * evenodd rule for their holes.
 */
const ROUTE = 'M7 10.5h4a2.6 2.6 0 0 1 0 5.2H6.5a3.2 3.2 0 0 0 0 6.4H15';
/** Each pin's dot is a hole in it. */
const START_PIN =
  'M4.5 10C2.5 7.6 1 6 1 4a3.5 3.5 0 0 1 7 0c0 2-1.5 3.6-3.5 6ZM3.2 4a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0Z';
const GOAL_PIN =
  'M19 23.5c-2.8-3.4-5-5.8-5-8.5a5 5 0 0 1 10 0c0 2.7-2.2 5.1-5 8.5ZM17 15a2 2 0 1 0 4 0a2 2 0 1 0-4 0Z';

/** Tells whether the vehicle is on a trip that somebody gave it. */
export function TripIcon({ vehicleId }: { vehicleId: string }) {
  const trip = useVehicleValue('manual_trip_status', vehicleId) || undefined;
  // Both parts are required: a trip with an id and the status on_going is assigned, while one with
  // another status, or without an id, is not.
  const { text, route, goal } = trip?.id && trip.status === 'on_going' ? ASSIGNED : UNASSIGNED;
  // The paths use a 24-unit box drawn at 18, a scale of 0.75, so the stroke of 1.5 comes out about
  // 1.1 wide.
  const icon = (
    <Svg width={18} height={18} viewBox="0 0 24 24">
      <Path d={ROUTE} fill="none" stroke={route} strokeWidth={1.5} strokeDasharray="2.5 1.5" />
      <Path d={START_PIN} fill={route} fillRule="evenodd" />
      <Path d={GOAL_PIN} fill={goal} fillRule="evenodd" />
    </Svg>
  );
  return (
    <Popover label={text} anchor={icon}>
      <Typography color="background" style={styles.text}>
        {text}
      </Typography>
    </Popover>
  );
}

const styles = StyleSheet.create({ text: { marginHorizontal: 4, marginVertical: 2 } });
