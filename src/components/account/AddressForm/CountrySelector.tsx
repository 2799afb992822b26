import {type Ref, useEffect, useEffectEvent, useRef} from 'react';
import type {PressableInstance} from 'react-native';
import {getCountryName, PlaceRow} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useReturnedChoice} from '@/hooks/navigation/useReturnedChoice';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

type CountrySelectorProps = {
    /** Code of the chosen country. */
    value?: string;
    errorText?: string;
    onInputChange?: (code: string) => void;
    onBlur?: () => void;
    ref?: Ref<PressableInstance>;
};

const doNothing = () => {};

/** The country of an address, which is chosen on a page of its own. */
export function CountrySelector({value = '', errorText = '', onInputChange = doNothing, onBlur = doNothing, ref}: CountrySelectorProps) {
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    // Coming back without a choice counts as leaving the field, and makes the form check it.
    const isAsking = useRef(false);
    useReturnedChoice('country', (code) => {
        isAsking.current = false;
        onInputChange(code);
    });
    const comeBack = useEffectEvent(() => {
        if (isAsking.current) {
            isAsking.current = false;
            onBlur();
        }
    });
    useEffect(() => {
        if (isFocused) {
            comeBack();
        }
    }, [isFocused]);

    const ask = () => {
        isAsking.current = true;
        Navigation.navigate(ROUTES.SETTINGS_ADDRESS_COUNTRY.getRoute(value, Navigation.getActiveRoute()));
    };
    return <PlaceRow ref={ref} title={getCountryName(value, translate)} description={translate('common.country')} errorText={errorText} onPress={ask} />;
}
