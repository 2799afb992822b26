/**
 * Wording that offers a new version of the app.
 */
export const baseUpdateAppModal = {
    updateApp: 'Update app',
    updatePrompt: 'A new version of the app is ready. Update now, or restart the app when it suits you.',
};
