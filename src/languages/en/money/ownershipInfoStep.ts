export const ownershipInfoStep = {
    whatsTheOwnersDOB: "What's the owner's date of birth?",
    whatsTheOwnersName: "What's the owner's legal name?",
    whatsYourDOB: "What's your date of birth?",
    whatsYourName: "What's your legal name?",
};
