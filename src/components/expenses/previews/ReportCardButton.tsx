import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {AnimatedSettlementButton} from '@/components/payments/SettlementButton';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getAddExpenseDropdownOptions} from '@/libs/actions/IOU';
import {hasDynamicExternalWorkflow} from '@/libs/model/PolicyUtils';
import {hasUpdatedTotal, isReportOwner} from '@/libs/model/ReportUtils';
import {ROUTES} from '@/ROUTES';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import {AnimatedSubmitButton} from '../header/AnimatedSubmitButton';
import {ExportWithDropdownMenu} from '../header/ExportWithDropdownMenu';
import {useIsSettling} from '../header/useIsSettling';
import {useReportOffers} from '../header/useReportOffers';
import type {ReportSteps} from '../header/useReportSteps';
import {getReportCardAction} from './describeReportCard';

const {ADD_EXPENSE, APPROVE, EXPORT_TO_ACCOUNTING, PAY, SUBMIT} = CONST.REPORT.REPORT_PREVIEW_ACTIONS;
const {ANCHOR_ORIGIN_HORIZONTAL: HORIZONTAL, ANCHOR_ORIGIN_VERTICAL: VERTICAL} = CONST.MODAL;
const LABELS = CONST.SENTRY_LABEL.REPORT_PREVIEW;
const ABOVE_AT_RIGHT = {horizontal: HORIZONTAL.RIGHT, vertical: VERTICAL.BOTTOM};
const ABOVE_AT_LEFT = {horizontal: HORIZONTAL.LEFT, vertical: VERTICAL.BOTTOM};
const ICONS = ['Location', 'ReceiptPlus'] as const;

type ReportCardButtonProps = {report: Report; steps: ReportSteps; onOpenReport: () => void};

function AddExpenseButton({report}: {report: Report}) {
    const {translate} = useLocalize();
    const {Location, ReceiptPlus} = useMemoizedLazyLedgerraIcons(ICONS);
    return (
        <ButtonWithDropdownMenu
            options={getAddExpenseDropdownOptions<ImageAsset | undefined>(
                {Location, Plus: LedgerraIcons.Plus, ReceiptPlus},
                report.reportID,
                undefined,
                report.chatReportID,
                report.chatReportID,
            )}
            customText={translate('iou.addExpense')}
            isSplitButton={false}
            shouldAlwaysShowDropdownMenu
            anchorAlignment={ABOVE_AT_RIGHT}
            sentryLabel={LABELS.ADD_EXPENSE_BUTTON}
            onPress={() => {}}
        />
    );
}

/** The one button of a report's card. After a step it says for a moment what has happened, so a second press reaches nothing. */
export function ReportCardButton({report, steps, onOpenReport}: ReportCardButtonProps) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {policy, expenses, payment, connectionName, isSubmitBlocked} = useReportOffers(report);
    const {action, isTotalKnown, isOwn} = useComputed(
        () => ({action: getReportCardAction(report, expenses), isTotalKnown: hasUpdatedTotal(report, policy), isOwn: isReportOwner(report)}),
        [report, expenses, policy],
    );
    const {isPaidAnimationRunning, isApprovedAnimationRunning, isSubmittingAnimationRunning, stopAnimation} = steps.animations;
    const isSettling = useIsSettling(action);
    const guard = {isDisabled: isSettling, shouldStayNormalOnDisable: isSettling};
    const running = (isSubmittingAnimationRunning && SUBMIT) || ((isPaidAnimationRunning || isApprovedAnimationRunning) && PAY);

    // The card always has a button, so none of them folds away.
    switch (running || action) {
        case SUBMIT:
            return (
                <AnimatedSubmitButton
                    {...guard}
                    isFollowed
                    success={isOwn}
                    isDisabled={isSettling || isSubmitBlocked}
                    isSubmittingAnimationRunning={isSubmittingAnimationRunning}
                    onAnimationFinish={stopAnimation}
                    sentryLabel={LABELS.SUBMIT_BUTTON}
                    onPress={hasDynamicExternalWorkflow(policy) ? steps.offerClassicApp : steps.submit}
                />
            );
        case APPROVE:
            return (
                <Button
                    {...guard}
                    isLoading={steps.isFetching}
                    success
                    text={translate('iou.approve')}
                    sentryLabel={LABELS.APPROVE_BUTTON}
                    onPress={steps.confirmApproval}
                />
            );
        case PAY:
            return (
                <AnimatedSettlementButton
                    {...payment}
                    {...guard}
                    canIOUBePaid
                    isPaidAnimationRunning={isPaidAnimationRunning}
                    isApprovedAnimationRunning={isApprovedAnimationRunning}
                    onAnimationFinish={stopAnimation}
                    onPress={steps.confirmPayment}
                    confirmApproval={steps.confirmApproval}
                    enablePaymentsRoute={ROUTES.ENABLE_PAYMENTS}
                    kycWallAnchorAlignment={ABOVE_AT_LEFT}
                    paymentMethodDropdownAnchorAlignment={ABOVE_AT_RIGHT}
                    isDisabled={isSettling || (isOffline && !isTotalKnown)}
                    isLoading={steps.isFetching || (!isOffline && !isTotalKnown)}
                    sentryLabel={LABELS.PAY_BUTTON}
                />
            );
        case EXPORT_TO_ACCOUNTING:
            return (
                !!connectionName && (
                    <ExportWithDropdownMenu
                        report={report}
                        connectionName={connectionName}
                        isDisabled={isSettling}
                        dropdownAnchorAlignment={ABOVE_AT_RIGHT}
                        sentryLabel={LABELS.EXPORT_BUTTON}
                    />
                )
            );
        case ADD_EXPENSE:
            return <AddExpenseButton report={report} />;
        default:
            return <Button text={translate('common.view')} sentryLabel={LABELS.VIEW_BUTTON} onPress={onOpenReport} />;
    }
}
