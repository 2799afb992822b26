/*
 * Draws the look of one calendar cell from flags alone; presses and focus belong to the button
 * that CalendarPicker puts around it. Cells outside the month are drawn with it too, disabled and
 * without a number.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getButtonState} from '@/libs/ui/getButtonState';

export type DayProps = {
    selected?: boolean;
    disabled?: boolean;
    hovered?: boolean;
    pressed?: boolean;
    /** The number of the day. */
    children?: ReactNode;
};

/**
 * The selected style comes last and so wins over the hover background. A disabled day gets no
 * hover background, but can still be shown as selected.
 */
export function Day({selected = false, disabled = false, hovered = false, pressed = false, children}: DayProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    return (
        <View
            style={[
                styles.calendarDayContainer,
                !disabled && StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed)),
                selected && styles.calendarDayContainerSelected,
            ]}
        >
            <Text style={[selected && styles.calendarDayTextSelected, disabled && styles.buttonOpacityDisabled]}>{children}</Text>
        </View>
    );
}
