/*
 * Shows a page of consent checkboxes and reports when they have been submitted.
 * `AgreementsFullStep` keeps the navigation props for `StepsPage` and passes the rest through
 * `stepProps` to `Confirmation`, its single step. The code is generic over the form: `inputIDs`
 * translates each consent into the form's own field name, so forms with different names can share
 * the page.
 */
import type {ReactNode} from 'react';
import {MessageText} from '@/components/kit/basics/MessageText';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import type {PlainTranslationKey} from '@/languages';
import {requiresDocusignStep} from '@/libs/model/BankAccountUtils';
import {StepsPage} from '@/pages/frames/StepsPage';
import type {Consent} from './consents';
import {validateConsents} from './validateConsents';

type LabelProps = {text: PlainTranslationKey; isHTML?: boolean};

/**
 * Without `isHTML` the message is passed on as plain text, so a translation that carries markup
 * needs the flag.
 */
function Label({text, isHTML = false}: LabelProps) {
    const {translate} = useLocalize();
    return <MessageText isHTML={isHTML} message={translate(text)} />;
}

/**
 * These labels are declared outside of `Confirmation` so that their identity is stable. Created
 * during a render, each would be a new component type to React and be mounted afresh every time.
 */
const IsAuthorizedToUseBankAccountLabel = () => <Label text="agreementsStep.iAmAuthorized" />;
const CertifyTrueAndAccurateLabel = () => <Label text="agreementsStep.iCertify" />;
const TermsAndConditionsLabel = () => <Label text="agreementsStep.iAcceptTheTermsAndConditions" isHTML />;
const ConsentToPrivacyNoticeLabel = () => <Label text="agreementsStep.iConsentToThePrivacyNotice" isHTML />;

/**
 * The order here is the order on the page. `consent` looks up both the field name and the default
 * value, so it has to be a key of both records. `label` repeats the key used inside
 * `LabelComponent`, because the accessibility label needs a string and not a component; change the
 * two together.
 */
const ROWS = [
    {
        consent: 'authorizedToBindClientToAgreement',
        label: 'agreementsStep.iAmAuthorized',
        LabelComponent: IsAuthorizedToUseBankAccountLabel,
    },
    {
        consent: 'provideTruthfulInformation',
        label: 'agreementsStep.iCertify',
        LabelComponent: CertifyTrueAndAccurateLabel,
    },
    {
        consent: 'agreeToTermsAndConditions',
        label: 'agreementsStep.iAcceptTheTermsAndConditions',
        LabelComponent: TermsAndConditionsLabel,
    },
    {
        consent: 'consentToPrivacyNotice',
        label: 'agreementsStep.iConsentToThePrivacyNotice',
        LabelComponent: ConsentToPrivacyNoticeLabel,
    },
] as const;

type AgreementsProps<Values> = {
    formID: FormKey<Values>;
    /** Under what names the form holds the consents. */
    inputIDs: Record<Consent, keyof Values & string>;
    /**
     * Keyed by consent, not by the form's field name as in `inputIDs`.
     */
    defaultValues: Record<Consent, boolean>;
    isLoading: boolean;
    error?: string;
    /**
     * Decides whether a form to be signed follows, and with it whether this page is the last.
     */
    currency: string;
};

/**
 * Validation gets `inputIDs` as well, so that it can find the consents under the form's names.
 * Ticks go into the draft whether or not the step is being edited. For the accessibility label the
 * tags are cut out: 'I accept the <a>terms</a>' is read as 'I accept the terms'.
 */
function Confirmation<Values extends object>({
    formID,
    inputIDs,
    defaultValues,
    isLoading,
    error,
    currency,
    isEditing,
    onNext,
}: AgreementsProps<Values> & SubStepProps<Partial<Values>>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // With no signing step to follow, the button confirms and needs a connection. Otherwise it
    // says next and works offline too.
    const isLast = !requiresDocusignStep(currency);
    return (
        <StepForm<Values>
            formID={formID}
            isEditing={isEditing}
            title={translate('completeVerificationStep.confirmAgreements')}
            validate={(values, translateText) => validateConsents(values, inputIDs, translateText)}
            onSubmit={() => onNext()}
            submitButtonText={translate(isLast ? 'common.confirm' : 'common.next')}
            isLoading={isLoading}
            error={error}
            // Where a form has to be signed, that sends these along.
            enabledWhenOffline={!isLast}
        >
            {ROWS.map(({consent, label, LabelComponent}) => (
                <InputWrapper
                    key={consent}
                    InputComponent={CheckboxWithLabel}
                    inputID={inputIDs[consent]}
                    valueType="boolean"
                    LabelComponent={LabelComponent}
                    accessibilityLabel={translate(label).replace(/<[^>]+>/g, '')}
                    defaultValue={defaultValues[consent]}
                    style={styles.mb4}
                    shouldSaveDraft
                />
            ))}
        </StepForm>
    );
}

type AgreementsFullStepProps<Values> = AgreementsProps<Values> & {
    stepNames: readonly string[];
    /**
     * Counts from zero within `stepNames`.
     */
    startStepIndex: number;
    onBackButtonPress: () => void;
    onSubmit: () => void;
};

/** What the provider of foreign payments wants agreed to. Whoever shows this sends it. */
export function AgreementsFullStep<Values extends object>({
    stepNames,
    startStepIndex,
    onBackButtonPress,
    onSubmit,
    ...props
}: AgreementsFullStepProps<Values>): ReactNode {
    const {translate} = useLocalize();
    // `Confirmation<Values>` only fixes the type and is the same function at runtime, so the new
    // array on each render does not bring a new component.
    return (
        <StepsPage<Values, AgreementsProps<Values>>
            testID="AgreementsFullStep"
            title={translate('agreementsStep.agreements')}
            formID={props.formID}
            stepNames={stepNames}
            startStepIndex={startStepIndex}
            steps={[Confirmation<Values>]}
            stepProps={props}
            onFinish={onSubmit}
            onLeave={onBackButtonPress}
        />
    );
}
