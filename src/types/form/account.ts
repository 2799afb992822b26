/*
 * Names the inputs of the account and profile forms and derives the type of each form's values
 * from those names. The constants exist at run time, for screens to name their inputs, while the
 * types vanish after compiling. "as const" keeps each name as a literal; without it the names
 * would widen to string and the derived types would lose their fields. Several forms share one set
 * of names, so a change to a set reaches each form built on it.
 */
import type {FormValues} from './values';

export const CloseAccountFormInputIDs = {REASON_FOR_LEAVING: 'reasonForLeaving', PHONE_OR_EMAIL: 'phoneOrEmail', SUCCESS: 'success'} as const;
export type CloseAccountForm = FormValues<typeof CloseAccountFormInputIDs>;

export const ExitSurveyFormInputIDs = {RESPONSE: 'response'} as const;
export type ExitSurveyResponseForm = FormValues<typeof ExitSurveyFormInputIDs>;

/**
 * The names carry a prefix of their own, unlike the plain phoneOrEmail of the forms for closing an
 * account and adding a contact method.
 */
export const MergeAccountDetailsFormInputIDs = {PHONE_OR_EMAIL: 'mergeAccountPhoneOrEmail', CONSENT: 'mergeAccountConsent'} as const;
/**
 * The second argument sets the type of an input that is not text. It goes by the input's name,
 * mergeAccountConsent, not by the constant's key, CONSENT.
 */
export type MergeAccountDetailsForm = FormValues<typeof MergeAccountDetailsFormInputIDs, {mergeAccountConsent: boolean}>;

/** The code that was sent by e-mail, and the one of the authenticator app. */
export const ValidateCodeFormInputIDs = {VALIDATE_CODE: 'validateCode', TWO_FACTOR_AUTH_CODE: 'twoFactorAuthCode', RECOVERY_CODE: 'recoveryCode'} as const;
export type ValidateCodeForm = FormValues<typeof ValidateCodeFormInputIDs>;
/**
 * An alias, not a copy: both code forms have the same three fields, and one added for either
 * appears in both.
 */
export type ValidateTfaCodeForm = ValidateCodeForm;

export const DisplayNameFormInputIDs = {FIRST_NAME: 'firstName', LAST_NAME: 'lastName'} as const;
export type DisplayNameForm = FormValues<typeof DisplayNameFormInputIDs>;

export const LegalNameFormInputIDs = {LEGAL_FIRST_NAME: 'legalFirstName', LEGAL_LAST_NAME: 'legalLastName'} as const;
export type LegalNameForm = FormValues<typeof LegalNameFormInputIDs>;

export const DateOfBirthFormInputIDs = {DOB: 'dob'} as const;
export type DateOfBirthForm = FormValues<typeof DateOfBirthFormInputIDs>;

export const PhoneNumberFormInputIDs = {PHONE_NUMBER: 'phoneNumber'} as const;
export type PhoneNumberForm = FormValues<typeof PhoneNumberFormInputIDs>;

/**
 * Also spread into the personal details below, so an input added here turns up in that form as
 * well as in both address forms.
 */
export const ADDRESS_FORM_INPUT_IDS = {
    ADDRESS_LINE_1: 'addressLine1',
    ADDRESS_LINE_2: 'addressLine2',
    COUNTRY: 'country',
    STATE: 'state',
    CITY: 'city',
    ZIP_POST_CODE: 'zipPostCode',
} as const;
export type HomeAddressForm = FormValues<typeof ADDRESS_FORM_INPUT_IDS>;
export type TravelWorkspaceAddressForm = HomeAddressForm;

/** What is asked before a card can be sent or shown. */
export const PERSONAL_DETAILS_FORM_INPUT_IDS = {
    LEGAL_FIRST_NAME: 'legalFirstName',
    LEGAL_LAST_NAME: 'legalLastName',
    DATE_OF_BIRTH: 'dob',
    ...ADDRESS_FORM_INPUT_IDS,
    PHONE_NUMBER: 'phoneNumber',
} as const;
/**
 * Ten fields: two names and the date of birth, the six of the address, and the phone number.
 */
export type PersonalDetailsForm = FormValues<typeof PERSONAL_DETAILS_FORM_INPUT_IDS>;

export const NewContactMethodFormInputIDs = {PHONE_OR_EMAIL: 'phoneOrEmail'} as const;
export type NewContactMethodForm = FormValues<typeof NewContactMethodFormInputIDs>;

export const SettingsStatusSetFormInputIDs = {EMOJI_CODE: 'emojiCode', STATUS_TEXT: 'statusText', CLEAR_AFTER: 'clearAfter'} as const;
export type SettingsStatusSetForm = FormValues<typeof SettingsStatusSetFormInputIDs>;

export const SettingsStatusClearDateFormInputIDs = {DATE_TIME: 'dateTime'} as const;
export type SettingsStatusClearDateForm = FormValues<typeof SettingsStatusClearDateFormInputIDs>;

/** For both forms of the charity programme. */
export const TeacherFormInputIDs = {FIRST_NAME: 'firstName', LAST_NAME: 'lastName', PARTNER_USER_ID: 'partnerUserID'} as const;
export type IKnowATeacherForm = FormValues<typeof TeacherFormInputIDs>;
export type IntroSchoolPrincipalForm = IKnowATeacherForm;

/**
 * The very same object as for the display name, so the two forms cannot differ in their inputs
 * until this becomes an object of its own.
 */
export const OnboardingPersonalDetailsFormInputIDs = DisplayNameFormInputIDs;
export type OnboardingPersonalDetailsForm = DisplayNameForm;

export const OnboardingWorkEmailFormInputIDs = {ONBOARDING_WORK_EMAIL: 'onboardingWorkEmail'} as const;
export type OnboardingWorkEmailForm = FormValues<typeof OnboardingWorkEmailFormInputIDs>;

/** The form shows a record of any kind, so its inputs are the record's own fields. */
export type DebugDetailsForm = Record<string, unknown>;
