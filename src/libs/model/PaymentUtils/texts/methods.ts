/*
 * Builds the short line that tells one stored account or card from another: a translated label and
 * the last four characters of its number, or an empty text when the number is missing.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import type {Maybe, PaymentMethodType} from '@/types';

const {PAYMENT_METHODS} = CONST;

export function getPaymentMethodDescription(
    accountType: PaymentMethodType | undefined,
    accountData: Maybe<{accountNumber?: string; cardNumber?: string}>,
    translate: Translate,
    currency?: string,
): string {
    if (accountType === PAYMENT_METHODS.DEBIT_CARD) {
        return accountData?.cardNumber ? `${translate('paymentMethodList.cardLastFour')} ${accountData.cardNumber.slice(-4)}` : '';
    }
    if (!accountType || !accountData?.accountNumber) {
        return '';
    }
    // Only a personal bank account carries its currency in front, and only when one is passed.
    const prefix = accountType === PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT && currency ? `${currency} ${CONST.DOT_SEPARATOR} ` : '';
    return `${prefix}${translate('paymentMethodList.accountLastFour')} ${accountData.accountNumber.slice(-4)}`;
}
