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
export const ThemeStylesContext = createContext<ThemeStylesContextValue>({styles: defaultStyles, StyleUtils: DefaultStyleUtils});
