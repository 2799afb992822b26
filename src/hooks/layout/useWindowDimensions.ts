import {createContext, useContext} from 'react';
import {useWindowDimensions as useToolkitWindowDimensions} from 'react-native';

export type WindowDimensions = {windowWidth: number; windowHeight: number};

/** The window as it was before a video filled the screen. */
export const LockedWindowDimensionsContext = createContext<WindowDimensions | undefined>(undefined);

export function useWindowDimensions(): WindowDimensions {
    const {width, height} = useToolkitWindowDimensions();
    return useContext(LockedWindowDimensionsContext) ?? {windowWidth: width, windowHeight: height};
}
