/** Reads "POINT(77.59 12.97)", in which the longitude comes first. */
export function getLatLongFromLocation(point: string): { latitude: number; longitude: number } {
  const [longitude, latitude] = point.replace('POINT(', '').replace(')', '').split(' ');
  return { latitude: Number(latitude), longitude: Number(longitude) };
}
