/*
 * Writes the chosen receivers into the drafts of an expense flow and works out the report and type
 * with which it goes on. noteParticipants stores the receivers, adds the sender of an invoice and
 * drops what belonged to an earlier workspace or report. chooseParticipants runs it first, then
 * reads the drafts again, shares out a split and settles the report of each draft. While people
 * are being ticked for a split, noteParticipants runs alone. Sender and receivers share one
 * participants array, told apart by isSender.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {
    getFlowDrafts,
    type IOUType,
    setCustomUnitRateID,
    setMoneyRequestCategory,
    setMoneyRequestParticipants,
    setMoneyRequestReportID,
    setMoneyRequestTag,
    setSplitShares,
} from '@/libs/actions/IOU';
import {getCustomUnitRateID} from '@/libs/model/DistanceRequestUtils';
import {isSameOption, type Option} from '@/libs/model/OptionsListUtils';
import {canSendInvoiceFromWorkspace, getActiveAdminWorkspaces, getPersonalPolicy} from '@/libs/model/PolicyUtils';
import {generateReportID, isMoneyRequestReport} from '@/libs/model/ReportUtils';
import {isDistanceRequest} from '@/libs/model/TransactionUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy, getPolicyCategories} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Transaction, TransactionParticipant} from '@/types';
import type {StepParams} from '../frame';

const {ACTION, TYPE} = CONST.IOU;
const {UNREPORTED_REPORT_ID} = CONST.REPORT;

type Flow = Pick<StepParams, 'action' | 'iouType' | 'reportID' | 'transactionID'>;

/** The report and the type with which the flow goes on. */
export type Destination = {reportID: string; iouType: IOUType};

/** What a draft keeps of a row of the list. */
export function toParticipant({accountID, login, text, reportID, policyID, isPolicyExpenseChat, isSelfDM, isInvoiceRoom}: Option): TransactionParticipant {
    // A falsy ID becomes undefined because the fallbacks to a generated ID use ??, which would let
    // an empty one through.
    const chat = {selected: true, reportID: reportID || undefined};
    // These are places and not accounts, so they get the default account ID and no login. The
    // personal space belongs to no workspace and drops its policyID.
    if (isPolicyExpenseChat || isSelfDM || isInvoiceRoom) {
        return {...chat, accountID: CONST.DEFAULT_NUMBER_ID, isPolicyExpenseChat, isSelfDM, isInvoiceRoom, policyID: isSelfDM ? undefined : policyID};
    }
    return {...chat, accountID: accountID ?? undefined, login: login ? addSMSDomainIfPhoneNumber(login) : undefined, text};
}

export function getReceivers(draft: Transaction | undefined): TransactionParticipant[] {
    return draft?.participants?.filter(({isSender}) => !isSender) ?? [];
}

/**
 * Looking at the first receiver is enough, as a workspace is chosen alone. People give undefined,
 * so a change from Ben to Tom counts as staying in the same workspace.
 */
function getWorkspaceID([first]: readonly TransactionParticipant[]): string | undefined {
    return first?.isPolicyExpenseChat ? (first.policyID ?? getReport(first.reportID)?.policyID) : undefined;
}

/** The first of the given workspaces that sends invoices, then the active one, or any. */
export function findInvoiceSenderID(...given: Array<string | undefined>): string | undefined {
    const able = getActiveAdminWorkspaces(getAllPolicies(), getCurrentUserEmail())
        .map(({id}) => id)
        .filter((policyID) => canSendInvoiceFromWorkspace(policyID));
    // A candidate counts only if it is able to send. With A and B able, given undefined and B, the
    // answer is B; given only C, it is the active workspace if that is able, else A. Without any
    // able workspace it is undefined.
    return [...given, Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID)].find((policyID) => !!policyID && able.includes(policyID)) ?? able[0];
}

/** An invoice room has its sender. Otherwise it is the one chosen before. */
function findInvoiceSender(draft: Transaction, room: TransactionParticipant | undefined): TransactionParticipant {
    const chosen = draft.participants?.find(({isSender}) => isSender);
    return {policyID: findInvoiceSenderID(room?.policyID, chosen?.policyID), isSender: true, selected: false};
}

/** Rate, category and tag belong to a workspace. A tracked expense keeps a category that its new workspace has too. */
function leaveWorkspace({action}: Flow, draft: Transaction, receivers: readonly TransactionParticipant[]): void {
    const {transactionID} = draft;
    const policyID = getWorkspaceID(receivers);
    const isNew = action === ACTION.CREATE;
    // The rate is looked up anew for the new receiver. For a person there is no policyID, and the
    // lookup is told that this is no workspace chat.
    if (isNew && isDistanceRequest(draft)) {
        const lastSelectedDistanceRates = Korund.get(KORUNDKEYS.NVP_LAST_SELECTED_DISTANCE_RATES);
        const place = {reportID: receivers[0]?.reportID, isPolicyExpenseChat: !!policyID, policy: getPolicy(policyID)};
        setCustomUnitRateID(transactionID, getCustomUnitRateID({...place, lastSelectedDistanceRates}));
    }
    const category = draft.category ?? '';
    // A new expense loses its category in any case. A tracked one with 'Meals' keeps it if the new
    // workspace has 'Meals' enabled, and loses it if that is missing or disabled.
    setMoneyRequestCategory(transactionID, !isNew && getPolicyCategories(policyID)?.[category]?.enabled ? category : '');
    setMoneyRequestTag(transactionID, '');
}

/** Notes in the drafts whom they are for. What was entered for a workspace stays for as long as the workspace does. */
export function noteParticipants(flow: Flow, receivers: TransactionParticipant[]): void {
    const [first] = receivers;
    for (const draft of getFlowDrafts(flow.transactionID)) {
        // Taken from the draft as it was before the write below, because both checks that follow
        // compare the old receivers with the new ones.
        const before = getReceivers(draft);
        const sender = flow.iouType === TYPE.INVOICE ? [findInvoiceSender(draft, first?.isInvoiceRoom ? first : undefined)] : [];
        // The sender goes last, so that the first entry stays a receiver for code that reads only
        // that one.
        setMoneyRequestParticipants(draft.transactionID, [...receivers, ...sender]);
        // A first choice counts as a change too. Without the length check, going from nobody to a
        // person would compare undefined with undefined and skip the clearing.
        if (before.length === 0 || getWorkspaceID(before) !== getWorkspaceID(receivers)) {
            leaveWorkspace(flow, draft, receivers);
        }
        // A report that was picked for other people must not take the expense
        const wasPlaced = draft.reportID === UNREPORTED_REPORT_ID || isMoneyRequestReport(getReport(draft.reportID));
        // Only an unreported draft or one on an expense report is moved, and only when the first
        // receiver changes. A draft still on the chat where the flow began is left alone here.
        if (flow.action === ACTION.CREATE && wasPlaced && !(first && before[0] && isSameOption(first, before[0]))) {
            setMoneyRequestReportID(draft.transactionID, first?.reportID ?? generateReportID());
        }
    }
}

/** Shares that were typed stay while the same people share. */
function shareEvenly(draft: Transaction, receivers: readonly TransactionParticipant[]): void {
    const accountIDs = receivers.flatMap(({accountID}) => (accountID ? [accountID] : []));
    const sharers = Object.values(draft.splitShares ?? {}).filter(Boolean);
    // The extra one is the current user, who has a share but is not among the receivers. Two
    // receivers with three shares are unchanged; dropping one of them makes it three against two,
    // and the amount is shared anew.
    const isUnchanged = sharers.length === accountIDs.length + 1 && accountIDs.every((accountID) => draft.splitShares?.[accountID]);
    // Without an amount and a currency there is nothing to divide, and a split with a workspace
    // gets no shares here.
    if (draft.amount && draft.currency && !isUnchanged && !getWorkspaceID(receivers)) {
        setSplitShares(draft, draft.amount, draft.currency, accountIDs);
    }
}

/** Settles whom the drafts are for, and on which report they go. */
export function chooseParticipants(flow: Flow, receivers: TransactionParticipant[]): Destination {
    noteParticipants(flow, receivers);
    // Read after noteParticipants, which has just changed the participants and perhaps the report.
    const drafts = getFlowDrafts(flow.transactionID);
    const [first] = receivers;
    // A single receiver takes the flow to their chat, or to a new report ID if they have none.
    // With several receivers, or none, it stays on the report it came with.
    const reportID = receivers.length === 1 ? (first?.reportID ?? generateReportID()) : flow.reportID;
    const workspace = getPolicy(getWorkspaceID(receivers));
    // False only for a new expense in a workspace when neither that workspace nor the personal one
    // has autoReporting on.
    const isReported = !workspace || flow.action !== ACTION.CREATE || !!workspace.autoReporting || !!getPersonalPolicy()?.autoReporting;

    for (const draft of drafts) {
        if (flow.iouType === TYPE.SPLIT) {
            shareEvenly(draft, receivers);
        }
        if (first?.isSelfDM) {
            setMoneyRequestReportID(draft.transactionID, UNREPORTED_REPORT_ID);
        } else if (first?.reportID !== reportID) {
            // Reached when the destination is not the first receiver's own chat, as with a
            // generated ID or several people. Otherwise the draft keeps the report it has after
            // noteParticipants.
            setMoneyRequestReportID(draft.transactionID, isReported ? reportID : UNREPORTED_REPORT_ID);
        }
    }
    if (first?.isSelfDM) {
        return {reportID, iouType: TYPE.TRACK};
    }
    // CREATE and TRACK were open until now and become SUBMIT, since the receiver is not the
    // personal space. Types such as SPLIT and INVOICE stay as they are.
    return {reportID, iouType: flow.iouType === TYPE.CREATE || flow.iouType === TYPE.TRACK ? TYPE.SUBMIT : flow.iouType};
}
