/** A page has no icon that would close anything. */
export const getWasAppRelaunchedFromIcon = (): Promise<boolean> => Promise.resolve(false);
