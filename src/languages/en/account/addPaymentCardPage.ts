export const addPaymentCardPage = {
    error: {
        addressZipCode: 'Please enter a valid zip code.',
    },
};
