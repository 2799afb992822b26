/*
 * Words the whole Italian spreadsheet import: choosing a file, matching its columns, reporting a
 * row that can't be used, and confirming the result. Row errors receive the row number and usually
 * the offending text, so the user can find the cell in the file. Counted texts come in two ways:
 * some return one and other forms for the caller to pick from, while others receive the number and
 * choose the wording themselves. Texts with a link or values inside markup go through html.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Read once when the module loads, so CONST must be ready by then. Both multi-level tag texts link
 * to this article.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;
export const spreadsheet: TranslationTable['spreadsheet'] = {
    // Returns both plural forms without knowing the number; the count reaches only the other form.
    chooseColumns: () => ({
        one: 'Il file ha una riga. Controlla che cosa contiene ogni colonna.',
        // The Italian locale groups digits with points, so 12500 rows read "12.500 righe".
        other: (count) => `Il file ha ${count.toLocaleString('it')} righe. Controlla che cosa contiene ogni colonna.`,
    }),
    chooseSpreadsheet: '<muted-text>Scegli un file con una riga per ogni voce.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Scegli un file con una colonna per ogni livello. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Guarda come deve essere</a>.</muted-text>`,
    // The name goes in unchanged, so "B" gives "Colonna B".
    columnName: ({name}) => `Colonna ${name}`,
    columns: {
        amount: 'Importo',
        approvesTo: 'Approva e inoltra a',
        destination: 'Destinazione',
        enabled: 'Attivo',
        ignored: 'Ignora questa colonna',
        submitsTo: 'Invia a',
    },
    containsHeader: 'La prima riga contiene i titoli',
    downloadCSV: 'Scarica CSV',
    dragAndDrop: '<muted-text>Trascina qui un file con una riga per ogni voce, o sceglilo qui sotto.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Trascina qui un file con una colonna per ogni livello, o sceglilo qui sotto. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Guarda come deve essere</a>.</muted-text>`,
    // Concerns a column that was matched but has a blank cell; fieldNotMapped covers a required
    // field with no column at all.
    emptyMappedField: ({fieldName, row}) => `Ops! Il campo "${fieldName}" è vuoto nella riga ${row}. Compilalo e riprova.`,
    emptySheet: 'Il primo foglio di questo file è vuoto. Scegli un file con del testo.',
    encoding: 'Alcune lettere sono sbagliate? Scegli dove è stato scritto il file.',
    encodings: {central: 'Europa centrale', chinese: 'Cina', japanese: 'Giappone', mac: 'Vecchi programmi per Mac', western: 'Europa occidentale, Americhe'},
    fieldNotMapped: ({fieldName}) => `Ops! Non hai associato un campo obbligatorio ("${fieldName}"). Controlla e riprova.`,
    // The file holds the formula but no computed value, which is why opening and saving it in a
    // spreadsheet program is advised.
    formula: ({row}) => `Nella riga ${row} c'è una formula senza risultato. Apri il file in un programma per fogli di calcolo, salvalo e sceglilo di nuovo.`,
    import: 'Importa foglio di calcolo',
    // Chooses the wording itself: 1 has its own sentence, and other numbers, 0 included, take the
    // plural.
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? 'È stata aggiunta 1 categoria.' : `Sono state aggiunte ${categories} categorie.`,
    importFailedDescription: 'Assicurati che tutti i campi siano compilati correttamente e riprova. Se il problema persiste, contatta Dovetta.',
    importFailedTitle: 'Importazione non riuscita',
    importMultiLevelTagsSuccessfulDescription: 'Sono stati aggiunti i tag a più livelli.',
    importPerDiemRates: 'Importa tariffe di diaria',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? 'È stata aggiunta 1 tariffa di diaria.' : `Sono state aggiunte ${rates} tariffe di diaria.`,
    // Here the caller picks the form, unlike in the success texts, which compare the number with 1
    // themselves.
    importRows: () => ({one: 'Importa 1 riga', other: (count) => `Importa ${count.toLocaleString('it')} righe`}),
    importSpreadsheet: 'Importa foglio di calcolo',
    importSpreadsheetLibraryError: 'Non è stato possibile caricare il lettore di fogli di calcolo. Controlla la connessione a Internet e riprova.',
    importSuccessfulTitle: 'Importazione riuscita',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? 'È stato aggiunto 1 tag.' : `Sono stati aggiunti ${tags} tag.`),
    invalidFileMessage: 'Non riusciamo a leggere questo file. Controlla che sia un foglio di calcolo non vuoto e riprova.',
    // Without quotes, a comma inside an amount also splits cells: 28,50 would be read as 28 and
    // 50, making the row longer than the headings.
    longRow: ({row}) => `La riga ${row} ha più celle dei titoli. Scrivi tra virgolette gli importi con la virgola, come "28,50".`,
    // Nothing is joined here, so the caller supplies the finished list of column names.
    neededColumns: ({columns}) => `Colonne necessarie: ${columns}.`,
    // Repeats the cell's text in quotes, so "abc" in row 4 can be found by searching the file.
    noAmount: ({amount, row}) => `Nella riga ${row} l'importo è "${amount}", che non è un numero. Scrivi gli importi così: 12,50.`,
    noCurrency: ({currency, row}) => `Nella riga ${row} la valuta è "${currency}". Scrivi le tre lettere, ad esempio EUR.`,
    noLogin: ({login, row}) => `Nella riga ${row} c'è "${login}", che non è né un indirizzo e-mail né un numero di telefono con il prefisso internazionale.`,
    // Names the roles by their Italian words, which are what the user is told to type.
    noRole: ({role, row}) => `Nella riga ${row} c'è "${role}" come ruolo. Scrivi "Amministratore", "Revisore" o "Membro".`,
    noRows: "Sotto i titoli non c'è nulla. Scegli un file con qualche riga, o indica che la prima riga non contiene titoli.",
    noYesOrNo: ({row, value}) => `Nella riga ${row} c'è "${value}" dove la voce viene attivata o disattivata. Scrivi "Sì" o "No".`,
    // The clash is with an earlier row for the same destination, so the row named here is the
    // later one.
    severalCurrencies: ({currency, destination, row}) =>
        `Nella riga ${row} c'è ${currency} per "${destination}", che più in alto ha un'altra valuta. Usa una sola valuta per ogni destinazione.`,
    // The reverse of fieldNotMapped: one field was given to more than one column.
    singleFieldMultipleColumns: ({fieldName}) => `Ops! Hai associato un solo campo ("${fieldName}") a più colonne. Controlla e riprova.`,
    sizeNotMet: 'Questo file è vuoto. Scegline un altro.',
    textNeeded: 'I tag a più livelli si importano da un file di testo. Salva il foglio di calcolo come CSV e scegli quel file.',
    tooLarge: 'Una volta aperto, questo file è molto più grande di quanto serva a un elenco. Salva solo il primo foglio e riprova.',
    // The limit is grouped the Italian way, as in chooseColumns: 50000 reads "50.000".
    tooManyRows: ({limit}) => `Questo file ha più di ${limit.toLocaleString('it')} righe. Dividilo in più file.`,
    // Differs from noAmount: the text is a number but has two readings, as 1.234 does when the
    // point may mark thousands or decimals. Two decimals settle it.
    unclearAmount: ({amount, row}) => `Nella riga ${row} c'è "${amount}", che può indicare due importi diversi. Scrivilo con due decimali, così: 1234,00.`,
    upload: 'Carica un foglio di calcolo',
    // Both forms warn that existing members get neither role updates nor invitations, so the count
    // covers new members only.
    importMemberConfirmation: () => ({
        one: 'Conferma i dettagli qui sotto per un nuovo membro del workspace che sarà aggiunto con questo caricamento. I membri esistenti non riceveranno aggiornamenti del ruolo né messaggi di invito.',
        other: (count) =>
            `Conferma i dettagli qui sotto per i ${count} nuovi membri del workspace che saranno aggiunti con questo caricamento. I membri esistenti non riceveranno aggiornamenti del ruolo né messaggi di invito.`,
    }),
    // Picks one sentence from two counts. The order of the checks matters, because the later
    // returns rely on the earlier ones having ruled cases out.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Zero and a missing count are treated alike, so neither is shown as a number.
        if (!added && !updated) {
            return 'Nessun membro è stato aggiunto o aggiornato.';
        }
        if (added && updated) {
            return `${added} ${added > 1 ? 'membri' : 'membro'} aggiunto, ${updated} ${updated > 1 ? 'membri' : 'membro'} aggiornato.`;
        }
        // Added is empty from here on, since the case with both counts has returned. 3 gives "3
        // membri sono stati aggiornati."
        if (updated) {
            return updated > 1 ? `${updated} membri sono stati aggiornati.` : '1 membro è stato aggiornato.';
        }
        // Only added can be left, because the first check ruled out both being empty.
        return added > 1 ? `${added} membri sono stati aggiunti.` : 'È stato aggiunto 1 membro.';
    },
};
