import {createContext, useContext} from 'react';

export type ScreenPadding = {
    /** The offline indicator lies over the screen's content, which therefore leaves it room at its end. */
    addSafeAreaPadding: boolean;
};

/** Provided by `ScreenWrapper`. */
export const ScreenPaddingContext = createContext<ScreenPadding>({addSafeAreaPadding: false});

export function useScreenPadding(): ScreenPadding {
    return useContext(ScreenPaddingContext);
}
