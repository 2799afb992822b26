/*
 * Turns expense violations into Italian messages. Simple violations are constant strings, while
 * the others are functions that fit a limit, tag, tax or percentage into the sentence. Functions
 * whose parameter defaults to an empty object can be called with no argument and then fall back to
 * general wording. Those without that default, such as rter and receiptRequired, need an object.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Keys are the type values looked up by prohibitedExpense; a type with no entry here is shown
 * under its raw key.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alcol',
    gambling: "gioco d'azzardo",
    tobacco: 'tabacco',
    adultEntertainment: 'intrattenimento per adulti',
    hotelIncidentals: "spese accessorie dell'hotel",
};
/**
 * Carries its own leading space, so the limit messages can append it directly. A limit of "50 €"
 * adds " di 50 € a persona", and a missing one adds nothing.
 */
const perPerson = (limit?: string) => (limit ? ` di ${limit} a persona` : '');
export const violations: TranslationTable['violations'] = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Ricevuta richiesta a causa di una connessione bancaria interrotta. Risolvi il problema nelle <a href="${workspaceCompanyCardRoute}">carte aziendali</a>.`,
    allTagLevelsRequired: 'Tutti i tag sono obbligatori',
    autoReportedRejectedExpense: 'Questa spesa è stata rifiutata.',
    billableExpense: 'Fatturabile non più valido',
    brokenConnection530Error: 'Ricevuta in sospeso a causa di una connessione bancaria interrotta',
    // Without a limit the text stops at "Ricevuta richiesta"; with "25 €" it goes on with " oltre
    // 25 €".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Ricevuta richiesta${formattedLimit ? ` oltre ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Categoria non più valida',
    companyCardRequired: 'Acquisto con carta aziendale obbligatorio',
    // There are two defaults: the empty object covers a call with no argument, and 0 covers an
    // object whose surcharge is undefined.
    conversionSurcharge: ({surcharge = 0} = {}) => `Applicata una maggiorazione di cambio del ${surcharge}%`,
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Tariffa non valida per questo workspace',
    duplicatedTransaction: 'Possibile duplicato',
    fieldRequired: 'I campi del report sono obbligatori',
    futureDate: 'Data futura non consentita',
    hold: 'Questa spesa è stata messa in attesa',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Maggiorata del ${invoiceMarkup}%`,
    keepThisOne: 'Tieni questa',
    // Editing is assumed unless canEdit is passed as false, which drops the request to enter the
    // details by hand.
    lumireadFailed: ({canEdit = true} = {}) => `Scansione della ricevuta non riuscita.${canEdit ? ' Inserisci i dettagli a mano.' : ''}`,
    markAsCashToIgnore: 'Segna come contanti per ignorare e chiedere il pagamento.',
    // Just 1 takes the singular: 1 gives "1 giorno", while 0 and 30 give "0 giorni" and "30
    // giorni".
    maxAge: ({maxAge = 0} = {}) => `Data più vecchia di ${maxAge} ${maxAge === 1 ? 'giorno' : 'giorni'}`,
    memberBrokenConnectionError:
        'Ricevuta richiesta a causa di una connessione bancaria interrotta. Chiedi a un amministratore del workspace di risolvere il problema.',
    missingCategory: 'Categoria mancante',
    missingComment: 'Descrizione richiesta per la categoria selezionata',
    // The generic word "Tag" stands in when tagName is null or undefined.
    missingTag: ({tagName} = {}) => `${tagName ?? 'Tag'} mancante`,
    modifiedDate: 'La data è diversa da quella della ricevuta scansionata',
    nonCorvanaExpense: 'Spesa non Corvana',
    none: 'Nessuna',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `La spesa supera il limite di approvazione automatica${formattedLimit ? ` di ${formattedLimit}` : ''}`,
    overCategoryLimit: ({formattedLimit} = {}) => `Importo oltre il limite di categoria${perPerson(formattedLimit)}`,
    overLimit: ({formattedLimit} = {}) => `Importo oltre il limite${perPerson(formattedLimit)}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Importo oltre il limite${perPerson(formattedLimit)}`,
    // Does not use perPerson, because this limit counts per trip: "200 €" gives " di 200 € a
    // viaggio", and no limit gives " per viaggio".
    overTripLimit: ({formattedLimit} = {}) => `Importo oltre il limite${formattedLimit ? ` di ${formattedLimit} a viaggio` : ' per viaggio'}`,
    perDayLimit: ({formattedLimit} = {}) => `Importo oltre il limite giornaliero di categoria${perPerson(formattedLimit)}`,
    receiptGeneratedWithAI: "La ricevuta potrebbe essere stata generata con l'IA",
    receiptNotLumireaded: 'Ricevuta da scansionare',
    resolvedDuplicates: 'ha risolto il duplicato',
    reviewRequired: 'Revisione richiesta',
    someTagLevelsRequired: ({tagName} = {}) => `${tagName ?? 'Tag'} mancante`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'Tag'} non più valido`,
    taxAmountChanged: "L'importo dell'imposta è stato modificato",
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'Imposta'} non più valida`,
    taxRateChanged: "L'aliquota fiscale è stata modificata",
    taxRequired: 'Aliquota fiscale mancante',
    // The variance matters just in the default branch. A displayPercentVariance of 0 or undefined
    // picks the sentence without a figure, so "0%" is not shown.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return "L'importo differisce dalla distanza calcolata";
            case 'card':
                return 'Importo superiore alla transazione della carta';
            default:
                return displayPercentVariance
                    ? `Importo superiore del ${displayPercentVariance}% rispetto alla ricevuta scannerizzata`
                    : 'Importo superiore alla ricevuta scansionata';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // Accepts one type, a list or nothing, and brings them to a list first. Empty entries are
        // dropped before the lookup, so they leave no stray commas: "alcohol" and "tobacco" give
        // "Spesa vietata: alcol, tabacco".
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Spesa vietata: ${names.join(', ')}` : 'Spesa vietata:';
    },
    // The category is not printed; its presence just switches the wording to a category limit,
    // with or without the amount.
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category ? `Ricevuta richiesta oltre il limite di categoria di ${formattedLimit}` : `Ricevuta richiesta oltre ${formattedLimit}`;
        }
        return category ? 'Ricevuta richiesta oltre il limite della categoria' : 'Ricevuta richiesta';
    },
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Checked first because this type has its own message, which wins even when
        // brokenBankConnection is also set.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'Impossibile abbinare automaticamente la ricevuta a causa di una connessione bancaria interrotta';
        }
        // Either the flag or the type is enough. Admins get a link to reconnect, while others are
        // told to ask an admin.
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`Connessione bancaria interrotta. <a href="${companyCardPageURL}">Riconnetti per abbinare la ricevuta</a>`
                : 'Connessione bancaria interrotta. Chiedi a un amministratore di riconnetterla per abbinare la ricevuta.';
        }
        // Comes after the connection checks, so a broken connection is still reported for old
        // transactions. Otherwise an old one yields an empty string, and the messages about
        // waiting for a match apply to newer ones.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        return isAdmin
            ? `Chiedi a ${member} di contrassegnarlo come contante oppure attendi 7 giorni e riprova`
            : 'In attesa dell’unione con la transazione della carta.';
    },
};
