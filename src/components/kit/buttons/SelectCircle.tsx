/*
 * Draws a round mark that is empty or, when checked, holds a checkmark inside a success-coloured
 * border. It takes no presses and sets no accessibility state, so the row around it has to do
 * both.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export type SelectCircleProps = {
    isChecked?: boolean;
    /**
     * Applied last, so it can override even the border colour of the checked state.
     */
    selectCircleStyles?: StyleProp<ViewStyle>;
};

/** The mark of a chosen row. The row itself is the control. */
export function SelectCircle({isChecked = false, selectCircleStyles}: SelectCircleProps) {
    const theme = useTheme();
    const styles = useThemeStyles();

    return (
        <View style={[styles.selectCircle, styles.alignSelfCenter, isChecked && styles.borderColorSuccess, selectCircleStyles]}>
            {isChecked && <Icon src={LedgerraIcons.Checkmark} fill={theme.iconSuccessFill} width={12} height={12} />}
        </View>
    );
}
