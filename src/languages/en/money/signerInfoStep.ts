/**
 * Words the signer step for both sides: the director who gives details and the member who waits
 * for one. Company name, email, currency and last four digits are filled in by functions. The
 * sentence about who is connecting the account starts with a verb, since the member's name goes
 * before it.
 */
export const signerInfoStep = {
    alreadyGiven: 'Your details have been sent already.',
    // Put to one person about themselves, while the questions further down ask the member to name
    // others.
    areYouDirector: ({companyName}: {companyName: string}) => `Are you a director or senior officer of ${companyName}?`,
    director: 'A director of the company',
    enterDetails: 'Enter your details',
    error: {
        sameSigner: 'Please name somebody else.',
    },
    fullName: 'Legal full name',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}: {bankAccountLastFour: string; currency: string}) =>
        `is connecting a ${currency} business bank account ending in ${bankAccountLastFour} to Ledgerra to pay employees in ${currency}. For the next step, we need the signer information of a director.`,
    jobTitle: 'Job title',
    lawWantsSigner: 'The law wants banks to know who signs for a business.',
    reminderSent: 'We have reminded them.',
    sendReminder: 'Send a reminder',
    signerEmail: 'Email of the director',
    signerInfo: 'Signer info',
    thankYou: 'Thank you!',
    thankYouDescription: 'There is nothing more for you to do. The bank account is reviewed once everybody has answered.',
    twoDirectors: 'For an account in Australian dollars two directors have to sign.',
    waiting: 'Waiting for a director',
    // The email is that of the director who was asked, not of the member reading the text.
    waitingDescription: ({email}: {email: string}) =>
        `We've asked ${email} for their details. You can go on as soon as they have answered, which takes them about five minutes.`,
    waitingForYou: 'Your details are missing',
    waitingForYouDescription: 'You are named as a director who signs for the company. The bank account can be set up as soon as we have your details.',
    whatsYourAddress: "What's your home address?",
    whatsYourDOB: "What's your date of birth?",
    whatsYourJobTitle: "What's your job title?",
    whatsYourName: "What's your name?",
    // Speaks of two people, in line with the two-director rule for Australian dollars.
    whoAreDirectors: ({companyName}: {companyName: string}) => `Which two directors or senior officers of ${companyName} will sign?`,
    // Used where a single director is enough.
    whoIsDirector: ({companyName}: {companyName: string}) => `Who is a director or senior officer of ${companyName}?`,
    // Presumes that one director is known already and asks for the second.
    whoIsOtherDirector: ({companyName}: {companyName: string}) => `Who is the other director of ${companyName}?`,
};
