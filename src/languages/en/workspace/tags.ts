/**
 * Supplies the English texts for workspace tags.
 */
export const tags = {
    deleteFailureMessage: 'An error occurred while deleting the tag. Please try again.',
    enableTag: 'Enable tag',
    genericFailureMessage: 'An error occurred while updating the tag. Please try again.',
    requiresTag: 'Members must tag all expenses',
    // The singular is a finished string, but `other` is a function: calling it with 3 gives "3
    // tags".
    tagCount: () => ({one: '1 tag', other: (count: number) => `${count} tags`}),
    updateGLCodeFailureMessage: 'An error occurred while updating the GL code. Please try again.',
};
