export const isValidMitacSerialNo = (serialNo = '') => serialNo.length === 10 || serialNo.length === 11;

/** A camera's label may hold several fields, of which the serial number is the second. */
export const serialNoInCode = (code: string) => code.split(';')[1] ?? code;
