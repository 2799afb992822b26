/**
 * Labels the app section of the preferences and its theme.
 */
export const preferencesPage = {
    appSection: 'App preferences',
    theme: 'Theme',
};
