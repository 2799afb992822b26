import {createContext, useContext} from 'react';
import {StyleVariables} from '@/styles';
import {useWindowDimensions} from './useWindowDimensions';

/** Whether a component stands in the narrow panel on the right, where a wide window has no more room than a phone. The panels provide it. */
export const NarrowPaneContext = createContext(false);

export type ResponsiveLayout = {
    /** The phone layout: a small window, or the narrow panel of a large one. */
    shouldUseNarrowLayout: boolean;
    /** A page has about a phone's width: in the phone layout, and beside a menu in a medium window. */
    isPageNarrow: boolean;
    isSmallScreenWidth: boolean;
    isMediumScreenWidth: boolean;
    isLargeScreenWidth: boolean;
    isExtraLargeScreenWidth: boolean;
    isInNarrowPaneModal: boolean;
};

export function useResponsiveLayout(): ResponsiveLayout {
    const {windowWidth} = useWindowDimensions();
    const isInNarrowPaneModal = useContext(NarrowPaneContext);

    const isSmallScreenWidth = windowWidth <= StyleVariables.mobileResponsiveWidthBreakpoint;
    const isMediumScreenWidth = !isSmallScreenWidth && windowWidth <= StyleVariables.tabletResponsiveWidthBreakpoint;
    const shouldUseNarrowLayout = isSmallScreenWidth || isInNarrowPaneModal;
    return {
        shouldUseNarrowLayout,
        isPageNarrow: shouldUseNarrowLayout || isMediumScreenWidth,
        isSmallScreenWidth,
        isMediumScreenWidth,
        isLargeScreenWidth: !isSmallScreenWidth && !isMediumScreenWidth,
        isExtraLargeScreenWidth: windowWidth > StyleVariables.sidePanelResponsiveWidthBreakpoint,
        isInNarrowPaneModal,
    };
}
