import {CONST} from '@/CONST';
import {findIBANError, translateProviderField} from '@/libs/model/BankAccountUtils';
import {breaksRule, closeGaps, isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import type {ACHData, CorpayFields, CorpayFormField, Maybe, ReimbursementAccount} from '@/types';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';

const {BANK_INFO_STEP, ADDITIONAL_DATA} = ReimbursementAccountInputIDs;
const {BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX} = CONST.NON_USD_BANK_ACCOUNT;

export type BankValues = Readonly<Record<string, string>>;
type FieldRecord = Maybe<Pick<CorpayFields, 'formFields'>>;

const isHolderField = ({id}: CorpayFormField) => id.includes(BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX);

/** What has to be known of the account, and of whose it is. */
export function groupFields(provided: FieldRecord): Record<'bank' | 'holder', CorpayFormField[]> {
    const fields = (provided?.formFields ?? []).map(translateProviderField);
    return {bank: fields.filter((field) => !isHolderField(field)), holder: fields.filter(isHolderField)};
}

export function getInputKeysForBankInfoStep(provided: FieldRecord): Record<string, string> {
    const {bank, holder} = groupFields(provided);
    return Object.fromEntries([...bank, ...holder].map(({id}) => [id, id]));
}

/** Accounts that were not set up in the app have some of the answers under these names. */
const OTHER_NAMES: Readonly<Record<string, string>> = {
    [ADDITIONAL_DATA.ROUTING_CODE]: BANK_INFO_STEP.ROUTING_NUMBER,
    [ADDITIONAL_DATA.CORPAY.SWIFT_BIC_CODE]: BANK_INFO_STEP.ROUTING_NUMBER,
    [ADDITIONAL_DATA.ACCOUNT_HOLDER_NAME]: ADDITIONAL_DATA.ADDRESS_NAME,
    [ADDITIONAL_DATA.ACCOUNT_HOLDER_ADDRESS_1]: ADDITIONAL_DATA.ADDRESS_STREET,
    [ADDITIONAL_DATA.ACCOUNT_HOLDER_CITY]: ADDITIONAL_DATA.ADDRESS_CITY,
    [ADDITIONAL_DATA.ACCOUNT_HOLDER_REGION]: ADDITIONAL_DATA.ADDRESS_STATE,
    [ADDITIONAL_DATA.ACCOUNT_HOLDER_POSTAL]: ADDITIONAL_DATA.ADDRESS_ZIP_CODE,
};

const HOLDER_NAMES = Object.entries(OTHER_NAMES).flatMap(([id, name]) => (id.includes(BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX) ? [name] : []));

/** What the server has. An answer's own name comes first: an account may have a sort code and an international one. */
function getStoredValue(id: string, achData: Maybe<ACHData>): unknown {
    const other = OTHER_NAMES[id];
    return achData?.[id] ?? (other ? achData?.[other] : achData?.corpay?.[id]);
}

export type AccountPlace = {country: string; currency: string};

/** What is known of the account there. One that was told before the workspace or its admin has changed the place has other numbers, and the same holder. */
export function getKnownAccount(achData: Maybe<ACHData>, {country, currency}: AccountPlace): Maybe<ACHData> {
    if ((achData?.country ?? country) === country && (achData?.currency ?? currency) === currency) {
        return achData;
    }
    const isOfHolder = (name: string) => name.includes(BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX) || HOLDER_NAMES.includes(name);
    return Object.fromEntries(Object.entries(achData ?? {}).filter(([name]) => isOfHolder(name)));
}

/** What was typed comes first, even where it was emptied. */
export function getBankInfoStepValues(
    inputKeys: Readonly<Record<string, string>>,
    draft: Maybe<Partial<ReimbursementAccountForm>>,
    record: Maybe<ReimbursementAccount>,
): BankValues {
    const getValue = (id: string): unknown => Reflect.get(draft ?? {}, id) ?? getStoredValue(id, record?.achData) ?? '';
    return Object.fromEntries(Object.values(inputKeys).map((id) => [id, String(getValue(id))]));
}

/** The server shows a number with most of its digits hidden. Whoever leaves it as it is need not type it again. */
const isUntouched = (id: string, value: string, achData: Maybe<ACHData>): boolean =>
    !!achData?.created && value !== '' && value === getStoredValue(id, achData);

/** The provider has all this already. */
export function isBankInfoSaved(values: BankValues, achData: Maybe<ACHData>): boolean {
    return Object.entries(values).every(([id, value]) => value === String(getStoredValue(id, achData) ?? '')) && !!achData?.created;
}

/** The first page with something to ask: the account, its holder, or the summary. */
export function getInitialSubStepForBusinessInfoStep(values: BankValues, provided: FieldRecord, achData?: Maybe<ACHData>): number {
    if (!provided?.formFields) {
        return 0;
    }
    const isOpen = (field: CorpayFormField) => {
        const {id, validationRules = []} = field;
        const value = closeGaps(field, values[id] ?? '');
        const isWrong = validationRules.some(({regEx}) => breaksRule(regEx, value)) || !!findIBANError(field, value);
        return value === '' || (isWrong && !isUntouched(id, value, achData));
    };
    const {bank, holder} = groupFields(provided);
    const firstOpen = [bank, holder].findIndex((fields) => fields.some(isOpen));
    return firstOpen < 0 ? 2 : firstOpen;
}

/** The provider says what is wrong, in its own words. */
export function findBankErrors(fields: readonly CorpayFormField[], values: object, required: string, achData?: Maybe<ACHData>): Record<string, string> {
    const errors: Record<string, string> = {};
    for (const field of fields) {
        const {id, isRequired, validationRules = []} = field;
        const value = closeGaps(field, String(Reflect.get(values, id) ?? ''));
        if (isRequired && !isRequiredFulfilled(value)) {
            errors[id] = required;
        }
        const broken = validationRules.findLast(({regEx}) => breaksRule(regEx, value));
        const error = broken?.errorMessage ?? findIBANError(field, value);
        if (error && !isUntouched(id, value, achData)) {
            errors[id] = error;
        }
    }
    return errors;
}
