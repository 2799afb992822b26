/**
 * Asks about a business owner, with one set of questions for the member and one for another owner.
 * The limits 25 and 100 are fixed words here, so they must change together with the rule they
 * describe.
 */
export const ownershipInfoStep = {
    error: {
        percentage: 'Please enter a percentage from 25 to 100.',
        tooMuchTogether: "All owners together can't own more than 100%.",
    },
    nationality: 'Nationality',
    ownershipPercentage: 'Ownership percentage',
    // Adds the percent sign itself, so pass the bare number: "25" gives "Owns 25%".
    percentageOwned: (percentage: string) => `Owns ${percentage}%`,
    whatsTheOwnersDOB: "What's the owner's date of birth?",
    whatsTheOwnersName: "What's the owner's legal name?",
    whatsTheOwnersNationality: "What's the owner's nationality?",
    whatsTheOwnersPercentage: 'What percentage of the business does the owner own?',
    whatsYourDOB: "What's your date of birth?",
    whatsYourName: "What's your legal name?",
    whatsYourNationality: "What's your nationality?",
    whatsYourPercentage: 'What percentage of the business do you own?',
};
