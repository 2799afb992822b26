/**
 * Greets members who come over from Classic. The feature lines carry strong tags around their
 * first word, so they have to be shown as markup, unlike the title and buttons.
 */
export const migratedUserWelcomeModal = {
    title: 'Welcome to New Ledgerra!',
    subtitle: 'Everything you know from Classic, in an app that is faster and easier to talk in:',
    confirmText: "Let's go!",
    helpText: 'Try 2-min demo',
    features: {
        search: '<strong>Search</strong> that finds every expense, report, and chat',
        dovetta: '<strong>Dovetta</strong>, who answers your questions around the clock',
        chat: '<strong>Chat</strong> on each expense to clear up questions quickly',
    },
};
