/**
 * Asks for a person's legal name, birth date, address, phone and SSN digits. The name and birth
 * date questions each stand under two keys with the same words, so reword both together.
 */
export const personalInfoStep = {
    enterYourDateOfBirth: "What's your date of birth?",
    enterYourLegalFirstAndLast: "What's your legal name?",
    personalInfo: 'Personal info',
    whatsYourAddress: "What's your address?",
    whatsYourDOB: "What's your date of birth?",
    whatsYourLegalName: "What's your legal name?",
    whatsYourPhoneNumber: "What's your phone number?",
    whatsYourSSN: 'What are the last four digits of your Social Security Number?',
    noCreditCheck: "Don't worry, this doesn't affect your credit.",
    legalName: 'Legal name',
    last4SSN: 'Last 4 digits of SSN',
    isThisRight: 'Is this information correct?',
};
