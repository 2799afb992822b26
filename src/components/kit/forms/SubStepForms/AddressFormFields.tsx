/*
 * Lays out the inputs of an address for the form around them, which knows each by the ID given in
 * inputFieldsIDs. Without the country selector the address is treated as American: US labels, a
 * list of states and a numeric keyboard for the postcode. With it, the state is free text, and
 * labels and order follow the country. The country alone is copied into local state, because the
 * other fields have to be drawn anew when it changes.
 */
import {useMemo, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {getCountryNames, getStateNames} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getAddressLabels, isPostcodeFirst} from '@/libs/text/addresses';
import {CITY_HINT} from '@/platform/autofill';
import {PushRowField} from './PushRowField';

/**
 * Both records below are built on these names, so a part added here must get an ID and a default
 * value from each caller.
 */
type AddressPart = 'street' | 'city' | 'state' | 'zipCode';

export type AddressFormFieldsProps = {
    /** The form's names of the parts. */
    inputFieldsIDs: Record<AddressPart, string> & {country?: string};
    /** A country that isn't asked for still says what the other parts are called. */
    defaultValues: Record<AddressPart, string> & {country?: string};
    /**
     * The country row also needs inputFieldsIDs.country. Without that ID the other fields still
     * take their international form, but no country can be picked.
     */
    shouldDisplayCountrySelector?: boolean;
    shouldSaveDraft?: boolean;
    forwardedFSClass?: string;
};

/** The parts of an address, one below the other. */
export function AddressFormFields({
    inputFieldsIDs,
    defaultValues,
    shouldDisplayCountrySelector = false,
    shouldSaveDraft = false,
    forwardedFSClass,
}: AddressFormFieldsProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();

    // The state stays undefined until a country is reported, and until then the default in the
    // destructuring applies. A defaultValues.country that changes before that is therefore still
    // followed, while afterwards the reported value wins.
    const [country = defaultValues.country ?? '', setCountry] = useState<string>();
    const labels = getAddressLabels(shouldDisplayCountrySelector ? country : CONST.COUNTRY.US);

    const states = useMemo(() => getStateNames(translate, localeCompare), [translate, localeCompare]);
    // The names are rebuilt only when the language functions or the mode change. Without the
    // selector no row shows them, so an empty record will do.
    const countries = useMemo(
        () => (shouldDisplayCountrySelector ? getCountryNames(translate, localeCompare) : {}),
        [shouldDisplayCountrySelector, translate, localeCompare],
    );

    // City, postcode and state are prepared as elements because their order varies. Their keys let
    // React move an input when the order changes, instead of mounting it again and losing its
    // focus and inner state.
    const city = (
        <InputWrapper
            key="city"
            InputComponent={TextInput}
            inputID={inputFieldsIDs.city}
            label={translate('privatePersonalDetails.city')}
            defaultValue={defaultValues.city}
            autoComplete={CITY_HINT}
            shouldSaveDraft={shouldSaveDraft}
        />
    );
    // Postcodes of other countries can contain letters, so the numeric keyboard is used only when
    // the address is American.
    const zipCode = (
        <InputWrapper
            key="zipCode"
            InputComponent={TextInput}
            inputID={inputFieldsIDs.zipCode}
            label={translate(labels.zipCode)}
            defaultValue={defaultValues.zipCode}
            inputMode={shouldDisplayCountrySelector ? CONST.INPUT_MODE.TEXT : CONST.INPUT_MODE.NUMERIC}
            autoComplete="postal-code"
            shouldSaveDraft={shouldSaveDraft}
        />
    );
    // Both variants register under the same ID, so the form finds the state in one place, whether
    // it was typed or chosen from the list.
    const state = shouldDisplayCountrySelector ? (
        // Only one country's states are known by name.
        <InputWrapper
            key="state"
            InputComponent={TextInput}
            inputID={inputFieldsIDs.state}
            label={translate(labels.state)}
            defaultValue={defaultValues.state}
            shouldSaveDraft={shouldSaveDraft}
        />
    ) : (
        <PushRowField
            key="state"
            inputID={inputFieldsIDs.state}
            optionsList={states}
            description={translate('common.state')}
            searchInputTitle={translate('privatePersonalDetails.searchState')}
            defaultValue={defaultValues.state}
            shouldSaveDraft={shouldSaveDraft}
        />
    );
    // If the chosen country puts the postcode first, the order becomes postcode, city, state;
    // otherwise it is city, state, postcode. The country row reports its value through
    // onValueChange, and the resulting render updates labels and order together. The spread hands
    // fsClass to the View because TypeScript does not reject unknown attributes in a spread.
    return (
        <View style={styles.gap6} {...{fsClass: forwardedFSClass}}>
            <InputWrapper
                InputComponent={TextInput}
                inputID={inputFieldsIDs.street}
                label={translate('privatePersonalDetails.street')}
                defaultValue={defaultValues.street}
                autoComplete="street-address"
                shouldSaveDraft={shouldSaveDraft}
            />
            {shouldDisplayCountrySelector && isPostcodeFirst(country) ? [zipCode, city, state] : [city, state, zipCode]}
            {shouldDisplayCountrySelector && !!inputFieldsIDs.country && (
                <PushRowField
                    inputID={inputFieldsIDs.country}
                    optionsList={countries}
                    description={translate('common.country')}
                    searchInputTitle={translate('privatePersonalDetails.searchCountry')}
                    defaultValue={defaultValues.country}
                    onValueChange={(value) => setCountry(String(value))}
                    shouldSaveDraft={shouldSaveDraft}
                />
            )}
        </View>
    );
}
