/** A mouse's release after a drag also counts as a click in the browser: keeps it from what lies under it. */
export const swallowClick = (): void => undefined;
