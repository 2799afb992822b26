export const contact = {
    importContactsExplanation: 'to find people you know faster.',
    importContactsTitle: 'Import your contacts',
};
