/*
 * Shows the chosen country as a row in a form and opens a modal list to change it. The component
 * holds no country of its own, just whether the modal is open: the code comes in as value and goes
 * out through onInputChange, so the row shows a new choice once the parent passes it back.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CountrySelectorModal, getCountryName, PlaceRow} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';

export type CountryPickerProps = {
    /** Code of the chosen country. */
    value?: string;
    errorText?: string;
    onInputChange?: (code: string) => void;
    ref?: Ref<PressableInstance>;
};

const doNothing = () => {};

/** The country of an address in a form. */
export function CountryPicker({value = '', errorText = '', onInputChange = doNothing, ref}: CountryPickerProps) {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const label = translate('common.country');
    const close = () => setIsVisible(false);
    return (
        <>
            <PlaceRow ref={ref} title={getCountryName(value, translate)} description={label} errorText={errorText} onPress={() => setIsVisible(true)} />
            <CountrySelectorModal
                isVisible={isVisible}
                currentCountry={value}
                label={label}
                onClose={close}
                onBackdropPress={close}
                onCountrySelected={(option) => {
                    // The choice is reported first, then the modal closes. Closing by the backdrop
                    // reports nothing and leaves the value as it was.
                    onInputChange(option.value);
                    close();
                }}
            />
        </>
    );
}
