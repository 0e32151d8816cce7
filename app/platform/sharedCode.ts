/** Phones have all code at hand. */
export const readSharedCode = async (): Promise<void> => {};
