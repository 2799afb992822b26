/*
 * Picks the one place that Back leads to, from the first case that holds: an explicit backTo, a
 * plain step back, the subrate step, the test drive, the start step or the participants step. The
 * order matters, as a draft can fit several cases.
 */
import {CONST} from '@/CONST';
import {navigateToStartMoneyRequestStep} from '@/libs/actions/IOU';
import {getRequestType, isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Step} from '../frame';

type Origin = Pick<Step, 'action' | 'backTo' | 'iouType' | 'participantsAutoAssigned' | 'reportID' | 'transaction' | 'transactionID'>;

/** To the step that came before, also when the page was opened by its address. */
export function goBackFromConfirmation({action, backTo, iouType, participantsAutoAssigned, reportID, transaction, transactionID}: Origin): void {
    const {isTestDriveReceipt, isTestReceipt} = transaction?.receipt ?? {};
    const [participant] = transaction?.participants ?? [];
    if (backTo) {
        Navigation.goBack(backTo);
    } else if (action === CONST.IOU.ACTION.CATEGORIZE || (isPerDiemRequest(transaction) && action !== CONST.IOU.ACTION.CREATE)) {
        Navigation.goBack();
    } else if (isPerDiemRequest(transaction)) {
        Navigation.goBack(ROUTES.MONEY_REQUEST_STEP_SUBRATE.getRoute(action, iouType, transactionID, reportID));
    } else if (!transaction?.isFromGlobalCreate || isTestReceipt) {
        // Without a participant there is no login to put into the test drive address, so the start
        // step is used.
        if (isTestDriveReceipt && participant) {
            Navigation.goBack(ROUTES.TEST_DRIVE_MODAL_ROOT.getRoute(participant.login));
        } else {
            navigateToStartMoneyRequestStep(getRequestType(transaction), iouType, transactionID, reportID, action);
        }
    } else if (transaction.participantsAutoAssigned || participantsAutoAssigned === 'true') {
        Navigation.goBack();
    } else {
        // The draft's own report goes before the route's: with 6 in the draft and 5 in the
        // address, the step opens for 6.
        const route = ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(iouType, transactionID, transaction.reportID || reportID, undefined, action);
        Navigation.goBack(route, {compareParams: false});
    }
}
