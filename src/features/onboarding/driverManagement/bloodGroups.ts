/** `value` is what is stored, `label` what is shown. */
export const BloodGroups = ['A', 'B', 'AB', 'O'].flatMap((group) =>
  ['+ve', '-ve'].map((rhesus) => ({ value: group.toLowerCase() + rhesus, label: `${group} ${rhesus}` })),
);

/** The first option whose value begins with what is stored, in any case: other clients write "O+". */
export function getDriverBloodGroupValue(stored: string | null | undefined, getLabel = false): string {
  const option = stored ? BloodGroups.find(({ value }) => value.startsWith(stored.toLowerCase())) : undefined;
  return (getLabel ? option?.label : option?.value) ?? '';
}
