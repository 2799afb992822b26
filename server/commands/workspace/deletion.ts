import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import {isUnsettledReport} from '@/libs/model/ReportUtils/facts/unsettled';
import type {Policy, Report} from '@/types';
import {leaveSetUp} from '../../records/banks/accountRemoval';
import {buildEvent} from '../../records/builders';
import {settleAllCharges} from '../../records/cards/settlements';
import {takeCardsOfLeaver} from '../../records/cards/takenCards';
import {getNextTime} from '../../records/chats/chats';
import {archive, closeChat} from '../../records/chats/closedChats';
import {moveExpenseReport} from '../../records/reports/expenseReports';
import {endBilling} from '../../records/workspaces/billing';
import {type Call, command} from '../command';
import {id, mapOf, optional} from '../parameters';
import {Refusal} from '../Refusal';
import {endWaiting} from './joining';

const {ACTIONS, ARCHIVE_REASON, TYPE} = CONST.REPORT;

/** Nobody will approve or pay it any more. Its owner has it back, to claim the expenses elsewhere. */
function returnToOwner({accountID, now, records}: Call, report: Report): void {
    const {managerID, reportID} = report;
    const action = buildEvent(getNextTime(records, reportID, now), accountID, ACTIONS.TYPE.REOPENED, 'reopened');
    moveExpenseReport(records, report, {managerID, ...REPORT_STATE.OPEN, hasReportBeenReopened: true}, action);
}

/** Once it is gone, nobody can say to which account this should go. */
export function requireNoBalance({name, invoice}: Policy): void {
    if (invoice?.bankAccount?.stripeConnectAccountBalance) {
        throw Refusal.notAllowed(`What customers have paid to "${name}" has not reached its bank account yet.`, CONST.REFUSAL_REASON.INVOICES_ON_THEIR_WAY);
    }
}

/** The workspace's chats and reports stay, to be read. @param closedActionIDs the actions with which the app has shown that already, by their chats */
export function deleteWorkspace(call: Call, policyID: string, closedActionIDs: Iterable<readonly [string, string]> = []): void {
    const {accountID, now, records, store} = call;
    const policy = records.policyToManage(policyID);
    if (policy.ownerAccountID !== accountID) {
        throw Refusal.notAllowed('Only its owner can delete a workspace.');
    }
    requireNoBalance(policy);
    const actionIDs = new Map(closedActionIDs);
    for (const report of store.listReportsOfPolicy(policyID)) {
        const {reportID, type, parentReportID} = report;
        if (type === TYPE.CHAT && !parentReportID) {
            closeChat(records, report, {policy, reason: ARCHIVE_REASON.POLICY_DELETED, now, actionID: actionIDs.get(reportID)});
        } else {
            archive(records, reportID, now);
            // The last one, as on its chat. A report notes the name that the workspace had when it was made.
            if (report.policyName && report.policyName !== policy.name) {
                records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {policyName: policy.name});
            }
            if (isUnsettledReport(report, policy)) {
                returnToOwner(call, report);
            }
        }
    }
    // Where it was the customer.
    for (const room of store.listRoomsOfPayer(policyID)) {
        if (room.policyID !== policyID) {
            // Both sides go on reading its name.
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, room.reportID), {invoiceReceiver: {policyName: policy.name}});
            closeChat(records, room, {policy, reason: ARCHIVE_REASON.INVOICE_RECEIVER_POLICY_DELETED, now, actionID: actionIDs.get(room.reportID)});
        }
    }
    for (const {actorAccountID} of store.actions.listNamed(policy.chatReportIDAdmins ?? '', ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST)) {
        endWaiting(call, policyID, actorAccountID ?? 0);
    }
    for (const memberID of store.listPolicyMembers(policyID)) {
        takeCardsOfLeaver(records, policy, memberID, now);
        if (store.getOwn(memberID, KORUNDKEYS.NVP_ACTIVE_POLICY_ID) === policyID) {
            records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, null, memberID);
        }
    }
    // While it is known whose account that is.
    settleAllCharges(store, policyID, now);
    leaveSetUp(records, policyID, now);
    records.remove(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID));
    endBilling(records, now);
}

export const deletionCommands = [
    command({
        name: WRITE_COMMANDS.DELETE_WORKSPACE,
        isDecision: true,
        changesAccess: true,
        parameters: {policyID: id, closedActionIDs: optional(mapOf(id))},
        run: (call, {policyID, closedActionIDs}) => deleteWorkspace(call, policyID, closedActionIDs),
    }),
];
