/*
 * Draws the screens that ask about the company, one question or one group of related fields at a
 * time. Each component takes the sub-step props, reads what was answered before through
 * useSubStepValues and offers it as the default. On submit, useSave gets the step together with
 * the matching FIELDS entry, so the input IDs on a screen and its FIELDS entry have to name the
 * same answers. Plain text questions share validators that are built once at module level, while
 * the type and the date bring their own checks to a StepForm.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {AddressStep, PushRowFieldsStep, SingleFieldStep, StepForm} from '@/components/kit/forms/SubStepForms';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {getStateNames} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey, Translate} from '@/languages';
import {
    getFieldRequiredErrors,
    isRequiredFulfilled,
    isValidCompanyName,
    isValidDate,
    isValidPastDate,
    isValidUSPhone,
    isValidWebsite,
} from '@/libs/text/ValidationUtils';
import {isValidTaxIDEINNumber} from '@/libs/text/ValidationUtils/businessNumbers';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, type SetUpStepProps as StepProps, useCompanyAddress, useSaveAnswers as useSave, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {completeWebsite, getDefaultCompanyWebsite} from '../../form/values';
import {FIELDS} from './answers';
import {BusinessTypePicker} from './BusinessTypePicker';

/**
 * These IDs serve both as input IDs and as keys of the form values, which is why values[STREET]
 * works further down.
 */
const {BUSINESS_INFO_STEP} = ReimbursementAccountInputIDs;
const {COMPANY_NAME, COMPANY_TAX_ID, COMPANY_WEBSITE, COMPANY_PHONE, STREET, CITY, STATE, ZIP_CODE} = BUSINESS_INFO_STEP;
const {INCORPORATION_TYPE, INCORPORATION_DATE, INCORPORATION_STATE} = BUSINESS_INFO_STEP;

/**
 * Narrows the business IDs to the four whose answers validateText treats as text. Another text
 * question has to be added here before validateText will accept its ID.
 */
type TextField = Extract<(typeof BUSINESS_INFO_STEP)[keyof typeof BUSINESS_INFO_STEP], 'companyName' | 'companyPhone' | 'companyTaxID' | 'website'>;

/** One text that has to be there, and right. */
const validateText =
    (inputID: TextField, isValid: (text: string) => boolean, error: PlainTranslationKey) =>
    (values: Partial<ReimbursementAccountForm>, translate: Translate) => {
        // A question that was never answered is undefined, and it becomes an empty text so that
        // both checks below get a string.
        const text = values[inputID] ?? '';
        // The specific error is given only when there is text and it is wrong. An empty answer
        // goes to getFieldRequiredErrors instead, so a user who typed nothing is told that the
        // field is required and not that its format is bad. A correct answer takes the same path,
        // where its one field is no longer missing.
        return isRequiredFulfilled(text) && !isValid(text) ? {[inputID]: translate(error)} : getFieldRequiredErrors(values, [inputID]);
    };

const validateName = validateText(COMPANY_NAME, isValidCompanyName, 'bankAccount.error.companyName');
/**
 * The country is fixed to the US, so the number is checked as a US one whatever the user's locale.
 */
const validateTaxID = validateText(COMPANY_TAX_ID, (taxID) => isValidTaxIDEINNumber(taxID, CONST.COUNTRY.US), 'bankAccount.error.taxID');
/**
 * The text is completed before it is checked, so the verdict is about the completed address and
 * not the raw input. The error still belongs to the field the user typed in.
 */
const validateWebsite = validateText(COMPANY_WEBSITE, (website) => isValidWebsite(completeWebsite(website)), 'bankAccount.error.website');
const validatePhone = validateText(COMPANY_PHONE, (phone) => isValidUSPhone(phone, true), 'bankAccount.error.phoneNumber');

/** Once the bank knows the account, its company stays. */
export function NameBusiness(step: StepProps) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const {companyName} = useSubStepValues({COMPANY_NAME});
    // Anything but a string counts as no name. The empty text then also keeps isLocked false, so
    // the user can type a name.
    const storedName = typeof achData?.companyName === 'string' ? achData.companyName : '';
    const {SETUP, VERIFYING} = CONST.BANK_ACCOUNT.STATE;
    // All four conditions must hold. With an account ID, a stored name and a state other than
    // SETUP or VERIFYING, the field is disabled and shows the stored name, even if the draft holds
    // another one. In SETUP or VERIFYING, or without an ID or a name, the draft's name is the
    // default and can be edited. A state that is absent equals neither constant, so it locks the
    // field too.
    const isLocked = !!achData?.bankAccountID && !!storedName && achData.state !== SETUP && achData.state !== VERIFYING;
    return (
        <SingleFieldStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterTheNameOfYourBusiness')}
            inputId={COMPANY_NAME}
            inputLabel={translate('businessInfoStep.businessName')}
            defaultValue={isLocked ? storedName : companyName}
            shouldUseDefaultValue={isLocked}
            disabled={isLocked}
            validate={validateName}
            onSubmit={useSave(step, FIELDS.name)}
        />
    );
}

export function TaxIdBusiness(step: StepProps) {
    const {translate} = useLocalize();
    // Two hooks are called inside the props here, as on several other screens in this file. That
    // works because the return is reached on every render. An early return above it would change
    // the order of hooks, which React forbids.
    return (
        <SingleFieldStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterYourCompanyTaxIdNumber')}
            formDisclaimer={translate('businessInfoStep.taxIDHint')}
            inputId={COMPANY_TAX_ID}
            inputLabel={translate('businessInfoStep.taxIDNumber')}
            inputMode={CONST.INPUT_MODE.NUMERIC}
            defaultValue={useSubStepValues({COMPANY_TAX_ID}).companyTaxID}
            validate={validateTaxID}
            onSubmit={useSave(step, FIELDS.taxID)}
            shouldShowHelpLinks
        />
    );
}

export function WebsiteBusiness(step: StepProps) {
    const {translate} = useLocalize();
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    // The fallback uses || and not ??, so a website saved as an empty text also gives way to the
    // one derived from the session and the account. The suggestion is only a default value and
    // passes through validateWebsite like typed text.
    return (
        <SingleFieldStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterYourCompanyWebsite')}
            inputId={COMPANY_WEBSITE}
            inputLabel={translate('businessInfoStep.companyWebsite')}
            inputMode={CONST.INPUT_MODE.URL}
            defaultValue={useSubStepValues({COMPANY_WEBSITE}).website || getDefaultCompanyWebsite(session, account)}
            validate={validateWebsite}
            onSubmit={useSave(step, FIELDS.website, true)}
        />
    );
}

/**
 * Unlike the website, the phone number has no fallback: without an earlier answer the field starts
 * with its placeholder.
 */
export function PhoneNumberBusiness(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <SingleFieldStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterYourCompanyPhoneNumber')}
            inputId={COMPANY_PHONE}
            inputLabel={translate('common.phoneNumber')}
            placeholder={translate('common.phoneNumberPlaceholder')}
            inputMode={CONST.INPUT_MODE.TEL}
            defaultValue={useSubStepValues({COMPANY_PHONE}).companyPhone}
            validate={validatePhone}
            onSubmit={useSave(step, FIELDS.phone, true)}
        />
    );
}

export function AddressBusiness(step: StepProps) {
    const {translate} = useLocalize();
    const values = useSubStepValues(BUSINESS_INFO_STEP);
    const {US} = CONST.COUNTRY;
    // Renames the stored answers to the short keys that the address form uses. The country is not
    // asked for and is set to US here, because useCompanyAddress takes a whole address.
    const typed = {street: values[STREET], city: values[CITY], state: values[STATE], zipCode: values[ZIP_CODE], country: US};
    // The defaults come from useCompanyAddress, which gets what was typed so far and the country.
    // inputFieldsIDs maps the short names back to the form's own keys, so the answers are stored
    // under the business IDs.
    return (
        <AddressStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.enterYourCompanyAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={FIELDS.address}
            inputFieldsIDs={{street: STREET, city: CITY, state: STATE, zipCode: ZIP_CODE}}
            defaultValues={useCompanyAddress(typed, US)}
            onSubmit={useSave(step, FIELDS.address, true)}
        />
    );
}

/**
 * A picker is no text field, so this screen wraps it in a StepForm and checks only that something
 * was chosen. The input saves its own draft on the first pass only. During an edit that is
 * switched off, and storing the choice is left to onSubmit.
 */
export function TypeBusiness(step: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {incorporationType} = useSubStepValues({INCORPORATION_TYPE});
    return (
        <StepForm<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            title={translate('businessInfoStep.selectYourCompanyType')}
            validate={(values) => getFieldRequiredErrors(values, FIELDS.type)}
            onSubmit={useSave(step, FIELDS.type)}
        >
            <View style={styles.mhn5}>
                <InputWrapper
                    InputComponent={BusinessTypePicker}
                    inputID={INCORPORATION_TYPE}
                    label={translate('businessInfoStep.businessType')}
                    defaultValue={incorporationType}
                    shouldSaveDraft={!step.isEditing}
                />
            </View>
        </StepForm>
    );
}

/**
 * Runs three checks from the most basic to the most specific, and the first that fails gives the
 * only error. An empty date is reported as required, a text that is no date as dateInvalid, and a
 * real date that isValidPastDate refuses as incorporationDateFuture. An empty object means the
 * date is accepted.
 */
export function validateIncorporationDate(values: Partial<ReimbursementAccountForm>, translate: Translate) {
    const {incorporationDate = ''} = values;
    if (!incorporationDate) {
        return getFieldRequiredErrors(values, FIELDS.date);
    }
    // This has to come before the check for the past, which makes sense only for a text that is a
    // date.
    if (!isValidDate(incorporationDate)) {
        return {incorporationDate: translate('common.error.dateInvalid')};
    }
    return isValidPastDate(incorporationDate) ? {} : {incorporationDate: translate('bankAccount.error.incorporationDateFuture')};
}

export function IncorporationDateBusiness(step: StepProps) {
    const {translate} = useLocalize();
    const {incorporationDate} = useSubStepValues({INCORPORATION_DATE});
    // The latest date the picker offers is the moment of rendering. The validator checks this
    // again on submit, since a default from the draft does not come from the picker.
    return (
        <StepForm<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            title={translate('businessInfoStep.selectYourCompanyIncorporationDate')}
            validate={validateIncorporationDate}
            onSubmit={useSave(step, FIELDS.date)}
        >
            <InputWrapper
                InputComponent={DatePicker}
                inputID={INCORPORATION_DATE}
                label={translate('businessInfoStep.incorporationDate')}
                placeholder={translate('common.dateFormat')}
                defaultValue={incorporationDate}
                maxDate={new Date()}
                shouldSaveDraft={!step.isEditing}
            />
        </StepForm>
    );
}

export function IncorporationStateBusiness(step: StepProps) {
    const {translate, localeCompare} = useLocalize();
    const {incorporationState} = useSubStepValues({INCORPORATION_STATE});
    // PushRowFieldsStep takes a list of rows, and here the list has one. Its options are built
    // from the current translate and localeCompare during render, so names and order follow a
    // change of language.
    return (
        <PushRowFieldsStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('businessInfoStep.pleaseSelectTheStateYourCompanyWasIncorporatedIn')}
            pushRowFields={[
                {
                    inputID: INCORPORATION_STATE,
                    description: translate('businessInfoStep.incorporationState'),
                    searchInputTitle: translate('privatePersonalDetails.searchState'),
                    optionsList: getStateNames(translate, localeCompare),
                    defaultValue: incorporationState,
                },
            ]}
            onSubmit={useSave(step, FIELDS.state)}
        />
    );
}
