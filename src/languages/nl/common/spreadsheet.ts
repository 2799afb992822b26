/*
 * Holds the Dutch texts for importing a spreadsheet, from choosing a file and mapping columns to
 * row errors and the final result. Entries with a count come in two styles: some return a
 * one/other pair, with the number passed to the plural form later, and others receive the number
 * at once and choose the sentence themselves. Row errors quote the cell as it was found and then
 * show how to write it.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Taken out once because both multi-level tag texts link to the same article.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

/**
 * Anything up to 1 gives the singular, so 0 would read "lid". The only caller uses it after
 * checking that both counts are nonzero.
 */
const nameMembers = (count: number) => (count > 1 ? 'leden' : 'lid');

export const spreadsheet: TranslationTable['spreadsheet'] = {
    chooseColumns: () => ({
        one: 'Het bestand heeft één rij. Controleer wat er in elke kolom staat.',
        // The fixed "nl" locale keeps the digit grouping Dutch whatever the device is set to:
        // 12500 becomes "12.500".
        other: (count: number) => `Het bestand heeft ${count.toLocaleString('nl')} rijen. Controleer wat er in elke kolom staat.`,
    }),
    chooseSpreadsheet: '<muted-text>Kies een bestand met één rij per item.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Kies een bestand met één kolom per niveau. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Bekijk hoe het eruit moet zien</a>.</muted-text>`,
    columnName: ({name}) => `Kolom ${name}`,
    columns: {
        amount: 'Bedrag',
        approvesTo: 'Stuurt door naar',
        destination: 'Bestemming',
        enabled: 'Ingeschakeld',
        ignored: 'Deze kolom negeren',
        submitsTo: 'Dient in bij',
    },
    containsHeader: 'De eerste rij bevat de titels',
    downloadCSV: 'CSV downloaden',
    dragAndDrop: '<muted-text>Zet hier een bestand met één rij per item neer, of kies het hieronder.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Zet hier een bestand met één kolom per niveau neer, of kies het hieronder. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Bekijk hoe het eruit moet zien</a>.</muted-text>`,
    // The row number is printed as given, so the caller has to pass it the way the user counts
    // rows.
    emptyMappedField: ({fieldName, row}) => `Oeps! Het veld "${fieldName}" is leeg in rij ${row}. Vul het in en probeer het opnieuw.`,
    emptySheet: 'Het eerste blad van dit bestand is leeg. Kies een bestand waar iets in staat.',
    encoding: 'Zien sommige letters er verkeerd uit? Kies waar het bestand is geschreven.',
    encodings: {central: 'Midden-Europa', chinese: 'China', japanese: 'Japan', mac: "Oudere Mac-programma's", western: 'West-Europa, Amerika'},
    fieldNotMapped: ({fieldName}) => `Oeps! Je hebt een verplicht veld ("${fieldName}") niet gekoppeld. Controleer het en probeer het opnieuw.`,
    formula: ({row}) => `In rij ${row} staat een formule zonder uitkomst. Open het bestand in een spreadsheetprogramma, sla het daar op en kies het opnieuw.`,
    import: 'Spreadsheet importeren',
    // Only exactly 1 takes the singular; 0 gives "0 categorieën zijn toegevoegd."
    importCategoriesSuccessfulDescription: ({categories}) => (categories === 1 ? '1 categorie is toegevoegd.' : `${categories} categorieën zijn toegevoegd.`),
    importFailedDescription:
        'Controleer of alle velden goed zijn ingevuld en probeer het opnieuw. Blijft het probleem bestaan, neem dan contact op met Dovetta.',
    importFailedTitle: 'Importeren mislukt',
    importMultiLevelTagsSuccessfulDescription: 'Tags met meerdere niveaus zijn toegevoegd.',
    importPerDiemRates: 'Dagvergoedingstarieven importeren',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 dagvergoedingstarief is toegevoegd.' : `${rates} dagvergoedingstarieven zijn toegevoegd.`,
    importRows: () => ({one: '1 rij importeren', other: (count: number) => `${count.toLocaleString('nl')} rijen importeren`}),
    importSpreadsheet: 'Spreadsheet importeren',
    importSpreadsheetLibraryError: 'De spreadsheetlezer kon niet worden geladen. Controleer je internetverbinding en probeer het opnieuw.',
    importSuccessfulTitle: 'Importeren gelukt',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 tag is toegevoegd.' : `${tags} tags zijn toegevoegd.`),
    invalidFileMessage: 'We kunnen dit bestand niet lezen. Controleer of het een spreadsheet met inhoud is en probeer het opnieuw.',
    // An unquoted 28,50 in a comma-separated file splits into two cells, which makes the row
    // longer than the title row. Hence the advice about quotation marks.
    longRow: ({row}) => `Rij ${row} heeft meer cellen dan er titels zijn. Zet bedragen met een komma tussen aanhalingstekens, zoals "28,50".`,
    neededColumns: ({columns}) => `Nodige kolommen: ${columns}.`,
    noAmount: ({amount, row}) => `In rij ${row} staat "${amount}" als bedrag, maar dat is geen getal. Schrijf bedragen als 12,50.`,
    noCurrency: ({currency, row}) => `In rij ${row} staat "${currency}" als valuta. Schrijf de drie letters, zoals EUR.`,
    noLogin: ({login, row}) => `In rij ${row} staat "${login}". Dat is geen e-mailadres en ook geen telefoonnummer met landnummer.`,
    // The quoted role names are what the user will type, so this advice misleads if the import
    // accepts other words.
    noRole: ({role, row}) => `In rij ${row} staat "${role}" als rol. Schrijf "Beheerder", "Auditor" of "Lid".`,
    noRows: 'Er staat niets onder de titels. Kies een bestand met rijen, of geef aan dat de eerste rij geen titels bevat.',
    noYesOrNo: ({row, value}) => `In rij ${row} staat "${value}" waar het item wordt in- of uitgeschakeld. Schrijf "Ja" of "Nee".`,
    // The row named here is the later one; the currency it conflicts with stands higher up for the
    // same destination.
    severalCurrencies: ({currency, destination, row}) =>
        `In rij ${row} staat ${currency} voor "${destination}", maar hoger staat een andere valuta. Geef elke bestemming één valuta.`,
    singleFieldMultipleColumns: ({fieldName}) =>
        `Oeps! Je hebt één veld ("${fieldName}") aan meerdere kolommen gekoppeld. Controleer het en probeer het opnieuw.`,
    sizeNotMet: 'Dit bestand is leeg. Kies een ander bestand.',
    textNeeded: 'Tags met meerdere niveaus komen uit een tekstbestand. Sla je spreadsheet op als CSV en kies dat bestand.',
    tooLarge: 'Dit bestand is uitgepakt veel groter dan een lijst hoort te zijn. Sla alleen het eerste blad op en probeer het opnieuw.',
    tooManyRows: ({limit}) => `Dit bestand heeft meer dan ${limit.toLocaleString('nl')} rijen. Verdeel het over meerdere bestanden.`,
    // An amount such as 1.234 may mean a thousand and more or just over one. Two decimals settle
    // which it is.
    unclearAmount: ({amount, row}) =>
        `In rij ${row} staat "${amount}", en dat kunnen twee verschillende bedragen zijn. Schrijf het met twee decimalen, zoals 1234,00.`,
    upload: 'Een spreadsheet uploaden',
    // The singular leaves the number out, while the plural gets it when the form is picked.
    importMemberConfirmation: () => ({
        one: 'Bevestig hieronder de details voor een nieuw werkruimtelid dat als onderdeel van deze upload zal worden toegevoegd. Bestaande leden ontvangen geen rolupdates of uitnodigingsberichten.',
        other: (count: number) =>
            `Bevestig hieronder de details voor de ${count} nieuwe werkruimteleden die als onderdeel van deze upload zullen worden toegevoegd. Bestaande leden ontvangen geen rolupdates of uitnodigingsberichten.`,
    }),
    // Builds the result from two counts that may each be zero. The order of the checks matters:
    // once "none" and "both" have returned, exactly one count is left.
    importMembersSuccessfulDescription: ({added, updated}) => {
        if (!added && !updated) {
            return 'Er zijn geen leden toegevoegd of bijgewerkt.';
        }
        if (added && updated) {
            // Without a finite verb only the noun has to follow the number, so nameMembers is
            // enough: 1 added and 3 updated gives "1 lid toegevoegd, 3 leden bijgewerkt."
            return `${added} ${nameMembers(added)} toegevoegd, ${updated} ${nameMembers(updated)} bijgewerkt.`;
        }
        if (updated) {
            // Here the verb changes along with the noun ("is" or "zijn"), so whole sentences are
            // chosen.
            return updated > 1 ? `${updated} leden zijn bijgewerkt.` : '1 lid is bijgewerkt.';
        }
        return added > 1 ? `${added} leden zijn toegevoegd.` : '1 lid is toegevoegd.';
    },
};
