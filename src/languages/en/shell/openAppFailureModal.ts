/**
 * Shown when loading fails, with a way to retry.
 */
export const openAppFailureModal = {
    title: "We couldn't load your data",
    subtitle: 'Your changes are kept on this device. Please check your connection and try again.',
    refreshAndTryAgain: 'Refresh and try again',
};
