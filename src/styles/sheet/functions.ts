import type {TextStyle, ViewStyle} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {ACTIVE_LABEL_SCALE} from '../utils/floatingLabel';
import {isSafariOrChrome} from '../utils/userAgent';
import {webStyle} from '../utils/webStyle';

const font = FontUtils.fontFamily.platform;
/** A test tool's row is about 60 high; ten of them and the header. */
const TALL_TEST_TOOLS_HEIGHT = 654;
const TEST_TOOLS_HEIGHT = 400;

function dashedFrame(color: string): string {
    const frame = `<svg width='100%' height='100%' xmlns='http://www.w3.org/2000/svg'><rect x='1' y='1' width='calc(100% - 3px)' height='calc(100% - 3px)' fill='none' stroke='${color}' stroke-width='2' stroke-dasharray='8' stroke-dashoffset='4 8' stroke-linecap='round' rx='8' ry='8'/></svg>`;
    return `url("data:image/svg+xml,${encodeURIComponent(frame)}")`;
}

/** Styles that depend on more than the theme. */
export const styleFunctions = (theme: ThemeColors) => ({
    textInputLabelTransformation: (translateY: SharedValue<number>, scale: SharedValue<number>, isFontSizeOnly = false): TextStyle => {
        'worklet';

        const fontSize = (StyleVariables.fontSizeLabel * scale.get()) / ACTIVE_LABEL_SCALE;
        return isFontSizeOnly ? {fontSize} : {fontSize, transform: [{translateY: translateY.get()}]};
    },

    growlNotificationTranslateY: (translateY: SharedValue<number>): ViewStyle => {
        'worklet';

        return {transform: [{translateY: translateY.get()}]};
    },

    activeDropzoneDashedBorder: (borderColor: string, isActive: boolean): ViewStyle => {
        const opacity = isActive ? 1 : 0;
        if (isSafariOrChrome()) {
            return {opacity, ...webStyle({backgroundImage: dashedFrame(borderColor), backgroundSize: '100% 100%', backgroundRepeat: 'no-repeat'})};
        }
        return {opacity, borderWidth: 2, borderStyle: 'dashed', borderColor, borderRadius: StyleVariables.componentBorderRadiusNormal};
    },

    getUserSelectionListPopoverHeight: (rowCount: number, windowHeight: number, shouldUseNarrowLayout: boolean, isSearchable = true) => {
        const rowsHeight = rowCount * StyleVariables.optionRowHeightCompact + (isSearchable ? 50 : 0);
        const contentHeight = rowsHeight + (isSearchable ? 14 : 0) + 40 + (shouldUseNarrowLayout ? 12 : 44);
        const height = Math.min(contentHeight, CONST.POPOVER_DROPDOWN_MAX_HEIGHT, windowHeight * 0.9);
        return shouldUseNarrowLayout ? ({height, width: '100%'} as const) : {height, width: CONST.POPOVER_DROPDOWN_WIDTH};
    },

    getTestToolsNavigatorInnerView: (shouldUseNarrowLayout: boolean, isTall: boolean): ViewStyle => {
        const bottomRadius = shouldUseNarrowLayout ? 0 : StyleVariables.componentBorderRadiusLarge;
        const tallHeight = shouldUseNarrowLayout ? '78%' : TALL_TEST_TOOLS_HEIGHT;
        return {
            width: shouldUseNarrowLayout ? '100%' : '91%',
            height: isTall ? tallHeight : TEST_TOOLS_HEIGHT,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            borderBottomLeftRadius: bottomRadius,
            borderBottomRightRadius: bottomRadius,
            overflow: 'hidden',
        };
    },

    getSplitListItemAmountStyle: (characterWidth: number, contentWidth: number): TextStyle => ({
        marginLeft: characterWidth,
        minHeight: StyleVariables.componentSizeNormal,
        paddingHorizontal: 0,
        textAlign: 'right',
        width: contentWidth,
    }),

    /** Fills what shows when a page is pulled beyond its end. */
    overscrollSpacer: (backgroundColor: string | undefined, windowHeight: number): ViewStyle => ({
        backgroundColor: backgroundColor ?? theme.appBG,
        height: windowHeight,
        left: 0,
        position: 'absolute',
        right: 0,
        top: -windowHeight,
        width: '100%',
    }),

    tabText: (isSelected: boolean, hasIcon = false): TextStyle => ({
        ...(isSelected ? font.LEDGERRA_NEUE_BOLD : font.LEDGERRA_NEUE_MEDIUM),
        color: isSelected ? theme.text : theme.textSupporting,
        fontSize: StyleVariables.fontSizeLabel,
        lineHeight: StyleVariables.lineHeightLabel,
        marginLeft: hasIcon ? 8 : 0,
    }),

    statusIndicatorColor: (backgroundColor: string): ViewStyle => ({backgroundColor, borderColor: theme.sidebar}),

    createMenuPositionSearchBar: (windowHeight: number) => ({
        horizontal: StyleVariables.gutterWidth,
        vertical: windowHeight - StyleVariables.contentHeaderHeight,
    }),

    /**
     * A browser lays out a window that has become narrow before the app hears of it. The sidebar, and a panel on the right, would leave the page no room for
     * that moment, in which a chat loses its place and its width. So the page keeps at least what the smallest wide window has for it.
     */
    rootNavigatorContainerStyles: (shouldUseNarrowLayout: boolean): ViewStyle => ({
        flex: 1,
        marginLeft: shouldUseNarrowLayout ? 0 : StyleVariables.sideBarWithLHBWidth,
        minWidth: shouldUseNarrowLayout ? 0 : StyleVariables.mobileResponsiveWidthBreakpoint - StyleVariables.sideBarWithLHBWidth,
    }),

    RHPNavigatorContainer: (shouldUseNarrowLayout: boolean): ViewStyle => ({
        height: '100%',
        overflow: 'hidden',
        position: 'absolute',
        right: 0,
        width: shouldUseNarrowLayout ? '100%' : StyleVariables.sideBarWidth,
    }),

    modalStackNavigatorContainerWidth: (isSmallScreenWidth: boolean): ViewStyle => ({width: isSmallScreenWidth ? '100%' : StyleVariables.sideBarWidth}),
});
