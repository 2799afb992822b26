/*
 * Supplies the English texts for expense, report and category rules. Plain labels are strings,
 * while texts that need a link, limit or feature name are functions that insert what the caller
 * passes. Expense limit labels are keyed by shared constants.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';

/**
 * Read once at load, so the constants must exist before this module runs.
 */
const {EXPENSE_LIMIT_TYPES} = CONST.POLICY;

export const rules = {
    individualExpenseRules: {
        // Both arguments are link targets, not labels; the visible words are fixed in the
        // sentence.
        subtitle: ({categoriesPageLink, tagsPageLink}: {categoriesPageLink: string; tagsPageLink: string}) =>
            html`<muted-text>These rules apply to every single expense. You can add more of them to your <a href="${categoriesPageLink}">categories</a> and <a href="${tagsPageLink}">tags</a>.</muted-text>`,
        maxExpenseAge: 'Max expense age',
        maxExpenseAgeDescription: 'Flag expenses that are older than this many days.',
        maxExpenseAgeDays: 'Days',
        maxExpenseAgeHint: 'Leave this empty to allow expenses of any age.',
        maxExpenseAgeError: 'Please enter a whole number of days.',
    },
    expenseReportRules: {
        // The limit is a string shown unchanged, so the caller formats it with its currency.
        autoPayApprovedReportsLimitError: ({limit}: {limit: string}) => `Please enter an amount of at most ${limit}.`,
        // The feature name lands mid-sentence, so its capitalisation should suit that place.
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}: {featureName: string; moreFeaturesLink: string}) =>
            html`To use this rule, first enable ${featureName} in <a href="${moreFeaturesLink}">more features</a>.`,
        unlockFeatureEnableWorkflowsSubtitle: ({featureName}: {featureName: string}) => html`To use this rule, first add ${featureName} to your workflows.`,
    },
    customRules: {
        title: 'Custom rules',
    },
    categoryRules: {
        expenseLimitTypes: {
            [EXPENSE_LIMIT_TYPES.EXPENSE]: 'Per expense',
            [EXPENSE_LIMIT_TYPES.DAILY]: 'Per day',
        },
        requireReceiptsOverList: {
            // A default amount of "$75" gives "$75 • Default".
            default: (defaultAmount: string) => `${defaultAmount} • Default`,
            never: 'Never require receipts',
            always: 'Always require receipts',
        },
    },
};
