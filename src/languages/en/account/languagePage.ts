/**
 * Holds the one label for the language setting.
 */
export const languagePage = {
    language: 'Language',
};
