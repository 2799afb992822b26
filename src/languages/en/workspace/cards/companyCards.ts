/**
 * Supplies the English texts for adding card feeds and assigning company cards; cardProviders is
 * keyed by the feed codes cdf, gl1025 and vcf.
 */
export const companyCards = {
    addNewCard: {
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            vcf: 'Visa Commercial Cards',
        },
        enableFeed: {
            heading: 'Enable your card feed',
            mastercard: 'Enable your Mastercard feed',
            visa: 'Enable your Visa feed',
        },
    },
    assign: 'Assign',
    assignCard: 'Assign card',
    assignCardFailedError: 'This card could not be assigned. Please try again.',
    // Starts in lower case without a subject, so the name of whoever assigned the card has to come
    // before it. 'Ann' and 'company card' give "assigned Ann a company card! ...".
    assignedCard: (assignee: string, companyCard: string) => `assigned ${assignee} a ${companyCard}! Imported transactions will appear in this chat.`,
    cardAlreadyAssignedError: 'This card is already assigned to somebody in another workspace.',
    companyCard: 'company card',
    findCard: 'Find card',
};
