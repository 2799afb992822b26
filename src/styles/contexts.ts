import {createContext} from 'react';
import {DefaultStyleUtils, defaultStyles} from './defaults';
import type {StyleUtilsType} from './StyleUtils';
import type {ThemeStyles} from './sheet';
import {defaultTheme, type ThemeColors} from './themes';

export type ThemeStylesContextValue = {
    styles: ThemeStyles;
    StyleUtils: StyleUtilsType;
};

/** Outside any provider components draw in the default theme. */
export const ThemeContext = createContext<ThemeColors>(defaultTheme);
/** Built when somebody draws there, which the app itself never does. */
export const ThemeStylesContext = createContext<ThemeStylesContextValue>({
    get styles() {
        return defaultStyles;
    },
    get StyleUtils() {
        return DefaultStyleUtils;
    },
});
/** Within it, the scenes among the illustrations move: once, or again and again. Everywhere else they are pictures. */
export const SceneMotion = createContext<'once' | 'endless' | undefined>(undefined);
