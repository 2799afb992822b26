import type {CONST} from '@/CONST';

export type ThemeName = typeof CONST.THEME.LIGHT | typeof CONST.THEME.DARK;

export type StatusBarStyle = 'dark-content' | 'light-content';

export type PageTheme = {
    backgroundColor: string;
    statusBarStyle: StatusBarStyle;
};

export type BadgeColors = {
    backgroundColor: string;
    textColor: string;
};

export type ReportStatusBadges = {
    draft: BadgeColors;
    outstanding: BadgeColors;
    closed: BadgeColors;
    approved: BadgeColors;
    paid: BadgeColors;
};

/** Colours by the part that they play, so that a component never asks which theme is on. */
export type ThemeColors = {
    appBG: string;
    splashBG: string;
    signInPage: string;
    sidebar: string;
    cardBG: string;
    componentBG: string;
    hoverComponentBG: string;
    activeComponentBG: string;
    highlightBG: string;
    messageHighlightBG: string;
    border: string;
    borderFocus: string;
    /** `#` and six hexadecimal digits: it is taken apart to lay it over other colours. */
    overlay: string;
    transparent: string;

    text: string;
    textSupporting: string;
    textLight: string;
    heading: string;
    link: string;

    icon: string;
    iconHovered: string;
    iconMenu: string;
    iconSuccessFill: string;
    /** Check marks and knobs on `iconSuccessFill` and `success`. */
    iconOnSuccess: string;

    buttonDefaultBG: string;
    buttonHoveredBG: string;
    buttonPressedBG: string;
    buttonSuccessBG: string;
    buttonSuccessHoveredBG: string;
    buttonSuccessPressedBG: string;
    /** Text and icons on the accent: dark in both themes, since white on it cannot be read. */
    buttonSuccessText: string;
    buttonDangerBG: string;
    buttonDangerHoveredBG: string;
    buttonDangerPressedBG: string;
    buttonDangerText: string;

    success: string;
    danger: string;
    offline: string;
    spinner: string;
    skeletonLHNIn: string;
    skeletonLHNOut: string;
    mapLand: string;
    mapWater: string;
    mapLine: string;
    reactionActiveBackground: string;
    reactionActiveText: string;
    mentionBG: string;
    mentionText: string;
    ownMentionBG: string;
    ownMentionText: string;
    tooltipBG: string;
    tooltipText: string;
    dropTargetBG: string;
    /** Colour of the soft shadow under things that float. */
    shadow: string;

    reportStatusBadge: ReportStatusBadges;

    statusBarStyle: StatusBarStyle;
    /** Screens with a coloured top, by screen name. */
    PAGE_THEMES: Readonly<Record<string, PageTheme>>;
};
