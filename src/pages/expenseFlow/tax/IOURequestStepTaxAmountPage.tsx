import {type EnteredAmount, MoneyRequestAmountForm} from '@/components/expenses/entry';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getDefaultTaxAmount} from '@/libs/model/TaxOptionsListUtils';
import {getAmount, getCurrency, getTaxAmount} from '@/libs/model/TransactionUtils';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import {leaveStep, type StepProps, StepScreen, useRestartOnReceiptFailure, withStep} from '../frame';
import {saveTaxAmount} from './saveTax';

function TaxAmountStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {policy, transaction} = step;
    useRestartOnReceiptFailure(transaction, step.reportID, step.iouType, step.action);
    const own = typeof transaction?.taxAmount === 'number' ? getTaxAmount(transaction) : undefined;
    const shown = own ?? getDefaultTaxAmount(policy, transaction);

    const submit = ({amount}: EnteredAmount) => {
        const size = convertToBackendAmount(Number(amount));
        if (size !== (step.place === 'draft' ? shown : own)) {
            saveTaxAmount(step, size);
        }
        leaveStep(step);
    };

    return (
        <StepScreen
            step={step}
            headerTitle={translate('expenseChoices.taxAmount')}
            testID="IOURequestStepTaxAmountPage"
            shouldShowNotFoundPage={!policy?.taxRates}
        >
            <MoneyRequestAmountForm
                amount={shown}
                currency={getCurrency(transaction)}
                taxAmount={getAmount(transaction)}
                onSubmitButtonPress={submit}
                isCurrencyPressable={false}
                isTaxAmountForm
                shouldKeepUserInput
                isEditing
            />
        </StepScreen>
    );
}

export const IOURequestStepTaxAmountPage = withStep(TaxAmountStep);
