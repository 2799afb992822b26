import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isOpenReport} from '@/libs/model/ReportUtils/facts/states';
import {getCategory, getDescription, getTag} from '@/libs/model/TransactionUtils/facts/fields';
import {isMerchantMissing, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import type {SearchColumnType, SearchData, Transaction} from '@/types';
import {createReportActionsLookupMaps} from '../facts/actionLookups';
import {getCustomColumnDefault, getCustomColumns, isExpenseSearch} from '../facts/columns';
import {listEntries, readEntry, readReportEntry} from '../facts/entries';
import {getToFieldValueForTransaction} from './recipient';

const {TABLE_COLUMNS: COLUMN, DATA_TYPES, CATEGORY_EMPTY_VALUE, TAG_EMPTY_VALUE} = CONST.SEARCH;

/** The columns of the table inside a report. */
export const REPORT_TABLE_COLUMNS: readonly SearchColumnType[] = [
    COLUMN.RECEIPT,
    COLUMN.TYPE,
    COLUMN.DATE,
    COLUMN.MERCHANT,
    COLUMN.DESCRIPTION,
    COLUMN.CATEGORY,
    COLUMN.TAG,
    COLUMN.COMMENTS,
    COLUMN.TOTAL_AMOUNT,
];

type Results = readonly Transaction[] | SearchData;
type Test = (transaction: Transaction) => boolean;

type ColumnOptions = {
    type?: string;
    /** For the rows of the groups. Leave it out for the expenses inside one. */
    groupBy?: string;
    /** The `columns` of the query. */
    visibleColumns?: readonly string[] | string;
    /** The table inside a report, which has its own columns and names no people. */
    isExpenseReportView?: boolean;
};

const isList = (results: Results): results is readonly Transaction[] => Array.isArray(results);

const VALUE_TESTS: Partial<Record<SearchColumnType, Test>> = {
    [COLUMN.MERCHANT]: (transaction) => !isMerchantMissing(transaction) || isScanning(transaction),
    [COLUMN.DESCRIPTION]: (transaction) => !!getDescription(transaction),
    [COLUMN.CATEGORY]: (transaction) => !['', CATEGORY_EMPTY_VALUE].includes(getCategory(transaction)),
    [COLUMN.TAG]: (transaction) => !['', TAG_EMPTY_VALUE].includes(getTag(transaction)),
    [COLUMN.FROM]: () => false,
    [COLUMN.TO]: () => false,
};

/** People get a column when one of them is somebody else. */
function getPeopleTests(currentAccountID: number | undefined, data: SearchData): Partial<Record<SearchColumnType, Test>> {
    const actions = createReportActionsLookupMaps(data).moneyRequestReportActionsByTransactionID;
    const people = readEntry(data, KORUNDKEYS.PERSONAL_DETAILS_LIST);
    const isOther = (accountID: number | undefined) => !!accountID && accountID !== currentAccountID;
    return {
        [COLUMN.FROM]: ({transactionID}) => isOther(actions.get(transactionID)?.actorAccountID),
        [COLUMN.TO]: (transaction) => {
            const report = readReportEntry(data, transaction.reportID);
            return (
                !!report &&
                !isOpenReport(report) &&
                isOther(getToFieldValueForTransaction(transaction, report, people, actions.get(transaction.transactionID)).accountID)
            );
        },
    };
}

/** The columns of a table, in order. What the user has chosen is shown as it is; of the usual ones, those that no row fills are left out. */
export function getColumnsToShow(currentAccountID: number | undefined, results: Results, options: ColumnOptions = {}): SearchColumnType[] {
    const {type = DATA_TYPES.EXPENSE, groupBy, visibleColumns = [], isExpenseReportView = false} = options;
    const grouping = isExpenseSearch(type) ? groupBy : undefined;
    const choices = getCustomColumns(grouping ?? type);
    const chosen = [...new Set([visibleColumns].flat())].flatMap((name) => choices.find((column) => column === name) ?? []);
    if (chosen.length > 0 && !isExpenseReportView) {
        return grouping ? [COLUMN.AVATAR, ...chosen] : chosen;
    }
    const usual = isExpenseReportView ? REPORT_TABLE_COLUMNS : getCustomColumnDefault(grouping ?? type);
    if (grouping || !isExpenseSearch(type)) {
        return [...usual];
    }
    const expenses = isList(results) ? results : listEntries(results).transactions;
    const tests = isList(results) ? VALUE_TESTS : {...VALUE_TESTS, ...getPeopleTests(currentAccountID, results)};
    return usual.filter((column) => {
        const isFilledBy = tests[column];
        return !isFilledBy || expenses.some(isFilledBy);
    });
}
