/*
 * Works out both amounts and whether leaving the held expenses behind is possible at all, then
 * words a two-button dialog accordingly. The first button passes false to `onSubmit` and the
 * second true. Without a choice the first has no text and only the whole amount is offered.
 */
import {CONST} from '@/CONST';
import {DecisionModal} from '@/components/kit/overlays/DecisionModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useUnseenPress} from '@/hooks/navigation/useUnseenPress';
import {useComputed} from '@/hooks/store/useComputed';
import {getNonHeldAndFullAmount, hasOnlyHeldExpenses, lacksExpenses} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

type ProcessMoneyReportHoldMenuProps = {
    isVisible: boolean;
    moneyRequestReport: Report;
    /**
     * Its value is also part of the translation keys below, so a new type needs its own set of
     * texts.
     */
    requestType: (typeof CONST.IOU.REPORT_ACTION_TYPE)['APPROVE' | 'PAY'];
    /** `full`: the held expenses too. */
    onSubmit: (full: boolean) => void;
    onClose: () => void;
    onModalHide?: () => void;
};

/** Asks whether the expenses on hold are approved or paid with the others, and names both amounts. */
export function ProcessMoneyReportHoldMenu({moneyRequestReport: report, requestType, onSubmit, ...modal}: ProcessMoneyReportHoldMenuProps) {
    const {translate} = useLocalize();
    const isPayment = requestType === CONST.IOU.REPORT_ACTION_TYPE.PAY;
    // The amounts depend on whether this is a payment, so `isPayment` is among the dependencies
    // beside the report.
    const {nonHeldAmount, fullAmount, hasValidNonHeldAmount, isAllHeld, isKnown} = useComputed(
        () => ({...getNonHeldAndFullAmount(report, isPayment), isAllHeld: hasOnlyHeldExpenses(report.reportID), isKnown: !lacksExpenses(report)}),
        [report, isPayment],
    );
    // Expenses that the device doesn't have can't be left behind.
    const hasChoice = hasValidNonHeldAmount && !isAllHeld && isKnown;
    // The string covers what the buttons promise. If an amount or the choice changes while the
    // dialog is open, the string changes too, and `submit` drops a press that the hook reports as
    // unseen.
    const isUnseenPress = useUnseenPress(`${hasChoice} ${nonHeldAmount} ${fullAmount}`);
    const submit = (full: boolean) => {
        if (!isUnseenPress()) {
            onSubmit(full);
        }
    };

    return (
        <DecisionModal
            {...modal}
            title={translate(`reportHeader.held.${requestType}Title`)}
            prompt={translate(
                hasChoice ? `reportHeader.held.${requestType}Some` : isAllHeld ? `reportHeader.held.${requestType}All` : 'reportHeader.held.noChoice',
            )}
            firstOptionText={hasChoice ? translate(`reportHeader.held.${requestType}Only`, {amount: nonHeldAmount}) : undefined}
            onFirstOptionSubmit={() => submit(false)}
            secondOptionText={translate(`reportHeader.held.${requestType}Whole`, {amount: fullAmount})}
            onSecondOptionSubmit={() => submit(true)}
        />
    );
}
