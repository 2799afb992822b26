import {type Ref, useRef, useState} from 'react';
import {type PressableInstance, type TextInputInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useDelayedAutoFocus} from '@/hooks/input/useDelayedAutoFocus';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {combineDateAndTime, formatToLocalTime} from '@/libs/text/DateUtils';
import {TimePicker, type TimePickerHandle} from './TimePicker';
import {readMoment} from './times';

type TimeModalPickerProps = {
    /** A date-time text, of which only the time is shown and changed. */
    value?: string;
    label: string;
    errorText?: string;
    onInputChange?: (value: string) => void;
    ref?: Ref<PressableInstance>;
};

/** The picker with a page to itself. */
export function TimePanel({value, onSubmit}: {value: string; onSubmit: (time: string) => void}) {
    const styles = useThemeStyles();
    const style = useBottomSafeSafeAreaPaddingStyle({addBottomSafeAreaPadding: true, style: [styles.flex1, styles.ph5, styles.pb5]});
    const hourRef = useRef<TextInputInstance | null>(null);
    // The first digits are the hour's, also those of the number pad, which needs a focused field.
    useDelayedAutoFocus(hourRef, true);
    const keepHour = (fields: TimePickerHandle | null) => {
        hourRef.current = fields?.hourRef ?? null;
    };
    return (
        <View style={style}>
            <TimePicker ref={keepHour} defaultValue={value} onSubmit={onSubmit} shouldValidate={false} />
        </View>
    );
}

/** A field for a time of day, which opens the picker beside the page. */
export function TimeModalPicker({value = '', label, errorText, onInputChange, ref}: TimeModalPickerProps) {
    // Another language writes the time anew.
    useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const choose = (time: string) => {
        onInputChange?.(combineDateAndTime(time, value));
        setIsVisible(false);
    };
    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={value && formatToLocalTime(readMoment(value))}
                description={label}
                errorText={errorText}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                onPress={() => setIsVisible(true)}
            />
            <PanelModal testID="TimeModalPicker" title={label} isVisible={isVisible} onClose={() => setIsVisible(false)}>
                <TimePanel value={value} onSubmit={choose} />
            </PanelModal>
        </>
    );
}
