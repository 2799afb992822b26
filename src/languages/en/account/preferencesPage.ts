/**
 * Labels the preferences for sounds, news, notifications and theme.
 */
export const preferencesPage = {
    appSection: 'App preferences',
    appSectionSubtitle: 'Make the app look and speak the way you like.',
    muteSounds: 'Mute sounds',
    newsletter: 'Product news by email',
    notifications: 'Notifications',
    theme: 'Theme',
};
