/*
 * Words the custom status, the time at which it ends, and the vacation delegate. The labels for
 * the end times are keyed by the status types in CONST, so a stored type finds its label directly.
 */
import {CONST} from '@/CONST';

/**
 * These values become the keys of timePeriods, so they have to differ: of two equal keys, the
 * later label would replace the earlier.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

export const statusPage = {
    chooseLaterTime: 'Choose a later time.',
    clearAfter: 'Clear after',
    clearAfterText: 'When should your status end?',
    clearStatus: 'Clear status',
    date: 'Date',
    emoji: 'Choose an emoji',
    message: 'Message',
    status: 'Status',
    statusText: 'Tell others what you are doing. It stands beside your name.',
    time: 'Time',
    timePeriods: {
        [NEVER]: 'Never',
        [THIRTY_MINUTES]: '30 minutes',
        [ONE_HOUR]: '1 hour',
        [AFTER_TODAY]: 'Today',
        [AFTER_WEEK]: 'This week',
        [CUSTOM]: 'Custom',
    },
    // Expects a time already formatted for display: "5:00 PM" gives "Until 5:00 PM".
    untilTime: ({time}: {time: string}) => `Until ${time}`,
    removeVacationDelegate: 'Remove vacation delegate',
    vacationDelegate: 'Vacation delegate',
    vacationDelegateError: 'There was an error updating your vacation delegate.',
    vacationDelegateHint: 'Somebody who approves reports for you while you are away.',
    vacationDelegateText: 'They act for you until you remove them here.',
    vacationDelegateTitle: 'Choose a vacation delegate',
    // A warning, not a refusal: the user may continue, and the text then announces an email to the
    // workspace admins.
    vacationDelegateWarning: ({nameOrEmail}: {nameOrEmail: string}) =>
        `You're making ${nameOrEmail} your vacation delegate, but they aren't in all of your workspaces yet. If you continue, we'll email the admins of all your workspaces to add them.`,
    vacationDelegateWarningTitle: 'Not in all of your workspaces',
};
