/*
 * Checks the computed styles through their public entry point, with the default theme and sheet.
 * Tables cover arithmetic with boundaries, such as insets, amount sizes and zoom, while single
 * tests cover which of several states wins. Expected values are mostly taken from the theme and
 * sheet, so a changed colour or padding there does not break them.
 */
import {CONST} from '@/CONST';
import {
    DefaultStyleUtils,
    defaultStyles,
    defaultTheme,
    getMoneyRequestReportPreviewStyle,
    PRESET_AVATAR_CATALOG,
    PRESET_AVATAR_CATALOG_ORDERED,
    StyleVariables,
} from '..';

const {AMOUNT} = {AMOUNT: StyleVariables.fontSizeXLarge};

// The percentage shortens the bottom inset, 10 * 0.5 = 5, while the top stays 20. Sides that are
// missing count as 0.
test.each([
    ['the top inset is never shortened', {top: 20, bottom: 10}, 0.5, [20, 5, 0, 0]],
    ['no insets', undefined, undefined, [0, 0, 0, 0]],
])('safe area: %s', (_name, insets, percentage, expected) => {
    const {paddingTop, paddingBottom, paddingLeft, paddingRight} = DefaultStyleUtils.getPlatformSafeAreaPadding(insets, percentage);
    expect([paddingTop, paddingBottom, paddingLeft, paddingRight]).toEqual(expected);
});

// Several rows sit on the two sides of a boundary: at a width of 350 with 3 sides, 12 characters
// keep the full size and 13 lose 2 points. The row with 9 sides shows that these count too, since
// 11 characters already lose 2 there.
test.each([
    {width: 349, length: 5, sides: 1, reduction: 11},
    {width: 350, length: 12, sides: 3, reduction: 0},
    {width: 350, length: 13, sides: 3, reduction: 2},
    {width: 350, length: 11, sides: 9, reduction: 2},
    {width: 365, length: 14, sides: 3, reduction: 2},
    {width: 399, length: 17, sides: 3, reduction: 2},
    {width: 405, length: 18, sides: 3, reduction: 3},
    {width: 405, length: 19, sides: 3, reduction: 0},
    {width: 420, length: 40, sides: 4, reduction: 0},
])('an amount of $length characters loses $reduction points at a width of $width', ({width, length, sides, reduction}) => {
    expect(DefaultStyleUtils.getAmountFontSizeAndLineHeight(true, width, length, sides).fontSize).toBe(AMOUNT - reduction);
    // With the first argument false, neither width nor length may change the size.
    expect(DefaultStyleUtils.getAmountFontSizeAndLineHeight(false, width, length, sides).fontSize).toBe(AMOUNT);
});

test('a button with one icon has less room on its side', () => {
    // Only the small size flag is set, so the differences below come from the icons and the text
    // alone.
    const build = (hasIcon: boolean, hasText: boolean, hasRightIcon: boolean) =>
        DefaultStyleUtils.getButtonStyleWithIcon(defaultStyles, false, true, false, false, hasIcon, hasText, hasRightIcon);
    expect(build(true, true, false)).toEqual({...defaultStyles.buttonSmall, ...defaultStyles.pl2});
    expect(build(false, true, true)).toEqual({...defaultStyles.buttonSmall, ...defaultStyles.pr2});
    expect(build(true, true, true)).toEqual(defaultStyles.buttonSmall);
    // An icon without text loses its horizontal padding altogether.
    expect(build(true, false, false)).toEqual({...defaultStyles.buttonSmall, ...defaultStyles.ph0});
});

// At rest the picture is centred in its container: top is (300 - 100) / 2 = 100, and at half scale
// (300 - 50) / 2 = 125. A zoomed picture gets a size but no offsets.
test.each([
    ['not zoomed', false, 1, {width: '200px', height: '100px', top: '100px', left: '100px'}],
    ['not zoomed and reduced', false, 0.5, {width: '100px', height: '50px', top: '125px', left: '150px'}],
    ['zoomed', true, 2, {width: '400px', height: '200px'}],
])('a picture %s', (_name, isZoomed, zoomScale, expected) => {
    const sizes = {imageSize: {width: 200, height: 100}, containerSize: {width: 400, height: 300}, isZoomed, zoomScale};
    expect(DefaultStyleUtils.getZoomSizingStyle({...sizes, isLoading: false})).toEqual(expected);
    // While loading there is no style at all, whatever the zoom.
    expect(DefaultStyleUtils.getZoomSizingStyle({...sizes, isLoading: true})).toBeUndefined();
});

test('the border of a stacked avatar has the colour behind it', () => {
    const getColor = (state: object) =>
        DefaultStyleUtils.getHorizontalStackedAvatarBorderStyle({theme: defaultTheme, isHovered: false, isPressed: false, ...state}).borderColor;
    expect(getColor({shouldUseCardBackground: true})).toBe(defaultTheme.cardBG);
    expect(getColor({isHovered: true, isInReportAction: true})).toBe(defaultTheme.hoverComponentBG);
    expect(getColor({isHovered: true, isActive: true})).toBe(defaultTheme.messageHighlightBG);
    // All three states are set at once to show that pressed outranks active and hovered.
    expect(getColor({isPressed: true, isActive: true, isHovered: true})).toBe(defaultTheme.buttonPressedBG);
});

test('a disabled control has the colours of one at rest', () => {
    const {DISABLED, DEFAULT} = CONST.BUTTON_STATES;
    expect(DefaultStyleUtils.getIconFillColor(DISABLED, true)).toBe(DefaultStyleUtils.getIconFillColor(DEFAULT, true));
    expect(DefaultStyleUtils.getButtonBackgroundColorStyle(DISABLED)).toEqual({});
});

// The first call brings the overlay into rgb() form, so that the second result can be compared as
// a string. Blending a colour with itself must return the same channels.
test('the veil over its own colour changes nothing', () => {
    const veiled = DefaultStyleUtils.getThemeBackgroundColor(defaultTheme.overlay);
    expect(DefaultStyleUtils.getThemeBackgroundColor(veiled)).toBe(veiled);
});

// One expense leaves 300 - 16 - 16 = 268 and three leave 300 - 16 - 32 = 252. Without any width
// the minimum applies.
test("the expenses of a report's preview", () => {
    const {MIN_WIDE_WIDTH} = CONST.REPORT.TRANSACTION_PREVIEW.CAROUSEL;
    expect(getMoneyRequestReportPreviewStyle(defaultStyles, true, 1, 300).transactionPreviewCarouselStyle.width).toBe(300 - 16 - 16);
    expect(getMoneyRequestReportPreviewStyle(defaultStyles, true, 3, 300).transactionPreviewCarouselStyle.width).toBe(300 - 16 - 32);
    expect(getMoneyRequestReportPreviewStyle(defaultStyles, false, 3, 0, 0).transactionPreviewCarouselStyle.width).toBe(MIN_WIDE_WIDTH);
    expect(getMoneyRequestReportPreviewStyle(defaultStyles, false, 3, 0, MIN_WIDE_WIDTH).expenseCountVisible).toBe(false);
});

test('every preset avatar can be chosen', () => {
    // Both lists are sorted because only membership matters here. A missing or repeated id makes
    // them differ.
    expect(PRESET_AVATAR_CATALOG_ORDERED.map(({id}) => id).sort()).toEqual(Object.keys(PRESET_AVATAR_CATALOG).sort());
});
