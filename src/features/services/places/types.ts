/** A place that the maps platform suggests for a text. */
export interface PlacePrediction {
  place_id: string;
  description: string;
}

export interface PlaceRequest {
  placeId: string;
  googleApiKey: string;
}

export interface PlaceDetails {
  geometry?: { location?: { lat?: number; lng?: number } };
  name?: string;
  formatted_address?: string;
}

export interface PlaceRecord extends PlaceDetails {
  placeId: string;
}
