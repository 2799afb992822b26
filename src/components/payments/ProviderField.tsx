/*
 * Turns one field that the provider of foreign accounts asks for into a form input. The field's id
 * is looked at first and its choices second: the account holder's country and a field with choices
 * open a list, an address id gets a place search, and the rest is typed as text. Each input is
 * registered under the field's own id.
 */
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {PushRowField} from '@/components/kit/forms/SubStepForms';
import {AddressSearch} from '@/components/kit/inputs/AddressSearch';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {getCountryNames} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {listProviderChoices} from '@/libs/model/BankAccountUtils';
import type {CorpayFormField} from '@/types';

const {ACCOUNT_HOLDER_COUNTRY_KEY} = CONST.CORPAY_FIELDS;
const ADDRESS_KEYS: readonly string[] = CONST.CORPAY_FIELDS.SPECIAL_LIST_ADDRESS_KEYS;

/** A chosen place fills the other fields of the same address. */
const getAddressInputs = (id: string) => {
    // An id that starts with "bank" points the city to bankCity; any other id points to
    // accountHolderCity and accountHolderPostal.
    const prefix = id.startsWith('bank') ? 'bank' : 'accountHolder';
    return {street: id, street2: '', city: `${prefix}City`, state: '', zipCode: prefix === 'bank' ? '' : `${prefix}Postal`, country: ''};
};

/** What the provider of foreign accounts wants to know, in the input that suits it. */
export function ProviderField({field, value, shouldSaveDraft}: {field: CorpayFormField; value: string; shouldSaveDraft: boolean}) {
    const {translate, localeCompare} = useLocalize();
    const {id, label} = field;
    // Tested before the choices, so the country is picked from the app's own names even if the
    // provider sends choices with it.
    if (id === ACCOUNT_HOLDER_COUNTRY_KEY) {
        const countries = getCountryNames(translate, localeCompare);
        return <PushRowField inputID={id} description={label} optionsList={countries} defaultValue={value} shouldSaveDraft={shouldSaveDraft} />;
    }
    const choices = listProviderChoices(field);
    if (choices.length > 0) {
        // Maps code to text, so {code: 'A', text: 'Alpha'} becomes {A: 'Alpha'}. Of two choices
        // with the same code the later text wins.
        const optionsList = Object.fromEntries(choices.map(({code, text}) => [code, text]));
        return <PushRowField inputID={id} description={label} optionsList={optionsList} defaultValue={value} shouldSaveDraft={shouldSaveDraft} />;
    }
    const input = {inputID: id, label, defaultValue: value, shouldSaveDraft};
    return ADDRESS_KEYS.includes(id) ? (
        <InputWrapper {...input} InputComponent={AddressSearch} addressFieldInputIDs={getAddressInputs(id)} />
    ) : (
        <InputWrapper {...input} InputComponent={TextInput} />
    );
}
