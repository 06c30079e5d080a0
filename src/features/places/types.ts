/** A place that the maps platform suggests for a text. */
export interface PlacePrediction {
  place_id: string;
  description: string;
}
