/*
 * Names the inputs of the business bank account forms and derives the types of their answers. The
 * constants are grouped by step, but the answers are not: the groups are flattened into one object
 * whose keys are the input names. Two inputs with the same name therefore share one answer, as
 * companyName does in the business step and in the part for foreign accounts. Two smaller forms,
 * for global reimbursements and for a signer's details, follow with types of their own and flags
 * for the progress of saving.
 */
import type {FormValues, UploadedFiles} from './values';

/** The business bank account. An input ID is at once the name of the stored answer. */
export const ReimbursementAccountInputIDs = {
    BANK_INFO_STEP: {
        ROUTING_NUMBER: 'routingNumber',
        ACCOUNT_NUMBER: 'accountNumber',
        BANK_NAME: 'bankName',
        PLAID_ACCOUNT_ID: 'plaidAccountID',
        PLAID_ACCESS_TOKEN: 'plaidAccessToken',
        PLAID_MASK: 'mask',
        IS_SAVINGS: 'isSavings',
    },
    PERSONAL_INFO_STEP: {
        FIRST_NAME: 'firstName',
        LAST_NAME: 'lastName',
        DOB: 'dob',
        SSN_LAST_4: 'ssnLast4',
        STREET: 'requestorAddressStreet',
        CITY: 'requestorAddressCity',
        STATE: 'requestorAddressState',
        ZIP_CODE: 'requestorAddressZipCode',
    },
    BUSINESS_INFO_STEP: {
        COMPANY_NAME: 'companyName',
        COMPANY_TAX_ID: 'companyTaxID',
        COMPANY_WEBSITE: 'website',
        COMPANY_PHONE: 'companyPhone',
        STREET: 'addressStreet',
        CITY: 'addressCity',
        STATE: 'addressState',
        ZIP_CODE: 'addressZipCode',
        INCORPORATION_TYPE: 'incorporationType',
        INCORPORATION_DATE: 'incorporationDate',
        INCORPORATION_STATE: 'incorporationState',
        INCORPORATION_CODE: 'industryCode',
        HAS_NO_CONNECTION_TO_CANNABIS: 'hasNoConnectionToCannabis',
    },
    COMPLETE_VERIFICATION: {
        IS_AUTHORIZED_TO_USE_BANK_ACCOUNT: 'isAuthorizedToUseBankAccount',
        ACCEPT_TERMS_AND_CONDITIONS: 'acceptTermsAndConditions',
        CERTIFY_TRUE_INFORMATION: 'certifyTrueInformation',
    },
    AMOUNT1: 'amount1',
    AMOUNT2: 'amount2',
    AMOUNT3: 'amount3',
    ADDITIONAL_DATA: {
        COUNTRY: 'country',
        /** That of the workspace when the country was told. Nobody types it. */
        CURRENCY: 'currency',
        ROUTING_CODE: 'routingCode',
        ACCOUNT_HOLDER_NAME: 'accountHolderName',
        ACCOUNT_HOLDER_ADDRESS_1: 'accountHolderAddress1',
        ACCOUNT_HOLDER_CITY: 'accountHolderCity',
        ACCOUNT_HOLDER_REGION: 'accountHolderRegion',
        ACCOUNT_HOLDER_POSTAL: 'accountHolderPostal',
        ADDRESS_NAME: 'addressName',
        ADDRESS_STREET: 'accountAddressStreet',
        ADDRESS_CITY: 'accountAddressCity',
        ADDRESS_STATE: 'accountAddressState',
        ADDRESS_ZIP_CODE: 'accountAddressZipCode',
        /** Accounts outside the home country. */
        CORPAY: {
            SWIFT_BIC_CODE: 'swiftBicCode',
            ACCOUNT_HOLDER_COUNTRY: 'accountHolderCountry',
            COMPANY_NAME: 'companyName',
            COMPANY_WEBSITE: 'websiteUrl',
            COMPANY_STREET: 'companyStreetAddress',
            COMPANY_CITY: 'companyCity',
            COMPANY_POSTAL_CODE: 'companyPostalCode',
            COMPANY_STATE: 'companyState',
            COMPANY_COUNTRY_CODE: 'companyCountryCode',
            BUSINESS_CONTACT_NUMBER: 'businessContactNumber',
            BUSINESS_CONFIRMATION_EMAIL: 'businessConfirmationEmail',
            BUSINESS_REGISTRATION_INCORPORATION_NUMBER: 'businessRegistrationIncorporationNumber',
            TAX_ID_EIN_NUMBER: 'taxIDEINNumber',
            FORMATION_INCORPORATION_COUNTRY_CODE: 'formationIncorporationCountryCode',
            FORMATION_INCORPORATION_STATE: 'formationIncorporationState',
            BUSINESS_CATEGORY: 'natureOfBusiness',
            APPLICANT_TYPE_ID: 'applicantTypeId',
            BUSINESS_TYPE_ID: 'businessTypeId',
            ANNUAL_VOLUME: 'annualVolume',
            TRADE_VOLUME: 'tradeVolume',
            OWNS_MORE_THAN_25_PERCENT: 'ownsMoreThan25Percent',
            ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE: 'anyIndividualOwn25PercentOrMore',
            BENEFICIAL_OWNERS: 'beneficialOwners',
            SIGNER_FULL_NAME: 'signerFullName',
            SIGNER_JOB_TITLE: 'signerJobTitle',
            SIGNER_DATE_OF_BIRTH: 'signerDateOfBirth',
            SIGNER_EMAIL: 'signerEmail',
            SECOND_SIGNER_EMAIL: 'secondSignerEmail',
            PROVIDE_TRUTHFUL_INFORMATION: 'provideTruthfulInformation',
            AGREE_TO_TERMS_AND_CONDITIONS: 'agreeToTermsAndConditions',
            CONSENT_TO_PRIVACY_NOTICE: 'consentToPrivacyNotice',
            AUTHORIZED_TO_BIND_CLIENT_TO_AGREEMENT: 'authorizedToBindClientToAgreement',
            ACH_AUTHORIZATION_FORM: 'achAuthorizationForm',
        },
    },
} as const;

/**
 * Boxes to tick, which hold true or false where other inputs hold text. The keys are input names
 * and must match the values in the constants, as in PROVIDE_TRUTHFUL_INFORMATION:
 * 'provideTruthfulInformation'. Both the bank account form and the one for global reimbursements
 * use this type, so renaming a consent means changing it here and in both sets of constants.
 */
type Consents = Record<'agreeToTermsAndConditions' | 'authorizedToBindClientToAgreement' | 'consentToPrivacyNotice' | 'provideTruthfulInformation', boolean>;

/**
 * The three steps get their fields from the constants, but the confirmations and the amounts are
 * written out by hand. The amounts stand beside the groups at the top level of the constants, so
 * there is no group to derive them from. A new confirmation or a fourth amount must be added here
 * too, or the form's type will not know it. The amounts are text and have to be parsed before they
 * are compared or added up.
 */
type USDInputs = FormValues<typeof ReimbursementAccountInputIDs.BANK_INFO_STEP, {isSavings: boolean}> &
    FormValues<typeof ReimbursementAccountInputIDs.PERSONAL_INFO_STEP> &
    FormValues<typeof ReimbursementAccountInputIDs.BUSINESS_INFO_STEP, {hasNoConnectionToCannabis: boolean}> &
    Record<'acceptTermsAndConditions' | 'certifyTrueInformation' | 'isAuthorizedToUseBankAccount', boolean> &
    Record<'amount1' | 'amount2' | 'amount3', string>;

/**
 * CORPAY is left out of the first part because it is a group of names and not a name itself; the
 * second part then adds its inputs at the same level as the others. An answer is thus read as
 * form.swiftBicCode, with no CORPAY in between. The second argument lists the inputs that are not
 * text: the consents, the two questions about ownership and the uploaded form.
 */
type AdditionalInputs = FormValues<Omit<typeof ReimbursementAccountInputIDs.ADDITIONAL_DATA, 'CORPAY'>> &
    FormValues<
        typeof ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY,
        Consents & {ownsMoreThan25Percent: boolean; anyIndividualOwn25PercentOrMore: boolean; achAuthorizationForm: UploadedFiles}
    >;

/** Fields of owners and signers are named while they are entered, and the provider adds inputs of its own. */
export type ReimbursementAccountForm = AdditionalInputs &
    USDInputs & {[ownerOrSignerField: `${string}_${string}`]: UploadedFiles | boolean | string | undefined};

/**
 * All ten names also occur in the CORPAY group with the same spelling, so an answer has the same
 * key in both forms. They are repeated here, not taken from there, and a change to one set does
 * not reach the other. Go by the constant and not by a guess at the key: BUSINESS_CATEGORY, for
 * one, is stored as natureOfBusiness.
 */
export const EnableGlobalReimbursementsInputIDs = {
    BUSINESS_REGISTRATION_INCORPORATION_NUMBER: 'businessRegistrationIncorporationNumber',
    BUSINESS_CATEGORY: 'natureOfBusiness',
    APPLICANT_TYPE_ID: 'applicantTypeId',
    TRADE_VOLUME: 'tradeVolume',
    ANNUAL_VOLUME: 'annualVolume',
    PROVIDE_TRUTHFUL_INFORMATION: 'provideTruthfulInformation',
    AGREE_TO_TERMS_AND_CONDITIONS: 'agreeToTermsAndConditions',
    CONSENT_TO_PRIVACY_NOTICE: 'consentToPrivacyNotice',
    AUTHORIZED_TO_BIND_CLIENT_TO_AGREEMENT: 'authorizedToBindClientToAgreement',
    ACH_AUTHORIZATION_FORM: 'achAuthorizationForm',
} as const;
/**
 * The inputs, together with two flags that have no entry among the constants because they describe
 * the saving of the form and not an answer in it.
 */
export type EnableGlobalReimbursementsForm = FormValues<typeof EnableGlobalReimbursementsInputIDs, Consents & {achAuthorizationForm: UploadedFiles}> & {
    /**
     * Optional like isSuccess, so a form that was never sent has neither flag. Treat undefined as
     * false.
     */
    isEnablingGlobalReimbursements?: boolean;
    isSuccess?: boolean;
};

/**
 * Two spellings are mixed on purpose of the keys: signer_city has an underscore and so fits the
 * open pattern for owner and signer fields in ReimbursementAccountForm, while signerEmail does not
 * and is declared there by name. Respelling a name can therefore move it in or out of that
 * pattern. SIGNER_COUNTRY is stored as signer_nationality.
 */
export const EnterSignerInfoInputIDs = {
    SIGNER_FULL_NAME: 'signerFullName',
    SIGNER_DATE_OF_BIRTH: 'signerDateOfBirth',
    SIGNER_JOB_TITLE: 'signerJobTitle',
    SIGNER_EMAIL: 'signerEmail',
    SIGNER_CITY: 'signer_city',
    SIGNER_STREET: 'signer_street',
    SIGNER_STATE: 'signer_state',
    SIGNER_ZIP_CODE: 'signer_zipCode',
    SIGNER_COUNTRY: 'signer_nationality',
    SIGNER_COMPLETE_RESIDENTIAL_ADDRESS: 'signerCompleteResidentialAddress',
    SIGNER_COPY_OF_ID: 'signerCopyOfID',
    SIGNER_ADDRESS_PROOF: 'signerAddressProof',
    SIGNER_CODICE_FISCALE: 'signerCodiceFiscale',
    PROOF_OF_DIRECTORS: 'proofOfDirectors',
    DOWNLOADED_PDS_AND_FSG: 'downloadedPDSandFSG',
} as const;
/**
 * Four of the inputs hold uploaded files, signerCodiceFiscale among them, although its name could
 * pass for a text field. The tick for the downloaded documents is a boolean. The flags for saving
 * and success are added outside the inputs, as in the form for global reimbursements.
 */
export type EnterSignerInfoForm = FormValues<
    typeof EnterSignerInfoInputIDs,
    Record<'proofOfDirectors' | 'signerAddressProof' | 'signerCodiceFiscale' | 'signerCopyOfID', UploadedFiles> & {downloadedPDSandFSG: boolean}
> & {isSavingSignerInformation?: boolean; isSuccess?: boolean};
