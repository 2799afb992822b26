/*
 * Writes expenses as a CSV or PDF, and notes reports as exported to a workspace's accounting
 * connection. For the CSV, the expenses are gathered, described in the reader's language and laid
 * out as rows; for the PDF, writeReport makes the content and the answer names the saved path. The
 * two accounting commands meet in noteExport, which checks state, right, connection and earlier
 * exports before it changes the report. A refusal is thrown, so a list of reports stops at the
 * first one that fails.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, setUpdate} from '@/korund/types';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import {getPreferredExporters} from '@/libs/model/PolicyUtils/facts/connections';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getCreatedDay, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import type {Locale, Report, Transaction} from '@/types';
import {writeAmount, writeCSV} from '../../files/csv';
import {createID} from '../../records/builders';
import {markAsRead} from '../../records/chats/chats';
import {toPlainText} from '../../records/chats/toPlainText';
import {exportReport} from '../../records/reports/accountingExports';
import {describeMerchant} from '../../records/reports/describeMerchant';
import {getStoredAmount, isMoneyReport, policyOf, toShare, toStoredAmount} from '../../records/reports/moneyReports';
import {addFollowers, listExpenses} from '../../records/reports/reportPlaces';
import {getLocale, getWords} from '../../words';
import {type Call, command} from '../command';
import {anyText, flag, id, listOf, mapOf, oneOf, optional, record, text, textList} from '../parameters';
import {Refusal} from '../Refusal';
import {writeReport} from './reportPaper';
import {findReportFor, isAdminOf, requireRight} from './reportSteps';

const {COLLECTION} = KORUNDKEYS;
const {STATUS_NUM, TYPE} = CONST.REPORT;
const {NAME: CONNECTIONS, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;

/** In place of a report's ID: only the listed expenses. */
const SELECTION = '-1';

/** The expenses as people read them, the oldest first. */
function describeExpenses({store}: Call, expenses: readonly Transaction[], locale: Locale) {
    const rows = expenses.map((expense) => {
        const report = store.getReport(expense.reportID ?? '');
        // The amount and the share take the same two steps, toShare first and toStoredAmount on
        // its result, so the two columns can be compared.
        const write = (stored: number) => writeAmount(toStoredAmount(report, toShare(store, report, expense, stored)));
        return {
            day: getCreatedDay(expense),
            merchant: describeMerchant(expense, locale),
            amount: write(getStoredAmount(expense)),
            currency: getCurrency(expense),
            /** What it counts on its report, also where both currencies are one. These add up to the report's total. */
            share: write(expense.convertedAmount ?? getStoredAmount(expense)),
            reportCurrency: report?.currency,
            category: getDecodedCategoryName(expense.category ?? ''),
            tag: getCommaSeparatedTagNameWithSanitizedColons(expense.tag),
            description: toPlainText(expense.comment?.comment ?? ''),
            isReimbursable: expense.reimbursable !== false,
            reportName: report?.reportName ?? '',
        };
    });
    // Two equal days compare as 0, which is falsy, and then the merchant decides.
    return rows.toSorted((one, other) => one.day.localeCompare(other.day) || one.merchant.localeCompare(other.merchant));
}

/**
 * Both files of a whole report come through here, so a report that holds no money is refused
 * before its expenses are listed.
 */
function findMoneyReport({records}: Call, reportID: string): Report {
    const report = records.report(reportID);
    if (!isMoneyReport(report)) {
        throw new Refusal(`Report "${reportID}" has no expenses that one could export.`);
    }
    return report;
}

/**
 * The label is the connection's name as people read it, not its key in the workspace. With
 * isAgain, a report that is in the books already may be sent once more.
 */
type SentExport = {reportID: string; reportActionID: string; label: string; markedManually: boolean; isAgain?: boolean};

/**
 * Both ways of exporting end here, told apart by markedManually. Marking by hand passes the check
 * for an earlier export, as isAgain does, and it is the one way that takes invoices.
 */
function noteExport(call: Call, {reportID, reportActionID, label, markedManually, isAgain = false}: SentExport): void {
    // An invoice sent to a connection is not treated as one here: it is then looked for among the
    // expense reports, with their narrower states.
    const isInvoice = markedManually && call.records.report(reportID).type === TYPE.INVOICE;
    // A submitted invoice can thus be marked by hand, while a submitted expense report has to be
    // approved, closed or reimbursed first.
    const states = isInvoice ? Object.values(STATUS_NUM) : [STATUS_NUM.APPROVED, STATUS_NUM.CLOSED, STATUS_NUM.REIMBURSED];
    const report = findReportFor(call, reportID, 'export', states, [isInvoice ? TYPE.INVOICE : TYPE.EXPENSE]);
    const policy = policyOf(call, report);
    // Exporters are compared by login, not by account ID. Whoever reimburses for the workspace
    // counts as one of them.
    const isExporter = [...getPreferredExporters(policy), policy?.achAccount?.reimburser].includes(call.account.login);
    // Three ways lead to the right: being an admin of the report, being an exporter of its
    // workspace, or owning the invoice that is marked.
    requireRight(isAdminOf(call, report) || isExporter || (isInvoice && report.ownerAccountID === call.accountID), 'export', report);
    // Turns the label back into the connection's key. The workspace's own connections are part of
    // the search, so a known label without a connection finds nothing and is refused below, just
    // like an unknown one.
    const connectionName = Object.values(CONNECTIONS).find((name) => NAME_USER_FRIENDLY[name] === label && policy?.connections?.[name]);
    if (!connectionName) {
        throw new Refusal(`The workspace of report "${reportID}" is not connected to "${label}".`);
    }
    // Somebody else was quicker. Twice in the books it would count twice.
    if (report.isExportedToIntegration && !markedManually && !isAgain) {
        throw Refusal.notAllowed(`Report "${reportID}" is in the books already.`, CONST.REFUSAL_REASON.REPORT_EXPORTED);
    }
    // The exporter follows the report before the export is noted on it. Marking it as read comes
    // last, so that it covers the action that exportReport is given.
    addFollowers(call.records, reportID, [call.accountID]);
    exportReport(call, call.records, report, call.now, {connectionName, reportActionID, markedManually});
    markAsRead(call, reportID);
}

export const reportExportCommands = [
    /** The router sends the text as the file that it is. */
    command({
        name: WRITE_COMMANDS.EXPORT_REPORT_TO_CSV,
        parameters: {reportID: text, transactionIDList: textList},
        run: (call, {reportID, transactionIDList}) => {
            // What has gone since it was ticked is left out.
            const expenses =
                reportID === SELECTION
                    ? transactionIDList.flatMap((transactionID) => call.records.findTransaction(transactionID) ?? [])
                    : listExpenses(call.store, findMoneyReport(call, reportID).reportID);
            // A selection of which nothing is left is refused. A report without expenses is not:
            // its file has the row of heads alone.
            if (reportID === SELECTION && expenses.length === 0) {
                throw Refusal.notFound('expense', transactionIDList.join());
            }
            const words = getWords(call.store, call.accountID).sheet;
            const {date, merchant, amount, currency, category, tag, description, reimbursable, report} = words;
            const locale = getLocale(call.store, call.accountID);
            const described = describeExpenses(call, expenses, locale);
            // With no expenses this is undefined, hence the careful access below.
            const [first] = described;
            // The column of shares makes sense in one currency only. If all rows are on reports in
            // USD it is there and its head names USD; with one row on a report in EUR among them
            // it is left out. Expenses without a report have no such currency either.
            const totalCurrency = described.every(({reportCurrency}) => reportCurrency === first?.reportCurrency) ? first?.reportCurrency : undefined;
            // The cells follow the order of the heads below. Amounts are wrapped as numbers, which
            // sets them apart from text for writeCSV.
            const rows = described.map((row) => [
                ...[row.day, row.merchant, {number: row.amount}, row.currency, ...(totalCurrency ? [{number: row.share}] : [])],
                ...[row.category, row.tag, row.description, row.isReimbursable ? words.yes : words.no, row.reportName],
            ]);
            // The share has the fifth place here and in the rows, under the same condition. If the
            // two conditions differed, the later columns would slip by one.
            const heads = [date, merchant, amount, currency, ...(totalCurrency ? [`${amount} (${totalCurrency})`] : [])];
            return {csv: writeCSV([[...heads, category, tag, description, reimbursable, report], ...rows], locale)};
        },
    }),

    command({
        name: WRITE_COMMANDS.EXPORT_REPORT_TO_PDF,
        parameters: {reportID: id},
        run: (call, {reportID}) => {
            // The paper is written for the asker, so its language is theirs, though the saved file
            // is tied to the report.
            const content = writeReport(call, findMoneyReport(call, reportID));
            // Nobody's own, so it is there for whoever may see the report, and no longer.
            const path = call.files.save({name: `report-${reportID}.pdf`, type: 'application/pdf', content}, CONST.ACCOUNT_ID.DOVETTA, {reportID});
            // The answer carries the path and not the content. A later export of the same report
            // sets the same key again.
            return {korundData: [setUpdate(memberKey(COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, reportID), path)]};
        },
    }),

    command({
        name: WRITE_COMMANDS.REPORT_EXPORT,
        parameters: {
            reportIDList: textList,
            connectionName: oneOf(...Object.values(CONNECTIONS)),
            optimisticReportActions: mapOf(id),
            isAgain: optional(flag),
        },
        run: (call, {reportIDList, connectionName, optimisticReportActions, isAgain}) => {
            // The pairs lead from a report's ID to the action's ID that the app has chosen. A
            // report without a pair gets a new ID below.
            const actionIDs = new Map(optimisticReportActions);
            // noteExport looks for a label, because marking by hand sends one. The key is
            // therefore turned into its label here and back again there.
            const label = NAME_USER_FRIENDLY[connectionName];
            for (const reportID of reportIDList) {
                noteExport(call, {reportID, reportActionID: actionIDs.get(reportID) ?? createID(), label, markedManually: false, isAgain});
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.MARK_AS_EXPORTED,
        parameters: {data: listOf(record({reportID: id, label: anyText, optimisticReportActionID: id}))},
        run: (call, {data}) => {
            // Each entry has its own label, so one request can mark reports for different
            // connections.
            for (const {reportID, label, optimisticReportActionID} of data) {
                noteExport(call, {reportID, reportActionID: optimisticReportActionID, label, markedManually: true});
            }
        },
    }),
];
