import {setMoneyRequestTaxAmount, setMoneyRequestTaxRate, updateMoneyRequestTaxAmount, updateMoneyRequestTaxRate} from '@/libs/actions/IOU';
import {getTripTax} from '@/libs/model/DistanceRequestUtils';
import {getTaxAmountOfRate} from '@/libs/model/TaxOptionsListUtils';
import {isDistanceRequest, negate} from '@/libs/model/TransactionUtils';
import {getShownAmount} from '../amount/saveAmount';
import {type Step, saveField} from '../frame';

/** The tax of a refund is one too. */
const withSign = (step: Step, size: number) => (getShownAmount(step) < 0 ? negate(size) : size);

export function saveTaxRate(step: Step, taxCode: string): void {
    const {policy, transaction} = step;
    const isTrip = transaction && isDistanceRequest(transaction);
    const taxAmount = withSign(step, (isTrip ? getTripTax(policy, transaction, taxCode)?.taxAmount : getTaxAmountOfRate(policy, transaction, taxCode)) ?? 0);
    saveField(step, {
        draft: (transactionID) => {
            setMoneyRequestTaxRate(transactionID, taxCode);
            // Without one of its own, a draft's tax follows its amount.
            setMoneyRequestTaxAmount(transactionID, null);
        },
        saved: (expense) => updateMoneyRequestTaxRate({...expense, taxCode, taxAmount}),
        splitDraft: {taxCode, taxAmount},
    });
}

export function saveTaxAmount(step: Step, size: number): void {
    const taxAmount = withSign(step, size);
    saveField(step, {
        draft: (transactionID) => setMoneyRequestTaxAmount(transactionID, taxAmount),
        saved: (expense) => updateMoneyRequestTaxAmount(expense.transactionID, expense.transactionThreadReportID, taxAmount),
        splitDraft: {taxAmount},
    });
}
