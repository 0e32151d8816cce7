/** Browsers measure texts with the font that they draw. */
export function drawTextsPlainly(): void {}
