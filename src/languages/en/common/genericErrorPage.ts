export const genericErrorPage = {
    title: 'Something went wrong!',
    body: {
        helpTextMobile: 'Please close and reopen the app, or switch to',
        helpTextWeb: 'web.',
        helpTextBrowser: 'Please refresh to try again.',
        helpTextDovetta: 'If the problem persists, reach out to',
    },
    refresh: 'Refresh',
};
