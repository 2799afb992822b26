import {useRoute} from '@react-navigation/core';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {calculateSuperWideRHPWidth} from '@/libs/Navigation/helpers/panelWidths';
import {SUPER_WIDE_RIGHT_MODALS} from '@/libs/Navigation/relations';
import {StyleVariables} from '@/styles';

/** With all its columns, the table cuts every text in less room. */
const LEAST_WIDTH = 760;

/** Whether the expenses must be cards. It follows from the window, so the first frame is right without measuring. */
export function useIsTableTooWide(): boolean {
    const {name} = useRoute();
    const {windowWidth} = useWindowDimensions();
    const {isLargeScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    const isInWidestPanel = SUPER_WIDE_RIGHT_MODALS.has(name);
    const width = isInWidestPanel ? calculateSuperWideRHPWidth(windowWidth) : windowWidth - StyleVariables.sideBarWithLHBWidth;
    return !isLargeScreenWidth || (isInNarrowPaneModal && !isInWidestPanel) || width < LEAST_WIDTH;
}
