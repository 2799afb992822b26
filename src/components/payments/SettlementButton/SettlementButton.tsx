/*
 * Draws one button whose press and menu settle a report. usePaymentOptions lists the ways and
 * useSelectPayment carries out the chosen one, both for the same report, chat and workspace. The
 * main press and the entries hand the option's value to select together with the wall's trigger,
 * so a payment that needs an account goes through KYCWall first. The ways inside an invoice's
 * submenu call payDirectly themselves. The first option decides what the button says.
 */
import {CONST} from '@/CONST';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {hasOnlyHeldExpenses, isInvoiceReport} from '@/libs/model/ReportUtils';
import {KYCWall} from '../KYCWall';
import type {SettlementButtonProps} from './types';
import {usePaymentOptions} from './usePaymentOptions';
import {useSelectPayment} from './useSelectPayment';

const {LEDGERRA} = CONST.IOU.PAYMENT_TYPE;

/** Pays in the way that was used last, and has the other ways in its menu. Choosing one there pays too. */
export function SettlementButton({
    iouReport,
    chatReportID,
    policyID = iouReport?.policyID,
    currency,
    formattedAmount,
    onPress,
    confirmApproval,
    shouldHidePaymentOptions,
    shouldShowApproveButton,
    shouldDisableApproveButton,
    onlyShowPayElsewhere,
    enablePaymentsRoute,
    onPaymentOptionsShow,
    onPaymentOptionsHide,
    kycWallAnchorAlignment,
    paymentMethodDropdownAnchorAlignment,
    customText,
    secondLineText,
    isSplitButton,
    ...button
}: SettlementButtonProps) {
    const {translate} = useLocalize();
    // Shared by both hooks, so that what is offered and what is paid concern the same report.
    const subject = {iouReport, chatReportID, policyID};
    // Has to run before the options are built, since their submenus pay through payDirectly.
    const {select, payDirectly, wallProps} = useSelectPayment({...subject, formattedAmount, onPress, confirmApproval});
    const options = usePaymentOptions({
        ...subject,
        currency,
        formattedAmount,
        onPress: payDirectly,
        shouldHidePaymentOptions,
        shouldShowApproveButton,
        shouldDisableApproveButton,
        onlyShowPayElsewhere,
    });
    // Without a report nothing counts as held, and the button keeps its success look.
    const isAllHeld = useComputed(() => !!iouReport && hasOnlyHeldExpenses(iouReport.reportID), [iouReport]);

    // The two lines tell what a press does, so they are taken from the very option that it stands for.
    const [preferred] = options;
    // Such an invoice cannot be paid by a single press, because who is paying has to be chosen
    // first.
    const asksForWhom = isInvoiceReport(iouReport) && !!preferred?.subMenuItems;
    // A short one has no room for them, so it pays nothing itself: its menu names amount and account.
    const asksHow = asksForWhom || !!button.shouldUseShortForm;
    // The wallet option has no description, so its name is filled in here. A business account
    // brings its last digits; paying elsewhere and approving bring nothing.
    const source = preferred?.value === LEDGERRA ? translate('common.wallet') : preferred?.description;
    // A wallet in front gives "Pay $25" above "Wallet". With no source and nothing to ask,
    // customText stays undefined and the option's own text shows, such as "Mark $25 as paid".
    const saysOnlyPay = asksHow || !!source;
    const payText =
        formattedAmount && !button.shouldUseShortForm ? translate('reportHeader.held.payWhole', {amount: formattedAmount}) : translate('reportHeader.pay');

    return (
        <KYCWall {...wallProps} enablePaymentsRoute={enablePaymentsRoute} anchorAlignment={kycWallAnchorAlignment}>
            {(triggerKYCFlow, anchorRef) => (
                <ButtonWithDropdownMenu
                    {...button}
                    buttonRef={anchorRef}
                    testID="SettlementButton"
                    success={!isAllHeld}
                    options={options.map((option) => ({
                        ...option,
                        shouldUpdateSelectedIndex: false,
                        shouldCallAfterModalHide: true,
                        // Passes the value on and not a finished payment, because the trigger
                        // exists only inside the wall's render function.
                        onSelected: () => select(option.value, triggerKYCFlow),
                    }))}
                    onPress={(event, value) => select(value, triggerKYCFlow, event)}
                    onOptionsMenuShow={onPaymentOptionsShow}
                    onOptionsMenuHide={onPaymentOptionsHide}
                    customText={customText ?? (saysOnlyPay ? payText : undefined)}
                    secondLineText={secondLineText ?? (button.shouldUseShortForm ? undefined : source)}
                    isSplitButton={!asksHow && isSplitButton}
                    shouldAlwaysShowDropdownMenu={asksHow}
                    // In a list the menu may cover the report that it pays.
                    menuHeaderText={
                        asksForWhom ? translate('workspace.invoices.paymentMethods.chooseInvoiceMethod') : (asksHow && iouReport?.reportName) || undefined
                    }
                    menuButtonLabel={translate('reportHeader.otherWaysToPay')}
                    shouldPopoverUseScrollView={options.length >= CONST.DROPDOWN_SCROLL_THRESHOLD}
                    anchorAlignment={paymentMethodDropdownAnchorAlignment}
                />
            )}
        </KYCWall>
    );
}
