import {useEffect} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearErrorFields, clearErrors} from '@/libs/actions/FormActions';
import {Navigation} from '@/libs/Navigation';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type MoneyRequestHoldForm, MoneyRequestReasonFormInputIDs} from '@/types/form';

const {MONEY_REQUEST_HOLD_FORM, MONEY_REQUEST_REJECT_FORM} = KORUNDKEYS.FORMS;
const {COMMENT} = MoneyRequestReasonFormInputIDs;

export type ReasonFormViewProps = {
    onSubmit: (values: MoneyRequestHoldForm) => void;
    /** A reason is required unless this says otherwise. */
    validate?: typeof validateReason;
    backTo?: string;
    /** How many expenses the reason is for. */
    count?: number;
};

type ReasonFormProps = Omit<ReasonFormViewProps, 'count'> & {
    formID: typeof MONEY_REQUEST_HOLD_FORM | typeof MONEY_REQUEST_REJECT_FORM;
    testID: string;
    title: string;
    explanation: string;
};

export function validateReason(values: MoneyRequestHoldForm) {
    return getFieldRequiredErrors(values, [COMMENT]);
}

function ReasonForm({formID, testID, title, explanation, onSubmit, validate = validateReason, backTo}: ReasonFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();

    // What an earlier visit was told is about another expense.
    useEffect(() => {
        clearErrors(formID);
        clearErrorFields(formID);
    }, [formID]);

    return (
        <PanelPage testID={testID} title={title} onBackButtonPress={() => Navigation.goBack(backTo)}>
            <EditForm formID={formID} validate={validate} onSubmit={onSubmit} submitButtonText={title}>
                <Text style={[styles.textSupportingNormal, styles.mb5]}>{explanation}</Text>
                <InputWrapper InputComponent={TextInput} inputID={COMMENT} label={translate('reportHeader.reasons.reason')} ref={inputCallbackRef} />
            </EditForm>
        </PanelPage>
    );
}

export function HoldReasonFormView({count = 1, ...props}: ReasonFormViewProps) {
    const {translate} = useLocalize();
    const texts = {title: translate('iou.holdExpense', {count}), explanation: translate('reportHeader.reasons.explainHold', {count})};
    return <ReasonForm {...props} {...texts} formID={MONEY_REQUEST_HOLD_FORM} testID="HoldReasonPage" />;
}

export function RejectReasonFormView({count = 1, ...props}: ReasonFormViewProps) {
    const {translate} = useLocalize();
    const texts = {title: translate('reportHeader.reasons.rejectExpense', {count}), explanation: translate('reportHeader.reasons.explainReject', {count})};
    return <ReasonForm {...props} {...texts} formID={MONEY_REQUEST_REJECT_FORM} testID="RejectReasonPage" />;
}
