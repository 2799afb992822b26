/** The rows of expenses and of reports. There can be thousands, so nothing that they share is worked out twice. */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Translate} from '@/languages';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isInvoiceReport, isIOUReport, isMoneyRequestReport} from '@/libs/model/ReportUtils/facts/kinds';
import {getShownState} from '@/libs/model/ReportUtils/facts/states';
import {getReportStatusTranslation} from '@/libs/model/ReportUtils/texts/status';
import {getCurrentSearchQueryJSON} from '@/libs/model/SearchQueryUtils/relations/currentQuery';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils/facts/states';
import {getTransactionViolations} from '@/libs/model/TransactionUtils/relations/violations';
import type {
    Maybe,
    PersonalDetails,
    Report,
    ReportAction,
    SearchColumnFlags,
    SearchData,
    SearchDataType,
    SearchKey,
    SearchQueryJSON,
    SearchTransaction,
    SearchYearFlags,
    TransactionListItemType,
    TransactionReportGroupListItemType,
} from '@/types';
import {createReportActionsLookupMaps, getLastExportsByReportID} from '../facts/actionLookups';
import {getShouldShowMerchant, getWideAmountIndicators, isReportTotalTooLong, shouldShowYear} from '../facts/columnFlags';
import {getViolations, listEntries, readEntry, readPolicyEntry, readReportEntry} from '../facts/entries';
import {hasSearchStatus} from '../facts/statuses';
import {findPerson, getToFieldValueForTransaction} from '../relations/recipient';
import {type FormatPhoneNumber, formatExpense, formatRecipient, formatSender, getIOUReportName} from '../texts/formattedProperties';
import {getActionsOf} from '../verdicts/rowActions';

const {COLLECTION, PERSONAL_DETAILS_LIST} = KORUNDKEYS;
const {ACTION_TYPES, DATA_TYPES, SEARCH_KEYS} = CONST.SEARCH;
const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

export type ExpenseSectionsInput = {
    data: Maybe<SearchData>;
    currentAccountID: number | undefined;
    currentUserEmail: string;
    formatPhoneNumber: FormatPhoneNumber;
    currentSearch?: SearchKey;
    /** The search that is shown, when none is given. */
    queryJSON?: SearchQueryJSON;
    /** Keys of the metadata of those reports that wait for an answer. */
    isActionLoadingSet?: ReadonlySet<string>;
};

export type ReportSectionsInput = ExpenseSectionsInput & {
    translate: Translate;
    /** By their key in the store. They go before those among the results. */
    reportActions?: Readonly<Record<string, readonly ReportAction[] | undefined>>;
};

function once<Key, Value>(compute: (key: Key) => Value): (key: Key) => Value {
    const known = new Map<Key, Value>();
    return (key) => {
        const value = known.get(key) ?? compute(key);
        known.set(key, value);
        return value;
    };
}

function toYearFlags(years: ReturnType<typeof shouldShowYear>): SearchYearFlags {
    const {shouldShowYearCreated, shouldShowYearSubmitted, shouldShowYearApproved, shouldShowYearExported} = years;
    return {shouldShowYear: shouldShowYearCreated, shouldShowYearSubmitted, shouldShowYearApproved, shouldShowYearExported};
}

function getColumnFlags(data: SearchData): SearchColumnFlags {
    const years = shouldShowYear(data);
    const {shouldShowAmountInWideColumn, shouldShowTaxAmountInWideColumn} = getWideAmountIndicators(data);
    return {
        ...toYearFlags(years),
        shouldShowYearPosted: years.shouldShowYearPosted,
        shouldShowMerchant: getShouldShowMerchant(data),
        isAmountColumnWide: shouldShowAmountInWideColumn,
        isTaxAmountColumnWide: shouldShowTaxAmountInWideColumn,
    };
}

function prepareRows(input: ExpenseSectionsInput, type: SearchDataType) {
    const {currentAccountID = CONST.DEFAULT_NUMBER_ID, currentSearch = SEARCH_KEYS.EXPENSES, currentUserEmail, formatPhoneNumber, isActionLoadingSet} = input;
    const data = input.data ?? {};
    const query = input.queryJSON ?? getCurrentSearchQueryJSON();
    const allViolations = getViolations(data);
    const context = {data, allViolations, currentSearch, currentUserEmail};
    const people = readEntry(data, PERSONAL_DETAILS_LIST);
    const flags = getColumnFlags(data);
    const lastExports = getLastExportsByReportID(data);
    const {moneyRequestReportActionsByTransactionID: expenseActions, holdReportActionsByTransactionID: holds} = createReportActionsLookupMaps(data);
    const nameSender = once((from: PersonalDetails) => formatSender(from, formatPhoneNumber));
    const nameRecipient = once((to: PersonalDetails) => formatRecipient(to, formatPhoneNumber));

    const findPlace = once((reportID: string | undefined) => {
        const report = readReportEntry(data, reportID);
        // A row whose report has moved on leaves the list, but not under the user's hand.
        const isWaiting = !!isActionLoadingSet?.has(memberKey(COLLECTION.REPORT_METADATA, reportID ?? ''));
        const isListed = query?.type !== type || isWaiting || hasSearchStatus(report, query.status);
        return {report, isListed, policy: readPolicyEntry(data, report?.policyID), exported: lastExports.get(reportID ?? '')?.created ?? ''};
    });

    const findPeople = (report: Maybe<Report>, amount: number, action?: ReportAction, spenderID?: number) => {
        const from = findPerson(people, action?.actorAccountID ?? report?.ownerAccountID ?? spenderID);
        const to = getToFieldValueForTransaction({amount}, report, people, action);
        return {from, to, formattedFrom: nameSender(from), formattedTo: nameRecipient(to)};
    };

    const buildExpenseRow = (expense: SearchTransaction): TransactionListItemType => {
        const {transactionID} = expense;
        const {report, policy, exported} = findPlace(expense.reportID);
        const reportAction = expenseActions.get(transactionID);
        const allActions = getActionsOf(context, {report, expense});
        const violations = getTransactionViolations(expense, allViolations, currentUserEmail, currentAccountID, report, policy) ?? [];
        const {from, to, formattedFrom, formattedTo} = findPeople(report, expense.amount, reportAction, expense.accountID);
        const {formattedTotal, formattedMerchant, date, submitted, approved, posted} = formatExpense(expense, policy, report);
        // Field by field: each further spread would cost as much as all the rest.
        return {
            ...expense,
            keyForList: transactionID,
            action: allActions[0] ?? ACTION_TYPES.VIEW,
            allActions,
            report,
            policy,
            reportAction,
            holdReportAction: holds.get(transactionID),
            violations,
            from,
            to,
            formattedFrom,
            formattedTo,
            formattedTotal,
            formattedMerchant,
            date,
            submitted,
            approved,
            posted,
            exported,
            shouldShowMerchant: flags.shouldShowMerchant,
            shouldShowYear: flags.shouldShowYear,
            shouldShowYearSubmitted: flags.shouldShowYearSubmitted,
            shouldShowYearApproved: flags.shouldShowYearApproved,
            shouldShowYearPosted: flags.shouldShowYearPosted,
            shouldShowYearExported: flags.shouldShowYearExported,
            isAmountColumnWide: flags.isAmountColumnWide,
            isTaxAmountColumnWide: flags.isTaxAmountColumnWide,
        };
    };

    return {data, context, findPlace, findPeople, buildExpenseRow};
}

export function getTransactionsSections(input: ExpenseSectionsInput): [TransactionListItemType[], number] {
    const {data, findPlace, buildExpenseRow} = prepareRows(input, DATA_TYPES.EXPENSE);
    const rows = listEntries(data)
        .transactions.filter(({transactionID, reportID}) => transactionID && findPlace(reportID).isListed)
        .map(buildExpenseRow);
    return [rows, rows.length];
}

export function getReportSections({translate, reportActions = {}, ...input}: ReportSectionsInput): [TransactionReportGroupListItemType[], number] {
    const {data, context, findPlace, findPeople, buildExpenseRow} = prepareRows(input, DATA_TYPES.EXPENSE_REPORT);
    const {reports, transactions} = listEntries(data);
    const yearFlags = toYearFlags(shouldShowYear(data, true));
    // The chats of the reports are among the results too.
    const listed = reports.filter((report) => (isMoneyRequestReport(report) || isInvoiceReport(report)) && findPlace(report.reportID).isListed);
    const isAmountColumnWide = listed.some(isReportTotalTooLong);
    const expensesOf = new Map<string | undefined, TransactionListItemType[]>(listed.map(({reportID}) => [reportID, []]));
    for (const expense of transactions) {
        expensesOf.get(expense.reportID)?.push(buildExpenseRow(expense));
    }
    const rows = listed.map((report): TransactionReportGroupListItemType => {
        const {reportID, total = 0} = report;
        const expenses = expensesOf.get(reportID) ?? [];
        const actionsKey = memberKey(COLLECTION.REPORT_ACTIONS, reportID);
        const allActions = getActionsOf(context, {report, expenses, actions: reportActions[actionsKey] ?? listActions(readEntry(data, actionsKey))});
        const action = allActions[0] ?? ACTION_TYPES.VIEW;
        return {
            ...report,
            ...yearFlags,
            ...findPeople(report, total),
            // Titles are stored as HTML
            reportName: isIOUReport(report) ? getIOUReportName(translate, data, {...report, action}, expenses) : Str.htmlDecode(report.reportName ?? ''),
            keyForList: reportID,
            // The report's expenses have no rows that could show their deletion.
            pendingAction: report.pendingAction || (expenses.some(isTransactionPendingDelete) ? UPDATE : undefined),
            isAmountColumnWide,
            groupedBy: DATA_TYPES.EXPENSE_REPORT,
            action,
            allActions,
            formattedStatus: getReportStatusTranslation({...getShownState(report), translate}),
            exported: findPlace(reportID).exported,
            transactions: expenses,
        };
    });
    return [rows, rows.length];
}
