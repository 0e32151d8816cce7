import type { readSharedCode as ReadSharedCode } from './sharedCode';

let reading: Promise<void> | undefined;

/** Reads the code that screens have in common; tools/build.ts keeps it out of the page's start. */
export const readSharedCode: typeof ReadSharedCode = () => (reading ??= read());

async function read(): Promise<void> {
  const link = document.querySelector<HTMLLinkElement>('link[rel=shared-code]');
  if (!link) return; // a development server's page begins with all
  const script = document.createElement('script');
  script.src = link.href;
  try {
    await new Promise((resolve, reject) => {
      script.onload = resolve;
      script.onerror = reject;
      document.head.append(script);
    });
  } catch (error) {
    reading = undefined;
    script.remove();
    throw error;
  }
}
