/** A page can't end itself. */
export const getSoftKill = (): (() => void) | undefined => undefined;
