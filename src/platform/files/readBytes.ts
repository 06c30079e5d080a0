/** React Native's blobs can't hand out their bytes themselves. */
export const readBytes = (data: Uint8Array | ArrayBuffer | Blob): Promise<Uint8Array> =>
  new Promise((resolve, reject) => {
    if (!(data instanceof Blob)) return resolve(new Uint8Array(data));
    const reader = new FileReader();
    reader.onload = () =>
      reader.result instanceof ArrayBuffer ? resolve(new Uint8Array(reader.result)) : reject(reader.error);
    reader.onerror = () => reject(reader.error);
    reader.readAsArrayBuffer(data);
  });
