/*
 * Checks translateProviderField against the same three fields in English and in German, loading
 * each language before asking.
 */
import {IntlStore} from '@/languages';
import {translateProviderField} from '.';

const validationRules = [{regEx: '^.{2,}$', errorMessage: 'Please enter at least two characters.'}];

test("what a bank's provider asks in English is asked in the user's language, but for the names of numbers", async () => {
    // Two fields share the id accountNumber, so only the label can tell the IBAN apart.
    const fields = [
        {id: 'accountNumber', label: 'Account number', validationRules},
        {id: 'accountNumber', label: 'IBAN', validationRules},
        {id: 'bankName', label: 'Bank name', validationRules},
    ];
    await IntlStore.load('en');
    expect(fields.map(translateProviderField)).toEqual(fields);
    await IntlStore.load('de');
    // The pattern stays; the provider's own message gives way to one general sentence, whatever
    // the rule.
    const rules = [{regEx: '^.{2,}$', errorMessage: 'Bitte prüfe diese Angabe.'}];
    expect(fields.map(translateProviderField)).toEqual([
        {id: 'accountNumber', label: 'Kontonummer', validationRules: rules},
        {id: 'accountNumber', label: 'IBAN', validationRules: rules},
        {id: 'bankName', label: 'Name der Bank', validationRules: rules},
    ]);
});
