import {CONST} from '@/CONST';
import {findIBANError, listProviderChoices, translateProviderField} from '@/libs/model/BankAccountUtils';
import {breaksRule, closeGaps, isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import type {CorpayFormField, Maybe} from '@/types';
import type {InternationalBankAccountForm} from '@/types/form';

const {ACCOUNT_HOLDER_FIELDS, BANK_INFORMATION_FIELDS, EXCLUDED_COUNTRIES} = CONST.CORPAY_FIELDS;
const HOLDER_PREFIX = 'accountHolder';
const ACCOUNT_TYPE = 'accountType';

/** On which page of the flow a field stands. */
export type FieldGroup = 'account' | 'accountType' | 'bank' | 'holder';

function getGroup({id}: CorpayFormField): FieldGroup {
    if (id === ACCOUNT_TYPE) {
        return 'accountType';
    }
    if (id.startsWith(HOLDER_PREFIX)) {
        return 'holder';
    }
    return (BANK_INFORMATION_FIELDS as readonly string[]).includes(id) || id.startsWith('bank') ? 'bank' : 'account';
}

const ORDER: Partial<Record<FieldGroup, readonly string[]>> = {bank: BANK_INFORMATION_FIELDS, holder: ACCOUNT_HOLDER_FIELDS};

/** The provider's fields of one page, in the order of the form. Those that the form doesn't know come first. */
export function listFields(fields: Maybe<CorpayFormField[]>, group: FieldGroup): CorpayFormField[] {
    const order = ORDER[group] ?? [];
    return (fields ?? [])
        .filter((field) => getGroup(field) === group)
        .sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id))
        .map(translateProviderField);
}

/** What the provider wouldn't accept, by its own rules. */
export function findFieldErrors(fields: readonly CorpayFormField[], values: InternationalBankAccountForm, required: string): Record<string, string> {
    const errors: Record<string, string> = {};
    for (const field of fields) {
        const {id, isRequired, validationRules = []} = field;
        const value = closeGaps(field, values[id]?.trim() ?? '');
        const broken = value ? validationRules.find(({regEx}) => breaksRule(regEx, value)) : undefined;
        const error = broken?.errorMessage ?? findIBANError(field, value);
        if (isRequired && !isRequiredFulfilled(value)) {
            errors[id] = required;
        } else if (error) {
            errors[id] = error;
        }
    }
    return errors;
}

/** The answers as the provider accepts them. */
export function tidyAnswers(fields: Maybe<CorpayFormField[]>, values: InternationalBankAccountForm): InternationalBankAccountForm {
    const typed = (fields ?? []).flatMap((field) => {
        const value = values[field.id];
        return value ? [[field.id, closeGaps(field, value.trim())]] : [];
    });
    return {...values, ...Object.fromEntries(typed)};
}

/** What a stored value is called. One that is on no list is shown as it is. */
export function describeValue(field: CorpayFormField, value: Maybe<string>): string {
    return listProviderChoices(field).find(({code}) => code === value)?.text ?? value ?? '';
}

/** Accounts in the United States have a road of their own, and are offered too. */
export const isCountryOffered = (code: string): boolean => code === CONST.COUNTRY.US || !(EXCLUDED_COUNTRIES as readonly string[]).includes(code);
