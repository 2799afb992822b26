/*
 * Maps a theme to the styles of the app's general frame: headers, tooltips, side panels, tabs,
 * notifications, loading and error views, offline feedback and sign-in. The entries are flat and
 * independent of each other; a component layers several, and then the order in which it applies
 * them decides, not their order here. Overlays depend on a ladder of zIndex values: a full-screen
 * loader has 10, what must stay reachable above it 11, a notification 600. These compare only
 * within one stacking context, so a high number inside a low parent does not rise above that
 * parent's siblings.
 */
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {webStyle} from '../utils/webStyle';
import type {NamedStyles} from './types';

/**
 * Read once when the module loads, so the fonts do not change with the theme, unlike the colours.
 * Each font is spread into an entry as a group of properties; a value that has to differ from the
 * font's own must therefore stand after the spread.
 */
const font = FontUtils.fontFamily.platform;
/**
 * Pins all four edges to the parent. modalBackdrop adds a colour, and dualColorOverscrollSpacer a
 * zIndex of -1, which puts it behind its siblings. listBoundaryLoader adds a height as well: with
 * top, bottom and height all given, top and height win, so it is a strip at the top and does not
 * fill the parent. overscrollSpacerPosition leaves out bottom on purpose of layout: its height has
 * to come from another style.
 */
const ABSOLUTE_FILL = {bottom: 0, left: 0, position: 'absolute', right: 0, top: 0} as const;

/** Screens, panels, dialogs, headers, and what they show while loading, offline or empty. */
export const screens = (theme: ThemeColors) => {
    // With flex 1 the text takes the width left beside its neighbours in a row and wraps there,
    // where it would otherwise run on past the edge.
    const offlineText = {color: theme.textSupporting, flex: 1, fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel} as const;
    // Has no font size or line height, so whoever shows it must add both, for instance to suit the
    // width of the screen. `as const` keeps 'center' a literal that NamedStyles accepts.
    const loginHeroHeader = {...font.LEDGERRA_NEW_KANSAS_MEDIUM, color: theme.success, letterSpacing: -1, textAlign: 'center'} as const;

    // The tooltip pointer is a square of 12 turned by 45 degrees, with half a diagonal of about
    // 8.5. At top -4 its centre lies 2 inside the edge, so the tip shows about 6.5 outside; it
    // shares the tooltip's background to look like one shape with it. tabSelectorButtonStacked
    // holds only differences and goes after tabSelectorButton, or the row layout stays.
    // removeSpacing names marginLeft and marginRight because these win over a marginHorizontal
    // from another style. messageDot is one label line high and centres its dot, which keeps the
    // dot level with the first line of a longer message.
    return {
        appContentHeader: {
            alignItems: 'center',
            display: 'flex',
            flexDirection: 'row',
            height: StyleVariables.contentHeaderHeight,
            justifyContent: 'center',
            paddingRight: 20,
        },
        appContentHeaderTitle: {alignItems: 'center', flexDirection: 'row'},
        headerBar: {
            alignItems: 'center',
            backgroundColor: theme.appBG,
            flexDirection: 'row',
            flexShrink: 0,
            // Large letters need more
            minHeight: StyleVariables.contentHeaderHeight,
            overflow: 'hidden',
            paddingHorizontal: 8,
        },
        headerIconButton: {
            alignItems: 'center',
            borderRadius: StyleVariables.buttonBorderRadius,
            height: StyleVariables.touchTargetSize,
            justifyContent: 'center',
            width: StyleVariables.touchTargetSize,
        },
        headerAnonymousFooter: {
            color: theme.heading,
            ...font.LEDGERRA_NEW_KANSAS_MEDIUM,
            fontSize: StyleVariables.fontSizeXLarge,
            lineHeight: StyleVariables.lineHeightXXLarge,
        },
        headerStatusBarContainer: {minHeight: StyleVariables.componentSizeSmall},
        pageWrapper: {alignItems: 'center', padding: 20, width: '100%'},
        tooltipWrapper: {
            backgroundColor: theme.tooltipBG,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            maxWidth: 320,
            paddingHorizontal: 10,
            paddingVertical: 6,
            position: 'absolute',
            ...webStyle({transitionProperty: 'opacity', transitionDuration: '120ms'}),
        },
        tooltipText: {color: theme.tooltipText, fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel, textAlign: 'center'},
        teachingTooltip: {maxWidth: 300, pointerEvents: 'auto', position: 'absolute'},
        tooltipPointer: {backgroundColor: theme.tooltipBG, height: 12, position: 'absolute', transform: [{rotate: '45deg'}], width: 12},
        tooltipPointerUp: {top: -4},
        tooltipPointerDown: {bottom: -4},
        productTrainingTooltipWrapper: {
            backgroundColor: theme.tooltipBG,
            borderRadius: StyleVariables.componentBorderRadiusMedium,
            paddingHorizontal: 12,
            paddingVertical: 8,
        },
        navigationScreenCardStyle: {backgroundColor: theme.appBG, height: '100%'},
        modalStackNavigatorContainer: {backgroundColor: theme.appBG, flex: 1, height: '100%', overflow: 'hidden', position: 'absolute', right: 0},
        panelEdge: {borderColor: theme.border, borderLeftWidth: 1},
        singleRHPExtendedCardInterpolatorStyles: {height: '100%', position: 'absolute', right: 0, width: StyleVariables.sideBarWidth},
        wideRHPExtendedCardInterpolatorStyles: {height: '100%', position: 'absolute', right: 0, width: '100%'},
        superWideRHPExtendedCardInterpolatorStyles: {height: '100%', position: 'absolute', right: 0, width: '100%'},
        centralPaneAnimation: webStyle({transitionDuration: '200ms', transitionProperty: 'opacity'}),
        removeSpacing: {marginLeft: 0, marginRight: 0, marginVertical: 0, paddingHorizontal: 0, paddingVertical: 0},
        testDriveBannerGap: {marginTop: StyleVariables.gutterWidth * 2},
        tabSelector: {flexDirection: 'row', gap: 4, paddingBottom: 12, paddingHorizontal: 20},
        tabSelectorButtonStacked: {
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            flexDirection: 'column',
            gap: 4,
            height: 56,
            paddingHorizontal: 4,
        },
        tabSelectorButton: {
            alignItems: 'center',
            borderRadius: StyleVariables.buttonBorderRadius,
            flexDirection: 'row',
            height: StyleVariables.componentSizeNormal,
            justifyContent: 'center',
            overflow: 'hidden',
            paddingHorizontal: 12,
        },

        defaultModalContainer: {backgroundColor: theme.componentBG, borderColor: theme.transparent},
        modalBackdrop: {...ABSOLUTE_FILL, backgroundColor: theme.overlay},
        sidePanel: {backgroundColor: theme.appBG, borderColor: theme.border, borderLeftWidth: 1, bottom: 0, position: 'absolute', right: 0, top: 0},
        sidePanelBackdrop: {backgroundColor: theme.overlay, opacity: 0.4},
        growlNotificationContainer: {alignSelf: 'center', left: 0, paddingHorizontal: 20, position: 'absolute', right: 0, top: 12, width: '100%', zIndex: 600},
        growlNotificationBox: {
            alignItems: 'center',
            alignSelf: 'center',
            backgroundColor: theme.tooltipBG,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            boxShadow: `0px 8px 28px ${theme.shadow}`,
            flexDirection: 'row',
            maxWidth: 480,
            minHeight: StyleVariables.componentSizeLarge,
            paddingHorizontal: 16,
            paddingVertical: 12,
        },
        growlNotificationText: {
            ...font.LEDGERRA_NEUE_MEDIUM,
            color: theme.tooltipText,
            flexShrink: 1,
            fontSize: StyleVariables.fontSizeNormal,
            lineHeight: StyleVariables.fontSizeNormalHeight,
            marginLeft: 12,
        },

        fullScreenLoading: {alignItems: 'center', backgroundColor: theme.appBG, justifyContent: 'center', opacity: 0.9, zIndex: 10},
        // It may cover the whole page, but not the way back.
        aboveFullScreenLoading: {zIndex: 11},
        reimbursementAccountFullScreenLoading: {backgroundColor: theme.appBG, opacity: 0.9, zIndex: 10},
        loadingMessage: {alignItems: 'center', marginTop: 20, paddingHorizontal: 20},
        loadingVBAAnimation: {height: 160, width: 160},
        loadingVBAAnimationWeb: {height: 160, width: 160},
        listBoundaryLoader: {...ABSOLUTE_FILL, alignItems: 'center', height: StyleVariables.componentSizeSmall, justifyContent: 'center'},
        listBoundaryError: {alignItems: 'center', justifyContent: 'center', paddingVertical: 16},
        listBoundaryErrorText: {
            color: theme.textSupporting,
            fontSize: StyleVariables.fontSizeLabel,
            lineHeight: StyleVariables.lineHeightLabel,
            marginBottom: 8,
        },
        blockingErrorViewContainer: {alignItems: 'center', flex: 1, justifyContent: 'center', paddingHorizontal: 20},

        offlineIndicatorContainer: {alignItems: 'center', flexDirection: 'row', minHeight: 25, paddingHorizontal: 20},
        offlineIndicatorText: {color: theme.textSupporting, fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightNormal, marginLeft: 8},
        offlineFeedbackDeleted: {textDecorationLine: 'line-through', textDecorationStyle: 'solid'},
        // Faded, but still readable.
        offlineFeedbackPending: {opacity: 0.65},
        offlineFeedbackDefault: {opacity: 1},
        offlineFeedbackError: {alignItems: 'center', flexDirection: 'row'},
        offlineFeedbackText: offlineText,
        offlineFeedbackTextContainer: {flex: 1, flexDirection: 'column'},
        offlineFeedbackErrorDot: {marginRight: 12},
        // The dot is smaller than its icon and begins where the lines around it begin.
        messageDot: {height: StyleVariables.lineHeightLabel, justifyContent: 'center', marginLeft: -4},
        dotIndicatorMessage: {alignItems: 'center', display: 'flex', flexDirection: 'row'},

        overscrollSpacerPosition: {left: 0, position: 'absolute', right: 0, top: 0},
        dualColorOverscrollSpacer: {...ABSOLUTE_FILL, zIndex: -1},

        signInPage: {backgroundColor: theme.signInPage, minHeight: '100%'},
        signInPageContent: {backgroundColor: theme.appBG, padding: 40},
        changeLedgerraLoginLinkContainer: {flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginBottom: 8},
        loginHeroHeader,
        loginHeroBody: {...font.LEDGERRA_NEUE, color: theme.textLight, fontSize: StyleVariables.fontSizeHeadline, lineHeight: 28, textAlign: 'center'},
    } as const satisfies NamedStyles;
};
