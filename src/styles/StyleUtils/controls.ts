/*
 * Chooses styles for buttons, badges, checkboxes and list rows from flags and state names. Where
 * several flags can be set at once, the order of the checks decides which one wins. States without
 * a style of their own mostly give an empty object, which can be merged without changing what lies
 * beneath. The factory binds theme and sheet for these helpers, while the button padding helper
 * gets its sheet as an argument.
 */
import type {ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {StyleVariables} from '../StyleVariables';
import type {ThemeStyles} from '../sheet';
import type {ThemeColors} from '../themes';

/**
 * Angles for a picture that points right when unrotated; they grow clockwise.
 */
const DIRECTION_ROTATION = {
    [CONST.DIRECTION.RIGHT]: '0deg',
    [CONST.DIRECTION.DOWN]: '90deg',
    [CONST.DIRECTION.LEFT]: '180deg',
    [CONST.DIRECTION.UP]: '270deg',
} as const;

/**
 * Takes the first size flag that is set, from extra small to large, and adjusts that size's
 * padding to the icons.
 */
function getButtonStyleWithIcon(
    styles: ThemeStyles,
    isExtraSmall: boolean,
    isSmall: boolean,
    isMedium: boolean,
    isLarge: boolean,
    hasIcon?: boolean,
    hasText?: boolean,
    shouldShowRightIcon?: boolean,
): ViewStyle | undefined {
    const hasLeftIcon = !!hasIcon;
    // Both icons or none count as even, and then the size's own padding stays.
    const hasEvenSides = hasLeftIcon === !!shouldShowRightIcon;
    const build = (size: ViewStyle, left: ViewStyle, right: ViewStyle): ViewStyle => {
        if (hasEvenSides) {
            return size;
        }
        // A lone icon gets no horizontal padding. This comes before the choice of a side, which is
        // meant for text next to an icon.
        if (!hasText) {
            return {...size, ...styles.ph0};
        }
        return {...size, ...(hasLeftIcon ? left : right)};
    };
    if (isExtraSmall) {
        return build(styles.buttonExtraSmall, styles.pl2, styles.pr2);
    }
    if (isSmall) {
        return build(styles.buttonSmall, styles.pl2, styles.pr2);
    }
    if (isMedium) {
        return build(styles.buttonMedium, styles.pl3, styles.pr3);
    }
    if (isLarge) {
        return build(styles.buttonLarge, styles.pl4, styles.pr4);
    }
    // Without a size flag only a lone left icon gets a style, on the medium size; everything else
    // gives undefined.
    return hasLeftIcon && !hasText ? {...styles.buttonMedium, ...styles.ph0} : undefined;
}

/** Buttons, badges, checkboxes and rows: colours by state, sizes by flag. */
export const createControlUtils = (theme: ThemeColors, styles: ThemeStyles) => ({
    getButtonStyleWithIcon,

    // Success outranks error, and isAdHoc changes only the success colours.
    getBadgeColorStyle: (isSuccess: boolean, isError: boolean, isPressed = false, isAdHoc = false): ViewStyle => {
        if (isSuccess) {
            if (isAdHoc) {
                return isPressed ? styles.badgeAdHocSuccessPressed : styles.badgeAdHocSuccess;
            }
            return isPressed ? styles.badgeSuccessPressed : styles.badgeSuccess;
        }
        if (isError) {
            return isPressed ? styles.badgeDangerPressed : styles.badgeDanger;
        }
        return {};
    },

    getEnvironmentBadgeStyle: (isSuccess: boolean, isError: boolean, isAdHoc: boolean): ViewStyle => {
        // Here ad hoc comes first, so it hides an error too, unlike in getBadgeColorStyle.
        if (isAdHoc) {
            return styles.badgeAdHocSuccess;
        }
        if (isSuccess) {
            return styles.badgeSuccess;
        }
        return isError ? styles.badgeDanger : {};
    },

    // Menu items use a weaker step: pressed, they get the colour that other buttons have when
    // active. Any other state, such as disabled, gives an empty style.
    getButtonBackgroundColorStyle: (buttonState: string = CONST.BUTTON_STATES.DEFAULT, isMenuItem = false): ViewStyle => {
        switch (buttonState) {
            case CONST.BUTTON_STATES.PRESSED:
                return {backgroundColor: isMenuItem ? theme.buttonHoveredBG : theme.buttonPressedBG};
            case CONST.BUTTON_STATES.ACTIVE:
                return {backgroundColor: isMenuItem ? theme.border : theme.buttonHoveredBG};
            default:
                return {};
        }
    },

    getIconFillColor: (buttonState: string = CONST.BUTTON_STATES.DEFAULT, isMenuIcon = false, isAlternate = false): string => {
        switch (buttonState) {
            case CONST.BUTTON_STATES.ACTIVE:
            case CONST.BUTTON_STATES.PRESSED:
                return isAlternate ? theme.iconMenu : theme.iconHovered;
            case CONST.BUTTON_STATES.COMPLETE:
                return theme.iconSuccessFill;
            default:
                // Only a menu icon that is not alternate has the menu colour at rest. For active
                // and pressed it is the alternate flag that brings that colour.
                return isMenuIcon && !isAlternate ? theme.iconMenu : theme.icon;
        }
    },

    // The chosen half gets an empty style and the other the component background. A period that is
    // neither AM nor PM leaves both as not chosen.
    getStatusAMandPMButtonStyle: (period: string): {styleForAM: ViewStyle[]; styleForPM: ViewStyle[]} => {
        const notChosen = {backgroundColor: theme.componentBG};
        return {
            styleForAM: [styles.timePickerWidth72, period === CONST.TIME_PERIOD.AM ? {} : notChosen],
            styleForPM: [styles.timePickerWidth72, period === CONST.TIME_PERIOD.PM ? {} : notChosen],
        };
    },

    getCheckboxPressableStyle: (borderRadius = 6): ViewStyle => ({alignItems: 'center', borderRadius, justifyContent: 'center', padding: 2}),

    getCheckboxContainerStyle: (size: number, borderRadius = 4): ViewStyle => ({...styles.checkbox, borderRadius, height: size, width: size}),

    // Selected and disabled can hold together; the disabled styles are spread last and win where
    // keys meet.
    getMultiselectListStyles: (isSelected: boolean, isDisabled: boolean): ViewStyle => ({
        ...styles.mr3,
        ...(isSelected ? styles.checkboxChecked : {}),
        ...(isDisabled ? {...styles.cursorDisabled, ...styles.buttonOpacityDisabled} : {}),
    }),

    // Selection is checked before disabled, so a selected row keeps its colour when disabled,
    // whereas focus shows on enabled rows only.
    getItemBackgroundColorStyle: (isSelected: boolean, isFocused: boolean, isDisabled: boolean, selectedColor: string, focusedColor: string): ViewStyle => {
        if (isSelected) {
            return {backgroundColor: selectedColor};
        }
        if (isDisabled) {
            return {};
        }
        return isFocused ? {backgroundColor: focusedColor} : {};
    },

    // Half a gutter goes above the first row and below the last. A single row, with both indexes
    // 0, gets both.
    getOptionMargin: (itemIndex: number, lastIndex: number): ViewStyle => ({
        marginBottom: itemIndex === lastIndex ? StyleVariables.gutterWidth / 2 : 0,
        marginTop: itemIndex === 0 ? StyleVariables.gutterWidth / 2 : 0,
    }),

    getDirectionStyle: (direction: keyof typeof DIRECTION_ROTATION): ViewStyle => ({transform: [{rotate: DIRECTION_ROTATION[direction]}]}),

    // The sheet comes from the caller, not from the factory.
    splitPercentageInputStyles: (sheet: ThemeStyles): ViewStyle[] => [sheet.flexRow, sheet.alignItemsCenter, sheet.alignSelfStart],
});
