import {TaxPicker} from '@/components/workspace/TaxPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {TaxRateRow} from '@/libs/model/TaxOptionsListUtils';
import {getDefaultTaxCode, getTaxCode, getTaxValue} from '@/libs/model/TransactionUtils';
import {leaveStep, type StepProps, StepScreen, useRestartOnReceiptFailure, withStep} from '../frame';
import {saveTaxRate} from './saveTax';

function TaxRateStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {policy, transaction} = step;
    useRestartOnReceiptFailure(transaction, step.reportID, step.iouType, step.action);
    const ownCode = getTaxCode(transaction);

    const choose = ({code}: TaxRateRow) => {
        // The workspace may have changed the rate since. Chosen again, it is taken as it is now.
        const isOutdated = !!transaction?.taxValue && transaction.taxValue !== getTaxValue(policy, transaction, code);
        if (code !== ownCode || isOutdated) {
            saveTaxRate(step, code);
        }
        leaveStep(step);
    };

    return (
        <StepScreen step={step} headerTitle={translate('iou.taxRate')} testID="IOURequestStepTaxRatePage" shouldShowNotFoundPage={!policy?.taxRates}>
            <TaxPicker policy={policy} transaction={transaction} selectedTaxCode={ownCode || getDefaultTaxCode(policy, transaction)} onSubmit={choose} />
        </StepScreen>
    );
}

export const IOURequestStepTaxRatePage = withStep(TaxRateStep);
