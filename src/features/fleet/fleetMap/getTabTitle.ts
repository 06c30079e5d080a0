/**
 * Gives the tabs and the vehicle picker's note the same wording.
 */
export const getTabTitle = (isOTV: boolean) => (isOTV ? 'Other Territory Vehicles' : 'Sale Vehicles');
