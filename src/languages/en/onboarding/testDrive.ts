/*
 * Words the test drive: the prompt to start it, the banner during it and the invitation sent to
 * somebody else. The employee's description carries muted-text tags, while the invitation is
 * written in markdown, so the two can't be shown in the same way.
 */
import {dedent} from '../../dedent';

export const testDrive = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Take a 2-minute test drive',
    },
    modal: {
        title: 'Take us for a test drive',
        description: 'Take a quick product tour to get up to speed fast.',
        confirmText: 'Start test drive',
        helpText: 'Skip',
        employee: {
            description:
                '<muted-text>Get your team <strong>3 free months of Ledgerra!</strong> Just enter your boss’s email below and send them a test expense.</muted-text>',
            email: "Enter your boss's email",
            error: 'That member owns a workspace, please input a new member to test.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: "You're currently test driving Ledgerra",
        readyForTheRealThing: 'Ready for the real thing?',
        getStarted: 'Get started',
    },
    // The name opens the heading, so it must not be empty. The text ends in a colon because a test
    // receipt is meant to follow it.
    employeeInviteMessage: ({name}: {name: string}) =>
        dedent(`
            # ${name} invited you to test drive Ledgerra
            Hey! I just got us *3 months free* to test drive Ledgerra, the fastest way to do expenses.

            Here’s a *test receipt* to show you how it works:
        `),
};
