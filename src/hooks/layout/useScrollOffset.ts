import {createContext, useContext} from 'react';

export type ScrolledRoute = {name: string; params?: object};

export type ScrollOffsets = {
    saveScrollOffset: (route: ScrolledRoute, offset: number) => void;
    getScrollOffset: (route: ScrolledRoute) => number | undefined;
};

export const ScrollOffsetContext = createContext<ScrollOffsets>({saveScrollOffset: () => {}, getScrollOffset: () => undefined});

/** How far the list of each page was scrolled. An area is drawn anew when its tab is pressed again; its list goes on where it was. */
export function useScrollOffset(): ScrollOffsets {
    return useContext(ScrollOffsetContext);
}
