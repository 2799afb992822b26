import {MoneyRequestView} from '@/components/expenses/view';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getTripTax} from '@/libs/model/DistanceRequestUtils';
import {describeTaxRate, getCurrency, getIncludedTax, getRateID, getStoredAmount, getTaxValue, isDistanceRequest, negate} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Transaction} from '@/types';
import {ConfirmButton, PageIntro} from './ChorePage';

type ResultingExpenseProps = {
    /** With its amounts as a report stores them. */
    transaction: Transaction;
    intro: string;
    buttonText: string;
    isSending: boolean;
    mergeTransactionID?: string;
    onConfirm: () => void;
};

/** The expense that is left of several, before the user agrees to it. */
export function ResultingExpense({transaction, intro, buttonText, isSending, mergeTransactionID, onConfirm}: ResultingExpenseProps) {
    const styles = useThemeStyles();
    return (
        <>
            <ScrollView tabIndex={0}>
                <PageIntro>{intro}</PageIntro>
                <MoneyRequestView readonly updatedTransaction={transaction} mergeTransactionID={mergeTransactionID} />
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <ConfirmButton text={buttonText} isLoading={isSending} onPress={onConfirm} />
            </FixedFooter>
        </>
    );
}

/** Tax follows another amount or rate, as it will once the expense is saved. */
export function withFollowingTax(result: Transaction, before: Transaction): Transaction {
    const policy = getPolicy(getReport(result.reportID)?.policyID);
    if (isDistanceRequest(result)) {
        const tax = getTripTax(policy, result, getRateID(result) === getRateID(before) ? result.taxCode : undefined);
        return tax ? {...result, ...describeTaxRate(policy, tax.taxCode), taxCode: tax.taxCode, taxAmount: negate(tax.taxAmount)} : result;
    }
    const percentage = getTaxValue(policy, result, result.taxCode);
    const isTouched = result.taxCode !== before.taxCode || getStoredAmount(result) !== getStoredAmount(before);
    return percentage && isTouched
        ? {...result, ...describeTaxRate(policy, result.taxCode), taxAmount: getIncludedTax(percentage, getStoredAmount(result), getCurrency(result))}
        : result;
}
