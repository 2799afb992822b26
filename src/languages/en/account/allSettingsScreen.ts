/**
 * Holds the one English label of the settings screen.
 */
export const allSettingsScreen = {
    subscription: 'Subscription',
};
