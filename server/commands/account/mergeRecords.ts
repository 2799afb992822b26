import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Report} from '@/types';
import type {Account} from '../../accounts/Accounts';
import {describeDelegates} from '../../accounts/describeAccount';
import {moveBankAccounts} from '../../records/banks/formerAdmins';
import {moveTransfers} from '../../records/banks/transfers';
import {moveMentions} from '../../records/chats/mentions';
import {joinOwnRecords} from '../../records/people/joinOwnRecords';
import {renameLogin} from '../../records/people/loginChange';
import {handOverApprovals, takeBackApprovals} from '../../records/people/vacations';
import {ACCOUNTS, movePointers} from '../../records/pointers';
import {findFirstApprover, moveExpense} from '../../records/reports/expenseReports';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {listExpenses, removePreview} from '../../records/reports/reportPlaces';
import type {Call} from '../command';
import {removeReport} from '../expenses/changeSteps';
import {joinDoubledChats} from './joinChats';

const {STATUS_NUM, TYPE} = CONST.REPORT;

/** What somebody has handed in to themselves. */
const listReportsToOneself = ({accountID, store}: Call, type: Report['type']): Report[] =>
    store
        .listReportsOf(accountID)
        .flatMap((reportID) => store.getReport(reportID) ?? [])
        .filter((report) => report.type === type && report.ownerAccountID === accountID && report.managerID === accountID);

/** What the two accounts owed each other is owed to nobody any more. Its expenses stay with the person, on no report. */
function dropDebtsToOneself(call: Call): void {
    const {now, records, store} = call;
    for (const debt of listReportsToOneself(call, TYPE.IOU).filter((report) => !isPaid(report))) {
        for (const transactionID of store.listTransactionsOfReport(debt.reportID)) {
            moveExpense(records, transactionID, CONST.REPORT.UNREPORTED_REPORT_ID, now);
        }
        removePreview(records, debt);
        removeReport(call, debt.reportID);
    }
}

/** One account was to approve what the other had spent. By the workflow as it is now that may be somebody else. */
function passOnOwnReports(call: Call, isNew: (report: Report) => boolean): void {
    const {accountID, now, records, store} = call;
    for (const report of listReportsToOneself(call, TYPE.EXPENSE).filter((one) => one.statusNum === STATUS_NUM.SUBMITTED && isNew(one))) {
        const {reportID, policyID = ''} = report;
        const policy = store.getPolicy(policyID);
        const approverID = policy && findFirstApprover(records, policy, accountID, listExpenses(store, reportID));
        // Where nobody may approve their own, an admin has to.
        const others = policy?.preventSelfApproval ? store.listPolicyAdmins(policyID).filter((adminID) => adminID !== accountID) : [];
        const managerID = approverID === accountID ? (others[0] ?? accountID) : approverID;
        if (managerID && managerID !== accountID) {
            const place = report.participants?.[managerID] ?? {
                notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS,
                role: CONST.REPORT.ROLE.MEMBER,
            };
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {managerID, approvals: null, participants: {[managerID]: place}});
            refreshExpenseReport(records, reportID, now);
        }
    }
}

/** The person goes on acting for others. Whoever has acted for the other account was let into that one only. */
function moveDelegations({accountID, database, records}: Call, formerID: number): void {
    const owners = database.all<{ownerID: number}>('SELECT ownerID FROM delegates WHERE delegateID = ? AND ownerID != ?', formerID, accountID);
    database.run('UPDATE OR IGNORE delegates SET delegateID = ?1 WHERE delegateID = ?2 AND ownerID != ?1', accountID, formerID);
    for (const id of [accountID, ...owners.map(({ownerID}) => ownerID)]) {
        records.tell(id, mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: describeDelegates({database}, id)}));
    }
}

/** Nobody stands in for themselves. */
function joinVacations({accountID, account, now, records, store}: Call): void {
    const key = KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE;
    if (store.getOwn(accountID, key)?.delegate === account.login) {
        records.setOwn(key, null);
    }
    handOverApprovals(records, accountID, now);
}

/** Moves everything over that the other account has or takes part in. */
export function mergeRecords(call: Call, other: Account): void {
    const {account, accountID, now, records, store} = call;
    const {accountID: formerID} = other;
    const keptIDs = new Set([store.findSelfChat(accountID), store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID)]);
    const acquaintances = store.listAcquaintances(formerID);
    const ownReportIDs = new Set(listReportsToOneself(call, TYPE.EXPENSE).map(({reportID}) => reportID));
    takeBackApprovals(records, formerID, now);
    renameLogin(records, formerID, other.login, account.login);
    moveMentions(records, formerID, accountID);
    moveBankAccounts(records, formerID);
    joinOwnRecords(records, formerID, now);
    movePointers(records, ACCOUNTS, formerID, accountID);
    store.changeOwner(formerID, accountID);
    moveTransfers(records, formerID, now);
    moveDelegations(call, formerID);
    dropDebtsToOneself(call);
    joinDoubledChats(call, keptIDs);
    passOnOwnReports(call, ({reportID}) => !ownReportIDs.has(reportID));
    joinVacations(call);
    for (const acquaintance of acquaintances) {
        // The address would lead them to the former account.
        records.tell(acquaintance, mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[formerID]: null}));
    }
}
