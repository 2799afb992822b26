import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {type EnteredAmount, MoneyRequestAmountForm} from '@/components/expenses/entry';
import {SettlementButton} from '@/components/payments/SettlementButton';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {useComputed} from '@/hooks/store/useComputed';
import {confirmExpense} from '@/libs/actions/IOU';
import {getCurrency} from '@/libs/model/TransactionUtils';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import {getFlowTitle, goOnFromFirstStep, leaveStep, type StepProps, StepScreen, shouldSkipConfirmation, takeParticipantsFromReport, withStep} from '../frame';
import {canBeRefund} from './amountRules';
import {CurrencyChoice} from './CurrencyChoice';
import {getShownAmount, saveAmount} from './saveAmount';

const {ACTION, TYPE} = CONST.IOU;

function AmountStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const {action, backTo, iouType, reportID, transaction} = step;
    const amount = useComputed(() => getShownAmount(step), [step]);
    const allowsRefund = useComputed(() => canBeRefund(step), [step]);
    const isLastStep = useComputed(() => step.isTab && shouldSkipConfirmation(step), [step]);
    const isSent = useRef(false);

    // A choice counts until it is saved. The draft's currency may change again on a later step.
    const [chosenCurrency, setChosenCurrency] = useState<string>();
    const [isChoosingCurrency, setIsChoosingCurrency] = useState(false);
    const [timesChosen, setTimesChosen] = useState(0);
    if (chosenCurrency === getCurrency(transaction)) {
        setChosenCurrency(undefined);
    }
    const currency = chosenCurrency ?? getCurrency(transaction);

    const submit = singleExecution((entered: EnteredAmount) => {
        if (isSent.current) {
            return;
        }
        saveAmount(step, convertToBackendAmount(Number(entered.amount)), currency);
        if (isLastStep) {
            takeParticipantsFromReport(step);
            isSent.current = confirmExpense({...step, paymentType: entered.paymentMethod});
        } else if (action === ACTION.CREATE) {
            goOnFromFirstStep(step);
        } else {
            leaveStep(step);
        }
    });

    const renderPayButton = (pay: (paymentMethod?: EnteredAmount['paymentMethod']) => void) => (
        <SettlementButton
            onPress={(paymentType) => pay(paymentType)}
            chatReportID={reportID}
            currency={currency}
            enablePaymentsRoute={ROUTES.ENABLE_PAYMENTS}
            buttonSize={CONST.DROPDOWN_BUTTON_SIZE.LARGE}
        />
    );

    return (
        <StepScreen step={step} headerTitle={translate('iou.amount')} testID="IOURequestStepAmount" shouldEnableKeyboardAvoidingView={false}>
            <MoneyRequestAmountForm
                amount={amount}
                currency={currency}
                timesChosen={timesChosen}
                allowFlippingAmount={allowsRefund}
                shouldKeepUserInput={step.place === 'saved'}
                isEditing={!!backTo || action !== ACTION.CREATE}
                submitButtonText={isLastStep ? translate(getFlowTitle(iouType)) : undefined}
                renderSubmitControl={isLastStep && iouType === TYPE.PAY ? renderPayButton : undefined}
                onCurrencyButtonPress={() => setIsChoosingCurrency(true)}
                onSubmitButtonPress={submit}
            />
            <CurrencyChoice
                isVisible={isChoosingCurrency}
                currency={currency}
                onChoose={(chosen) => {
                    setChosenCurrency(chosen);
                    setTimesChosen(timesChosen + 1);
                }}
                onClose={() => setIsChoosingCurrency(false)}
            />
        </StepScreen>
    );
}

export const IOURequestStepAmount = withStep(AmountStep);
