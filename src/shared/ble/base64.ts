export const bytesToBase64 = (bytes: Iterable<number>) => btoa(String.fromCharCode(...bytes));

/** Text that is no Base64 carries no bytes. */
export const base64ToBytes = (text = '') => {
  try {
    return Uint8Array.from(atob(text), char => char.charCodeAt(0));
  } catch {
    return new Uint8Array();
  }
};
