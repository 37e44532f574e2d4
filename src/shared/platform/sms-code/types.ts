/** Reads the text message that brings a code, where the phone allows it. */
export type SmsCode = {onMessage(listener: (text: string) => void): () => void};
