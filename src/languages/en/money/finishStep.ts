/**
 * Tells the member that the details are under review and offers a chat.
 */
export const finishStep = {
    chat: 'Chat with Dovetta',
    reviewing: "We're reviewing your information",
    reviewingDescription: "This takes about one business day. We'll let you know when the bank account is ready, or if anything is missing.",
};
