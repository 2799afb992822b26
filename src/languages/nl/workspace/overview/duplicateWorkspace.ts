import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Geef je nieuwe werkruimte een naam',
    copyName: ({name}) => `${name} (kopie)`,
    selectFeatures: 'Kies functies om te kopiëren',
    whichFeatures: 'Welke functies wil je naar je nieuwe werkruimte kopiëren?',
    confirmDuplicate: 'Wil je doorgaan?',
    categories: 'categorieën en je automatische categorisatieregels',
    reimbursementAccount: 'terugbetalingsrekening',
    welcomeNote: 'Gebruik vanaf nu mijn nieuwe werkruimte',
    delayedSubmission: 'uitgesteld indienen',
    confirmTitle: ({newWorkspaceName, totalMembers}) =>
        `Je staat op het punt ${newWorkspaceName ?? ''} te maken en te delen met ${totalMembers ?? 0} leden van de oorspronkelijke workspace.`,
    error: 'Er is een fout opgetreden bij het dupliceren van je nieuwe werkruimte. Probeer het opnieuw.',
};
