/*
 * Replaces or removes the receipt of a stored expense and starts the reading of a scan file. Both
 * changes show at once: the new state of the receipt goes into the store together with the
 * violations that follow from it, and the request carries the updates for success and failure.
 * Error messages are built as separate lists and joined to the others just before sending.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getPolicyTagsData, hasDependentTags, isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {buildOptimisticDetachReceipt, isInvoiceReport} from '@/libs/model/ReportUtils';
import {getCurrentSearchQueryJSON} from '@/libs/model/SearchQueryUtils';
import {getViolationsKorundData} from '@/libs/model/ViolationsUtils';
import {write} from '@/libs/network/API';
import {getPolicy, getPolicyCategories} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getStoredViolations, getTransaction} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {readFileAsync, type UploadFile} from '@/platform/localFiles';
import type {FileObject, Maybe, Policy, PolicyCategories, Receipt} from '@/types';
import {getReceiptError} from './receiptError';
import {mergeSnapshotUpdate} from './searchUpdate';

const {TRANSACTION} = KORUNDKEYS.COLLECTION;
const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * Works out the violations as if the expense already had the given receipt, which the store
 * doesn't hold yet. It needs the transaction, its report and a paid group workspace, and gives no
 * updates when one of them is missing. A policy or categories from the caller win over the stored
 * ones.
 */
function judgeWithReceipt(transactionID: string, receipt: Receipt, givenPolicy: Maybe<Policy>, categories: Maybe<PolicyCategories>): KorundUpdate[] {
    const transaction = getTransaction(transactionID);
    const report = getReport(transaction?.reportID);
    const policy = givenPolicy ?? getPolicy(report?.policyID);
    if (!transaction || !report || !policy || !isPaidGroupPolicy(policy)) {
        return [];
    }
    const tagLists = getPolicyTagsData(policy.id);
    const update = getViolationsKorundData(
        {...transaction, receipt},
        getStoredViolations(transactionID) ?? [],
        policy,
        tagLists,
        categories ?? getPolicyCategories(policy.id),
        hasDependentTags(policy, tagLists),
        isInvoiceReport(report),
    );
    // The result may come without a method or a key, and then there is nothing to apply.
    return 'korundMethod' in update && update.key ? [{korundMethod: update.korundMethod, key: update.key, value: update.value}] : [];
}

export type ReceiptReplacement = {
    transactionID: string;
    file?: FileObject;
    source: string;
    transactionPolicy?: Maybe<Policy>;
    transactionPolicyCategories?: Maybe<PolicyCategories>;
};

/**
 * The file is split off because the rest is kept as JSON text in the error for another try, and a
 * file's content wouldn't survive that. The source stays in, so that the file can be found again.
 */
export function replaceReceipt({file, ...replacement}: ReceiptReplacement): void {
    if (!file) {
        return;
    }
    const {transactionID, source, transactionPolicy, transactionPolicyCategories} = replacement;
    const key = memberKey(TRANSACTION, transactionID);
    const receipt = {source, state: CONST.IOU.RECEIPT_STATE.OPEN, filename: file.name};
    // An open search shows its own copy of the expense, which would keep the old receipt if it
    // weren't updated too.
    const hash = getCurrentSearchQueryJSON()?.hash;
    const errors = getReceiptError(receipt, file.name, true, undefined, CONST.IOU.ACTION_PARAMS.REPLACE_RECEIPT, replacement);
    // The pending mark on the receipt is set at once and cleared on success.
    const replaced = takenBack(
        [
            mergeUpdate(key, {receipt, pendingFields: {receipt: UPDATE}}),
            ...judgeWithReceipt(transactionID, receipt, transactionPolicy, transactionPolicyCategories),
            ...(hash ? [mergeSnapshotUpdate(hash, {[key]: {receipt}})] : []),
        ],
        [mergeUpdate(key, {pendingFields: {receipt: null}})],
    );
    // The errors of an earlier try don't come back.
    const marks = {optimisticData: [mergeUpdate(key, {errors: null})], failureData: [mergeUpdate(key, {errors})]};
    // The request carries the file itself, while the store gets just its source and name.
    write(WRITE_COMMANDS.REPLACE_RECEIPT, {transactionID, receipt: file}, joinUpdateLists(replaced, marks));
}

export function detachReceipt(transactionID: string | undefined, policy?: Maybe<Policy>, categories?: Maybe<PolicyCategories>): void {
    if (!transactionID) {
        return;
    }
    const key = memberKey(TRANSACTION, transactionID);
    const transaction = getTransaction(transactionID);
    // The ID is taken from the stored report and not from the transaction. If that report isn't in
    // the store, the steps for it below are left out.
    const reportID = getReport(transaction?.reportID)?.reportID;
    const action = buildOptimisticDetachReceipt(reportID, transactionID, transaction?.merchant);
    const {reportActionID, created} = action;
    // The receipt is null in the store but an empty object for the judging, which expects a
    // receipt. The report's last action and last read time get the same moment, so the user's own
    // change doesn't make the report look unread.
    const detached = takenBack(
        [
            mergeUpdate(key, {receipt: null, pendingFields: {receipt: UPDATE}}),
            ...judgeWithReceipt(transactionID, {}, policy, categories),
            ...(reportID ? [mergeReportUpdate(reportID, {lastVisibleActionCreated: created, lastReadTime: created})] : []),
        ],
        [mergeUpdate(key, {pendingFields: {receipt: null}})],
    );
    // The report gets an action that tells of the removal. After a failure it stays there with an
    // error, and success just clears its pending mark.
    const told = reportID
        ? {
              optimisticData: [mergeActionUpdate(reportID, reportActionID, action)],
              successData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null})],
              failureData: [
                  mergeActionUpdate(reportID, reportActionID, {errors: getMicroSecondKorundErrorWithTranslationKey('iou.error.genericEditFailureMessage')}),
              ],
          }
        : undefined;
    // The expense gets an error of its own, which also covers the case without a report.
    const refused = {failureData: [mergeUpdate(key, {errors: getMicroSecondKorundErrorWithTranslationKey('iou.error.receiptDeleteFailureError')})]};
    write(WRITE_COMMANDS.DETACH_RECEIPT, {transactionID, reportActionID}, joinUpdateLists(detached, told, refused));
}

/** Gives nothing when there is no file to look for. */
export function checkIfScanFileCanBeRead(
    filename: string | undefined,
    source: Maybe<number | string>,
    _type: string | undefined,
    onSuccess: (file: UploadFile) => void,
    onFailure: () => void,
): Promise<unknown> | undefined {
    // Without a name or a source neither callback is called, so a caller who waits for one has to
    // check for undefined.
    return filename && source ? readFileAsync(String(source), filename, onSuccess, onFailure) : undefined;
}
