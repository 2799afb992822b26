/**
 * Fixed English labels and a retry message for a receipt partner connection.
 */
export const receiptPartners = {
    uber: {
        all: 'All',
        linked: 'Linked',
        outstanding: 'Outstanding',
        invitationFailure: 'The invitation could not be sent. Please try again.',
    },
};
