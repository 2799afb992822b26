import {
    resetSplitShares,
    setMoneyRequestAmount,
    setMoneyRequestTaxAmount,
    setMoneyRequestTaxRate,
    updateMoneyRequestAmountAndCurrency,
} from '@/libs/actions/IOU';
import {getTaxOfAmount} from '@/libs/model/ConfirmationUtils';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {getCurrency} from '@/libs/model/TransactionUtils';
import {type Step, saveField} from '../frame';

/** A draft holds its amount as it is shown. A saved expense holds it with the sign of its report. */
export function getShownAmount({place, transaction}: Pick<Step, 'place' | 'transaction'>): number {
    return (place === 'draft' ? transaction?.amount : getTransactionDetails(transaction)?.amount) ?? 0;
}

/** The same amount in the same currency changes nothing: shares and a tax that were typed stay. */
export function saveAmount(step: Step, amount: number, currency: string): void {
    const {policy, transaction} = step;
    if (amount === getShownAmount(step) && currency === getCurrency(transaction)) {
        return;
    }
    const changes = {amount, currency, ...getTaxOfAmount(policy, transaction, amount, currency)};
    saveField(step, {
        draft: (transactionID) => {
            if (transaction?.splitShares) {
                resetSplitShares(transaction, amount, currency);
            }
            setMoneyRequestAmount(transactionID, amount, currency);
            // Without a tax of its own, a draft's follows the amount, and without a rate the currency.
            setMoneyRequestTaxAmount(transactionID, null);
            if (currency !== getCurrency(transaction)) {
                setMoneyRequestTaxRate(transactionID, '');
            }
        },
        saved: (expense) => updateMoneyRequestAmountAndCurrency({...expense, ...changes}),
        splitDraft: changes,
    });
}
