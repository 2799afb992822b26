/** What all rows of one table must agree on. Worked out once for a list, never for each row. */
import {getCreated, getStoredAmount} from '@/libs/model/TransactionUtils/facts/fields';
import {isMerchantMissing} from '@/libs/model/TransactionUtils/facts/states';
import type {Maybe, Report, SearchData, SearchListItem, Transaction} from '@/types';
import {getLastExportsByReportID} from './actionLookups';
import {isTaskListItemType, isTransactionGroupListItemType, isTransactionListItemType, isTransactionReportGroupListItemType, listEntries} from './entries';

/** 10,000.00 no longer fits the normal column beside a sign and the longest currency symbols. */
const LONG_AMOUNT = 1_000_000;

/**
 * Either rows that are already built, or the raw entries of a search by their keys.
 */
type Results = readonly SearchListItem[] | SearchData;

/**
 * Array.isArray alone would not rule out a readonly array in the other branch, so the type is
 * stated here.
 */
const isRowList = (results: Results): results is readonly SearchListItem[] => Array.isArray(results);

/**
 * One expense with a merchant is enough for the whole table.
 */
export function getShouldShowMerchant(data: Maybe<SearchData>): boolean {
    return listEntries(data).transactions.some((transaction) => !isMerchantMissing(transaction));
}

/**
 * The size counts and not the sign, so a refund of -1,000,000 is as long as an expense of
 * 1,000,000, while 999,999 still fits.
 */
export const isTransactionAmountTooLong = (transaction: Transaction): boolean => Math.abs(getStoredAmount(transaction)) >= LONG_AMOUNT;
export const isReportTotalTooLong = ({total = 0}: Report): boolean => Math.abs(total) >= LONG_AMOUNT;
export const isTransactionTaxAmountTooLong = (transaction: Transaction): boolean => Math.abs(transaction.taxAmount ?? 0) >= LONG_AMOUNT;

/**
 * A group gives the expenses inside it, an expense row gives itself, and other rows such as tasks
 * give nothing.
 */
function listExpenses(results: Results): readonly Transaction[] {
    if (!isRowList(results)) {
        return listEntries(results).transactions;
    }
    return results.flatMap((row) => (isTransactionGroupListItemType(row) ? row.transactions : isTransactionListItemType(row) ? row : []));
}

/**
 * Looks at single expenses even when the rows are groups. The total of a report has a check of its
 * own, isReportTotalTooLong.
 */
export function getWideAmountIndicators(results: Results) {
    const expenses = listExpenses(results);
    return {
        shouldShowAmountInWideColumn: expenses.some(isTransactionAmountTooLong),
        shouldShowTaxAmountInWideColumn: expenses.some(isTransactionTaxAmountTooLong),
    };
}

/** Which columns of dates need room for a year. */
export function shouldShowYear(results: Results, isReportsOnly = false) {
    const thisYear = new Date().getFullYear();
    // Every stored date begins with its year. Parsing thousands of them whole would take longer than building the rows.
    const yearOf = (date: Maybe<string>) => (date ? Number(date.slice(0, 4)) : thisYear);
    // A missing date counts as this year, so it asks for no room, and neither does a date in a
    // coming year.
    const isPast = (date: Maybe<string>) => yearOf(date) < thisYear;
    // Flags go from false to true and not back. With ||= a flag that is set also spares reading
    // further dates.
    const flags = {
        shouldShowYearCreated: false,
        shouldShowYearSubmitted: false,
        shouldShowYearApproved: false,
        shouldShowYearPosted: false,
        shouldShowYearExported: false,
    };
    const noteSteps = (record: Maybe<Pick<Report, 'submitted' | 'approved'>>) => {
        flags.shouldShowYearSubmitted ||= isPast(record?.submitted);
        flags.shouldShowYearApproved ||= isPast(record?.approved);
    };
    const noteExpense = (transaction: Transaction) => {
        flags.shouldShowYearCreated ||= isPast(getCreated(transaction));
        // Posted dates may come without dashes, and "20231231" still gives 2023. Unlike the dates
        // above, one in a coming year asks for room too.
        flags.shouldShowYearPosted ||= yearOf(transaction.posted) !== thisYear;
    };

    if (isRowList(results)) {
        for (const row of results) {
            if (isTransactionListItemType(row)) {
                noteExpense(row);
                noteSteps(row);
            } else if (isTransactionReportGroupListItemType(row)) {
                // For a group that is a report, the dates of the report count and not those of its
                // expenses.
                flags.shouldShowYearCreated ||= isPast(row.created);
                noteSteps(row);
            } else if (isTaskListItemType(row)) {
                flags.shouldShowYearCreated ||= yearOf(row.created) !== thisYear;
            }
        }
        return flags;
    }

    const {transactions, reports, reportActions} = listEntries(results);
    const lastExports = getLastExportsByReportID(results);
    const noteExport = (reportID: string | undefined) => {
        // The last export decides. An older one from a past year makes no room if the report was
        // exported again this year.
        flags.shouldShowYearExported ||= !!reportID && isPast(lastExports.get(reportID)?.created);
    };
    for (const report of reports) {
        flags.shouldShowYearCreated ||= isPast(report.created);
        noteSteps(report);
        noteExport(report.reportID);
    }
    // A list of reports shows no dates of single expenses or actions, so an old expense must not
    // widen it.
    if (!isReportsOnly) {
        for (const transaction of transactions) {
            noteExpense(transaction);
            // Finds the export through the actions, so it works even if the report itself is not
            // among the results.
            noteExport(transaction.reportID);
        }
        flags.shouldShowYearCreated ||= reportActions.some(([, actions]) => Object.values(actions).some((action) => isPast(action?.created)));
    }
    return flags;
}
