/** A phone scrolls on a thread of its own and cannot wait for rows. */
export const renderNow = (update: () => void): void => update();
