/** The value that the text denotes, for a shape to check; undefined when the text is no JSON. */
export const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** The Base64 of the value's JSON in UTF-8; undefined for a value that JSON cannot write. */
export const jsonToBase64 = (value: unknown) => {
  const json: string | undefined = JSON.stringify(value);
  return json && btoa(Array.from(new TextEncoder().encode(json), byte => String.fromCharCode(byte)).join(''));
};

/** Undefined when the text is missing or carries no JSON. */
export const base64ToJson = (text?: string | null): unknown => {
  try {
    const bytes = Uint8Array.from(atob(text ?? ''), char => char.charCodeAt(0));
    return parseJson(new TextDecoder().decode(bytes));
  } catch {
    return undefined;
  }
};
