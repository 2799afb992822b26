import {
    resetSplitShares,
    setMoneyRequestAmount,
    setMoneyRequestTaxAmount,
    setMoneyRequestTaxRate,
    updateMoneyRequestAmountAndCurrency,
} from '@/libs/actions/IOU';
import {tracksTax} from '@/libs/model/ConfirmationUtils';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {calculateTaxAmount, getCurrency, getDefaultTaxCode, getTaxCode, getTaxValue} from '@/libs/model/TransactionUtils';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import {type Step, saveField} from '../frame';

/** A draft holds its amount as it is shown. A saved expense holds it with the sign of its report. */
export function getShownAmount({place, transaction}: Pick<Step, 'place' | 'transaction'>): number {
    return (place === 'draft' ? transaction?.amount : getTransactionDetails(transaction)?.amount) ?? 0;
}

/** The rate stays with the currency. Another currency has the workspace's rate for it. */
function getTax({transaction, policy}: Step, amount: number, currency: string) {
    if (!tracksTax(policy, transaction)) {
        return {};
    }
    const keptCode = currency === getCurrency(transaction) ? getTaxCode(transaction) : undefined;
    const taxCode = keptCode || getDefaultTaxCode(policy, transaction, currency) || '';
    return {taxCode, taxAmount: convertToBackendAmount(calculateTaxAmount(getTaxValue(policy, transaction, taxCode), amount, currency))};
}

/** The same amount in the same currency changes nothing: shares and a tax that were typed stay. */
export function saveAmount(step: Step, amount: number, currency: string): void {
    const {transaction} = step;
    if (amount === getShownAmount(step) && currency === getCurrency(transaction)) {
        return;
    }
    const changes = {amount, currency, ...getTax(step, amount, currency)};
    saveField(step, {
        draft: (transactionID) => {
            if (transaction?.splitShares) {
                resetSplitShares(transaction, amount, currency);
            }
            setMoneyRequestAmount(transactionID, amount, currency);
            if (currency !== getCurrency(transaction)) {
                setMoneyRequestTaxRate(transactionID, '');
            }
            // Without one of its own, a draft's tax follows the amount
            setMoneyRequestTaxAmount(transactionID, null);
        },
        saved: (expense) => updateMoneyRequestAmountAndCurrency({...expense, ...changes}),
        splitDraft: changes,
    });
}
