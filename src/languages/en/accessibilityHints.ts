/**
 * Holds short English accessibility texts as plain strings without parameters.
 */
export const accessibilityHints = {
    newMessageLineIndicator: 'New messages start here',
    preStyledText: 'Preformatted text',
    viewAttachment: 'View attachment',
};
