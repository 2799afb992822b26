import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Account} from '../../accounts/Accounts';
import {moveBankAccounts} from '../../records/banks/formerAdmins';
import {moveTransfers} from '../../records/banks/transfers';
import {passOnCards} from '../../records/cards/cards';
import {updateLastMessage} from '../../records/chats/chats';
import {moveMentions} from '../../records/chats/mentions';
import {renameLogin} from '../../records/people/loginChange';
import {moveExpense} from '../../records/reports/expenseReports';
import {removePreview} from '../../records/reports/reportPlaces';
import type {Call} from '../command';
import {removeReport} from '../expenses/changeSteps';

/** The notes of both accounts stand in one chat, and with them the expenses that lie on no report. */
function joinSelfChats(call: Call, theirID: string | undefined, ownID: string | undefined): void {
    const {records, store} = call;
    if (!theirID || !ownID) {
        return;
    }
    const notes = store.actions.readPage(theirID, Number.MAX_SAFE_INTEGER).actions.filter(({actionName}) => actionName !== CONST.REPORT.ACTIONS.TYPE.CREATED);
    for (const action of notes) {
        records.removeAction({reportID: theirID, action});
        records.addAction(ownID, action);
    }
    for (const threadID of store.listThreadsIn(theirID)) {
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, threadID), {parentReportID: ownID, chatReportID: ownID});
    }
    removeReport(call, theirID);
    updateLastMessage(records, ownID);
}

/** What the two accounts owed each other is owed to nobody any more. Its expenses stay with the person, on no report. */
function dropDebtsToOneself(call: Call): void {
    const {accountID, now, records, store} = call;
    const debts = store
        .listReportsOf(accountID)
        .flatMap((reportID) => store.getReport(reportID) ?? [])
        .filter((report) => report.type === CONST.REPORT.TYPE.IOU && report.ownerAccountID === accountID && report.managerID === accountID && !isPaid(report));
    for (const debt of debts) {
        for (const transactionID of store.listTransactionsOfReport(debt.reportID)) {
            moveExpense(records, transactionID, CONST.REPORT.UNREPORTED_REPORT_ID, now);
        }
        removePreview(records, debt);
        removeReport(call, debt.reportID);
    }
}

/** Moves everything over that the other account takes part in. */
export function mergeRecords(call: Call, other: Account): void {
    const {store} = call;
    const [theirNotesID, ownNotesID] = [store.findSelfChat(other.accountID), store.findSelfChat(call.accountID)];
    for (const reportID of store.listReportsOf(other.accountID)) {
        const report = store.getReport(reportID);
        if (!report) {
            continue;
        }
        const place = report.participants?.[other.accountID];
        const ownPlace = report.participants?.[call.accountID] ?? place;
        call.records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {
            ...(place && {participants: {[other.accountID]: null, [call.accountID]: ownPlace}}),
            ...(report.ownerAccountID === other.accountID && {ownerAccountID: call.accountID}),
            ...(report.managerID === other.accountID && {managerID: call.accountID}),
            ...(report.invoiceReceiver &&
                'accountID' in report.invoiceReceiver &&
                report.invoiceReceiver.accountID === other.accountID && {invoiceReceiver: {...report.invoiceReceiver, accountID: call.accountID}}),
        });
        for (const action of store.actions.readPage(reportID, Number.MAX_SAFE_INTEGER).actions) {
            if (action.actorAccountID === other.accountID) {
                call.records.mergeAction({reportID, action}, {actorAccountID: call.accountID});
            }
        }
    }
    for (const policyID of store.listPoliciesOf(other.accountID)) {
        if (store.getPolicy(policyID)?.ownerAccountID === other.accountID) {
            call.records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {ownerAccountID: call.accountID});
        }
    }
    renameLogin(call.records, other.accountID, other.login, call.account.login);
    moveMentions(call.records, other.accountID, call.accountID);
    store.changeOwner(other.accountID, call.accountID);
    moveBankAccounts(call.records, other.accountID);
    passOnCards(call.records, other.accountID, call.accountID);
    moveTransfers(call.records, other.accountID, call.now);
    joinSelfChats(call, theirNotesID, ownNotesID);
    dropDebtsToOneself(call);
}
