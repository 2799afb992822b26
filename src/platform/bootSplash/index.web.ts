/** A browser shows the page as soon as it is drawn. */
export const bootSplash = {
    hide: (): Promise<void> => Promise.resolve(),
    logoSizeRatio: undefined as number | undefined,
    navigationBarHeight: undefined as number | undefined,
};
