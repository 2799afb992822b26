/** A phone scrolls on a thread of its own and cannot wait for rows. */
export const renderNow = (update: () => void): void => update();

/** So it keeps more of them ready, above and below what is seen. */
export const SCREENS_AHEAD = 2;
