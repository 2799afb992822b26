/*
 * Builds the entries for submitting, approving, unapproving, cancelling a payment, retracting and
 * reopening, keyed by secondary action. Submitting and approving go through the steps that the
 * caller passes in. Unapproving, cancelling and reopening go through asApprover, which checks
 * access on the press and then runs a function that may ask for confirmation.
 */
import {CONST} from '@/CONST';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {retractReport} from '@/libs/actions/IOU';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import type {ReportOffers} from '../useReportOffers';
import type {ReportSteps} from '../useReportSteps';
import {reopen} from './reopen';
import {takePaymentBack} from './takePaymentBack';
import type {Asking, MenuEntry} from './types';
import {unapprove} from './unapprove';

const {APPROVE, CANCEL_PAYMENT, REOPEN, RETRACT, SUBMIT, UNAPPROVE} = CONST.REPORT.SECONDARY_ACTIONS;

/** The entries that move a report on or back. */
export function useStepEntries(report: Report, {isSubmitBlocked}: ReportOffers, steps: ReportSteps): Record<string, MenuEntry> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const mayDecide = useDecisionAccess();
    // One bundle for the three functions that may ask first, so they share this hook's confirm
    // modal.
    const asking: Asking = {report, translate, showConfirmModal};
    // Who may not approve and pay for somebody may not undo it either.
    const asApprover = (undo: (given: Asking) => Promise<void>) => () => (mayDecide() ? undo(asking) : undefined);
    // Spread first in the entries below, so an entry can still set its own icon after it, as
    // CANCEL_PAYMENT does.
    const back = {icon: 'CircularArrowBackwards'} as const;

    // SUBMIT stays in the list but disabled while submitting is blocked. RETRACT acts at once,
    // with neither the access check nor a question.
    return {
        [SUBMIT]: {text: translate('common.submit'), icon: 'Send', disabled: isSubmitBlocked, onSelected: steps.submit},
        [APPROVE]: {text: translate('iou.approve', {}), icon: 'ThumbsUp', onSelected: steps.confirmApproval},
        [UNAPPROVE]: {...back, text: translate('reportHeader.unapprove'), onSelected: asApprover(unapprove)},
        [CANCEL_PAYMENT]: {...back, text: translate('reportHeader.cancelPayment'), icon: LedgerraIcons.Clear, onSelected: asApprover(takePaymentBack)},
        [RETRACT]: {...back, text: translate('reportHeader.retract'), onSelected: () => retractReport(report)},
        [REOPEN]: {...back, text: translate('reportHeader.reopen'), onSelected: asApprover(reopen)},
    };
}
