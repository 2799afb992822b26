import {CONST} from '@/CONST';
import {generateReportID, isSelfDM} from '@/libs/model/ReportUtils';
import {shouldReuseInitialTransaction} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {FileObject} from '@/types';
import {getFlowDrafts, removeFlowDrafts} from './confirm/flowDrafts';
import {findDefaultWorkspace, sendDraftsToWorkspace} from './defaultWorkspace';
import {setMoneyRequestReceipt, setMultipleMoneyRequestParticipantsFromReport} from './draftFields';
import {buildOptimisticTransactionAndCreateDraft, clearMoneyRequest, getDraftTransaction, removeDraftTransactions, removeTransactionReceipt} from './drafts';
import {navigateToParticipantPage} from './navigate';
import {initMoneyRequest} from './start';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, REQUEST_TYPE, TYPE} = CONST.IOU;

export function setDraftReceipt(transactionID: string, {uri = '', name = '', type}: FileObject): void {
    setMoneyRequestReceipt(transactionID, uri, name, true, type);
}

/** Gives each file a draft of the scan that has been begun. They take the place of earlier receipts, unless several are being scanned in a row. */
export function addScannedReceipts(files: readonly FileObject[], reportID: string, isMultiScanEnabled = false): void {
    if (!isMultiScanEnabled) {
        removeDraftTransactions(true);
    }
    const initialTransaction = getDraftTransaction();
    const drafts = getFlowDrafts(OPTIMISTIC_TRANSACTION_ID);
    const further = {initialTransaction, currentUserPersonalDetails: getCurrentUserPersonalDetails(), reportID: initialTransaction?.reportID ?? reportID};
    for (const [index, file] of files.entries()) {
        const isFirst = shouldReuseInitialTransaction(initialTransaction, true, index, isMultiScanEnabled, drafts);
        setDraftReceipt(isFirst ? OPTIMISTIC_TRANSACTION_ID : buildOptimisticTransactionAndCreateDraft(further).transactionID, file);
    }
}

/** The draft of the last receipt stays, for the next photo. */
export function removeScannedReceipt(transactionID: string): void {
    if (getFlowDrafts(OPTIMISTIC_TRANSACTION_ID).length > 1) {
        removeFlowDrafts([transactionID]);
    } else {
        removeTransactionReceipt(transactionID);
    }
}

/**
 * Begins an expense for each of the checked files, past the scan step. Without a chat or a report they are for the user's workspace; where that
 * isn't clear, it asks whom they are for.
 */
export function startScanWithFiles(files: readonly FileObject[], fromReportID?: string): void {
    const report = getReport(fromReportID);
    const reportID = report?.reportID ?? generateReportID();
    clearMoneyRequest(OPTIMISTIC_TRANSACTION_ID);
    initMoneyRequest({
        reportID,
        report,
        newIouRequestType: REQUEST_TYPE.SCAN,
        policy: getPolicy(report?.policyID),
        isFromGlobalCreate: !report,
        currentUserPersonalDetails: getCurrentUserPersonalDetails(),
    });
    addScannedReceipts(files, reportID);
    const draftIDs = getFlowDrafts(OPTIMISTIC_TRANSACTION_ID).map(({transactionID}) => transactionID);
    const workspace = report ? undefined : findDefaultWorkspace();
    if (workspace) {
        sendDraftsToWorkspace(draftIDs, workspace);
    } else if (report) {
        setMultipleMoneyRequestParticipantsFromReport(draftIDs, report, getCurrentUserAccountID());
    } else {
        navigateToParticipantPage(TYPE.CREATE, OPTIMISTIC_TRANSACTION_ID, reportID);
        return;
    }
    const iouType = isSelfDM(report) ? TYPE.TRACK : TYPE.SUBMIT;
    const placeID = workspace?.chat.reportID ?? reportID;
    Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, placeID));
}
