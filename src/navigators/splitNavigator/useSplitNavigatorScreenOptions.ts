/*
 * Turns the current layout into two sets of options, one for the sidebar and one for the pages
 * beside it. When narrow, both get the card style and the central pages slide in from the right;
 * when wide, the sidebar is styled as a column and central pages change without animation.
 */
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';
import {InternalPlatformAnimations, type PlatformStackScreenOptions} from '../platformStack';

/** How a split's sidebar and its other pages are shown. */
export function useSplitNavigatorScreenOptions(): {sidebarScreen: PlatformStackScreenOptions; centralScreen: PlatformStackScreenOptions} {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const cards = {native: {contentStyle: styles.navigationScreenCardStyle}, web: {cardStyle: styles.navigationScreenCardStyle}};

    if (shouldUseNarrowLayout) {
        return {sidebarScreen: cards, centralScreen: {...cards, animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT}};
    }
    // With left at minus its own width, the sidebar ends exactly where the box that it is
    // positioned in begins, so it covers none of the cards.
    return {
        sidebarScreen: {
            besideStackStyle: [
                styles.sidebar,
                styles.searchSidebar,
                {position: 'absolute', left: -StyleVariables.sideBarWidth, width: StyleVariables.sideBarWidth},
            ],
        },
        centralScreen: {...cards, animation: InternalPlatformAnimations.NONE},
    };
}
