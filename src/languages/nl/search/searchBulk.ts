/*
 * Dutch texts for acting on several search results at once: exporting, deleting, paying and
 * arranging the table columns. Two entries are functions, because they need the number of selected
 * expenses or the new place of a moved column; the rest are plain strings.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Hiervoor is een verbinding nodig. Je selectie blijft staan, dus je kunt het opnieuw proberen zodra je weer online bent.',
    exportAllTitle: 'Alle overeenkomende items exporteren',
    exportAllPrompt: 'Dat is meer dan je hier kunt downloaden. Dovetta kan je het bestand in plaats daarvan in je chat sturen.',
    exportAllConfirm: 'Stuur me het bestand',
    // Returns both plural forms and leaves the choice to the caller; a count of 3 makes the second
    // read "deze 3 uitgaven".
    deleteConfirmation: ({count}) => ({
        one: 'Weet je zeker dat je deze uitgave wilt verwijderen?',
        other: `Weet je zeker dat je deze ${count} uitgaven wilt verwijderen?`,
    }),
    payApart: {
        title: 'Betaal deze per werkruimte',
        prompt: 'Ze horen bij verschillende werkruimtes, en je hebt nog niet in elk daarvan betaald. Selecteer de rapporten van één werkruimte en kies hoe je betaalt. Daarna kun je ze allemaal samen betalen.',
    },
    payWays: {
        elsewhere: 'Markeren als betaald',
        businessAccount: 'Zakelijke bankrekening',
        personalAccount: 'Persoonlijke rekening',
    },
    columns: {
        explanation: 'Kies wat de tabel toont. Sleep een kolom, of druk op Alt en een pijltoets, om die te verplaatsen.',
        reset: 'Gebruikelijke kolommen herstellen',
        required: 'Altijd getoond',
        avatar: 'Foto',
        // The position is printed as given, so it has to count from one: Foto, 2 and 5 give "Foto
        // is nu kolom 2 van 5".
        moved: ({column, position, total}) => `${column} is nu kolom ${position} van ${total}`,
    },
};
