/*
 * Puts the form fields of the bank's provider into the user's language and checks IBANs more
 * strictly than the provider's patterns do. Labels are translated by the field's id, and error
 * messages all become one general sentence. The label "IBAN" is a marker shared by both functions:
 * it is never translated, and it decides which values are checked.
 */
import {CONST} from '@/CONST';
import {isValidIBAN} from '@/common/isValidIBAN';
import {IntlStore, type PlainTranslationKey} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import type {CorpayFormField} from '@/types';

const IBAN = 'IBAN';

const LABELS: Readonly<Record<string, PlainTranslationKey>> = {
    swiftBicCode: 'bankAccount.providerFields.swiftBicCode',
    bankName: 'bankAccount.providerFields.bankName',
    bankAddressLine1: 'bankAccount.providerFields.bankAddressLine1',
    bankCity: 'bankAccount.providerFields.bankCity',
    accountHolderName: 'bankAccount.providerFields.accountHolderName',
    accountHolderCountry: 'bankAccount.providerFields.accountHolderCountry',
    accountHolderAddress1: 'bankAccount.providerFields.accountHolderAddress1',
    accountHolderCity: 'bankAccount.providerFields.accountHolderCity',
    accountHolderRegion: 'bankAccount.providerFields.accountHolderRegion',
    accountHolderPostal: 'bankAccount.providerFields.accountHolderPostal',
};

/** The provider writes English only. What each country calls its numbers ("IBAN", "BSB") stays. */
export function translateProviderField(field: CorpayFormField): CorpayFormField {
    // Before a locale is known, the default one decides. In English the very same object is
    // returned, not a copy.
    if ((IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT) === CONST.LOCALES.EN) {
        return field;
    }
    // An IBAN field falls through to LABELS, which has no accountNumber, so no key is found and
    // its label stays. The same holds for any id not listed there.
    const key = field.id === 'accountNumber' && field.label !== IBAN ? 'bankAccount.accountNumber' : LABELS[field.id];
    const errorMessage = translateLocal('bankAccount.error.providerField');
    return {
        ...field,
        ...(key && {label: translateLocal(key)}),
        ...(field.validationRules && {validationRules: field.validationRules.map((rule) => ({...rule, errorMessage}))}),
    };
}

/** The provider's rules are patterns, and let every mistyped IBAN through. */
export function findIBANError({label}: Pick<CorpayFormField, 'label'>, value: string): string | undefined {
    // An empty value gives no error here, so a missing IBAN has to be caught elsewhere.
    return label === IBAN && value && !isValidIBAN(value) ? translateLocal('bankAccount.error.iban') : undefined;
}
