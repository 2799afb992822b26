/*
 * Computes the sizes that depend on the room available, the content or a named size, and wraps
 * plain numbers in style objects. Fixed measures come from StyleVariables and CONST, and callers
 * hand in everything that varies, such as window width or zoom. The functions keep no state, so
 * the same input gives the same sizes. The longer calculations are those for amounts, the emoji
 * list and zoomed images.
 */
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {StyleVariables} from '../StyleVariables';

/**
 * From this width on, amounts keep their full size.
 */
const AMOUNT_SHRINK_WIDTH = 420;
const MAX_SIDE_COUNT = 4;

/** How many points an amount of this length loses on a narrow screen. */
function getAmountReduction(availableWidth: number, amountLength: number, sideCount: number): number {
    const missingWidth = AMOUNT_SHRINK_WIDTH - availableWidth;
    // Beyond four, further ones no longer make the text smaller.
    const sides = Math.min(sideCount, MAX_SIDE_COUNT);
    if (missingWidth <= 0) {
        return 0;
    }
    // Below 350 px the length no longer matters: the font drops from 22 to 11.
    if (missingWidth > 70) {
        return 11;
    }
    if (missingWidth <= 20) {
        return amountLength + sides === 21 ? 3 : 0;
    }
    // Every 10 px of width leave room for one more character.
    const room = 7 - Math.ceil(missingWidth / 10);
    // At a width of 375, 45 px are missing, so room is 7 - 5 = 2. With one side the limit is 18 +
    // 2 - 2 = 18, and a length of 19 loses 19 + 2 - 17 - 2 = 2 points. Each further character
    // costs one more.
    return amountLength > 18 + room - 2 * sides ? amountLength + 2 * sides - 17 - room : 0;
}

type ZoomSizing = {
    isLoading: boolean;
    imageSize: {width: number; height: number};
    containerSize: {width: number; height: number};
    zoomScale: number;
    isZoomed: boolean;
};

/**
 * Keeps texts such as "10%" and missing values out of the arithmetic by counting them as 0.
 */
const toNumber = (value: unknown): number => (typeof value === 'number' ? value : 0);

export const sizeUtils = {
    getAmountFontSizeAndLineHeight: (shouldShrink: boolean, availableWidth: number, amountLength: number, sideCount: number) => {
        // Font size and line height lose the same amount, so the line stays 6 higher than the
        // letters.
        const reduction = shouldShrink ? getAmountReduction(availableWidth, amountLength, sideCount) : 0;
        return {fontSize: StyleVariables.fontSizeXLarge - reduction, lineHeight: StyleVariables.lineHeightXXLarge - reduction};
    },

    getVerticalPaddingDiffFromStyle: (style: StyleProp<ViewStyle>): number => {
        // An absent style flattens to undefined; the empty object then makes both paddings 0.
        const flat = StyleSheet.flatten(style) ?? {};
        // A side's own padding wins over the general one: padding 8 with paddingTop 12 gives 12 -
        // 8 = 4. The result is negative when the bottom has more.
        return toNumber(flat.paddingTop ?? flat.padding) - toNumber(flat.paddingBottom ?? flat.padding);
    },

    /** The grid gives way in a low window, and takes the place of the categories' shortcuts when they are not shown. */
    getEmojiPickerListHeight: (hasCategoryBar: boolean, windowHeight: number): number => {
        // The bar's height is taken off even when there is no bar, because the last step adds it
        // back in that case.
        const room = windowHeight - CONST.EMOJI_PICKER_TEXT_INPUT_SIZES - CONST.CATEGORY_SHORTCUT_BAR_HEIGHT;
        // The lower bound is applied last, so two header heights remain even if room is negative.
        const height = Math.max(2 * CONST.EMOJI_PICKER_HEADER_HEIGHT, Math.min(CONST.NON_NATIVE_EMOJI_PICKER_LIST_HEIGHT, room));
        return hasCategoryBar ? height : height + CONST.CATEGORY_SHORTCUT_BAR_HEIGHT;
    },

    getZoomSizingStyle: ({isLoading, imageSize, containerSize, zoomScale, isZoomed}: ZoomSizing) => {
        // Until the image has loaded and its size is known, no style is given.
        if (isLoading || imageSize.width === 0 || imageSize.height === 0) {
            return undefined;
        }
        const scaled = {width: imageSize.width * zoomScale, height: imageSize.height * zoomScale};
        // An image of 1000 by 500 at scale 0.4 is drawn at 400 by 200 when not zoomed, but at its
        // own size when zoomed. At scale 2 it is the other way round: its own size first, 2000 by
        // 1000 when zoomed.
        const size = (isZoomed && zoomScale >= 1) || (!isZoomed && zoomScale <= 1) ? scaled : imageSize;
        const pixels = {height: `${size.height}px`, width: `${size.width}px`};
        // An enlarged image gets no offsets, only its size.
        if (isZoomed && zoomScale >= 1) {
            return pixels;
        }
        // Centres the image: a height of 200 in a container of 600 puts the top at 200. An image
        // larger than its container would get a negative offset, so it starts at 0 instead.
        return {
            ...pixels,
            top: `${Math.max((containerSize.height - size.height) / 2, 0)}px`,
            left: `${Math.max((containerSize.width - size.width) / 2, 0)}px`,
        };
    },

    getIconWidthAndHeightStyle: (
        isExtraSmall: boolean,
        isSmall: boolean,
        isMedium: boolean,
        isLarge: boolean,
        width: number,
        height: number,
        isSmaller = false,
    ) => {
        const square = (size: number, smallerSize: number) => {
            const side = isSmaller ? smallerSize : size;
            return {width: side, height: side};
        };
        // The flags are tested from the smallest up, so if several are set the smallest size wins.
        if (isExtraSmall) {
            return square(StyleVariables.iconSizeExtraSmall, StyleVariables.iconSizeXXSmall);
        }
        if (isSmall) {
            return square(StyleVariables.iconSizeSmall, StyleVariables.iconSizeExtraSmall);
        }
        if (isMedium) {
            return square(StyleVariables.iconSizeNormal, StyleVariables.iconSizeSmall);
        }
        if (isLarge) {
            return square(StyleVariables.iconSizeLarge, StyleVariables.iconSizeNormal);
        }
        // Without a size flag the caller's own measures apply, and isSmaller has no effect on
        // them.
        return {width, height};
    },

    // This and the one-line helpers after it build a new object on each call, so their results
    // can't be compared by reference.
    getFontSizeStyle: (fontSize: number): TextStyle => ({fontSize}),
    getLineHeightStyle: (lineHeight: number): TextStyle => ({lineHeight}),
    getHeight: (height: number): ViewStyle => ({height}),
    getMinimumHeight: (minHeight: number): ViewStyle => ({minHeight}),
    getMaximumHeight: (maxHeight: number): ViewStyle => ({maxHeight}),
    getMaximumWidth: (maxWidth: number): ViewStyle => ({maxWidth}),
    getMinimumWidth: (minWidth: number): ViewStyle => ({minWidth}),
    getPaddingRight: (paddingRight: number): ViewStyle => ({paddingRight}),
    getPaddingLeft: (paddingLeft: number): ViewStyle => ({paddingLeft}),
    getPaddingBottom: (paddingBottom: number): ViewStyle => ({paddingBottom}),
    getPaddingTop: (paddingTop: number): ViewStyle => ({paddingTop}),
    getBorderRadiusStyle: (borderRadius: number): ViewStyle => ({borderRadius}),
    /** A width alone makes a square. */
    getWidthAndHeightStyle: (width: number, height: number = width) => ({width, height}),
    getHeightOfMagicCodeInput: (): ViewStyle => ({height: StyleVariables.inputHeight}),

    getDropDownButtonHeight: (buttonSize: string): {height: number} => {
        switch (buttonSize) {
            case CONST.DROPDOWN_BUTTON_SIZE.LARGE:
                return {height: StyleVariables.componentSizeLarge};
            case CONST.DROPDOWN_BUTTON_SIZE.SMALL:
                return {height: StyleVariables.componentSizeSmall};
            case CONST.DROPDOWN_BUTTON_SIZE.EXTRA_SMALL:
                return {height: StyleVariables.componentSizeXSmall};
            // Any unknown size gets the normal height of 40 instead of an error.
            default:
                return {height: StyleVariables.componentSizeNormal};
        }
    },

    // The const assertion keeps 'absolute' a literal type; as a mere string it would not fit a
    // style's position.
    getReportWelcomeBackgroundImageStyle: (isSmallScreenWidth: boolean) =>
        ({
            position: 'absolute',
            bottom: 0,
            width: '100%',
            height: isSmallScreenWidth ? CONST.EMPTY_STATE_BACKGROUND.SMALL_SCREEN.IMAGE_HEIGHT : CONST.EMPTY_STATE_BACKGROUND.WIDE_SCREEN.IMAGE_HEIGHT,
        }) as const,

    getSignInWordmarkWidthStyle: (isSmallScreenWidth: boolean, environment?: string) => {
        // Any other environment, a missing one included, gets the wider pill measures: 172 instead
        // of 142 on small screens, 202 instead of 172 on large ones.
        if (environment === CONST.ENVIRONMENT.PRODUCTION) {
            return {width: isSmallScreenWidth ? StyleVariables.signInLogoWidth : StyleVariables.signInLogoWidthLargeScreen};
        }
        return {width: isSmallScreenWidth ? StyleVariables.signInLogoWidthPill : StyleVariables.signInLogoWidthLargeScreenPill};
    },
};
