/** Turns a picture by a quarter and gives it as a JPEG in base64. Rejects when the bytes are no picture. */
export type RotateClockwise = (picture: Uint8Array) => Promise<string>;
