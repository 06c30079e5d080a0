export interface PhotoAsset {
  /** Of the local file. */
  uri?: string;
  fileName?: string;
}

export interface CaptureResult {
  assets?: PhotoAsset[];
  didCancel?: boolean;
  errorCode?: string;
  errorMessage?: string;
}

export interface Photos {
  /** Opens the phone's camera for one JPEG, which the photo library keeps too. Ask for the permission first. */
  takePhoto(): Promise<CaptureResult>;
}
