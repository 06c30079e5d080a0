type Ids = readonly (string | number)[] | null | undefined;

/** To the back end zones and area offices are groups like any other. */
export const getGroupIds = ({
  groupIds,
  zoneIds,
  area_office_ids,
}: {
  groupIds?: Ids;
  zoneIds?: Ids;
  area_office_ids?: Ids;
}) => [groupIds, zoneIds, area_office_ids].flatMap((ids) => ids ?? []).join(',');
