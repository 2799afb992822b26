import {useRef} from 'react';
import {CONST} from '@/CONST';
import {useReceiptLocation} from '@/components/attachments/receipts/useReceiptLocation';
import {addScannedReceipts, checkDraftReceipts, confirmExpense, getFlowDrafts, replaceReceipt, setDraftReceipt} from '@/libs/actions/IOU';
import {isScanRequest} from '@/libs/model/TransactionUtils';
import type {FileObject} from '@/types';
import {goOnFromFirstStep, leaveStep, type Step, shouldSkipConfirmation, takeParticipantsFromReport} from '../frame';

/** What becomes of the files of the scan step, and where the flow goes from there. */
export function useScanStep(step: Step) {
    const {transactionID, transaction, place, backTo} = step;
    const {locate, locationModal} = useReceiptLocation();
    const isCreating = useRef(false);
    // Otherwise the step was opened for the receipt of one expense.
    const acceptsMultipleFiles = place === 'draft' && !backTo && transactionID === CONST.IOU.OPTIMISTIC_TRANSACTION_ID && isScanRequest(transaction);

    const createAtOnce = async (): Promise<boolean> => {
        const gpsPoint = transaction?.amount ? undefined : await locate();
        const {files: receiptFiles, lostIDs} = await checkDraftReceipts(getFlowDrafts(transactionID));
        takeParticipantsFromReport(step);
        return lostIDs.length === 0 && confirmExpense({...step, receiptFiles, gpsPoint});
    };

    const goOn = async () => {
        if (isCreating.current) {
            return;
        }
        if (shouldSkipConfirmation(step)) {
            isCreating.current = true;
            if (await createAtOnce()) {
                return;
            }
            // The confirmation says what is the matter.
            isCreating.current = false;
        }
        goOnFromFirstStep(step);
    };

    const setReceiptFilesAndNavigate = (files: readonly FileObject[]) => {
        const [file] = files;
        if (!file?.uri || isCreating.current) {
            return;
        }
        if (place !== 'draft') {
            // Only the command writes into a saved expense, so that a refusal brings the old receipt back.
            replaceReceipt({transactionID, file: {...file, source: file.uri}, source: file.uri});
            leaveStep(step);
            return;
        }
        if (acceptsMultipleFiles) {
            addScannedReceipts(files, step.reportID);
        } else {
            setDraftReceipt(transactionID, file);
        }
        goOn();
    };

    return {acceptsMultipleFiles, setReceiptFilesAndNavigate, goOn, locationModal};
}
