import type {CONST} from '@/CONST';
import type {ValueOf} from '../utils';
import type {FormValues} from './values';

export const MoneyRequestAmountFormInputIDs = {AMOUNT: 'amount'} as const;
export type MoneyRequestAmountForm = FormValues<typeof MoneyRequestAmountFormInputIDs>;

export const MoneyRequestCompanyInfoFormInputIDs = {COMPANY_NAME: 'companyName', COMPANY_WEBSITE: 'companyWebsite'} as const;
export type MoneyRequestCompanyInfoForm = FormValues<typeof MoneyRequestCompanyInfoFormInputIDs>;

// The inputs of the next three forms carry the second ID, the error messages of the field the first.

export const MoneyRequestDateFormInputIDs = {CREATED: 'created', MONEY_REQUEST_CREATED: 'moneyRequestCreated'} as const;
export type MoneyRequestDateForm = FormValues<typeof MoneyRequestDateFormInputIDs>;

export const MoneyRequestDescriptionFormInputIDs = {COMMENT: 'comment', MONEY_REQUEST_COMMENT: 'moneyRequestComment'} as const;
export type MoneyRequestDescriptionForm = FormValues<typeof MoneyRequestDescriptionFormInputIDs>;

export const MoneyRequestMerchantFormInputIDs = {MERCHANT: 'merchant', MONEY_REQUEST_MERCHANT: 'moneyRequestMerchant'} as const;
export type MoneyRequestMerchantForm = FormValues<typeof MoneyRequestMerchantFormInputIDs>;

export const MoneyRequestTimeFormInputIDs = {START_DATE: 'startDate', START_TIME: 'startTime', END_DATE: 'endDate', END_TIME: 'endTime'} as const;
export type MoneyRequestTimeForm = FormValues<typeof MoneyRequestTimeFormInputIDs>;

/** One line of a per-diem expense. Further lines end with their number. */
export const MoneyRequestSubrateFormInputIDs = {SUBRATE: 'subrate', QUANTITY: 'quantity'} as const;
export type MoneyRequestSubrateForm = Record<string, string>;

/** Why an expense is put on hold or rejected. */
export const MoneyRequestReasonFormInputIDs = {COMMENT: 'comment'} as const;
export type MoneyRequestHoldForm = FormValues<typeof MoneyRequestReasonFormInputIDs>;
export type MoneyRequestRejectForm = MoneyRequestHoldForm;

export const SplitExpenseDateFormInputIDs = {START_DATE: 'startDate', END_DATE: 'endDate'} as const;
export type SplitExpenseDateForm = FormValues<typeof SplitExpenseDateFormInputIDs>;

/** The address stands under "waypoint" and the number of the stop. */
export type WaypointForm = {
    [address: `waypoint${number}`]: string;
    name?: string;
    lat?: number;
    lng?: number;
};

type FilterKey = ValueOf<typeof CONST.SEARCH.SYNTAX_FILTER_KEYS>;
type RootKey = ValueOf<typeof CONST.SEARCH.SYNTAX_ROOT_KEYS>;
type FilterModifier =
    | typeof CONST.SEARCH.NOT_MODIFIER
    | typeof CONST.SEARCH.REST_MODIFIER
    | ValueOf<typeof CONST.SEARCH.AMOUNT_MODIFIERS>
    | ValueOf<typeof CONST.SEARCH.DATE_MODIFIERS>;

/**
 * The filters of a search. Every field is named by the key of the query language; dates and amounts have several, each with
 * what it compares by at the end. Filters by report fields are named by the field.
 */
export type SearchAdvancedFiltersForm = Partial<Record<FilterKey | RootKey | `${FilterKey}${FilterModifier}`, string | string[] | null>> & {
    [reportField: `${typeof CONST.SEARCH.REPORT_FIELD.GLOBAL_PREFIX}${string}`]: string | string[] | null | undefined;
};

export const SearchSavedSearchRenameFormInputIDs = {NAME: 'savedSearchNewName'} as const;
export type SearchSavedSearchRenameForm = FormValues<typeof SearchSavedSearchRenameFormInputIDs>;
