import { NativeModules } from 'react-native';

type SourceCode = { getConstants(): { scriptURL?: string | null } };

/** The computer that a development build has its code from. A release brings its own. */
const developer = /^http:\/\/[^/:]+/.exec(
  (NativeModules.SourceCode as SourceCode).getConstants().scriptURL ?? '',
)?.[0];

/** Where `npm start` serves the client, as in "http://localhost:4600": an address of the browser's page. */
export const pageOrigin = `${developer ?? 'http://localhost'}:4600`;
