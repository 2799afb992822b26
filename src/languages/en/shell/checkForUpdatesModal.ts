/**
 * Covers the three outcomes of looking for an update: one was found, there is none, or the check
 * failed.
 */
export const checkForUpdatesModal = {
    available: {
        title: 'Update available',
        // The promise to notify is dropped for silent updates. Leaving the flag out keeps it.
        message: ({isSilentUpdating}: {isSilentUpdating?: boolean}) =>
            `The new version will be available shortly.${isSilentUpdating ? '' : " We'll notify you when we're ready to update."}`,
        soundsGood: 'Sounds good',
    },
    notAvailable: {
        title: 'Update not available',
        message: 'There is no update available right now. Please check again later.',
        okay: 'Okay',
    },
    error: {
        title: 'Update check failed',
        message: "We couldn't look for an update. Please try again in a bit.",
    },
};
