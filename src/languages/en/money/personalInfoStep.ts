export const personalInfoStep = {
    enterYourDateOfBirth: "What's your date of birth?",
    enterYourLegalFirstAndLast: "What's your legal name?",
    personalInfo: 'Personal info',
    whatsYourAddress: "What's your address?",
    whatsYourDOB: "What's your date of birth?",
    whatsYourLegalName: "What's your legal name?",
};
