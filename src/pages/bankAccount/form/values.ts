import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {listProviderChoices} from '@/libs/model/BankAccountUtils';
import {prepareValues} from '@/libs/text/ValidationUtils';
import type {ACHData, Account, CorpayFormField, Maybe, ReimbursementAccount, Session} from '@/types';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';

const {BANK_INFO_STEP, BUSINESS_INFO_STEP, PERSONAL_INFO_STEP} = ReimbursementAccountInputIDs;
const {ACH_AUTHORIZATION_FORM} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;
const {STEP} = CONST.BANK_ACCOUNT;

type Draft = Maybe<Partial<ReimbursementAccountForm>>;
/** Names of inputs, such as `ReimbursementAccountInputIDs.PERSONAL_INFO_STEP`. */
export type InputGroup = Readonly<Record<string, unknown>>;
type InputsOf<Group extends InputGroup> = Extract<Group[keyof Group], keyof ReimbursementAccountForm & string>;
export type SubStepValues<Group extends InputGroup> = {[ID in InputsOf<Group>]: NonNullable<ReimbursementAccountForm[ID]>};

const BANK_INPUTS: readonly string[] = Object.values(BANK_INFO_STEP);

/** Accounts in US dollars alone are asked for by these inputs. The workspace may have begun with one in another currency. */
const isOfOtherAccount = (inputID: string, stored: Maybe<ACHData>): boolean =>
    BANK_INPUTS.includes(inputID) && !!stored?.currency && stored.currency !== CONST.CURRENCY.USD;

/** What the questions of a group begin with. What was typed comes before what the server knows, even where it was emptied. */
export function getSubStepValues<Group extends InputGroup>(inputIDs: Group, draft: Draft, record: Maybe<ReimbursementAccount>): SubStepValues<Group> {
    const stored = record?.achData;
    const ids = Object.values(inputIDs).filter((inputID) => typeof inputID === 'string');
    const getStored = (inputID: string): unknown => (isOfOtherAccount(inputID, stored) ? undefined : (stored?.[inputID] ?? stored?.corpay?.[inputID]));
    const getValue = (inputID: string): unknown => Reflect.get(draft ?? {}, inputID) ?? getStored(inputID) ?? (inputID === ACH_AUTHORIZATION_FORM ? [] : '');
    return Object.fromEntries(ids.map((inputID) => [inputID, getValue(inputID)])) as SubStepValues<Group>;
}

/** The values of a step at this moment, to be sent: what was typed last has not been drawn yet. */
export function readSubStepValues<Group extends InputGroup>(inputIDs: Group): SubStepValues<Group> {
    const values = getSubStepValues(inputIDs, Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT), Korund.get(KORUNDKEYS.REIMBURSEMENT_ACCOUNT));
    return prepareValues(values) as SubStepValues<Group>;
}

const {HAS_NO_CONNECTION_TO_CANNABIS: _box, INCORPORATION_CODE: _code, ...COMPANY_FIELDS} = BUSINESS_INFO_STEP;
const {PLAID_MASK: _mask, ...BANK_FIELDS} = BANK_INFO_STEP;

/** The answers that belong to a step of the set-up in US dollars. */
export function getFieldsForStep(step: string): string[] {
    switch (step) {
        case STEP.BANK_ACCOUNT:
            return Object.values(BANK_FIELDS);
        case STEP.COMPANY: {
            const {COMPANY_NAME, STREET, ZIP_CODE, CITY, STATE, COMPANY_PHONE, COMPANY_WEBSITE, COMPANY_TAX_ID, ...incorporation} = COMPANY_FIELDS;
            return [COMPANY_NAME, STREET, ZIP_CODE, CITY, STATE, COMPANY_PHONE, COMPANY_WEBSITE, COMPANY_TAX_ID, ...Object.values(incorporation)];
        }
        case STEP.REQUESTOR:
            return Object.values(PERSONAL_INFO_STEP);
        default:
            return [];
    }
}

/** Only those that the server really has: an empty answer in a draft would hide the stored one for good. */
export function getBankAccountFields(fields: readonly string[], achData: Maybe<ACHData>): Partial<ReimbursementAccountForm> {
    const held = fields.filter((field) => achData?.[field] !== undefined && achData[field] !== null);
    return Object.fromEntries(held.map((field) => [field, achData?.[field]])) as Partial<ReimbursementAccountForm>;
}

/** A company's website mostly stands on the domain of its mails. */
export function getDefaultCompanyWebsite(session: Maybe<Session>, account: Maybe<Account>, shouldAllowPublicDomain = false): string {
    return account?.isFromPublicDomain && !shouldAllowPublicDomain ? '' : `https://www.${Str.extractEmailDomain(session?.email ?? '')}`;
}

/** Many people leave out the beginning. */
export const completeWebsite = (website: string): string => website && Str.sanitizeURL(website, CONST.COMPANY_WEBSITE_DEFAULT_SCHEME);

/** The options of a field that the provider gives a list for. */
export function getValueSetOptions({valueSet}: Pick<CorpayFormField, 'valueSet'>): Record<string, string> {
    return Object.fromEntries(listProviderChoices({valueSet}).flatMap(({code, text}) => (code && text ? [[code, Str.recapitalize(text)]] : [])));
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const reimbursementAccountErrorSelector = (record: Maybe<ReimbursementAccount>) => record?.errors;
