import {createContext, useContext} from 'react';
import type {TextStyle} from 'react-native';

/** A look that every text below takes on, such as the line through what is being deleted. */
export const StylesForChildrenContext = createContext<TextStyle | undefined>(undefined);

export function useStylesForChildren(): TextStyle | undefined {
    return useContext(StylesForChildrenContext);
}
