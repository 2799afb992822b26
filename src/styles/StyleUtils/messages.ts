/*
 * Computes styles for messages and their parts, and for the tooltip and suggestion boxes. Most
 * helpers choose colours of the bound theme by flags. The two functions outside the factory are
 * worklets, which can run on the UI thread, and so depend on their arguments and constants alone.
 * The veil helper computes a colour with the channel functions of colorMath.
 */
import type {TextStyle, ViewStyle} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {StyleVariables} from '../StyleVariables';
import type {ThemeStyles} from '../sheet';
import type {ThemeColors} from '../themes';
import {layColorOver, parseColor} from './colorMath';

/** Room that the frame takes when the list does not scroll. */
const FIXED_LIST_FRAME = 2;

type TooltipAnimation = {
    tooltipContentWidth: number;
    tooltipWrapperHeight: number;
    /** 0 while hidden, 1 when open. */
    currentSize: SharedValue<number>;
};

/**
 * Height is the rows plus the inner padding above and below, plus the frame when scrolling is
 * prevented. With rows of 100 that adds 2 to 100 and twice the padding.
 */
function getAutoCompleteSuggestionContainerStyle(rowsHeight: number, isScrollPrevented = false): ViewStyle {
    'worklet';

    const frame = isScrollPrevented ? FIXED_LIST_FRAME : 0;
    return {
        height: rowsHeight + 2 * CONST.AUTO_COMPLETE_SUGGESTER.SUGGESTER_INNER_PADDING + frame,
        minHeight: CONST.AUTO_COMPLETE_SUGGESTER.SUGGESTION_ROW_HEIGHT,
    };
}

function getTooltipAnimatedStyles({tooltipContentWidth, tooltipWrapperHeight, currentSize}: TooltipAnimation): ViewStyle {
    'worklet';

    // The shared value is read inside the worklet, so that an animated style calling it follows
    // each change.
    const size = currentSize.get();
    // Until the bubble has been measured it would stand in the wrong place, so it stays out of sight.
    const isMeasured = tooltipContentWidth > 0 && tooltipWrapperHeight > 0;
    // Opacity and scale move together: at size 0.5 the bubble is half visible at a scale of 0.97,
    // and at 1 it has its full size.
    return {opacity: isMeasured ? size : 0, transform: [{scale: 0.94 + 0.06 * size}]};
}

/** Messages and what stands in them: mentions, reactions, code, suggestions, error lines. */
export const createMessageUtils = (theme: ThemeColors, styles: ThemeStyles) => ({
    getAutoCompleteSuggestionContainerStyle,
    getTooltipAnimatedStyles,

    getReportActionItemStyle: (isHighlighted = false, isClickable = false): ViewStyle => ({
        backgroundColor: isHighlighted ? theme.hoverComponentBG : theme.transparent,
        opacity: 1,
        ...(isClickable ? styles.cursorPointer : styles.cursorDefault),
    }),

    getMentionStyle: (isOwnMention: boolean): ViewStyle => ({
        backgroundColor: isOwnMention ? theme.ownMentionBG : theme.mentionBG,
        borderRadius: StyleVariables.componentBorderRadiusSmall,
        paddingHorizontal: 2,
    }),
    getMentionTextColor: (isOwnMention: boolean): string => (isOwnMention ? theme.ownMentionText : theme.mentionText),

    // The task title is checked first, so a heading inside it does not change the size.
    getCodeFontSize: (isInsideH1: boolean, isInsideTaskTitle = false): number => {
        if (isInsideTaskTitle) {
            return StyleVariables.fontSizeXLarge;
        }
        return isInsideH1 ? StyleVariables.fontSizeNormal : StyleVariables.fontSizeLabel;
    },

    getColoredBackgroundStyle: (isColored: boolean): TextStyle => (isColored ? {backgroundColor: theme.mentionBG, color: theme.mentionText} : {}),

    getEmojiReactionBubbleStyle: (isHovered: boolean, hasUserReacted: boolean, isContextMenu = false): ViewStyle => {
        const idleColor = isHovered ? theme.buttonHoveredBG : theme.border;
        // The user's own reaction outranks hovering, so the bubble keeps its active colour under
        // the pointer.
        return {
            backgroundColor: hasUserReacted ? theme.reactionActiveBackground : idleColor,
            paddingHorizontal: isContextMenu ? 12 : 8,
            paddingVertical: isContextMenu ? 3 : 2,
        };
    },

    // Font size and line height change together, 15 with 20 or 17 with 24.
    getEmojiReactionBubbleTextStyle: (isContextMenu = false): TextStyle => ({fontSize: isContextMenu ? 17 : 15, lineHeight: isContextMenu ? 24 : 20}),

    getEmojiPickerStyle: (shouldUseNarrowLayout: boolean): ViewStyle => ({width: shouldUseNarrowLayout ? '100%' : CONST.EMOJI_PICKER_SIZE.WIDTH}),

    // The colour stands last in the array and so overrides one from the shared text style.
    getDotIndicatorTextStyles: (isErrorText = true): TextStyle[] => [styles.offlineFeedbackText, {color: isErrorText ? theme.danger : theme.textSupporting}],

    getHighResolutionInfoWrapperStyle: (isUploaded: boolean): ViewStyle => ({
        ...styles.flexRow,
        ...styles.justifyContentCenter,
        ...(isUploaded ? styles.pt4 : styles.pt2),
    }),

    /** The colour as it shows under the veil behind a dialog. */
    getThemeBackgroundColor: (backgroundColor: string): string => {
        const overlay = parseColor(theme.overlay);
        const background = parseColor(backgroundColor);
        // If either colour cannot be parsed, the input is returned unchanged, so the caller still
        // has the colour it passed.
        if (!overlay || !background) {
            return backgroundColor;
        }
        // The result is opaque; alpha in either colour string is ignored, and the veil's strength
        // comes from overlayOpacity.
        return `rgb(${layColorOver(overlay, background, StyleVariables.overlayOpacity).join(', ')})`;
    },

    getBackgroundColorStyle: (backgroundColor: string): ViewStyle => ({backgroundColor}),
    // Giving the border the same colour as the background makes it blend in while it still takes
    // up its width.
    getBackgroundAndBorderStyle: (color: string | undefined): ViewStyle => ({backgroundColor: color, borderColor: color}),
    getTextColorStyle: (color: string): TextStyle => ({color}),
});
