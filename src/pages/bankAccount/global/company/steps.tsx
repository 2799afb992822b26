/*
 * Contains the screens for the company's questions, apart from the place of incorporation and the
 * summary. Each reads its earlier answers through useSubStepValues, offers them as default values
 * and hands what was typed to the function from useSaveAnswers, together with its group in FIELDS.
 * Where no answer exists, some screens propose one from the account, the session or the bank
 * country. Names, websites, contacts and tax numbers are checked here, while addresses,
 * registration numbers and picklists leave that to the shared step components.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {AddressStep, RegistrationNumberStep, SingleFieldStep, StepForm} from '@/components/kit/forms/SubStepForms';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Translate} from '@/languages';
import {
    getFieldRequiredErrors,
    isRequiredFulfilled,
    isValidCompanyName,
    isValidEmail,
    isValidPhoneInternational,
    isValidWebsite,
} from '@/libs/text/ValidationUtils';
import {isValidTaxIDEINNumber} from '@/libs/text/ValidationUtils/businessNumbers';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, type SetUpStepProps, useCompanyAddress, useSaveAnswers, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {completeWebsite, getDefaultCompanyWebsite} from '../../form/values';
import {PicklistStep} from '../PicklistStep';
import {COMPANY_INPUTS, FIELDS, getCompanyCountry} from './answers';
import {askForTaxNumber, nameTaxNumber} from './taxNumber';

/**
 * The inputs are addressed by these constants, both as keys of the form's values and as keys of
 * the errors, so an error lands at the field it belongs to.
 */
const {ACCOUNT_HOLDER_NAME, CORPAY} = ReimbursementAccountInputIDs.ADDITIONAL_DATA;
const {COMPANY_STREET, COMPANY_CITY, COMPANY_POSTAL_CODE, COMPANY_STATE, COMPANY_COUNTRY_CODE} = CORPAY;
const {COMPANY_NAME, COMPANY_WEBSITE, TAX_ID_EIN_NUMBER, BUSINESS_REGISTRATION_INCORPORATION_NUMBER} = CORPAY;
const {BUSINESS_CONTACT_NUMBER, BUSINESS_CONFIRMATION_EMAIL} = CORPAY;

/**
 * The three added props come from stepProps in BusinessInfo and are the same for all steps.
 * bankCountry is the country of the bank account, which may differ from that of the company.
 */
export type CompanyStepProps = SetUpStepProps & {bankCountry: string; currency: string; isLoading: boolean};
type Values = Partial<ReimbursementAccountForm>;

/**
 * A name that is filled in but malformed gets its own message. An empty one falls through to the
 * general message for required fields.
 */
const validateName = (values: Values, translate: Translate) =>
    isRequiredFulfilled(values[COMPANY_NAME]) && !isValidCompanyName(values[COMPANY_NAME] ?? '')
        ? {[COMPANY_NAME]: translate('bankAccount.error.companyName')}
        : getFieldRequiredErrors(values, FIELDS.name);

/**
 * The fallback uses || because a missing answer is read as an empty string, which ?? would let
 * through. The hook in onSubmit is called during rendering, like the ones above it, and must not
 * be made conditional.
 */
export function Name(step: CompanyStepProps) {
    const {translate} = useLocalize();
    // The account that was told of before mostly bears the company's name.
    const {companyName, accountHolderName} = useSubStepValues({COMPANY_NAME, ACCOUNT_HOLDER_NAME});
    return (
        <SingleFieldStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.whatsTheBusinessName')}
            inputId={COMPANY_NAME}
            inputLabel={translate('businessInfoStep.legalBusinessName')}
            defaultValue={companyName || accountHolderName}
            validate={validateName}
            onSubmit={useSaveAnswers(step, FIELDS.name, true)}
        />
    );
}

/** Where most accounts are, companies may do without a website. */
export function validateWebsite(values: Values, currency: string, translate: Translate) {
    // The address is completed before it is judged, so the check sees the same form that Website
    // saves.
    const website = completeWebsite(values[COMPANY_WEBSITE] ?? '');
    if (!website) {
        // For accounts in US or Canadian dollars an empty website is an error. For other
        // currencies, such as EUR, it yields no errors and the step can be passed.
        const isRequired = currency === CONST.CURRENCY.USD || currency === CONST.CURRENCY.CAD;
        return isRequired ? getFieldRequiredErrors(values, FIELDS.website) : {};
    }
    // Once something has been entered it has to be valid, whatever the currency.
    return isValidWebsite(website) ? {} : {[COMPANY_WEBSITE]: translate('bankAccount.error.website')};
}

/**
 * Takes its default from three places in turn: the draft, the earlier answer and a proposal.
 * Validation depends on the currency of the account, which arrives with the step's props.
 */
export function Website(step: CompanyStepProps) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const {websiteUrl} = useSubStepValues({COMPANY_WEBSITE});
    // A website from the account's data goes before one derived from the session and the account.
    // With ?? an empty string there still counts as an answer and stops the derived one.
    const proposal = achData?.website ?? getDefaultCompanyWebsite(session, account, true);
    // The submit handler completes the address before calling this, so that a shortened entry is
    // not what gets stored.
    const save = useSaveAnswers(step, FIELDS.website, true);
    return (
        <SingleFieldStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterYourCompanyWebsite')}
            formDisclaimer={translate('common.websiteExample')}
            inputId={COMPANY_WEBSITE}
            inputLabel={translate('businessInfoStep.companyWebsite')}
            inputMode={CONST.INPUT_MODE.URL}
            // Whoever has emptied the field has no website.
            defaultValue={draft?.[COMPANY_WEBSITE] ?? (websiteUrl || proposal)}
            validate={(values, translateText) => validateWebsite(values, step.currency, translateText)}
            onSubmit={(values) => save({...values, [COMPANY_WEBSITE]: completeWebsite(values[COMPANY_WEBSITE] ?? '')})}
        />
    );
}

/**
 * Turns the answers into the neutral names that AddressStep works with (street, city, state,
 * zipCode, country), while inputFieldsIDs maps these back to the inputs of this form. Both maps
 * have to name the same fields, or a value would be shown in one place and saved in another.
 */
export function BusinessAddress(step: CompanyStepProps) {
    const {translate} = useLocalize();
    const values = useSubStepValues(COMPANY_INPUTS);
    // The earlier answers pass through useCompanyAddress, whose result supplies the defaults. If
    // it has no country, the country of the bank is proposed.
    const address = useCompanyAddress({
        street: values[COMPANY_STREET],
        city: values[COMPANY_CITY],
        state: values[COMPANY_STATE],
        zipCode: values[COMPANY_POSTAL_CODE],
        country: values[COMPANY_COUNTRY_CODE],
    });
    return (
        <AddressStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterYourCompanyAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={FIELDS.address}
            inputFieldsIDs={{
                street: COMPANY_STREET,
                city: COMPANY_CITY,
                state: COMPANY_STATE,
                zipCode: COMPANY_POSTAL_CODE,
                country: COMPANY_COUNTRY_CODE,
            }}
            defaultValues={{...address, country: address.country || step.bankCountry}}
            shouldDisplayCountrySelector
            // There are proposals in it.
            onSubmit={useSaveAnswers(step, FIELDS.address, true)}
        />
    );
}

/**
 * The general check for required fields comes first, and the two format checks then add to it.
 * They skip empty values, so an empty phone number gets the message for a required field and 'abc'
 * the one for a bad number. Where a check does not apply, '' or false is spread, which adds
 * nothing.
 */
export function validateContact(values: Values, translate: Translate) {
    const {businessContactNumber: phone = '', businessConfirmationEmail: email = ''} = values;
    return {
        ...getFieldRequiredErrors(values, FIELDS.contact),
        ...(phone && !isValidPhoneInternational(phone) && {[BUSINESS_CONTACT_NUMBER]: translate('common.error.phoneNumber')}),
        ...(email && !isValidEmail(email) && {[BUSINESS_CONFIRMATION_EMAIL]: translate('common.error.email')}),
    };
}

/**
 * Asks for a phone number and an address for confirmations on one screen, so both belong to one
 * question and one step number.
 */
export function ContactInformation(step: CompanyStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const values = useSubStepValues(COMPANY_INPUTS);
    // The email address falls back to that of the session, so someone may submit it without having
    // typed it. The phone number has no such proposal.
    const inputs = [
        {
            inputID: BUSINESS_CONTACT_NUMBER,
            label: translate('common.phoneNumber'),
            inputMode: CONST.INPUT_MODE.TEL,
            defaultValue: values[BUSINESS_CONTACT_NUMBER],
        },
        {
            inputID: BUSINESS_CONFIRMATION_EMAIL,
            label: translate('businessInfoStep.confirmationEmail'),
            inputMode: CONST.INPUT_MODE.EMAIL,
            defaultValue: values[BUSINESS_CONFIRMATION_EMAIL] || (session?.email ?? ''),
        },
    ];
    // While editing, shouldSaveDraft is off, so the inputs do not ask for their values to be kept
    // as one types. The change is then passed on through onSubmit.
    return (
        <StepForm<Values>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            title={translate('businessInfoStep.whatsTheBusinessContact')}
            validate={validateContact}
            onSubmit={useSaveAnswers(step, FIELDS.contact, true)}
        >
            <View style={styles.gap6} {...{fsClass: SET_UP_FORM.forwardedFSClass}}>
                {inputs.map((input) => (
                    <InputWrapper key={input.inputID} {...input} InputComponent={TextInput} shouldSaveDraft={!step.isEditing} />
                ))}
            </View>
        </StepForm>
    );
}

/**
 * Gives the registration and tax number screens one shared answer to the question whose rules
 * apply. It follows both the draft and the account's data, so a country that was changed in the
 * address step shows up here, unless the account's data hold one already.
 */
function useCompanyCountry(): string {
    const {achData} = useSetUp();
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    return getCompanyCountry(draft, achData);
}

/**
 * Passes no validate of its own. The country goes to the shared step along with the input. All
 * hooks in the props run on each render, in the order in which they are written.
 */
export function RegistrationNumber(step: CompanyStepProps) {
    return (
        <RegistrationNumberStep<Values>
            {...step}
            {...SET_UP_FORM}
            inputID={BUSINESS_REGISTRATION_INCORPORATION_NUMBER}
            defaultValue={useSubStepValues({BUSINESS_REGISTRATION_INCORPORATION_NUMBER}).businessRegistrationIncorporationNumber}
            country={useCompanyCountry()}
            shouldDelayAutoFocus
            onSubmit={useSaveAnswers(step, FIELDS.registrationNumber)}
        />
    );
}

/**
 * The country decides three things that have to agree: the title and label of the field, the rule
 * for the number and the country named in the error.
 */
export function TaxIDEINNumber(step: CompanyStepProps) {
    const {translate} = useLocalize();
    const country = useCompanyCountry();
    // As with the name, an empty number gets the general message and a filled one that breaks the
    // country's rule gets the specific one. Nothing is proposed here, so useSaveAnswers goes
    // without its third argument.
    return (
        <SingleFieldStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={askForTaxNumber(translate, country)}
            inputId={TAX_ID_EIN_NUMBER}
            inputLabel={nameTaxNumber(translate, country)}
            defaultValue={useSubStepValues({TAX_ID_EIN_NUMBER}).taxIDEINNumber}
            validate={(values, translateText) =>
                isRequiredFulfilled(values[TAX_ID_EIN_NUMBER]) && !isValidTaxIDEINNumber(values[TAX_ID_EIN_NUMBER] ?? '', country)
                    ? {[TAX_ID_EIN_NUMBER]: translateText('businessInfoStep.error.taxIDEIN', country)}
                    : getFieldRequiredErrors(values, FIELDS.taxID)
            }
            onSubmit={useSaveAnswers(step, FIELDS.taxID)}
        />
    );
}

/**
 * Three picklists on one screen. The lists belong to the country of the bank, not to that of the
 * company. The business type is optional, in keeping with getInitialSubStepForBusinessInfoStep,
 * which does not ask for it, and buildCompanyDetails, which leaves it out when empty.
 */
export function BusinessType(step: CompanyStepProps) {
    const {translate} = useLocalize();
    const {natureOfBusiness, applicantTypeId, businessTypeId} = useSubStepValues(COMPANY_INPUTS);
    return (
        <PicklistStep<Values>
            {...step}
            {...SET_UP_FORM}
            country={step.bankCountry}
            formTitle={translate('businessInfoStep.selectYourCompanyType')}
            questions={[
                {
                    inputID: CORPAY.BUSINESS_CATEGORY,
                    list: 'NatureOfBusiness',
                    description: translate('businessInfoStep.businessCategory'),
                    defaultValue: natureOfBusiness,
                },
                {
                    inputID: CORPAY.APPLICANT_TYPE_ID,
                    list: 'ApplicantType',
                    description: translate('businessInfoStep.applicantType'),
                    defaultValue: applicantTypeId,
                },
                {
                    inputID: CORPAY.BUSINESS_TYPE_ID,
                    list: 'BusinessType',
                    description: translate('businessInfoStep.businessType'),
                    defaultValue: businessTypeId,
                    isOptional: true,
                },
            ]}
            onSubmit={useSaveAnswers(step, FIELDS.type)}
        />
    );
}

/**
 * What is stored is the ID of a range, not an amount, and the summary looks its label up in the
 * same list, AnnualVolumeRange. The title names the currency of the account.
 */
export function AnnualVolume(step: CompanyStepProps) {
    const {translate} = useLocalize();
    const {annualVolume} = useSubStepValues(COMPANY_INPUTS);
    return (
        <PicklistStep<Values>
            {...step}
            {...SET_UP_FORM}
            country={step.bankCountry}
            formTitle={translate('businessInfoStep.howMuchInAYear', step.currency)}
            questions={[
                {inputID: CORPAY.ANNUAL_VOLUME, list: 'AnnualVolumeRange', description: translate('businessInfoStep.annualVolume'), defaultValue: annualVolume},
            ]}
            onSubmit={useSaveAnswers(step, FIELDS.annualVolume)}
        />
    );
}

/**
 * Works like the yearly volume but has its own list, TradeVolumeRange. The IDs of one list must
 * not be looked up in the other, so the list named here and the one in the summary have to match.
 */
export function TradeVolume(step: CompanyStepProps) {
    const {translate} = useLocalize();
    const {tradeVolume} = useSubStepValues(COMPANY_INPUTS);
    return (
        <PicklistStep<Values>
            {...step}
            {...SET_UP_FORM}
            country={step.bankCountry}
            formTitle={translate('businessInfoStep.howMuchIsAReimbursement', step.currency)}
            questions={[
                {
                    inputID: CORPAY.TRADE_VOLUME,
                    list: 'TradeVolumeRange',
                    description: translate('businessInfoStep.averageReimbursement'),
                    defaultValue: tradeVolume,
                },
            ]}
            onSubmit={useSaveAnswers(step, FIELDS.tradeVolume)}
        />
    );
}
