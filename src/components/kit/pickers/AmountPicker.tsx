/*
 * Shows an amount as a menu row and opens AmountSelectorModal to edit it. The only state held here
 * is whether the panel is open: the number belongs to the parent, comes in as value and goes back
 * through onInputChange once the panel is saved. Closing the panel without saving reports nothing.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {AmountSelectorModal, type AmountSelectorModalProps} from './AmountSelectorModal';

export type AmountPickerProps = Omit<AmountSelectorModalProps, 'isVisible' | 'onClose' | 'onInputChange' | 'onValueSelected'> & {
    /** What the row shows of the value. */
    title?: string;
    errorText?: string;
    /** Stands there until there is a value. */
    rightLabel?: string;
    onInputChange?: (value: string) => void;
    ref?: Ref<PressableInstance>;
};

/** A field whose number is typed in a panel of its own. */
export function AmountPicker({value = '', title, description, errorText = '', rightLabel, onInputChange, ref, ...modalProps}: AmountPickerProps) {
    const [isVisible, setIsVisible] = useState(false);
    // The symbol is added only behind a number, so an empty value leaves no lone unit in the row:
    // "12" with the suffix "km" ends in "km", an empty value does not. A title given by the parent
    // replaces all of this.
    const suffix = value && modalProps.symbolPosition === 'suffix' ? modalProps.symbol : '';
    // The panel is hidden only after the keyboard's dismissal has resolved, both on saving and on
    // leaving.
    const close = () => void KeyboardUtils.dismiss().then(() => setIsVisible(false));
    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={title ?? `${toLocaleDecimal(value)}${suffix}`}
                description={description}
                rightLabel={value ? undefined : rightLabel}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                errorText={errorText}
                onPress={() => setIsVisible(true)}
            />
            <AmountSelectorModal
                {...modalProps}
                value={value}
                description={description}
                isVisible={isVisible}
                onClose={close}
                onValueSelected={(number) => {
                    onInputChange?.(number);
                    close();
                }}
            />
        </>
    );
}
