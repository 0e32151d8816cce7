/** Where the page was loaded from that the client runs in, as in "http://localhost:4600"; null on phones. */
export const pageOrigin: string | null = null;
