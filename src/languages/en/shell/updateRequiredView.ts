/**
 * Tells people that their version is too old to go on.
 */
export const updateRequiredView = {
    title: 'Time for an update',
    body: 'This version of the app no longer works with our servers. Get the latest one to go on where you left off.',
    update: 'Update app',
};
