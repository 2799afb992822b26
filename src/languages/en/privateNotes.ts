/**
 * Titles the private notes and words a failed save.
 */
export const privateNotes = {
    title: 'Private notes',
    error: {
        genericFailureMessage: "Private notes couldn't be saved.",
    },
};
