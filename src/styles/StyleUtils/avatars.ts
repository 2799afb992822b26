/*
 * Computes the size, shape, border colour and placeholder styles of avatars. Size names are turned
 * into pixels by one lookup, which the shape helpers share, so that radius and side stay in step.
 * Border colours are chosen by a ranking of interaction states. The factory binds theme and sheet,
 * except for the stacked border, which takes its theme from the caller's state.
 */
import type {ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {StyleVariables} from '../StyleVariables';
import type {ThemeStyles} from '../sheet';
import type {ThemeColors} from '../themes';

/**
 * A size name that is missing here falls back to the normal size in getAvatarSize, without an
 * error.
 */
const SIZES: Readonly<Record<string, number>> = {
    [CONST.AVATAR_SIZE.DEFAULT]: StyleVariables.avatarSizeNormal,
    [CONST.AVATAR_SIZE.SMALL_SUBSCRIPT]: StyleVariables.avatarSizeSmallSubscript,
    [CONST.AVATAR_SIZE.MID_SUBSCRIPT]: StyleVariables.avatarSizeMidSubscript,
    [CONST.AVATAR_SIZE.SUBSCRIPT]: StyleVariables.avatarSizeSubscript,
    [CONST.AVATAR_SIZE.SMALLER]: StyleVariables.avatarSizeSmaller,
    [CONST.AVATAR_SIZE.SMALL]: StyleVariables.avatarSizeSmall,
    [CONST.AVATAR_SIZE.SMALL_NORMAL]: StyleVariables.avatarSizeSmallNormal,
    [CONST.AVATAR_SIZE.MEDIUM]: StyleVariables.avatarSizeMedium,
    [CONST.AVATAR_SIZE.LARGE]: StyleVariables.avatarSizeLarge,
    [CONST.AVATAR_SIZE.X_LARGE]: StyleVariables.avatarSizeXLarge,
    [CONST.AVATAR_SIZE.XX_LARGE]: StyleVariables.avatarSizeXXLarge,
    [CONST.AVATAR_SIZE.MENTION_ICON]: StyleVariables.avatarSizeExtraSmall,
};

/** Workspaces have the corners of an app's icon, a quarter of the side; people are round. */
const WORKSPACE_CORNER = 0.25;

/**
 * The optional flags count as false when left out.
 */
type StackedAvatarBorder = {
    theme: ThemeColors;
    isHovered: boolean;
    isPressed: boolean;
    isInReportAction?: boolean;
    shouldUseCardBackground?: boolean;
    isActive?: boolean;
};

const getAvatarSize = (size: string): number => SIZES[size] ?? StyleVariables.avatarSizeNormal;

/**
 * The first state that holds decides, in the order pressed, active, hovered, at rest. An avatar
 * both active and hovered therefore gets the highlight colour.
 */
function getStackedAvatarBorderColor({
    theme,
    isHovered,
    isPressed,
    isInReportAction = false,
    shouldUseCardBackground = false,
    isActive = false,
}: StackedAvatarBorder): string {
    if (isPressed) {
        // Inside a report action, pressed and hovered give the same colour.
        return isInReportAction ? theme.hoverComponentBG : theme.buttonPressedBG;
    }
    if (isActive) {
        return theme.messageHighlightBG;
    }
    if (isHovered) {
        return isInReportAction ? theme.hoverComponentBG : theme.border;
    }
    // The card flag matters only here; any of the states above hides it.
    return shouldUseCardBackground ? theme.cardBG : theme.appBG;
}

export const createAvatarUtils = (theme: ThemeColors, styles: ThemeStyles) => ({
    getAvatarSize,

    getAvatarBorderStyle: (size: string, type: string): ViewStyle => {
        const side = getAvatarSize(size);
        // A workspace with a side of 40 gets a radius of 10. For other types the radius is the
        // whole side, more than the half that a circle needs, so the shape is round at each size.
        // Hiding the overflow cuts the picture to that shape.
        return {overflow: 'hidden', borderRadius: type === CONST.ICON_TYPE_WORKSPACE ? Math.round(side * WORKSPACE_CORNER) : side};
    },

    // This one is round whatever the type; the corners of workspaces come from
    // getAvatarBorderStyle.
    getAvatarStyle: (size: string): ViewStyle => {
        const side = getAvatarSize(size);
        return {backgroundColor: theme.highlightBG, borderRadius: side, height: side, width: side};
    },

    getHorizontalStackedAvatarBorderStyle: (state: StackedAvatarBorder): ViewStyle => ({borderColor: getStackedAvatarBorderColor(state)}),

    // Placeholder size and margin go together per size. isInReportAction has an effect only in the
    // default case, where it swaps the margin.
    getContainerStyles: (size: string, isInReportAction = false): ViewStyle[] => {
        switch (size) {
            case CONST.AVATAR_SIZE.SMALL:
                return [styles.emptyAvatarSmall, styles.emptyAvatarMarginSmall];
            case CONST.AVATAR_SIZE.SMALLER:
                return [styles.emptyAvatarSmaller, styles.emptyAvatarMarginSmaller];
            case CONST.AVATAR_SIZE.MEDIUM:
                return [styles.emptyAvatarMedium, styles.emptyAvatarMargin];
            case CONST.AVATAR_SIZE.LARGE:
                return [styles.emptyAvatarLarge, styles.mb2, styles.mr2];
            case CONST.AVATAR_SIZE.X_LARGE:
                return [styles.emptyAvatarXLarge, styles.mb3, styles.mr3];
            default:
                return [styles.emptyAvatar, isInReportAction ? styles.emptyAvatarMarginChat : styles.emptyAvatarMargin];
        }
    },

    getTripReservationIconContainer: (isSmall = false): ViewStyle => {
        const side = isSmall ? StyleVariables.avatarSizeSmallNormal : StyleVariables.avatarSizeNormal;
        return {
            width: side,
            height: side,
            borderRadius: isSmall ? StyleVariables.avatarSizeSmallNormal : StyleVariables.componentBorderRadiusXLarge,
            backgroundColor: theme.border,
            alignItems: 'center',
            justifyContent: 'center',
        };
    },
});
