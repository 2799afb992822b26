import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useReceiptLocation} from '@/components/attachments/receipts/useReceiptLocation';
import {useLocalize} from '@/hooks/look/useLocalize';
import {
    type Confirmation,
    checkDraftReceipts,
    confirmExpense,
    getFlowDrafts,
    navigateToStartMoneyRequestStep,
    type ReceiptFiles,
    removeDraftTransactions,
    removeFlowDrafts,
    setMoneyRequestReceipt,
} from '@/libs/actions/IOU';
import {getRequestType, isScanRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {Growl} from '@/libs/ui/Growl';
import {ROUTES} from '@/ROUTES';
import type {Step} from '../frame';

const {ACTION, REQUEST_TYPE, TYPE} = CONST.IOU;

/** Sends the flow's drafts once, each with its receipt. The files are looked for when the page opens, and again at the press. */
export function useConfirmDrafts({action, iouType, transactionID, reportID, backToReport, transaction}: Step) {
    const {translate} = useLocalize();
    const {locate, locationModal} = useReceiptLocation();
    const [state, setState] = useState<'confirmed' | 'confirming' | 'open'>('open');
    const [loss, setLoss] = useState<{text: string; isTotal: boolean}>();
    // Two presses can come before the page is drawn again.
    const isUnderWay = useRef(false);

    const handleLostReceipts = (lostIDs: readonly string[]) => {
        const drafts = getFlowDrafts(transactionID);
        const lost = drafts.filter((draft) => lostIDs.includes(draft.transactionID) && draft.receipt?.source);
        if (lost.length === 0) {
            return;
        }
        if (lost.length < drafts.length) {
            removeFlowDrafts(lostIDs);
            setLoss({text: translate('confirmation.lostReceipts', {count: lost.length}), isTotal: false});
            return;
        }
        const kind = getRequestType(drafts[0]);
        setMoneyRequestReceipt(transactionID, '', '', true);
        setLoss({text: translate('confirmation.lostReceipt'), isTotal: true});
        Growl.error(translate('confirmation.lostReceipt'));
        if (kind === REQUEST_TYPE.MANUAL) {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute(action, iouType, transactionID, reportID, Navigation.getActiveRoute()));
        } else {
            removeDraftTransactions(true);
            navigateToStartMoneyRequestStep(kind, iouType, transactionID, reportID);
        }
    };

    /** Nothing when one has gone. A tracked expense that is moved has sent its receipt already. */
    const findReceipts = async (): Promise<ReceiptFiles | undefined> => {
        const {files, lostIDs} = await checkDraftReceipts(action === ACTION.CREATE ? getFlowDrafts(transactionID) : []);
        handleLostReceipts(lostIDs);
        return lostIDs.length ? undefined : files;
    };

    const checkOnOpening = useEffectEvent(findReceipts);
    useEffect(() => void checkOnOpening(), []);

    const confirm = async (choices: Pick<Confirmation, 'company' | 'paymentType'> = {}) => {
        if (isUnderWay.current) {
            return;
        }
        // Its expense has been made already, and the way back has led here once more.
        if (getFlowDrafts(transactionID).length === 0) {
            Growl.error(translate('refusals.gone'));
            Navigation.closeRHPFlow();
            return;
        }
        isUnderWay.current = true;
        // Without a file there is nothing to wait for, and drawing the page as busy would hold up the next one.
        if (getFlowDrafts(transactionID).some(({receipt}) => receipt?.source)) {
            setState('confirming');
        }
        const isToBeRead = action === ACTION.CREATE && iouType !== TYPE.SPLIT && isScanRequest(transaction) && !transaction?.amount;
        const gpsPoint = isToBeRead ? await locate() : undefined;
        const receiptFiles = await findReceipts();
        const isSent = !!receiptFiles && confirmExpense({action, iouType, transactionID, reportID, backToReport, receiptFiles, gpsPoint, ...choices});
        if (receiptFiles && !isSent) {
            Growl.error(translate('iou.error.genericCreateFailureMessage'));
        }
        isUnderWay.current = isSent;
        setState(isSent ? 'confirmed' : 'open');
    };

    // A new receipt answers the message about the old one.
    const receiptError = loss?.isTotal && transaction?.receipt?.source ? undefined : loss?.text;
    return {confirm, isConfirming: state === 'confirming', isConfirmed: state === 'confirmed', receiptError, locationModal};
}
