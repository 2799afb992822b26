/*
 * Draws an address form whose fields depend on the country that is entered. FormProvider holds the
 * current values and hands them to the render function as inputValues; the country among them
 * decides the labels, the control for the state and the order of city and postcode. When a country
 * or a picked state changes, the handler made by clearAfter compares the new value with the one
 * still in inputValues and resets the fields that hung on the old one. Checking is left to
 * validateAddressForm.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {FormProvider, type FormProviderProps, type FormRef, InputWrapper} from '@/components/kit/forms/Form';
import {AddressSearch} from '@/components/kit/inputs/AddressSearch';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {StatePicker} from '@/components/kit/pickers/StatePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getAddressLabels, isPostcodeFirst} from '@/libs/text/addresses';
import {CITY_HINT} from '@/platform/autofill';
import {ADDRESS_FORM_INPUT_IDS, type HomeAddressForm} from '@/types/form';
import {validateAddressForm} from './addressRules';
import {CountrySelector} from './CountrySelector';

/**
 * These ids are the keys of the form's values as well as the inputID of each field, so the lookups
 * in clearAfter and the rules in validateAddressForm speak of the same fields.
 */
const {ADDRESS_LINE_1, ADDRESS_LINE_2, CITY, COUNTRY, STATE, ZIP_POST_CODE} = ADDRESS_FORM_INPUT_IDS;

/** The fields of the form that a chosen place fills in. The others of a place have none. */
const PLACE_FIELDS = {
    street: ADDRESS_LINE_1,
    street2: ADDRESS_LINE_2,
    city: CITY,
    state: STATE,
    country: COUNTRY,
    zipCode: ZIP_POST_CODE,
    name: '',
    address: '',
    lat: '',
    lng: '',
};

/**
 * The address given here only supplies default values; what the user enters afterwards lives in
 * the form. The picked properties of the form are passed through to FormProvider as they are.
 */
type AddressFormProps = Pick<FormProviderProps<HomeAddressForm>, 'formID' | 'onSubmit' | 'submitButtonText'> & {
    street1: string;
    street2: string;
    city: string;
    state: string;
    zip: string;
    /** Code of the country. */
    country: string;
};

/** An address anywhere in the world. Another country or state that is chosen takes away what belonged to the one before. A typed one may be a mended letter. */
export function AddressForm({street1, street2, city, state, zip, country, ...form}: AddressFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Gives the handlers below a way to reset the form from outside its fields. It is null until
    // the form is mounted, hence the optional call.
    const formRef = useRef<FormRef<HomeAddressForm>>(null);
    return (
        <FormProvider {...form} ref={formRef} validate={validateAddressForm} style={[styles.flexGrow1, styles.ph5]} enabledWhenOffline shouldHideFixErrorsAlert>
            {({inputValues}) => {
                // Makes the change handler for one field. It has to be built inside the render
                // function, because it needs inputValues as they were before the change: the old
                // value tells whether something was chosen before.
                const clearAfter = (inputID: keyof HomeAddressForm, ofPrevious: ReadonlyArray<keyof HomeAddressForm>) => (value: unknown) => {
                    // What was typed before any country was chosen stays, but for a state where states are chosen from a list.
                    const ofNone = value === CONST.COUNTRY.US ? [STATE] : [];
                    // A change from US to another country empties state, city and postcode. From
                    // no country to US only the state goes, since typed text such as "Texas" need
                    // not be an entry of the list. From no country to any other, nothing is
                    // emptied.
                    const inputIDs = inputValues[inputID] ? ofPrevious : ofNone;
                    // The same value reported again must not wipe the fields, and a reset is
                    // spared when all those to be cleared are empty already.
                    if (value !== inputValues[inputID] && inputIDs.some((cleared) => inputValues[cleared])) {
                        // The whole set of values is handed over, so that the street lines
                        // survive. The new value has to be put in by hand, as inputValues still
                        // has the old one, and the emptied fields come last to win over their old
                        // text.
                        formRef.current?.resetForm({...inputValues, [inputID]: value, ...Object.fromEntries(inputIDs.map((cleared) => [cleared, '']))});
                    }
                };
                // Before a country is chosen the labels are those that getAddressLabels gives for
                // an empty code.
                const labels = getAddressLabels(inputValues.country ?? '');
                // Kept as an array because the order of the two depends on the country. The keys
                // let React move the inputs when the order flips, instead of matching them by
                // position and giving one the properties of the other.
                const town = [
                    <InputWrapper
                        key={CITY}
                        InputComponent={TextInput}
                        inputID={CITY}
                        label={translate('privatePersonalDetails.city')}
                        defaultValue={city}
                        autoComplete={CITY_HINT}
                    />,
                    <InputWrapper
                        key={ZIP_POST_CODE}
                        InputComponent={TextInput}
                        inputID={ZIP_POST_CODE}
                        label={translate(labels.zipCode)}
                        defaultValue={zip}
                        autoCapitalize="characters"
                        autoComplete="postal-code"
                    />,
                ];
                // The picker and the text field for the state share one inputID, so the form knows
                // a single state whichever is drawn. Only the picker has a change handler; typing
                // a state leaves city and postcode alone. For the order, toReversed returns a new
                // array and leaves town as it was.
                return (
                    <View style={styles.gap5}>
                        <InputWrapper
                            InputComponent={AddressSearch}
                            inputID={ADDRESS_LINE_1}
                            label={translate('privatePersonalDetails.street')}
                            defaultValue={street1}
                            autoComplete="address-line1"
                            addressFieldInputIDs={PLACE_FIELDS}
                            countryCode={inputValues.country}
                        />
                        <InputWrapper
                            InputComponent={TextInput}
                            inputID={ADDRESS_LINE_2}
                            label={translate('privatePersonalDetails.streetSecondLine')}
                            defaultValue={street2}
                            autoComplete="address-line2"
                        />
                        <View style={[styles.mhn5, styles.mvn2]}>
                            <InputWrapper
                                InputComponent={CountrySelector}
                                inputID={COUNTRY}
                                defaultValue={country}
                                onValueChange={clearAfter(COUNTRY, [STATE, CITY, ZIP_POST_CODE])}
                            />
                        </View>
                        {inputValues.country === CONST.COUNTRY.US ? (
                            <View style={[styles.mhn5, styles.mvn2]}>
                                <InputWrapper
                                    InputComponent={StatePicker}
                                    inputID={STATE}
                                    defaultValue={state}
                                    onValueChange={clearAfter(STATE, [CITY, ZIP_POST_CODE])}
                                />
                            </View>
                        ) : (
                            <InputWrapper InputComponent={TextInput} inputID={STATE} label={translate(labels.state)} defaultValue={state} />
                        )}
                        {isPostcodeFirst(inputValues.country ?? '') ? town.toReversed() : town}
                    </View>
                );
            }}
        </FormProvider>
    );
}
