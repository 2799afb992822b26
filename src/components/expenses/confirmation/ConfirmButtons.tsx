/*
 * Renders the footer of the confirmation page: an error message, the main button and, when several
 * expenses are confirmed together, a button to remove the present one. Paying uses the settlement
 * button, which reports a payment type; the other kinds use a plain button whose text
 * getButtonText derives from the action, the kind and the number of expenses. Both lead to the
 * same onPress, and the checks on the form are left to whoever passes it.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useProductTrainingContext} from '@/components/account/ProductTraining';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {SettlementButton} from '@/components/payments/SettlementButton';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {ROUTES} from '@/ROUTES';
import type {PaymentType} from '@/types';
import {getFormattedAmount} from './fieldRows';
import type {MoneyRequestConfirmationListProps} from './types';

const {ACTION, TYPE} = CONST.IOU;
const {ANCHOR_ORIGIN_HORIZONTAL: HORIZONTAL, ANCHOR_ORIGIN_VERTICAL: VERTICAL} = CONST.MODAL;
const {SCAN_TEST_CONFIRMATION, SCAN_TEST_DRIVE_CONFIRMATION} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

/**
 * Needs a text for each action other than create and edit, since getButtonText looks up the rest
 * here without a fallback.
 */
const MOVE_TEXTS = {[ACTION.SUBMIT]: 'confirmation.submit', [ACTION.CATEGORIZE]: 'confirmation.categorize', [ACTION.SHARE]: 'confirmation.share'} as const;

type ConfirmButtonsProps = MoneyRequestConfirmationListProps & {
    errorText?: string;
    isLoading: boolean;
    /** A further page comes before anything is sent. */
    isLastStep: boolean;
    /**
     * The payment type comes from the settlement button alone. The other button calls this with no
     * argument.
     */
    onPress: (paymentType?: PaymentType) => void;
};

/** Names the deed and the amount. */
function getButtonText({action, iouType, transaction, expensesNumber: total = 1, isLastStep}: ConfirmButtonsProps, translate: Translate): string {
    const amount = getFormattedAmount(transaction);
    // Comes first, so that a moved expense is named by its action whatever its kind or the number
    // of expenses.
    if (action !== ACTION.CREATE && action !== ACTION.EDIT) {
        return translate(MOVE_TEXTS[action], {amount});
    }
    // Decided before the count, so an invoice is labelled with its amount or with the next step
    // even when there are several expenses.
    if (iouType === TYPE.INVOICE) {
        return isLastStep ? translate('confirmation.sendInvoice', {amount}) : translate('common.next');
    }
    // With several expenses the text gives their number, because the amount at hand belongs to a
    // single transaction. With expensesNumber 3 the total passed on is 3; with 1, or none given,
    // the amount is named below.
    if (total > 1) {
        return translate(iouType === TYPE.SPLIT ? 'confirmation.splitSeveral' : 'confirmation.createSeveral', {total});
    }
    return translate(iouType === TYPE.SPLIT ? 'confirmation.split' : 'confirmation.create', {amount});
}

export function ConfirmButtons(props: ConfirmButtonsProps) {
    const {iouType, reportID, transaction, expensesNumber = 1, errorText, isLoading, onPress, showRemoveExpenseConfirmModal} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isTestReceipt, isTestDriveReceipt} = transaction.receipt ?? {};
    // A hook has to run on each render, so it is also called when there is no test receipt, and
    // the second argument then is false. When both flags are set, the test drive tooltip wins.
    const training = useProductTrainingContext(
        isTestDriveReceipt ? SCAN_TEST_DRIVE_CONFIRMATION : SCAN_TEST_CONFIRMATION,
        !!(isTestReceipt || isTestDriveReceipt),
    );
    // Spread into whichever of the two buttons is shown, so that Enter, the loading state and the
    // size are the same for paying and for the rest.
    const shared = {isLoading, pressOnEnter: true, useKeyboardShortcuts: true, enterKeyEventListenerPriority: 1, buttonSize: CONST.DROPDOWN_BUTTON_SIZE.LARGE};

    return (
        <FixedFooter style={[styles.pt3, styles.gap3]}>
            <FormHelpMessage message={errorText} style={styles.mt0} />
            {iouType === TYPE.PAY ? (
                <SettlementButton
                    {...shared}
                    onPress={(paymentType) => onPress(paymentType)}
                    enablePaymentsRoute={ROUTES.ENABLE_PAYMENTS}
                    chatReportID={reportID}
                    currency={transaction.currency}
                    formattedAmount={getFormattedAmount(transaction)}
                    kycWallAnchorAlignment={{horizontal: HORIZONTAL.LEFT, vertical: VERTICAL.BOTTOM}}
                    paymentMethodDropdownAnchorAlignment={{horizontal: HORIZONTAL.RIGHT, vertical: VERTICAL.BOTTOM}}
                />
            ) : (
                <EducationalTooltip
                    shouldRender={training.shouldShowProductTrainingTooltip}
                    renderTooltipContent={training.renderProductTrainingTooltip}
                    anchorAlignment={{horizontal: HORIZONTAL.CENTER, vertical: VERTICAL.BOTTOM}}
                    shiftVertical={-10}
                >
                    <View>
                        <ButtonWithDropdownMenu
                            {...shared}
                            options={[{value: iouType, text: getButtonText(props, translate)}]}
                            onPress={() => {
                                // The tooltip is dismissed before the press is handled, so it goes
                                // even when the checks behind onPress refuse the form.
                                training.hideProductTrainingTooltip();
                                // Called without the value of the menu option, which is the kind
                                // of expense and not a payment type.
                                onPress();
                            }}
                        />
                    </View>
                </EducationalTooltip>
            )}
            {expensesNumber > 1 && <Button large text={translate('iou.removeThisExpense')} isDisabled={isLoading} onPress={showRemoveExpenseConfirmModal} />}
        </FixedFooter>
    );
}
