/**
 * Questions and labels about the person who signs.
 */
export const signerInfoStep = {
    fullName: 'Legal full name',
    jobTitle: 'Job title',
    whatsYourDOB: "What's your date of birth?",
    whatsYourJobTitle: "What's your job title?",
    whatsYourName: "What's your name?",
};
