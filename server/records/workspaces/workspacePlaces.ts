import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, Report} from '@/types';
import type {Records} from '../Records';
import {findFirstApprover} from '../reports/expenseReports';
import {isWorkspaceReport} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';
import {listThreadsBelow} from '../reports/reportPlaces';

// A place in a report lets somebody read it. Places that came with a role have to go with it.

const {CHAT_TYPE} = CONST.REPORT;
const {ROLE} = CONST.POLICY;

/** Whether somebody may keep a place in a report of the workspace, with the role that they have now. */
function mayStay(records: Records, policy: Policy, accountID: number, report: Report, depth = 0): boolean {
    const role = records.store.getPolicyRole(policy.id, accountID);
    const isOwner = report.ownerAccountID === accountID;
    if (role === ROLE.ADMIN) {
        return true;
    }
    if (isWorkspaceReport(report)) {
        return isOwner || role === ROLE.AUDITOR || (!!role && report.managerID === accountID);
    }
    // A thread or task goes with what it hangs on.
    const parent = report.parentReportID && depth < 100 ? records.store.getReport(report.parentReportID) : undefined;
    if (parent) {
        return mayStay(records, policy, accountID, parent, depth + 1);
    }
    if (report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT) {
        return isOwner || role === ROLE.AUDITOR || (!!role && findFirstApprover(records, policy, report.ownerAccountID ?? 0) === accountID);
    }
    return role === ROLE.AUDITOR || (!!role && report.chatType !== CHAT_TYPE.POLICY_ADMINS);
}

function admit(records: Records, accountID: number, chats: Report[], reports: Report[]): void {
    const {HIDDEN, ALWAYS} = CONST.REPORT.NOTIFICATION_PREFERENCE;
    // Chats first: a report is looked for in its chat.
    for (const {reportID, participants, type} of [...chats, ...reports.filter(isWorkspaceReport)]) {
        if (!participants?.[accountID]) {
            const place = {notificationPreference: type === CONST.REPORT.TYPE.CHAT ? ALWAYS : HIDDEN, role: CONST.REPORT.ROLE.MEMBER};
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: {[accountID]: place}});
            records.introduce(reportID, [accountID]);
        }
    }
}

/** Somebody sees what lies in this one chat for expenses. */
export function admitToExpenseChat(records: Records, chat: Report, accountID: number): void {
    const reports = records.store.listReportsOfPolicy(chat.policyID ?? '');
    admit(
        records,
        accountID,
        [chat],
        reports.filter(({parentReportID}) => parentReportID === chat.reportID),
    );
}

/** A new admin sees what all members spend. */
export function admitToExpenseChats(records: Records, policyID: string, accountID: number): void {
    const reports = records.store.listReportsOfPolicy(policyID);
    admit(
        records,
        accountID,
        reports.filter(({chatType}) => chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT),
        reports,
    );
}

/** The invoices that a workspace gets lie in rooms of whoever sends them, and are there for its admins. */
function takeInvoices(records: Records, policyID: string, accountID: number): void {
    const {store} = records;
    if (store.getPolicyRole(policyID, accountID) === ROLE.ADMIN) {
        return;
    }
    const rooms = store.listRoomsOfPayer(policyID).filter((room) => !store.getPolicyRole(room.policyID ?? '', accountID));
    for (const {reportID} of rooms.flatMap((room) => [...listThreadsBelow(store, room.reportID), room])) {
        if (store.isReportMember(reportID, accountID)) {
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: {[accountID]: null}});
        }
    }
}

/** What the company has asked of its customers goes on without the one who sent it: the owner takes it over. */
function passOnInvoices(records: Records, policy: Policy, accountID: number): void {
    const {store} = records;
    const {ownerAccountID = 0} = policy;
    const reports = store.listReportsOfPolicy(policy.id);
    const sent = reports.filter((report) => report.type === CONST.REPORT.TYPE.INVOICE && report.ownerAccountID === accountID);
    if (ownerAccountID === accountID || sent.length === 0) {
        return;
    }
    const roomIDs = new Set(sent.map(({chatReportID}) => chatReportID));
    admit(
        records,
        ownerAccountID,
        reports.filter(({reportID}) => roomIDs.has(reportID)),
        sent,
    );
    for (const {reportID} of sent) {
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {ownerAccountID});
        for (const transactionID of store.listTransactionsOfReport(reportID)) {
            store.setTransactionOwner(transactionID, ownerAccountID);
        }
    }
}

/** What somebody had taken over of their own waits for another approver once they have left. */
function passOnOwnApprovals(records: Records, policy: Policy, accountID: number, now: string): void {
    for (const report of records.store.listReportsOfPolicy(policy.id)) {
        const {managerID, ownerAccountID, reportID, statusNum} = report;
        if (isWorkspaceReport(report) && ownerAccountID === accountID && managerID === accountID && statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED) {
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {managerID: findFirstApprover(records, policy, accountID)});
            refreshExpenseReport(records, reportID, now);
        }
    }
}

/** After somebody has lost a role or left: they keep their own expenses, and what is still theirs to approve. */
export function takeAwayPlaces(records: Records, policyID: string, accountID: number, now: string): void {
    const policy = records.store.getPolicy(policyID);
    if (!policy) {
        return;
    }
    takeInvoices(records, policyID, accountID);
    if (records.store.getPolicyRole(policyID, accountID) !== ROLE.ADMIN) {
        passOnInvoices(records, policy, accountID);
    }
    if (!records.store.getPolicyRole(policyID, accountID)) {
        passOnOwnApprovals(records, policy, accountID, now);
    }
    const lost = records.store
        .listReportsOfPolicy(policyID)
        .filter((report) => records.store.isReportMember(report.reportID, accountID) && !mayStay(records, policy, accountID, report));
    for (const report of lost) {
        const isMoney = isWorkspaceReport(report);
        const successor = isMoney ? findFirstApprover(records, policy, report.ownerAccountID ?? 0) : null;
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), {
            participants: {[accountID]: null},
            // Who has approved a report stays the one who did.
            ...(report.managerID === accountID && !isFinishedReport(report) && {managerID: successor}),
            ...(report.type === CONST.REPORT.TYPE.TASK && report.ownerAccountID === accountID && {ownerAccountID: policy.ownerAccountID}),
        });
        if (isMoney) {
            refreshExpenseReport(records, report.reportID, now);
        }
    }
}
