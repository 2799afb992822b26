export const preferencesPage = {
    appSection: 'App preferences',
    appSectionSubtitle: 'Make the app look and speak the way you like.',
    theme: 'Theme',
};
