/**
 * Holds the shared measures of the interface in one constant table, which style code reads by
 * name. Most entries are plain literals, grouped by where they are used, and two widths are sums
 * of the constants declared ahead of the table. Those constants stand outside because an object
 * literal can't read its own entries while it is being built. The const assertion makes each entry
 * readonly with a literal type, but only for the compiler: nothing freezes the object at run time.
 * Some entries are factors or layers, not lengths, such as overlayOpacity, maxTabTextScale and
 * searchTopBarZIndex, and offsets may be negative.
 */
const NAVIGATION_TAB_BAR_SIZE = 80;
/**
 * Goes into the table twice: alone, and with the tab bar added, 375 + 80 = 455. The search menu is
 * treated alike, with 272 + 80 = 352. A change here or to the tab bar's size therefore reaches the
 * sums by itself. The side panel is 375 wide too, but as a number of its own, so it does not
 * follow this one.
 */
const SIDE_BAR_WIDTH = 375;
/** The menu of searches has short entries, and tables beside it that need all the room there is. */
const SEARCH_SIDE_BAR_WIDTH = 272;

/** Measures, in pixels unless the name says otherwise. */
export const StyleVariables = {
    // Text
    fontSizeExtraSmall: 9,
    fontSizeSmall: 11,
    fontSizeLabel: 13,
    fontSizeNormal: 15,
    fontSizeLarge: 17,
    fontSizeHeadline: 18,
    fontSizeH1: 19,
    fontSizeXLarge: 22,
    fontSizeXXLarge: 28,
    fontSizeXXXLarge: 32,
    fontSizeSignInHeroMedium: 36,
    fontSizeSignInHeroLarge: 48,
    fontSizeOnlyEmojis: 30,
    fontSizeOnlyEmojisHeight: 35,
    fontSizeEmojisWithinText: 17,
    fontSizeNormalHeight: 20,
    lineHeightExtraSmall: 12,
    lineHeightSmall: 14,
    lineHeightLabel: 18,
    lineHeightNormal: 16,
    lineHeightLarge: 20,
    lineHeightHeadline: 24,
    lineHeightXLarge: 24,
    lineHeightXXLarge: 28,
    lineHeightHero: 40,

    // Controls. 44 px is the least that a finger hits reliably.
    touchTargetSize: 44,
    componentSizeXSmall: 24,
    componentSizeSmall: 28,
    componentSizeNormal: 40,
    componentSizeLarge: 52,
    inputHeight: 52,
    INACTIVE_LABEL_TRANSLATE_Y: 15,
    menuIconSize: 48,

    // Corners
    componentBorderRadiusSmall: 4,
    componentBorderRadiusNormal: 8,
    componentBorderRadiusMedium: 12,
    componentBorderRadiusLarge: 16,
    componentBorderRadiusXLarge: 20,
    buttonBorderRadius: 100,

    // Icons
    iconSizeXXSmall: 10,
    iconSizeExtraSmall: 12,
    iconSizeSmall: 16,
    iconSizeNormal: 20,
    iconSizeMedium: 24,
    iconSizeLarge: 28,
    iconSizeExtraLarge: 40,
    iconSizeMenuItem: 32,
    iconSizeSuperLarge: 60,
    iconSizeUltraLarge: 80,
    emptyListIconWidth: 120,
    emptyListIconHeight: 120,
    errorPageIconWidth: 160,
    errorPageIconHeight: 160,
    modalTopIconWidth: 160,
    modalTopIconHeight: 120,
    receiptPlaceholderIconWidth: 80,
    receiptPlaceholderIconHeight: 80,

    // Avatars
    avatarSizeXXSmall: 12,
    avatarSizeExtraSmall: 16,
    avatarSizeSmallSubscript: 14,
    avatarSizeMidSubscript: 18,
    avatarSizeSubscript: 20,
    avatarSizeSmaller: 24,
    avatarSizeSmall: 28,
    avatarSizeSmallNormal: 32,
    avatarSizeNormal: 40,
    avatarSizeMedium: 52,
    avatarSizeLarge: 64,
    avatarSizeXLarge: 80,
    avatarSizeXXLarge: 120,

    // Lists
    optionRowHeight: 64,
    optionRowHeightCompact: 52,
    optionsListSectionHeaderHeight: 32,

    // Screens
    gutterWidth: 20,
    contentHeaderHeight: 72,
    bottomTabHeight: 72,
    /** Tabs share the width of a phone. However large its letters are, these can't grow further. */
    maxTabTextScale: 1.2,
    navigationTabBarSize: NAVIGATION_TAB_BAR_SIZE,
    sideBarWidth: SIDE_BAR_WIDTH,
    sideBarWithLHBWidth: SIDE_BAR_WIDTH + NAVIGATION_TAB_BAR_SIZE,
    searchSideBarWidth: SEARCH_SIDE_BAR_WIDTH,
    searchSideBarWithLHBWidth: SEARCH_SIDE_BAR_WIDTH + NAVIGATION_TAB_BAR_SIZE,
    sidePanelWidth: 375,
    mobileResponsiveWidthBreakpoint: 800,
    tabletResponsiveWidthBreakpoint: 1024,
    sidePanelResponsiveWidthBreakpoint: 1300,
    receiptPaneRHPMaxWidth: 465,
    holdEducationModalWidth: 400,
    sectionIllustrationHeight: 220,
    minimalTopBarOffset: -104,
    searchHeaderDefaultOffset: 0,
    searchBarHeight: 48,
    searchTopBarZIndex: 9,
    overlayOpacity: 0.5,

    // The insets are generous on phones, so only part of them is kept free.
    iosSafeAreaInsetsPercentage: 0.7,
    androidSafeAreaInsetsPercentage: 1,

    // Sign-in
    signInLogoHeight: 34,
    signInLogoHeightSmallScreen: 28,
    signInLogoWidth: 142,
    signInLogoWidthPill: 172,
    signInLogoWidthLargeScreen: 172,
    signInLogoWidthLargeScreenPill: 202,
    signInContentMinHeight: 540,
    signInHeroContextMaxWidth: 520,
    signInHeroImageMobileWidth: 303,
    signInHeroImageMobileHeight: 240,
    signInHeroImageTabletWidth: 324,
    signInHeroImageTabletHeight: 296,
    signInHeroImageDesktopWidth: 386,
    signInHeroImageDesktopHeight: 362,

    // Cards, receipts and payment methods
    cardPreviewWidth: 235,
    cardPreviewHeight: 148,
    cardIconWidth: 40,
    cardIconHeight: 26,
    eReceiptBGHWidth: 335,
    eReceiptBGHeight: 540,
    eReceiptEmptyIconWidth: 76,
    updateAnimationW: 390,
    updateAnimationH: 240,
    addBankAccountLeftSpacing: 3,
    addPaymentMethodLeftSpacing: 2,
    bankAccountActionPopoverRightSpacing: 6,
    bankAccountActionPopoverTopSpacing: 14,
    uberEmployeeInviteButtonWidth: 96,

    // Teaching tooltips
    inviteMemberListItemTooltipShiftHorizontal: -16,
    inviteMemberListItemTooltipShiftVertical: -4,
    savedSearchShiftHorizontal: -10,
    savedSearchShiftVertical: 6,

    // Search
    searchAutocompleteInputSkeletonWidth: 160,
    searchAutocompleteInputSkeletonHeight: 8,

    // Widths that callers add up
    w12: 12,
    w52: 52,
    w72: 72,
} as const;
