/**
 * Words the errors for an email or phone field, which are fixed strings.
 */
export const classmendPage = {
    error: {
        enterEmail: 'Please enter an email.',
        enterPhoneEmail: 'Please enter a valid email or phone number.',
        enterValidEmail: 'Please enter a valid email.',
        tryDifferentEmail: 'Please try a different email.',
    },
};
