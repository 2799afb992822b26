/**
 * Asks whether somebody likes the app, with three possible answers.
 */
export const appReviewModal = {
    title: 'Are you enjoying Ledgerra?',
    description: 'Tell us what you think. It helps us to make the app better for you.',
    positive: 'Yes, I like it',
    negative: 'Not really',
    skip: 'Ask me later',
};
