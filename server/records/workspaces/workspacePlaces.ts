import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, Report} from '@/types';
import {isInvoiceReceiver} from '../access';
import {findNextDeciding} from '../people/vacations';
import type {Records} from '../Records';
import {findFirstApprover} from '../reports/expenseReports';
import {isWorkspaceReport} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';
import {addFollowers, listThreadsBelow} from '../reports/reportPlaces';

// A place in a report lets somebody read it. Places that came with a role have to go with it.

const {CHAT_TYPE} = CONST.REPORT;
const {ROLE} = CONST.POLICY;

/** Whether somebody may keep a place in a report of the workspace, with the role that they have now. */
function mayStay(records: Records, policy: Policy, accountID: number, report: Report, depth = 0): boolean {
    const role = records.store.getPolicyRole(policy.id, accountID);
    const isOwner = report.ownerAccountID === accountID;
    // Whoever has to pay an invoice does so also after having been in the company that has sent it.
    const room = report.type === CONST.REPORT.TYPE.INVOICE ? records.store.getReport(report.chatReportID ?? '') : report;
    if (role === ROLE.ADMIN || (room && isInvoiceReceiver(records.store, accountID, room))) {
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
    return role === ROLE.AUDITOR || (!!role && report.chatType !== CHAT_TYPE.POLICY_ADMINS && report.chatType !== CHAT_TYPE.INVOICE);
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

const isInvoiceRoom = ({chatType, parentReportID}: Report) => chatType === CHAT_TYPE.INVOICE && !parentReportID;

/** Lets somebody follow what is asked for in a room, and what is said about it. */
function followRoom(records: Records, roomID: string, accountID: number): void {
    const invoices = listThreadsBelow(records.store, roomID).filter(({type}) => type === CONST.REPORT.TYPE.INVOICE);
    for (const reportID of [roomID, ...invoices.map((invoice) => invoice.reportID)]) {
        addFollowers(records, reportID, [accountID]);
    }
}

/** A new admin sees what all members spend, and the invoices that the workspace sends and gets. */
export function admitToMoney(records: Records, policyID: string, accountID: number): void {
    const reports = records.store.listReportsOfPolicy(policyID);
    for (const {reportID} of [...reports.filter(isInvoiceRoom), ...records.store.listRoomsOfPayer(policyID)]) {
        followRoom(records, reportID, accountID);
    }
    admit(
        records,
        accountID,
        reports.filter(({chatType}) => chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT),
        reports,
    );
}

/** Somebody of a company always hears of its invoices: without the one who has gone, its owner. */
function passOnRooms(records: Records, rooms: Report[], formerID: number, ownerAccountID: number): void {
    const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
    for (const {participants, reportID} of rooms) {
        if ((participants?.[formerID]?.notificationPreference ?? HIDDEN) !== HIDDEN) {
            followRoom(records, reportID, ownerAccountID);
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: {[ownerAccountID]: {notificationPreference: ALWAYS}}});
        }
    }
}

/** The invoices that a workspace gets lie in rooms of whoever sends them, and are there for its admins. */
function takeInvoices(records: Records, {id: policyID, ownerAccountID = 0}: Policy, accountID: number): void {
    const {store} = records;
    const received = store.listRoomsOfPayer(policyID);
    passOnRooms(records, received, accountID, ownerAccountID);
    const rooms = received.filter((room) => !store.getPolicyRole(room.policyID ?? '', accountID));
    for (const {reportID} of rooms.flatMap((room) => [...listThreadsBelow(store, room.reportID), room])) {
        if (store.isReportMember(reportID, accountID)) {
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: {[accountID]: null}});
        }
    }
}

/** What the company has asked of its customers goes on without the one who sent it: the owner takes it over. */
function passOnInvoices(records: Records, {id: policyID, ownerAccountID = 0}: Policy, accountID: number): void {
    const {store} = records;
    const reports = store.listReportsOfPolicy(policyID);
    const sent = reports.filter((report) => isInvoiceRoom(report) && !isInvoiceReceiver(store, accountID, report));
    passOnRooms(records, sent, accountID, ownerAccountID);
    for (const {reportID} of reports.filter((report) => report.type === CONST.REPORT.TYPE.INVOICE && report.ownerAccountID === accountID)) {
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
    if (records.store.getPolicyRole(policyID, accountID) !== ROLE.ADMIN) {
        takeInvoices(records, policy, accountID);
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
        const first = isMoney ? findFirstApprover(records, policy, report.ownerAccountID ?? 0) : null;
        const successor = first && report.statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED ? findNextDeciding(records.store, report, first) : first;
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
