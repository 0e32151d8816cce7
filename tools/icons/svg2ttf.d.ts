/**
 * Types the one function and the options make.ts passes it.
 */
declare module 'svg2ttf' {
  type Options = { copyright?: string; description?: string; url?: string; ts?: number };
  export default function svg2ttf(svgFont: string, options?: Options): { buffer: Uint8Array };
}
