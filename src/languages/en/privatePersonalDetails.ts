/**
 * Asks for private details and words the errors in them.
 */
export const privatePersonalDetails = {
    address: 'Address',
    enterDateOfBirth: "What's your date of birth?",
    enterLegalName: "What's your legal name?",
    enterPhoneNumber: "What's your phone number?",
    error: {
        // Takes a formatted date; the wording excludes that day itself.
        dateShouldBeAfter: (dateString: string) => `The date should be after ${dateString}.`,
        dateShouldBeBefore: (dateString: string) => `The date should be before ${dateString}.`,
        hasInvalidCharacter: 'A name can only include Latin characters.',
        // Works without an argument. A format adds a second sentence with its own leading space;
        // undefined or an empty string adds nothing.
        incorrectZipFormat: ({zipFormat}: {zipFormat?: string} = {}) => `Incorrect zip code format.${zipFormat ? ` Acceptable format: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Please make sure that the phone number is valid (e.g. +1 234 567 8910).',
    },
};
