/*
 * Provides the Dutch texts for copying a workspace: naming it, choosing what to copy, and
 * confirming. The counted entries describe how much of each feature would come along.
 */
import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Geef je nieuwe werkruimte een naam',
    // Suggests a name for the copy, so "Noord" becomes "Noord (kopie)".
    copyName: ({name}) => `${name} (kopie)`,
    currency: ({currency}) => `Valuta: ${currency}`,
    selectFeatures: 'Kies functies om te kopiëren',
    whichFeatures: 'Welke functies wil je naar je nieuwe werkruimte kopiëren?',
    confirmDuplicate: 'Wil je doorgaan?',
    // The number is in both forms, also the singular: 1 gives "1 lid" and 5 gives "5 leden".
    members: ({count}) => ({one: `${count} lid`, other: `${count} leden`}),
    reportFields: ({count}) => ({one: `${count} rapportveld`, other: `${count} rapportvelden`}),
    categories: ({count}) => ({
        one: `${count} categorie en je automatische categorisatieregels`,
        other: `${count} categorieën en je automatische categorisatieregels`,
    }),
    taxes: ({count}) => ({one: `${count} belasting`, other: `${count} belastingen`}),
    rates: ({count}) => ({one: `${count} tarief`, other: `${count} tarieven`}),
    perDiem: ({count}) => ({one: `${count} dagvergoeding`, other: `${count} dagvergoedingen`}),
    // Expects rules as text that is ready to print after the colon; only the count decides between
    // the forms.
    rules: ({count, rules}) => ({
        one: `${count} werkruimteregel: ${rules}`,
        other: `${count} werkruimteregels: ${rules}`,
    }),
    reimbursementAccount: 'terugbetalingsrekening',
    welcomeNote: 'Gebruik vanaf nu mijn nieuwe werkruimte',
    delayedSubmission: 'uitgesteld indienen',
    // Null or undefined becomes an empty name or a zero, while a real 0 stays as it is.
    confirmTitle: ({newWorkspaceName, totalMembers}) =>
        `Je staat op het punt ${newWorkspaceName ?? ''} te maken en te delen met ${totalMembers ?? 0} leden van de oorspronkelijke workspace.`,
    error: 'Er is een fout opgetreden bij het dupliceren van je nieuwe werkruimte. Probeer het opnieuw.',
};
