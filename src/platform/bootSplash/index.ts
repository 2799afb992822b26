import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen';

// Has to be said before the first screen is drawn.
preventAutoHideAsync().catch(() => {});

/** The picture that the system shows until the app has something to show. */
export const bootSplash = {
    hide: (): Promise<void> => hideAsync(),
    logoSizeRatio: undefined as number | undefined,
    navigationBarHeight: undefined as number | undefined,
};
