import {CONST} from '@/CONST';
import {AddressForm} from '@/components/account/AddressForm';
import {Text} from '@/components/kit/basics/Text';
import {ConfirmationStep, DateOfBirthStep, FullNameStep, SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {usePersonalDetailsFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {formatAddress} from '@/libs/text/addresses';
import {formatDay} from '@/libs/text/DateUtils';
import {formatE164PhoneNumber, getPhoneLogin, getPhoneNumberWithoutSpecialChars, validateNumber} from '@/libs/text/LoginUtils';
import {PERSONAL_DETAILS_FORM_INPUT_IDS as INPUT_IDS, type PersonalDetailsForm} from '@/types/form';
import {FIELDS} from './values';

const FORM = {formID: KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM, forwardedFSClass: CONST.FULLSTORY.CLASS.MASK} as const;
const {ADDRESS, DATE_OF_BIRTH, LEGAL_NAME, PHONE_NUMBER} = CONST.MISSING_PERSONAL_DETAILS_INDEXES.MAPPING;

export type HolderStepProps = SubStepProps<Partial<PersonalDetailsForm>> & {
    /** All answers so far. */
    personalDetailsValues: PersonalDetailsForm;
};

const useSave = ({onNext}: HolderStepProps, fieldIds: ReadonlyArray<keyof PersonalDetailsForm>) =>
    usePersonalDetailsFormSubmit({fieldIds, onNext, shouldSaveDraft: true});

export function LegalName({personalDetailsValues: values, ...step}: HolderStepProps) {
    const {translate} = useLocalize();
    return (
        <FullNameStep
            {...step}
            {...FORM}
            formTitle={translate('privatePersonalDetails.enterLegalName')}
            stepFields={FIELDS.name}
            firstNameInputID={INPUT_IDS.LEGAL_FIRST_NAME}
            lastNameInputID={INPUT_IDS.LEGAL_LAST_NAME}
            defaultValues={{firstName: values.legalFirstName, lastName: values.legalLastName}}
            onSubmit={useSave({...step, personalDetailsValues: values}, FIELDS.name)}
        />
    );
}

export function DateOfBirth({personalDetailsValues: values, ...step}: HolderStepProps) {
    const {translate} = useLocalize();
    return (
        <DateOfBirthStep
            {...step}
            {...FORM}
            formTitle={translate('privatePersonalDetails.enterDateOfBirth')}
            stepFields={FIELDS.dateOfBirth}
            dobInputID={INPUT_IDS.DATE_OF_BIRTH}
            dobDefaultValue={values.dob}
            onSubmit={useSave({...step, personalDetailsValues: values}, FIELDS.dateOfBirth)}
        />
    );
}

export function AddressStep(step: HolderStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {addressLine1, addressLine2, city, country, state, zipPostCode} = step.personalDetailsValues;
    const save = useSave(step, FIELDS.address);
    return (
        <>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb6]}>
                {translate('cardHolderPage.address')}
            </Text>
            <AddressForm
                formID={KORUNDKEYS.FORMS.HOME_ADDRESS_FORM}
                submitButtonText={translate(step.isEditing ? 'common.confirm' : 'common.next')}
                street1={addressLine1}
                street2={addressLine2}
                city={city}
                state={state}
                zip={zipPostCode}
                country={country}
                onSubmit={save}
            />
        </>
    );
}

export function PhoneNumberStep({personalDetailsValues: values, ...step}: HolderStepProps) {
    const {translate} = useLocalize();
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY_CODE);
    const save = useSave({...step, personalDetailsValues: values}, FIELDS.phoneNumber);
    return (
        <SingleFieldStep
            {...step}
            {...FORM}
            formTitle={translate('privatePersonalDetails.enterPhoneNumber')}
            inputId={INPUT_IDS.PHONE_NUMBER}
            inputLabel={translate('common.phoneNumber')}
            inputMode={CONST.INPUT_MODE.TEL}
            defaultValue={values.phoneNumber}
            validate={({phoneNumber}, translateText) => {
                if (!phoneNumber) {
                    return {phoneNumber: translateText('common.error.fieldRequired')};
                }
                return validateNumber(getPhoneLogin(phoneNumber, countryCode)) ? {} : {phoneNumber: translateText('common.error.phoneNumber')};
            }}
            onSubmit={(typed) => save({...typed, phoneNumber: formatE164PhoneNumber(getPhoneNumberWithoutSpecialChars(typed.phoneNumber), countryCode) ?? ''})}
        />
    );
}

export function Confirmation({personalDetailsValues: values, onMove, onNext}: HolderStepProps) {
    const {translate} = useLocalize();
    const {addressLine1, addressLine2, city, country, dob, legalFirstName, legalLastName, phoneNumber, state, zipPostCode} = values;
    const address = formatAddress({street: `${addressLine1}\n${addressLine2}`, city, state, zip: zipPostCode, country}, translate);
    return (
        <ConfirmationStep
            pageTitle={translate('cardHolderPage.confirm')}
            summaryItems={[
                {description: translate('personalInfoStep.legalName'), title: `${legalFirstName} ${legalLastName}`, stepIndex: LEGAL_NAME},
                {description: translate('privatePersonalDetails.dateOfBirth'), title: formatDay(dob), stepIndex: DATE_OF_BIRTH},
                {description: translate('privatePersonalDetails.address'), title: address, stepIndex: ADDRESS},
                {description: translate('common.phoneNumber'), title: phoneNumber, stepIndex: PHONE_NUMBER},
            ]}
            forwardedFSClass={FORM.forwardedFSClass}
            onMove={onMove}
            onNext={onNext}
        />
    );
}
