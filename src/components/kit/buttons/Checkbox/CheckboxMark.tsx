/*
 * Draws a checkbox from its props alone, with no state and no press handling. Checkbox places it
 * inside a pressable and passes the hover state down; a row can do the same.
 */
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

const BOX_SIZE = 20;
/**
 * Checkbox shares this default and adds 2 for the pressable around the box, so 6 here gives 8
 * there.
 */
export const BOX_RADIUS = 6;
const MARK_SIZE = 14;

export type CheckboxMarkProps = {
    isChecked?: boolean;
    isIndeterminate?: boolean;
    disabled?: boolean;
    hovered?: boolean;
    hasError?: boolean;
    containerSize?: number;
    containerBorderRadius?: number;
    caretSize?: number;
};

/** The box alone, for rows that are pressed as a whole. */
export function CheckboxMark({
    isChecked = false,
    isIndeterminate = false,
    disabled = false,
    hovered = false,
    hasError = false,
    containerSize = BOX_SIZE,
    containerBorderRadius = BOX_RADIUS,
    caretSize = MARK_SIZE,
}: CheckboxMarkProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // Indeterminate beats checked: with both set, the dash is drawn and the checkmark is not. The
    // dash scales with caretSize in width only, so 14 gives 9.1 wide at a fixed height of 2.5.
    return (
        <View
            style={[
                StyleUtils.getCheckboxContainerStyle(containerSize, containerBorderRadius),
                hovered && !disabled && styles.checkboxHovered,
                (isChecked || isIndeterminate) && styles.checkboxChecked,
                hasError && styles.borderColorDanger,
                disabled && styles.buttonOpacityDisabled,
            ]}
        >
            {isIndeterminate && <View style={{width: caretSize * 0.65, height: 2.5, borderRadius: 2, backgroundColor: theme.iconOnSuccess}} />}
            {isChecked && !isIndeterminate && <Icon src={LedgerraIcons.Checkmark} fill={theme.iconOnSuccess} width={caretSize} height={caretSize} />}
        </View>
    );
}
