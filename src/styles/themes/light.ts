/*
 * Fills each role in `ThemeColors` with a colour for the light theme, so that components ask for a
 * role and not for a shade. Most values come from the shared palette; the few shades written out
 * here do not follow a change to it. The object is plain data, built once when the module loads.
 */
import {colors} from '../colors';
import {PAGE_THEMES} from './pageThemes';
import type {ThemeColors} from './types';

/** Between the palette's 800, too pale to read on a tinted card, and its 900. */
const SUPPORTING_TEXT = '#56665E';

/**
 * The type makes a missing role a compile error but not a badly formed colour, since colours are
 * typed as plain strings. `overlay` is taken apart as hexadecimal digits, so `productLight900`
 * must keep that form, while `shadow` carries its alpha in `rgba`. Default buttons step through
 * 300, 400 and 500 as they are hovered and pressed. An active component has the same shade as
 * `border`, 400, so a border does not stand out on it.
 */
export const lightTheme: ThemeColors = {
    appBG: colors.productLight100,
    splashBG: colors.green400,
    signInPage: colors.green800,
    sidebar: colors.productLight100,
    cardBG: colors.productLight200,
    componentBG: colors.productLight100,
    hoverComponentBG: colors.productLight300,
    activeComponentBG: colors.productLight400,
    highlightBG: colors.productLight200,
    messageHighlightBG: colors.yellow100,
    border: colors.productLight400,
    borderFocus: colors.green600,
    overlay: colors.productLight900,
    transparent: colors.transparent,

    text: colors.productLight900,
    textSupporting: SUPPORTING_TEXT,
    textLight: colors.white,
    heading: colors.productLight900,
    link: colors.blue600,

    icon: colors.productLight800,
    iconHovered: colors.productLight900,
    iconMenu: SUPPORTING_TEXT,
    iconSuccessFill: colors.green600,
    iconOnSuccess: colors.white,

    buttonDefaultBG: colors.productLight300,
    buttonHoveredBG: colors.productLight400,
    buttonPressedBG: colors.productLight500,
    buttonSuccessBG: colors.green,
    buttonSuccessHoveredBG: colors.greenHover,
    buttonSuccessPressedBG: colors.greenPressed,
    buttonSuccessText: colors.green800,
    buttonDangerBG: colors.tangerine600,
    buttonDangerHoveredBG: '#A62910',
    buttonDangerPressedBG: '#8F220C',
    buttonDangerText: colors.white,

    success: colors.green600,
    danger: colors.tangerine600,
    offline: colors.productLight800,
    spinner: colors.productLight800,
    skeletonLHNIn: colors.productLight400,
    skeletonLHNOut: colors.productLight200,
    reactionActiveBackground: colors.green100,
    reactionActiveText: colors.green800,
    mentionBG: colors.blue100,
    mentionText: colors.blue700,
    ownMentionBG: colors.green100,
    ownMentionText: colors.green700,
    tooltipBG: colors.productLight900,
    tooltipText: colors.productLight100,
    mapLand: colors.productLight300,
    mapWater: '#CFE6F2',
    mapLine: colors.productLight500,
    dropTargetBG: colors.green100,
    shadow: 'rgba(0, 46, 34, 0.14)',

    reportStatusBadge: {
        draft: {backgroundColor: colors.blue100, textColor: colors.blue700},
        outstanding: {backgroundColor: colors.tangerine100, textColor: colors.yellow700},
        closed: {backgroundColor: colors.productLight400, textColor: colors.productLight900},
        approved: {backgroundColor: colors.ice200, textColor: colors.ice800},
        paid: {backgroundColor: colors.green100, textColor: colors.green700},
    },

    statusBarStyle: 'dark-content',
    PAGE_THEMES,
};
