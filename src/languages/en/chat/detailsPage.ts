/**
 * Supplies three English labels for the details of a person or message.
 */
export const detailsPage = {
    localTime: 'Local time',
    message: 'Message',
    pronouns: 'Pronouns',
};
