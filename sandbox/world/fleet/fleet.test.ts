/** @jest-environment node */
import { initialGeofences } from '../geofences';
import { kmToHub } from '../hubs';
import { type Alert, alertsBetween, findAlert } from './alerts';
import { DAY, dayAt, HOUR, workdaysBefore } from './calendar';
import { HEALTH_CHECKS } from './data/healthChecks';
import { timelineOf } from './day';
import { faultsAt } from './faults';
import { tourOn } from './gauges';
import { reportAt, reportsBetween } from './reports';
import { kmBetween } from './roads';
import type { Segment } from './segments';
import { Sighting } from './sighting';
import { stateAt } from './states';
import { backFrom, timelineBetween } from './timeline';
import { isElectric, sumOf } from './totals';
import { recordOfSighting } from './vehicleRecord';
import { createVehicles, type Vehicle } from './vehicles';

/**
 * Seed 1. The tests share this list, so none of them may change a vehicle in it.
 */
const vehicles = createVehicles(1, 60);

/** Five weeks in which the clocks change, first in the USA, then in Europe. */
const FROM = Date.UTC(2027, 2, 1);
/**
 * Date.UTC counts months from zero, so the span runs from 1 March to 5 April 2027.
 */
const TO = FROM + 35 * DAY;

/**
 * Kilometres between the place where one segment ends and the place where the next begins, each
 * worked out from its own segment.
 */
const gapBetween = (one: Segment, next: Segment): number => {
  const [end, start] = [reportAt(one, one.end), reportAt(next, next.start)];
  return kmBetween([end.lat, end.lng], [start.lat, start.lng]);
};

test('a vehicle goes on from where it was, with what its gauges showed, over segments and days', () => {
  const breaks: string[] = [];
  for (const vehicle of vehicles) {
    let last: Segment | undefined;
    for (const segment of timelineBetween(vehicle, FROM, TO)) {
      const { before, after } = segment;
      // Day borders matter most here: gaugesBefore works out each morning afresh instead of
      // carrying over last night's values, so both ways must agree. The gauges may differ by
      // rounding only, the position by ten metres.
      const isWhole =
        segment.end > segment.start &&
        after.odometer >= before.odometer &&
        after.engineHours >= before.engineHours &&
        (!last ||
          (last.end === segment.start &&
            gapBetween(last, segment) < 0.01 &&
            Math.abs(before.odometer - last.after.odometer) < 1e-6 &&
            Math.abs(before.engineHours - last.after.engineHours) < 1e-6 &&
            Math.abs(before.fuel - last.after.fuel) < 1e-6 &&
            Math.abs(before.adblue - last.after.adblue) < 1e-6));
      if (!isWhole) breaks.push(`${vehicle.id} ${segment.activity} ${new Date(segment.start).toISOString()}`);
      last = segment;
    }
  }
  expect(breaks).toEqual([]);
});

test('a tour is over before the next day begins', () => {
  const late = vehicles.filter((vehicle) => {
    const days = Array.from({ length: 35 }, (_, day) => timelineOf(vehicle, dayAt(vehicle, FROM) + day));
    // A day with an empty timeline counts as late too, because its last activity is undefined.
    return days.some((timeline) => timeline.at(-1)?.activity !== 'parked');
  });
  expect(late.map(({ id }) => id)).toEqual([]);
});

/**
 * Activities that change the level without any work being done. Each enters the sum as after minus
 * before, so a loss counts with its own sign.
 */
const FILLS = new Set(['refuelling', 'charging', 'losingFuel', 'venting']);

test('what leaves a tank is what loads, kilometres and engine hours take', () => {
  for (const vehicle of vehicles) {
    const timeline = [...timelineBetween(vehicle, FROM, TO)];
    const [first, last] = [timeline.at(0), timeline.at(-1)];
    if (!first || !last) throw new Error('an empty timeline');
    const filled = timeline
      .filter(({ activity }) => FILLS.has(activity))
      .reduce((sum, { before, after }) => sum + after.fuel - before.fuel, 0);
    const { perKm, perHour } = vehicle.uses;
    // Each segment's kilometres are weighted by the load of the first leg of that day's tour: 100
    // km at a load of 1.2 count as 120.
    const loadedKm = sumOf(timeline, ({ start, before, after }) => {
      const tour = tourOn(vehicle, workdaysBefore(vehicle, dayAt(vehicle, start)));
      return (after.odometer - before.odometer) * (tour.legs[0]?.load ?? 0);
    });
    const used = perKm * loadedKm + perHour * (last.after.engineHours - first.before.engineHours);
    // The balance over the whole span: 100 at first, 250 filled in and 230 used must leave 120.
    expect(first.before.fuel + filled - used).toBeCloseTo(last.after.fuel, 4);
  }
});

test('no tank runs dry or over, and filling one adds to it', () => {
  const wrong: string[] = [];
  for (const vehicle of vehicles) {
    const { fuelTank, adblueTank } = vehicle;
    // Checking the level after each segment is enough, since the level before it equals the one
    // after its predecessor.
    for (const { activity, before, after } of timelineBetween(vehicle, FROM, TO)) {
      // Both bounds are strict: a tank of 300 must stay above 9 and below 300.
      const isFuelRight = after.fuel > fuelTank.capacity * 0.03 && after.fuel < fuelTank.capacity;
      const isAdblueRight = !adblueTank || (after.adblue > 0 && after.adblue < adblueTank.capacity);
      const isFilled = activity !== 'refuelling' && activity !== 'charging' ? true : after.fuel > before.fuel;
      if (!isFuelRight || !isAdblueRight || !isFilled) {
        wrong.push(`${vehicle.id} ${activity} ${after.fuel} ${after.adblue}`);
      }
    }
  }
  expect(wrong).toEqual([]);
});

/**
 * Steps of 20.7 hours move the time of day back by 3.3 hours each, so the moments fall at many
 * hours of day and night. The last lies about 33.6 days after FROM, still within the span.
 */
const MOMENTS = Array.from(
  { length: 40 },
  (_, index) => FROM + Math.round(index * 20.7 * HOUR) + index * 1234,
);

test('the state at a moment is the last of the track until then', () => {
  for (const vehicle of vehicles) {
    for (const time of MOMENTS) {
      const { report } = stateAt(vehicle, time);
      // The range ends at time + 1 so that a report made at the very moment counts as well.
      expect(reportsBetween(vehicle, report.time, time + 1).at(-1)).toEqual(report);
    }
  }
});

test('a status has lasted since it is said to', () => {
  for (const time of MOMENTS) {
    for (const vehicle of vehicles) {
      const { status, since } = stateAt(vehicle, time);
      const isGone = status === 'OFFLINE';
      // A vehicle that is OFFLINE was OUT_OF_NETWORK first, and its since goes back to the loss of
      // the network, not to the later change of status.
      expect(stateAt(vehicle, since).status).toBe(isGone ? 'OUT_OF_NETWORK' : status);
      expect(stateAt(vehicle, since - 1).status).not.toBe(status);
    }
  }
});

test('positions move as fast as the speeds say', () => {
  let worst = 0;
  for (const vehicle of vehicles) {
    const reports = reportsBetween(vehicle, FROM, FROM + DAY);
    for (const [index, report] of reports.entries()) {
      const next = reports[index + 1];
      // A drive's last report is followed by a stop, and a sharp bend is shorter as the crow flies.
      if (!next || next.time - report.time !== 10_000 || next.speed === 0) continue;
      if (Math.abs(next.heading - report.heading) > 30) continue;
      // Ten seconds fit 360 times into an hour: 0.2 km between two reports make 72 km/h.
      const kmh = kmBetween([report.lat, report.lng], [next.lat, next.lng]) * 360;
      worst = Math.max(worst, Math.abs(kmh - (report.speed + next.speed) / 2));
    }
  }
  // Had no pair of reports been compared, worst would still be 0 and the upper bound alone would
  // prove nothing.
  expect(worst).toBeGreaterThan(0);
  expect(worst).toBeLessThan(4);
});

const AT_REST = new Set(['IDLING', 'STOPPED', 'PARKED', 'CHARGING']);

test('only moving vehicles have a speed', () => {
  const wrong: string[] = [];
  for (const time of MOMENTS) {
    for (const vehicle of vehicles) {
      const { status, report } = stateAt(vehicle, time);
      // Statuses that are neither MOVING nor at rest pass with whatever speed their last report
      // holds.
      const isRight = status === 'MOVING' ? report.speed > 1 : !AT_REST.has(status) || report.speed === 0;
      if (!isRight) wrong.push(`${vehicle.id} ${status} ${report.speed}`);
    }
  }
  expect(wrong).toEqual([]);
});

test('the same seed makes the same world, another seed another one', () => {
  const lookAt = (fleet: Vehicle[]) => fleet.map((vehicle) => recordOfSighting(new Sighting(vehicle, FROM)));
  expect(lookAt(createVehicles(1, 60))).toEqual(lookAt(vehicles));
  expect(lookAt(createVehicles(2, 60))).not.toEqual(lookAt(vehicles));
});

test('a vehicle stays the same when the fleet grows, and no two share an id or the digits of a plate', () => {
  const large = createVehicles(1, 5000);
  expect(large.slice(0, 60)).toEqual(vehicles.slice(0, 60));
  expect(new Set(large.map(({ id }) => id)).size).toBe(large.length);
  // Four digits allow 10,000 endings and 5,000 are taken here, so endings drawn independently
  // would almost surely repeat.
  expect(new Set(large.map(({ plate }) => plate.slice(-4))).size).toBe(large.length);
});

describe('the main fleet', () => {
  const fleet = vehicles.slice(0, 60);

  test('is mostly well, and still shows every kind of finding', () => {
    for (const time of MOMENTS) {
      const healths = fleet.map((vehicle) => new Sighting(vehicle, time).health);
      const scoring = (score: number) => healths.filter((health) => health.score === score).length;
      // Findings without a severity are checks that turned up nothing, and a vehicle may have no
      // check-up at all.
      const found = healths.flatMap(
        ({ checkUp }) => checkUp?.findings.filter(({ severity }) => severity) ?? [],
      );
      expect(scoring(0)).toBeGreaterThanOrEqual(45);
      expect(scoring(3)).toBe(2);
      // Sets are compared both ways: at each moment every check needs at least one finding in the
      // fleet.
      expect(new Set(found.map(({ check }) => check))).toEqual(new Set(HEALTH_CHECKS));
    }
  });

  test('has no vehicle whose working days are all alike', () => {
    const clockwork = fleet.filter((vehicle) => {
      const hours = Array.from({ length: 14 }, (_, day) => {
        const timeline = timelineOf(vehicle, dayAt(vehicle, FROM) + day);
        // Days without engine hours are dropped below. Otherwise the minimum would be 0 and no
        // vehicle could be caught.
        return sumOf(timeline, ({ before, after }) => after.engineHours - before.engineHours);
      }).filter(Boolean);
      // With a shortest day of 8 hours, the longest must reach 10 for the vehicle to pass.
      return Math.max(...hours) < 1.25 * Math.min(...hours);
    });
    expect(clockwork.map(({ id }) => id)).toEqual([]);
  });
});

test('electric vehicles belong to accounts that count in electric units', () => {
  const owners = vehicles.filter(isElectric).map(({ owner }) => owner.config.ui.account_type);
  expect(new Set(owners)).toEqual(new Set(['ev']));
});

describe('alerts', () => {
  const now = FROM + 14 * DAY;
  const alerts = vehicles.flatMap((vehicle) => alertsBetween(vehicle, FROM, now, now));

  test('are found again by their ids, and not before they are told', () => {
    for (const alert of alerts.filter((_, index) => index % 20 === 0)) {
      expect(findAlert(vehicles, alert.id, now)).toEqual(alert);
      // One millisecond before it is told, an alert must not be found, even though its id could
      // already be worked out.
      expect(findAlert(vehicles, alert.id, alert.toldAt - 1)).toBeUndefined();
    }
    expect(new Set(alerts.map(({ id }) => id)).size).toBe(alerts.length);
  });

  test('of a period are those of its parts, wherever it is cut', () => {
    for (const vehicle of vehicles.slice(0, 20)) {
      // The cut falls within the second day, so an alert that spans it must turn up in one part
      // only, and in the same order.
      const cut = FROM + 30.5 * HOUR;
      const parts = [...alertsBetween(vehicle, FROM, cut, now), ...alertsBetween(vehicle, cut, now, now)];
      expect(parts).toEqual(alertsBetween(vehicle, FROM, now, now));
    }
  });

  test.each(['stoppage', 'unscheduled_driving', 'continuous_driving'])(
    'of %s are told while they go on, under the id that they keep',
    (type) => {
      const over = alerts.find((alert) => alert.type === type && alert.end < now);
      // A millisecond before its end the alert is still going on, yet the id taken from its
      // finished form must find it.
      const { facts } = findAlert(vehicles, over?.id ?? '', (over?.end ?? 0) - 1) ?? {};
      expect(facts?.stoppage_going_on ?? facts?.is_going_on).toBe(true);
      expect(over?.facts.stoppage_going_on ?? over?.facts.is_going_on).toBe(false);
    },
  );

  test('of a geofence are raised where the track crosses its edge, in the direction that they tell', () => {
    const crossings = alerts.filter(
      ({ type, facts }) => type === 'geofence' && facts.fence_id === 'in-fence-1',
    );
    const [hub] = initialGeofences('in');
    // The first segment that backFrom yields is the one the vehicle is in at that time.
    const metresFromHub = ({ vehicle }: Alert, time: number) =>
      hub ? kmToHub(hub, reportAt(backFrom(vehicle, time).next().value, time)) * 1000 : 0;
    expect(crossings.length).toBeGreaterThan(100);
    for (const alert of crossings) {
      const metres = metresFromHub(alert, alert.time);
      // Gates are set midway between points 50 metres apart along the road, so the true edge may
      // lie up to 25 metres away. The rest is leeway for the estimated time.
      expect(Math.abs(metres - (hub?.radius ?? 0))).toBeLessThan(40);
      // Five seconds later the vehicle is nearer to the hub if it came in, and farther away if it
      // left.
      expect(metresFromHub(alert, alert.time + 5000) < metres ? 'entry' : 'exit').toBe(alert.facts.motion);
    }
  });

  test('of speeding tell the top speed that the track shows there', () => {
    const speeding = alerts.filter(({ type }) => type === 'over_speed');
    expect(speeding.length).toBeGreaterThan(0);
    for (const { vehicle, time, end, facts } of speeding) {
      const speeds = reportsBetween(vehicle, time, end).map(({ speed }) => speed);
      // One decimal place means that the two speeds may differ by less than 0.05.
      expect(facts.max_speed).toBeCloseTo(Math.max(...speeds), 1);
    }
  });

  test('of fault codes name what the vehicle then holds', () => {
    const raised = alerts.filter(({ fault }) => fault);
    expect(raised.length).toBeGreaterThan(0);
    for (const { vehicle, time, fault } of raised) {
      // The newest fault comes first, so the one just raised stands at index 0. Its cleared time
      // isn't compared, because faultsAt may extend it by an earlier occurrence of the same code.
      expect(faultsAt(vehicle, time)[0]).toMatchObject({ info: fault, raised: time });
    }
  });
});
