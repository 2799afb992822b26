/*
 * Offers the kinds of payment method that can be added for a report and passes the chosen one to
 * the caller. The type of the report decides the list; position and visibility are handed through
 * to the popover unchanged.
 */
import {CONST} from '@/CONST';
import {PopoverMenu, type PopoverMenuProps} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {isExpenseReport, isIOUReport} from '@/libs/model/ReportUtils';
import type {Maybe, PaymentMethodType, Report} from '@/types';

const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;
/**
 * Each method needs an entry here, as the menu looks up its icon by the method.
 */
const ICONS = {[PERSONAL_BANK_ACCOUNT]: 'Bank', [BUSINESS_BANK_ACCOUNT]: 'Building', [DEBIT_CARD]: 'CreditCard'} as const;

type AddPaymentMethodMenuProps = Pick<PopoverMenuProps, 'anchorAlignment' | 'anchorPosition' | 'anchorRef' | 'isVisible' | 'onClose'> & {
    iouReport: Maybe<Report>;
    canAddDebitCard: boolean;
    onItemSelected: (paymentMethod: PaymentMethodType) => void;
};

/** The kinds of payment method with which this report could be paid. */
export function AddPaymentMethodMenu({iouReport, canAddDebitCard, onItemSelected, ...menu}: AddPaymentMethodMenuProps) {
    const {translate} = useLocalize();
    const personal = canAddDebitCard ? [PERSONAL_BANK_ACCOUNT, DEBIT_CARD] : [PERSONAL_BANK_ACCOUNT];
    const business = isExpenseReport(iouReport) || isIOUReport(iouReport) ? [BUSINESS_BANK_ACCOUNT] : [];
    // An expense report offers only the business account, even if debit cards are allowed. An IOU
    // report offers personal and business, so three entries with a card, and any other report only
    // the personal ones.
    const menuItems = [...(isExpenseReport(iouReport) ? [] : personal), ...business].map((method) => ({
        text: translate(`paymentMethodList.${method}`),
        icon: ICONS[method],
        shouldCallAfterModalHide: true,
        onSelected: () => onItemSelected(method),
    }));
    return <PopoverMenu {...menu} menuItems={menuItems} />;
}
