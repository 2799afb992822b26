import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getTitleReportField, isReportFieldDisabled} from '@/libs/model/ReportUtils/facts/reportFields';
import {getStartState} from '@/libs/model/ReportUtils/facts/startState';
import type {Policy, Transaction} from '@/types';
import {markAsRead} from '../../records/chats/chats';
import {createExpenseReport, findFirstApprover} from '../../records/reports/expenseReports';
import {getReasonOfState, policyOf} from '../../records/reports/moneyReports';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {nameByHand} from '../../records/reports/reportFields';
import {findExpenseChat, listExpenses, listThreadsBelow, removePreview} from '../../records/reports/reportPlaces';
import {describeReport} from '../../records/views';
import {command} from '../command';
import {anyText, flag, id, optional, text} from '../parameters';
import {Refusal} from '../Refusal';
import {removeExpense, removeReport} from './changeSteps';
import {isApproverOf, isForwarded, requireWorkspaceMember} from './expenseRights';
import {findReportFor, isAdminOf, requireRight} from './reportSteps';

const {STATUS_NUM, TYPE} = CONST.REPORT;

/** What the app calls a report until the workspace's own formula has been worked out is no title by hand. */
function hasOwnTitles({fieldList}: Policy): boolean {
    const formula = getTitleReportField(fieldList)?.defaultValue;
    return !!formula && formula !== CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN;
}

export const expenseReportCommands = [
    /** A report without expenses yet. */
    command({
        name: WRITE_COMMANDS.CREATE_APP_REPORT,
        parameters: {
            reportName: anyText,
            policyID: id,
            reportID: id,
            reportActionID: id,
            reportPreviewReportActionID: id,
            shouldDismissEmptyReportsConfirmation: optional(flag),
        },
        knownBy: 'reportID',
        run: (call, {policyID, reportID, reportActionID, reportName, reportPreviewReportActionID, shouldDismissEmptyReportsConfirmation}) => {
            const policy = call.records.policy(policyID);
            const chat = findExpenseChat(call.store, policyID, call.accountID);
            if (!chat) {
                throw new Refusal(`You have no chat for expenses in workspace "${policyID}".`);
            }
            createExpenseReport(call.records, {
                chat,
                ownerAccountID: call.accountID,
                managerID: findFirstApprover(call.records, policy, call.accountID),
                currency: policy.outputCurrency,
                created: call.now,
                name: hasOwnTitles(policy) ? undefined : reportName || undefined,
                state: getStartState(policy, true),
                reportID,
                createdActionID: reportActionID,
                previewActionID: reportPreviewReportActionID,
            });
            refreshExpenseReport(call.records, reportID, call.now);
            markAsRead(call, chat.reportID, reportID);
            if (shouldDismissEmptyReportsConfirmation) {
                call.records.setOwn(KORUNDKEYS.NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED, true);
            }
            return {korundData: describeReport(call.store, call.accountID, reportID)};
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_REPORT_NAME,
        parameters: {reportID: id, reportName: text},
        run: (call, {reportID, reportName}) => {
            const report = call.records.report(reportID);
            requireRight(report.ownerAccountID === call.accountID || isApproverOf(call, report), 'rename', report);
            requireWorkspaceMember(call, report);
            const policy = policyOf(call, report);
            const role = isAdminOf(call, report) ? CONST.POLICY.ROLE.ADMIN : CONST.POLICY.ROLE.USER;
            if (policy && isReportFieldDisabled(report, getTitleReportField(policy.fieldList), {...policy, role})) {
                throw Refusal.notAllowed(`The title of report "${reportID}" can't be changed, or no longer.`, getReasonOfState(report));
            }
            nameByHand(call.records, reportID, reportName);
        },
    }),

    /** With its expenses and their threads. */
    command({
        name: WRITE_COMMANDS.DELETE_APP_REPORT,
        parameters: {reportID: id},
        run: (call, {reportID}) => {
            const {records, store, accountID} = call;
            const report = findReportFor(call, reportID, 'delete', [STATUS_NUM.OPEN, STATUS_NUM.SUBMITTED], [TYPE.EXPENSE, TYPE.INVOICE, TYPE.IOU]);
            const expenses = listExpenses(store, reportID);
            const mayGo = ({transactionID, comment}: Transaction) =>
                store.getTransactionOwner(transactionID) === accountID && comment?.liabilityType !== CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT;
            requireRight(report.ownerAccountID === accountID && !isForwarded(call, report) && expenses.every(mayGo), 'delete', report);
            const threads = listThreadsBelow(store, reportID);
            for (const {transactionID} of expenses) {
                removeExpense(call, transactionID, report);
            }
            for (const gone of [...threads, report]) {
                removeReport(call, gone.reportID);
            }
            removePreview(records, report);
        },
    }),
];
