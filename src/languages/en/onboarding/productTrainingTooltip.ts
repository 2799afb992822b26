/**
 * Holds the hints that point at parts of the app. Each hint is wrapped in tooltip tags and so must
 * be shown as markup; tryItOut is the exception, a plain label. The line breaks inside some hints
 * are set by hand, so check them when rewording.
 */
export const productTrainingTooltip = {
    dovettaLHNGBR: '<tooltip>Get started <strong>here!</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Rename your saved searches</strong> here!</tooltip>',
    accountSwitcher: '<tooltip>Access your <strong>Copilot accounts</strong> here</tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Scan our test receipt</strong> to see how it works!</tooltip>',
        manager: '<tooltip>Choose our <strong>test manager</strong> to try it out!</tooltip>',
        confirmation: '<tooltip>Now, <strong>submit your expense</strong> and watch the\nmagic happen!</tooltip>',
        tryItOut: 'Try it out',
    },
    outstandingFilter: '<tooltip>Filter for expenses\nthat <strong>need approval</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Send this receipt to\n<strong>complete the test drive!</strong></tooltip>',
};
