/*
 * Asks for the routing number and the account number on one form, below a picture of a check.
 * Earlier answers fill the fields, validateNumbers checks them, and the submit hook passes them to
 * onNext, from where BankInfo takes them to its connect function.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useReimbursementAccountStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {ExampleCheckImage} from './ExampleCheckImage';
import {validateNumbers} from './validateNumbers';

const {ROUTING_NUMBER, ACCOUNT_NUMBER} = ReimbursementAccountInputIDs.BANK_INFO_STEP;
/**
 * The same two fields the form shows. An input added below has to be named here too if its value
 * is to be handed on.
 */
const FIELDS = [ROUTING_NUMBER, ACCOUNT_NUMBER] as const;

type Values = Partial<ReimbursementAccountForm>;

/** For people who would rather type two numbers than sign in. */
export function Manual({onNext, isEditing}: SubStepProps<Values>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Loading state and error come from the shared set-up, because the request is made by BankInfo
    // and not by this form.
    const {isLoading, error} = useSetUp();
    const values = useSubStepValues({ROUTING_NUMBER, ACCOUNT_NUMBER});
    // The labels are translated on each render and the rest is alike, so one loop can draw both
    // inputs.
    const fields = [
        {inputID: ROUTING_NUMBER, label: translate('bankAccount.routingNumber'), defaultValue: values.routingNumber},
        {inputID: ACCOUNT_NUMBER, label: translate('bankAccount.accountNumber'), defaultValue: values.accountNumber},
    ];
    // The submit hook is called inside the props, which is sound only while nothing above returns
    // early. During editing the inputs do not save drafts as people type; the submit is the point
    // at which saving is asked for.
    return (
        <StepForm<Values>
            formID={SET_UP_FORM.formID}
            isEditing={isEditing}
            title={translate('bankAccount.whereAreTheNumbers')}
            validate={validateNumbers}
            // The numbers are handed on, and sent from here.
            onSubmit={useReimbursementAccountStepFormSubmit({fieldIds: FIELDS, onNext, shouldSaveDraft: true})}
            isLoading={isLoading}
            error={error}
            enabledWhenOffline={false}
            shouldShowHelpLinks
        >
            <ExampleCheckImage />
            {fields.map((field) => (
                <View key={field.inputID} style={styles.mt6} {...{fsClass: SET_UP_FORM.forwardedFSClass}}>
                    <InputWrapper InputComponent={TextInput} {...field} inputMode={CONST.INPUT_MODE.NUMERIC} shouldSaveDraft={!isEditing} />
                </View>
            ))}
        </StepForm>
    );
}
