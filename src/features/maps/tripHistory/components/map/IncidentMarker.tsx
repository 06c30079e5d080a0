import { useStateAtPath } from '@/core/store/useStateAtPath';
import { type IncidentPoint, toIncidentPoints } from '@/features/maps/tripHistory/getPointsInCluster';
import { getIncidentName, hasWideGlyph } from '@/features/maps/tripHistory/incidentTypes';
import { useTranslation } from '@/i18n';
import { Marker } from '@/platform/map';
import { withOneCapital } from '@/ui/text/textCase';
import { IncidentBadge } from './IncidentBadge';

/** An incident that stands alone on a map that clusters. */
export function IncidentMarker({ datum: { type, location } }: { datum: IncidentPoint }) {
  const { t } = useTranslation();
  const name = getIncidentName(type).toLowerCase();
  return (
    <Marker coordinate={location} title={name ? withOneCapital(t(name)) : undefined} testID="incident-marker">
      <IncidentBadge type={type} hasSmallGlyph={hasWideGlyph(type)} />
    </Marker>
  );
}

/** All incidents of the period, for a map that doesn't cluster. */
export function IncidentsMarker() {
  return toIncidentPoints(useStateAtPath('vehicle.incidents.list')).map(({ id, type, location }) => (
    <Marker key={id} coordinate={location} title={getIncidentName(type) || undefined}>
      <IncidentBadge type={type} />
    </Marker>
  ));
}
