/**
 * Labels for moving forward and back through the history.
 */
export const historyMenu = {
    forward: 'Forward',
    back: 'Back',
};
