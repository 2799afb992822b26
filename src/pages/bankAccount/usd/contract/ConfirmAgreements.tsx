/*
 * Shows the declarations the user has to tick before the bank account can go on. One table,
 * DECLARATIONS, drives both the checkboxes and their validation, so the two cannot drift apart.
 * The ticks are saved to the form draft as they are made, and submitting merely calls onNext
 * without passing values along. The loading state and the error come from useSetUp and are shown
 * on this form.
 */
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';

const {COMPLETE_VERIFICATION} = ReimbursementAccountInputIDs;
const {IS_AUTHORIZED_TO_USE_BANK_ACCOUNT, ACCEPT_TERMS_AND_CONDITIONS, CERTIFY_TRUE_INFORMATION} = COMPLETE_VERIFICATION;

/**
 * The checkbox takes its label as a component and not as text. Defining it at module level keeps
 * its identity stable; a component created during render would be mounted anew each time.
 */
function IsAuthorizedToUseBankAccountLabel() {
    const {translate} = useLocalize();
    return <Text>{translate('completeVerificationStep.isAuthorizedToUseBankAccount')}</Text>;
}

/**
 * This translation contains HTML, so it goes through MessageText instead of a plain Text, which
 * would show the tags.
 */
function TermsAndConditionsLabel() {
    const {translate} = useLocalize();
    return <MessageText isHTML message={translate('common.acceptTermsAndConditions')} />;
}

function CertifyTrueAndAccurateLabel() {
    const {translate} = useLocalize();
    return <Text>{translate('completeVerificationStep.certifyTrueAndAccurate')}</Text>;
}

/**
 * The order here is the order on screen. "as const" keeps the IDs and translation keys as literal
 * types, which lets them index the form values and be passed to translate. A new entry gets its
 * checkbox and its required check without further code.
 */
const DECLARATIONS = [
    {
        inputID: IS_AUTHORIZED_TO_USE_BANK_ACCOUNT,
        label: 'completeVerificationStep.isAuthorizedToUseBankAccount',
        LabelComponent: IsAuthorizedToUseBankAccountLabel,
        error: 'completeVerificationStep.isAuthorizedToUseBankAccountError',
    },
    {
        inputID: ACCEPT_TERMS_AND_CONDITIONS,
        label: 'common.acceptTermsAndConditions',
        LabelComponent: TermsAndConditionsLabel,
        error: 'common.error.acceptTerms',
    },
    {
        inputID: CERTIFY_TRUE_INFORMATION,
        label: 'completeVerificationStep.certifyTrueAndAccurate',
        LabelComponent: CertifyTrueAndAccurateLabel,
        error: 'completeVerificationStep.certifyTrueAndAccurateError',
    },
] as const;

/**
 * Gives one error for each declaration that is not fulfilled. If only the first of the three is
 * ticked, the result has two entries, one for the terms and one for the certification. With
 * nothing missing it is an empty object, and the form may be submitted.
 */
function validateDeclarations(values: Partial<ReimbursementAccountForm>, translate: Translate): FormInputErrors {
    const missing = DECLARATIONS.filter(({inputID}) => !isRequiredFulfilled(values[inputID]));
    return Object.fromEntries(missing.map(({inputID, error}) => [inputID, translate(error)]));
}

export function ConfirmAgreements({isEditing, onNext}: SubStepProps<Partial<ReimbursementAccountForm>>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isLoading, error} = useSetUp();
    const values = useSubStepValues(COMPLETE_VERIFICATION);
    return (
        <StepForm<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            isEditing={isEditing}
            title={translate('completeVerificationStep.confirmAgreements')}
            disclaimer={translate('completeVerificationStep.confirmAgreementsDescription')}
            validate={validateDeclarations}
            onSubmit={() => onNext()}
            submitButtonText={translate('common.confirm')}
            isLoading={isLoading}
            error={error}
            enabledWhenOffline={false}
        >
            {DECLARATIONS.map(({inputID, label, LabelComponent}) => (
                <InputWrapper
                    key={inputID}
                    InputComponent={CheckboxWithLabel}
                    inputID={inputID}
                    valueType="boolean"
                    LabelComponent={LabelComponent}
                    accessibilityLabel={translate(label).replace(/<[^>]+>/g, '')}
                    defaultValue={values[inputID] === true}
                    style={styles.mb4}
                    shouldSaveDraft
                />
            ))}
        </StepForm>
    );
}
