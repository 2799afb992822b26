export const closeAccountPage = {
    closeAccount: 'Close account',
    enterYourDefaultContactMethod: 'Please enter your default contact method to close your account.',
};
