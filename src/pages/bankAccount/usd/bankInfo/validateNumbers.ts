/*
 * Checks the two typed bank numbers and supplies the helper that strips white space from them.
 * BankInfo uses the same helper before sending, so "12 34" is both tested and sent as "1234".
 */
import {CONST} from '@/CONST';
import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {Translate} from '@/languages';
import {getFieldRequiredErrors, isValidRoutingNumber} from '@/libs/text/ValidationUtils';
import type {ReimbursementAccountForm} from '@/types/form';

const FIELDS = ['routingNumber', 'accountNumber'] as const;
const {MASKED_US_ACCOUNT_NUMBER, SWIFT_BIC, US_ACCOUNT_NUMBER} = CONST.BANK_ACCOUNT.REGEX;

type Values = Partial<ReimbursementAccountForm>;

/** People copy numbers in groups, as they stand on a check. */
export const withoutGaps = (number = ''): string => number.replace(/\s+/g, '');

export function validateNumbers({accountNumber = '', ...values}: Values, translate: Translate): FormInputErrors {
    // Missing fields are reported first. The checks below skip empty values, so they do not
    // replace these messages.
    const errors: FormInputErrors = getFieldRequiredErrors({...values, accountNumber}, FIELDS);
    const routingNumber = withoutGaps(values.routingNumber);
    const account = withoutGaps(accountNumber);
    // Either pattern is enough: a masked account number is accepted as well as a full one.
    if (accountNumber && !US_ACCOUNT_NUMBER.test(account) && !MASKED_US_ACCOUNT_NUMBER.test(account)) {
        errors.accountNumber = translate('bankAccount.error.accountNumber');
    } else if (accountNumber && accountNumber === routingNumber) {
        errors.accountNumber = translate('bankAccount.error.routingAndAccountNumberCannotBeSame');
    }
    // Both tests must pass; failing one gives the same message as failing the other.
    if (routingNumber && !(SWIFT_BIC.test(routingNumber) && isValidRoutingNumber(routingNumber))) {
        errors.routingNumber = translate('bankAccount.error.routingNumber');
    }
    return errors;
}
