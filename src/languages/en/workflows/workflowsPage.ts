/*
 * Supplies the wording of the submission frequencies and a function that builds the warning
 * against circular approval. The ordinals serve two lookups, suffixes by plural category and whole
 * words by number.
 */
import {html} from '../../html';

/**
 * Category two gives 22 the suffix 'nd', while key '2' gives 'Second'.
 */
export const workflowsPage = {
    // Swapping the names reverses the statement: name1 approves, name2 stands after 'to'.
    approverCircularReference: ({name1, name2}: {name1: string; name2: string}) =>
        html`<strong>${name1}</strong> already approves reports to <strong>${name2}</strong>. Please choose a different approver to avoid a circular workflow.`,
    submissionFrequencyDateOfMonth: 'Date of month',
    frequencies: {
        byTrip: 'By trip',
        daily: 'Daily',
        instant: 'Instantly',
        lastBusinessDayOfMonth: 'Last business day of the month',
        lastDayOfMonth: 'Last day of the month',
        manually: 'Manually',
        monthly: 'Monthly',
        twiceAMonth: 'Twice a month',
        weekly: 'Weekly',
        ordinals: {
            one: 'st',
            two: 'nd',
            few: 'rd',
            other: 'th',
            '1': 'First',
            '2': 'Second',
            '3': 'Third',
            '4': 'Fourth',
            '5': 'Fifth',
            '6': 'Sixth',
            '7': 'Seventh',
            '8': 'Eighth',
            '9': 'Ninth',
            '10': 'Tenth',
        },
    },
};
