/** What a player tells when it can't go on. */
export type PlaybackError = { code: string; message: string };

/** Stream addresses carry the user's token, and error records are sent to the analytics service. */
const ADDRESS = /\b[a-z][a-z0-9+.-]*:\/\/\S*/gi;

/** iPhones hide the code in the message, in the phone's language: "(CoreMediaErrorDomain error -12312.)". */
const CODE = /(?:error|错误)\s*(-?\d+)/i;

export function playbackError(message = '', code?: string | number): PlaybackError {
  return {
    code: String(code ?? message.match(CODE)?.[1] ?? ''),
    message: message.replace(ADDRESS, '').replace(/\s+/g, ' ').trim(),
  };
}
