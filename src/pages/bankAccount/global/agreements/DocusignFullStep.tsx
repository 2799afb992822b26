/*
 * Asks for a signed form: a button opens the blank one in an external page, and a field takes the
 * upload. `DocusignFullStep` gives the navigation props to `StepsPage` and the others to
 * `UploadPowerform`, its single step. The uploads live in the form under `inputID`, and finishing
 * the step calls `onSubmit`.
 */
import {CONFIG} from '@/CONFIG';
import {Button} from '@/components/kit/buttons/Button';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import {openExternalLink} from '@/libs/actions/Link';
import {mapCurrencyToCountry} from '@/libs/model/BankAccountUtils';
import {StepsPage} from '@/pages/frames/StepsPage';
import type {UploadedFiles} from '@/types/form';
import {PaperField} from '../papers/PapersStep';
import {readPapers} from '../papers/papers';

type DocusignProps<Values> = {
    formID: FormKey<Values>;
    /**
     * The one field that holds the uploads; validation reads it and puts its error there.
     */
    inputID: keyof Values & string;
    /** What was uploaded so far. */
    defaultValue: UploadedFiles;
    isLoading: boolean;
    error?: string;
    currency: string;
};

/**
 * Submitting takes at least one paper: `readPapers` returning none puts the missing message at the
 * upload field, while one or more gives an empty error object and lets `onNext` run. The button is
 * never enabled offline, and uploads are kept in the draft regardless of `isEditing`.
 */
function UploadPowerform<Values extends object>({
    formID,
    inputID,
    defaultValue,
    isLoading,
    error,
    currency,
    isEditing,
    onNext,
}: DocusignProps<Values> & SubStepProps<Partial<Values>>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Where no address is configured, the instructions and the button are left out together, while
    // the upload stays and is still required. The country is appended as '?country=', so the
    // configured address must not bring a query of its own.
    const {SIGNATURE_URL} = CONFIG;
    return (
        <StepForm<Values>
            formID={formID}
            isEditing={isEditing}
            title={translate('docusignStep.whySigned')}
            disclaimer={SIGNATURE_URL && translate('docusignStep.whatToDo')}
            validate={(values) => (readPapers(values[inputID]).length > 0 ? {} : {[inputID]: translate('docusignStep.missing')}) as FormInputErrors<Values>}
            onSubmit={() => onNext()}
            submitButtonText={translate('common.confirm')}
            isLoading={isLoading}
            error={error}
            enabledWhenOffline={false}
        >
            {!!SIGNATURE_URL && (
                <Button
                    large
                    text={translate('docusignStep.openForm')}
                    icon="NewWindow"
                    style={styles.mb6}
                    onPress={() => openExternalLink(`${SIGNATURE_URL}?country=${mapCurrencyToCountry(currency)}`)}
                />
            )}
            <InputWrapper
                InputComponent={PaperField}
                inputID={inputID}
                buttonText={translate('docusignStep.uploadForm')}
                defaultValue={defaultValue}
                shouldSaveDraft
            />
        </StepForm>
    );
}

type DocusignFullStepProps<Values> = DocusignProps<Values> & {
    stepNames: readonly string[];
    /**
     * The position of this page within `stepNames`, counted from zero.
     */
    startStepIndex: number;
    onBackButtonPress: () => void;
    onSubmit: () => void;
};

/** The form with which a bank lets the account be debited. Whoever shows this sends it. */
export function DocusignFullStep<Values extends object>({stepNames, startStepIndex, onBackButtonPress, onSubmit, ...props}: DocusignFullStepProps<Values>) {
    const {translate} = useLocalize();
    // `formID` is used twice: the page gets it here, and the step gets it again within `props` for
    // its own form.
    return (
        <StepsPage<Values, DocusignProps<Values>>
            testID="DocusignFullStep"
            title={translate('docusignStep.subheader')}
            formID={props.formID}
            stepNames={stepNames}
            startStepIndex={startStepIndex}
            steps={[UploadPowerform<Values>]}
            stepProps={props}
            onFinish={onSubmit}
            onLeave={onBackButtonPress}
        />
    );
}
