/**
 * Holds the English labels for the main settings screen and its troubleshooting tools. The key
 * troubleshoot occurs twice with different shapes: under aboutPage it is a single label, while at
 * the top level it is a group of texts, so the full path matters.
 */
export const initialSettingsPage = {
    about: 'About',
    aboutPage: {
        troubleshoot: 'Troubleshoot',
    },
    account: 'Account',
    debugConsole: {
        shareLog: 'Share log',
    },
    general: 'General',
    help: 'Help',
    restoreStashed: 'Restore stashed login',
    security: 'Security',
    signOut: 'Sign out',
    troubleshoot: {
        kill: 'Kill',
        sentryDebug: 'Tracing debug',
        sentryDebugDescription: 'Log tracing requests to the console',
        sentryHighlightedSpanOps: 'Highlighted span names',
        sentryHighlightedSpanOpsPlaceholder: 'ui.interaction.click, navigation, ui.load',
        softKillTheApp: 'Soft kill the app',
        testCrash: 'Test crash',
        usingImportedState: 'You are using imported state. Press here to clear it.',
    },
    whatIsNew: "What's new",
};
