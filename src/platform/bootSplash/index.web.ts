/** The picture that the page itself shows (public/index.html) until the app has drawn something. */
export const bootSplash = {
    hide: async (): Promise<void> => {
        if (typeof document !== 'undefined') {
            document.getElementById('boot-splash')?.remove();
        }
    },
    logoSizeRatio: undefined as number | undefined,
    navigationBarHeight: undefined as number | undefined,
};
