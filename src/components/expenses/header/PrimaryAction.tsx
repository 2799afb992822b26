/*
 * Picks one button for the report from `offers.primaryAction` and the running animations. The
 * order of the branches matters: an animation comes before the action, because the action may
 * already have moved on while the button that was pressed is still playing. `stopAnimation` ends
 * that state, and the next render shows the button for the current action. Actions with no
 * animation or loading state of their own share the table of plain buttons.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {AnimatedSettlementButton} from '@/components/payments/SettlementButton';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {Report} from '@/types';
import {AnimatedSubmitButton} from './AnimatedSubmitButton';
import {markOnlyAsCash, markOnlyAsResolved, removeHolds, reviewDuplicates} from './actions/expenseThreads';
import {ExportWithDropdownMenu} from './ExportWithDropdownMenu';
import {useIsSettling} from './useIsSettling';
import type {ReportOffers} from './useReportOffers';
import type {ReportSteps} from './useReportSteps';

const {APPROVE, EXPORT_TO_ACCOUNTING, MARK_AS_CASH, MARK_AS_RESOLVED, PAY, REMOVE_HOLD, REVIEW_DUPLICATES, SUBMIT} = CONST.REPORT.PRIMARY_ACTIONS;

/**
 * Each `run` takes the report and its expenses, so one call further down serves all four. `as
 * const` keeps the text keys as literal types for `translate`.
 */
const PLAIN_BUTTONS = {
    [MARK_AS_CASH]: {textKey: 'iou.markAsCash', run: markOnlyAsCash},
    [MARK_AS_RESOLVED]: {textKey: 'iou.markAsResolved', run: markOnlyAsResolved},
    [REMOVE_HOLD]: {textKey: 'iou.unhold', run: removeHolds},
    [REVIEW_DUPLICATES]: {textKey: 'iou.reviewDuplicates', run: reviewDuplicates},
} as const;

type PrimaryActionProps = {report: Report; offers: ReportOffers; steps: ReportSteps; style: StyleProp<ViewStyle>};

/** The green button of a report. */
export function PrimaryAction({report, offers, steps, style}: PrimaryActionProps) {
    const {translate} = useLocalize();
    const {primaryAction, expenses, connectionName, isSubmitBlocked} = offers;
    const {isPaidAnimationRunning, isApprovedAnimationRunning, isSubmittingAnimationRunning, stopAnimation} = steps.animations;
    const isSettling = useIsSettling(primaryAction);
    const mayDecide = useDecisionAccess();
    // While settling, a button takes no press but keeps its normal look, so it doesn't flicker.
    const guard = {isDisabled: isSettling, shouldStayNormalOnDisable: isSettling};

    // A paid or approved animation keeps this button even when no action is left; `canIOUBePaid`
    // is then false. PAY itself waits for a submit animation: if submitting turns the action into
    // PAY, the submit button finishes first and this one follows.
    if (isPaidAnimationRunning || isApprovedAnimationRunning || (primaryAction === PAY && !isSubmittingAnimationRunning)) {
        return (
            <AnimatedSettlementButton
                {...offers.payment}
                {...guard}
                isLoading={steps.isFetching}
                onPress={steps.confirmPayment}
                confirmApproval={steps.confirmApproval}
                isPaidAnimationRunning={isPaidAnimationRunning}
                isApprovedAnimationRunning={isApprovedAnimationRunning}
                onAnimationFinish={stopAnimation}
                canIOUBePaid={!!primaryAction}
                wrapperStyle={style}
            />
        );
    }
    // `isDisabled` stands after the guard so that it replaces the guard's value. A submit that is
    // blocked but not settling is disabled without `shouldStayNormalOnDisable`, and so looks
    // disabled.
    if (isSubmittingAnimationRunning || primaryAction === SUBMIT) {
        return (
            <AnimatedSubmitButton
                {...guard}
                isDisabled={isSettling || isSubmitBlocked}
                onPress={steps.submit}
                isSubmittingAnimationRunning={isSubmittingAnimationRunning}
                onAnimationFinish={stopAnimation}
                isFollowed={!!primaryAction}
                style={style}
            />
        );
    }
    if (primaryAction === APPROVE) {
        return <Button {...guard} isLoading={steps.isFetching} success text={translate('iou.approve', {})} onPress={steps.confirmApproval} style={style} />;
    }
    if (primaryAction === EXPORT_TO_ACCOUNTING) {
        // The double negation turns an empty name into false, which React draws as nothing. An
        // empty string itself would be bare text inside a View.
        return !!connectionName && <ExportWithDropdownMenu report={report} connectionName={connectionName} isDisabled={isSettling} wrapperStyle={style} />;
    }
    // PAY has already returned above, with or without a submit animation. Naming it here narrows
    // the type to the keys that the table has.
    if (!primaryAction || primaryAction === PAY) {
        return null;
    }
    const {textKey, run} = PLAIN_BUTTONS[primaryAction];
    // Only removing a hold asks `mayDecide`, and it stops there if the answer is no. For the other
    // actions the first comparison is already true, so `run` follows at once.
    const press = () => (primaryAction !== REMOVE_HOLD || mayDecide()) && run(report, expenses);
    return <Button {...guard} success text={translate(textKey)} onPress={press} style={style} />;
}
