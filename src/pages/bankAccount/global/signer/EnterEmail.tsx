/*
 * Asks for the email of one or two directors and hands the checked values to the caller.
 * `inputIDs` steers the whole page: it decides which fields are shown, which are validated, and
 * how title, explanation and labels are worded. Earlier values and the error come from the shared
 * set-up form, while loading and sending are left to the parent.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {type EmailInput, validateSignerEmails} from './validateSignerEmails';

const {SIGNER_EMAIL, SECOND_SIGNER_EMAIL} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;

type Values = Partial<ReimbursementAccountForm>;

type EnterEmailProps = {
    /** Who has to be named. */
    inputIDs: readonly EmailInput[];
    /**
     * Filled into whichever title is chosen.
     */
    companyName: string;
    /** Of people who can't be named. */
    takenEmails: readonly string[];
    isLoading: boolean;
    /**
     * Called by the form after validation with the typed values; nothing is sent from here.
     */
    onSubmit: (values: Values) => void;
};

/** Somebody else signs, or signs too. They are asked for their details themselves. */
export function EnterEmail({inputIDs, companyName, takenEmails, isLoading, onSubmit}: EnterEmailProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {error} = useSetUp();
    const values = useSubStepValues({SIGNER_EMAIL, SECOND_SIGNER_EMAIL});
    // With the second email among the inputs, the explanation speaks of two directors.
    // [SECOND_SIGNER_EMAIL] alone asks for the other director, [SIGNER_EMAIL] alone for the one
    // who signs.
    const isSecond = inputIDs.includes(SECOND_SIGNER_EMAIL);
    // Used for a single field. With both inputs the title asks for the directors together, and the
    // labels get the numbers 1 and 2 to tell the fields apart.
    const only = isSecond ? 'signerInfoStep.whoIsOtherDirector' : 'signerInfoStep.whoIsDirector';
    return (
        <StepForm<Values>
            formID={SET_UP_FORM.formID}
            isEditing={false}
            title={translate(inputIDs.length > 1 ? 'signerInfoStep.whoAreDirectors' : only, {companyName})}
            disclaimer={translate(isSecond ? 'signerInfoStep.twoDirectors' : 'signerInfoStep.lawWantsSigner')}
            validate={(typed, translateText) => validateSignerEmails(typed, inputIDs, takenEmails, translateText)}
            onSubmit={onSubmit}
            isLoading={isLoading}
            error={error}
            enabledWhenOffline={false}
        >
            <View style={styles.gap6} {...{fsClass: SET_UP_FORM.forwardedFSClass}}>
                {inputIDs.map((inputID, index) => (
                    <InputWrapper
                        key={inputID}
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={`${translate('signerInfoStep.signerEmail')}${inputIDs.length > 1 ? ` ${index + 1}` : ''}`}
                        inputMode={CONST.INPUT_MODE.EMAIL}
                        defaultValue={values[inputID]}
                        shouldSaveDraft
                    />
                ))}
            </View>
        </StepForm>
    );
}
