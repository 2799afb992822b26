// The filters that choose from a short list. Their pages, their popups and their rows all ask here.
import {CONST} from '@/CONST';
import {getCurrencyOptions} from '@/components/kit/pickers/CurrencySelectionList/currencyOptions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Translate} from '@/languages';
import {getExpenseTypeTranslationKey, getGroupByOptions, getHasOptions, getStatusOptions, getTypeOptions, type SearchOption} from '@/libs/model/SearchUIUtils';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {readList, readStatuses, readType} from './values';

const {
    ACTION_FILTERS,
    BOOLEAN,
    DATA_TYPES,
    IS_VALUES,
    STATUS,
    TRANSACTION_TYPE,
    WITHDRAWAL_TYPE,
    SYNTAX_FILTER_KEYS: FILTER,
    SYNTAX_ROOT_KEYS: ROOT,
} = CONST.SEARCH;

/**
 * These are stored as one plain value, the others as a list. Group currency belongs here too,
 * though its choices come from getCurrencyChoices and not from getChoices.
 */
const SINGLE_CHOICES: readonly string[] = [ROOT.TYPE, ROOT.GROUP_BY, FILTER.GROUP_CURRENCY, FILTER.WITHDRAWAL_TYPE, FILTER.BILLABLE, FILTER.REIMBURSABLE];

export const isSingleChoice = (key: string): boolean => SINGLE_CHOICES.includes(key);

/** Nothing for a filter of another kind. */
export function getChoices(key: string, form: SearchAdvancedFiltersForm, translate: Translate): SearchOption[] {
    // The order of each list is the order in which the choices are shown. Types, statuses and
    // has-values depend on the type that the form holds, so a caller has to ask again after the
    // type changes.
    switch (key) {
        case ROOT.TYPE:
            return getTypeOptions(translate, readType(form));
        case ROOT.GROUP_BY:
            return getGroupByOptions(translate);
        case FILTER.STATUS:
            return getStatusOptions(translate, readType(form));
        case FILTER.HAS:
            return getHasOptions(translate, readType(form));
        case FILTER.ACTION:
            return [
                {text: translate('common.submit'), value: ACTION_FILTERS.SUBMIT},
                {text: translate('search.suggested.approve'), value: ACTION_FILTERS.APPROVE},
                {text: translate('search.suggested.pay'), value: ACTION_FILTERS.PAY},
                {text: translate('common.export'), value: ACTION_FILTERS.EXPORT},
            ];
        case FILTER.IS:
            // The value is also the last part of its translation key, so a new value needs a
            // phrase under searchFilters.is.
            return Object.values(IS_VALUES).map((value) => ({text: translate(`searchFilters.is.${value}`), value}));
        case FILTER.BILLABLE:
        case FILTER.REIMBURSABLE:
            return Object.values(BOOLEAN).map((value) => ({text: translate(`common.${value}`), value}));
        case FILTER.EXPENSE_TYPE:
            // A transaction type without a translation key gives an empty list, which flatMap
            // drops, so it is not offered.
            return Object.values(TRANSACTION_TYPE).flatMap((value) => {
                const textKey = getExpenseTypeTranslationKey(value);
                return textKey ? {text: translate(textKey), value} : [];
            });
        case FILTER.WITHDRAWAL_TYPE:
            return [
                {text: translate('searchFilters.withdrawalType.card'), value: WITHDRAWAL_TYPE.LEDGERRA_CARD},
                {text: translate('searchFilters.withdrawalType.reimbursement'), value: WITHDRAWAL_TYPE.REIMBURSEMENT},
            ];
        default:
            return [];
    }
}

/** What is ticked when a page or a popup opens. */
export function readChoice(key: string, form: SearchAdvancedFiltersForm): string[] {
    switch (key) {
        case ROOT.TYPE:
            return [readType(form)];
        case FILTER.STATUS:
            // The value for all statuses is left out, so a search for everything opens with
            // nothing ticked. buildChoiceFields puts it back when nothing is chosen.
            return readStatuses(form).filter((status) => status !== STATUS.EXPENSE.ALL);
        case FILTER.BILLABLE:
        case FILTER.REIMBURSABLE:
            // The result holds one value at most. A field that is null, unset or anything but a
            // known value gives an empty list.
            return Object.values(BOOLEAN).filter((value) => value === form[key]);
        default:
            return readList(form, key);
    }
}

/** The fields that a choice writes. Statuses and groups belong to one type, so another type starts without them. */
export function buildChoiceFields(key: string, values: string[], form: SearchAdvancedFiltersForm): SearchAdvancedFiltersForm {
    if (key === ROOT.TYPE) {
        // With nothing chosen, as after a reset, the type falls back to expenses.
        const type = values[0] ?? DATA_TYPES.EXPENSE;
        // Saving the type that is already set must not lose anything: status:paid groupBy:from
        // stays whole with Expense. Changing to Chat clears the group, the status and the excluded
        // statuses, but leaves other fields, such as a date, to the caller.
        return type === form.type ? {type} : {type, groupBy: null, status: STATUS.EXPENSE.ALL, statusNot: null};
    }
    if (key === FILTER.STATUS) {
        // An empty list of statuses is written as the value for all of them, the counterpart of
        // what readChoice leaves out.
        return {status: values.length > 0 ? values : STATUS.EXPENSE.ALL};
    }
    // For billable, ['yes'] is written as 'yes' and an empty list as null. For has, the list is
    // written as it is, also when empty.
    return {[key]: isSingleChoice(key) ? (values[0] ?? null) : values};
}

/** A currency that is no longer in use stays as long as it is chosen. */
export function getCurrencyChoices(selectedCurrencies: readonly string[]): SearchOption[] {
    // The chosen currencies are passed along because the stored list alone would not keep one that
    // has gone out of use.
    return getCurrencyOptions(Korund.get(KORUNDKEYS.CURRENCY_LIST), {selectedCurrencies}).map(({text, currencyCode}) => ({text, value: currencyCode}));
}
