/*
 * Draws a calendar day as a small button whose background reflects hovering, pressing and
 * selection. A disabled day gets no button background and has dimmed text, so the selectable days
 * stand out.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import type {DayProps} from '@/components/kit/pickers/CalendarPicker';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getButtonState} from '@/libs/ui/getButtonState';

/** A day on which somebody may be free stands out among the others. */
export function AvailableBookingDay({selected = false, disabled = false, hovered = false, pressed = false, children}: DayProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // Later styles override earlier ones in React Native, so the selected colour must come last to
    // win over the hover and press background.
    const button = [styles.buttonDefaultBG, StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed)), selected && styles.buttonSuccess];
    return (
        <View style={[styles.calendarDayContainer, !disabled && button]}>
            <Text style={[selected && styles.calendarDayTextSelected, disabled && styles.buttonOpacityDisabled]}>{children}</Text>
        </View>
    );
}
