/*
 * Shows the chosen state as a form row and opens the list of states when it is pressed. The form
 * owns the code and gets a new one through the change callback; only the visibility of the list is
 * kept here.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {getStateName, PlaceRow, StateSelectorModal} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';

export type StatePickerProps = {
    /** Code of the chosen state. */
    value?: string;
    errorText?: string;
    onInputChange?: (code: string) => void;
    ref?: Ref<PressableInstance>;
};

const doNothing = () => {};

/** The state of an address in a form. */
export function StatePicker({value = '', errorText = '', onInputChange = doNothing, ref}: StatePickerProps) {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const label = translate('common.state');
    const close = () => setIsVisible(false);
    return (
        <>
            <PlaceRow ref={ref} title={getStateName(value, translate)} description={label} errorText={errorText} onPress={() => setIsVisible(true)} />
            <StateSelectorModal
                isVisible={isVisible}
                currentState={value}
                label={label}
                onClose={close}
                onBackdropPress={close}
                onStateSelected={(option) => {
                    // Only the code goes to the form; the row looks up the name for it in the
                    // current language.
                    onInputChange(option.value);
                    // The modal calls onClose after this too; setting the same false twice changes
                    // nothing.
                    close();
                }}
            />
        </>
    );
}
