export const signerInfoStep = {
    fullName: 'Legal full name',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}: {bankAccountLastFour: string; currency: string}) =>
        `is connecting a ${currency} business bank account ending in ${bankAccountLastFour} to Ledgerra to pay employees in ${currency}. For the next step, we need the signer information of a director.`,
    jobTitle: 'Job title',
    whatsYourDOB: "What's your date of birth?",
    whatsYourJobTitle: "What's your job title?",
    whatsYourName: "What's your name?",
};
