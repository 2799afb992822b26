/**
 * Labels the dark, light and device-driven themes.
 */
export const themePage = {
    chooseTheme: 'Choose a theme, or let your device decide.',
    themes: {
        dark: 'Dark',
        light: 'Light',
        system: 'Use device settings',
    },
};
