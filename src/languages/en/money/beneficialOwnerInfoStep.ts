/**
 * English questions for a business owner's legal name and birth date.
 */
export const beneficialOwnerInfoStep = {
    enterLegalFirstAndLastName: "What's the owner's legal name?",
    enterTheDateOfBirthOfTheOwner: "What's the owner's date of birth?",
};
