import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {completeDraft, findDraftPlace} from '@/libs/model/ConfirmationUtils';
import {getRateID, isDistanceRequest, isScanRequest} from '@/libs/model/TransactionUtils';
import type {Policy, Report, Transaction, TransactionParticipant} from '@/types';
import {draftKey, getDraftTransaction, removeDraftTransaction, replaceDefaultDraftTransaction} from '../drafts';
import {findCircle} from '../split/splitChat';

const {OPTIMISTIC_TRANSACTION_ID} = CONST.IOU;

/** The drafts that are confirmed together: those of a scan's receipts, the first in front, or else the one alone. */
export function getFlowDrafts(transactionID: string): Transaction[] {
    const draft = getDraftTransaction(transactionID);
    if (!draft || draft.linkedTrackedExpenseReportAction || !isScanRequest(draft)) {
        return draft ? [draft] : [];
    }
    const scans = Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT)).filter(
        (other) => isScanRequest(other) && !other.linkedTrackedExpenseReportAction,
    );
    const isFirst = (scan: Transaction) => scan.transactionID === OPTIMISTIC_TRANSACTION_ID;
    return [...scans.filter(isFirst), ...scans.filter((scan) => !isFirst(scan))];
}

/** Takes receipts out of a scan of several. One of those that stay takes the place of the first, which the flow's address names. */
export function removeFlowDrafts(transactionIDs: readonly string[]): void {
    const heir = getFlowDrafts(OPTIMISTIC_TRANSACTION_ID).find(({transactionID}) => !transactionIDs.includes(transactionID));
    for (const transactionID of transactionIDs) {
        if (transactionID === OPTIMISTIC_TRANSACTION_ID) {
            replaceDefaultDraftTransaction(heir);
        } else {
            removeDraftTransaction(transactionID);
        }
    }
}

/** Notes price and rate in the draft, where the steps for the rate and the tax look for them. */
export function saveDraftPrice(transactionID: string, policy: Policy | undefined): void {
    const draft = getDraftTransaction(transactionID);
    const priced = draft && completeDraft(draft, policy);
    if (!draft || !priced || (priced.amount === draft.amount && priced.currency === draft.currency && getRateID(priced) === getRateID(draft))) {
        return;
    }
    const rate = isDistanceRequest(draft) && {comment: {customUnit: {customUnitRateID: getRateID(priced)}}};
    Korund.merge(draftKey(transactionID), {amount: priced.amount, currency: priced.currency, ...rate});
}

/** A typed share stays, and the others divide what it leaves. */
export function setIndividualShare(transactionID: string, accountID: number, amount: number): void {
    Korund.merge(draftKey(transactionID), {splitShares: {[accountID]: {amount, isModified: true}}});
}

/** Who shares a bill with the user, each under the account by which their share goes. Nobody where a workspace does. */
export function getBillSharers(participants: readonly TransactionParticipant[], reportID: string | undefined): TransactionParticipant[] {
    return (findCircle(participants, reportID)?.people ?? []).map((person) => ({
        ...participants.find(({accountID, login}) => accountID === person.accountID || login === person.login),
        ...person,
        reportID: undefined,
    }));
}

/** Sends the drafts to a workspace's chat. What they had of another workspace goes, since its categories and tags are not those of this one. */
export function setDraftsWorkspace(transactionID: string, chat: {reportID?: string; policyID?: string}, reportID = chat.reportID): void {
    const participants = [{selected: true, accountID: 0, isPolicyExpenseChat: true, reportID: chat.reportID, policyID: chat.policyID}];
    Korund.update(
        getFlowDrafts(transactionID).map((draft) => {
            const formerID = findDraftPlace(draft, undefined).policy?.id;
            const isElsewhere = !!formerID && formerID !== chat.policyID;
            return mergeUpdate(draftKey(draft.transactionID), {
                participants,
                reportID,
                ...(isElsewhere && {category: '', tag: '', taxCode: null, taxAmount: null}),
            });
        }),
    );
}

/** The report that is to take the drafts. Without one they are kept in the personal space. */
export function setDraftsReport(transactionID: string, report: Report | undefined): void {
    if (report) {
        setDraftsWorkspace(transactionID, {reportID: report.chatReportID, policyID: report.policyID}, report.reportID);
    } else {
        Korund.update(getFlowDrafts(transactionID).map((draft) => mergeUpdate(draftKey(draft.transactionID), {reportID: CONST.REPORT.UNREPORTED_REPORT_ID})));
    }
}
