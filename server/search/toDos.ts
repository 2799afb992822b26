/*
 * Works out which steps a report is waiting for that the reader could take, as a list of action
 * names. Reports that aren't of the expense type can only ask for payment, and only from the one
 * who owes it. For expense reports, status, role and the workspace's settings decide on each step
 * separately, so several can be due at once, or none.
 */
import {CONST} from '@/CONST';
import {getPreferredExporters, getValidConnectedIntegration} from '@/libs/model/PolicyUtils/facts/connections';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {wasSubmittedForApproval} from '@/libs/model/ReportUtils/facts/approval';
import type {Report} from '@/types';
import {waitsForPayment} from '../records/reports/accountingExports';
import {getAmountDue} from '../records/reports/moneyReports';
import type {Reader} from './Reader';

const {APPROVE, EXPORT, PAY, SUBMIT} = CONST.SEARCH.ACTION_FILTERS;
const {INVOICE_RECEIVER_TYPE, STATUS_NUM, TYPE} = CONST.REPORT;
const {REIMBURSEMENT_CHOICES, ROLE} = CONST.POLICY;

/**
 * A report that isn't an IOU is treated as an invoice, whose receiver is noted on its chat. If
 * that is a business, its admins owe the money; without a receiver nobody does.
 */
function isDebtor(reader: Reader, {type, managerID, chatReportID}: Report): boolean {
    const {accountID} = reader.call;
    if (type === TYPE.IOU) {
        return managerID === accountID;
    }
    const receiver = reader.report(chatReportID)?.invoiceReceiver;
    return receiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS ? reader.role(receiver.policyID) === ROLE.ADMIN : receiver?.accountID === accountID;
}

/** The steps for which a report waits and which the reader may take. The commands check that again, each for itself. */
export function listToDos(reader: Reader, report: Report): string[] {
    const {accountID, account} = reader.call;
    const {statusNum, managerID, ownerAccountID, policyID, transactionCount} = report;
    const isSubmitted = statusNum === STATUS_NUM.SUBMITTED;
    if (report.type !== TYPE.EXPENSE) {
        return isSubmitted && getAmountDue(report) > 0 && isDebtor(reader, report) ? [PAY] : [];
    }
    if (!transactionCount || !reader.role(policyID)) {
        return [];
    }
    const policy = reader.policy(policyID);
    const isAdmin = reader.role(policyID) === ROLE.ADMIN;
    // Where reports close on submission nobody has to approve, except for a report that had
    // already been submitted for approval.
    const needsApproval = isSubmitted && (!isSubmitAndClose(policy) || wasSubmittedForApproval(report));
    const isAccepted = statusNum === STATUS_NUM.APPROVED || statusNum === STATUS_NUM.CLOSED;
    const {REIMBURSEMENT_NO, REIMBURSEMENT_YES} = REIMBURSEMENT_CHOICES;
    const namedPayer = policy?.reimbursementChoice === REIMBURSEMENT_YES ? policy.achAccount?.reimburser : undefined;
    // A named payer takes the place of the admins: even an admin can't pay then, unless named.
    // Without a name any admin can.
    const isPayer = policy?.reimbursementChoice !== REIMBURSEMENT_NO && (namedPayer ? namedPayer === account.login : isAdmin);
    const isExporter = !!getValidConnectedIntegration(policy) && (isAdmin || getPreferredExporters(policy).includes(account.login));
    const isOnItsWay = !!report.isWaitingOnBankAccount;
    // An amount due below zero also counts as payable here, unlike above. A submitted report can
    // be paid at once if it needs no approval.
    const toDos = {
        [SUBMIT]: statusNum === STATUS_NUM.OPEN && (isAdmin || ownerAccountID === accountID || managerID === accountID),
        [APPROVE]: needsApproval && managerID === accountID && !(policy?.preventSelfApproval && ownerAccountID === accountID),
        [PAY]: isPayer && (isAccepted || (isSubmitted && !needsApproval)) && getAmountDue(report) !== 0 && !isOnItsWay,
        [EXPORT]:
            isExporter &&
            (isAccepted || statusNum === STATUS_NUM.REIMBURSED) &&
            !isOnItsWay &&
            !report.isExportedToIntegration &&
            !waitsForPayment(report, policy),
    };
    return Object.entries(toDos).flatMap(([step, isDue]) => (isDue ? step : []));
}
