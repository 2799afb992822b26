/*
 * Supplies the Italian texts for the QuickBooks Online settings as one object, checked against the
 * qbo part of TranslationTable. Texts about an export type have no fixed names: their keys come
 * from the values of two CONST groups, either alone or followed by Description, AccountDescription
 * or Error, so code that holds an export type can build the key from it. Longer texts are imported
 * from quickbooks.ts, and VENDOR_BILL from there fills two entries. The object is built once, when
 * the module loads, and no text written out here takes arguments.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Its values become object keys, so VENDOR_BILL, JOURNAL_ENTRY and CHECK need three different
 * values; with two equal ones the later entry would replace the earlier. The same three keys recur
 * in accounts, outOfPocketDescriptions and the two exportDestination groups, so a further export
 * type has to be considered in all four. The suffixes are not uniform: in accounts CHECK has an
 * Error text, while its description stands in outOfPocketDescriptions.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * DEBIT_CARD and CREDIT_CARD share the accounts object with the keys from REIMBURSABLE, so their
 * values must differ from those too. The suffixed keys need "as const": for a value 'x' the key
 * then has the literal type 'xDescription' instead of string, and the type checker can match it
 * with the table.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Conto',
    accountsPayable: 'Debiti verso fornitori',
    bankAccount: 'Conto bancario',
    creditCardAccount: 'Conto della carta di credito',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Online non supporta le imposte nell'esportazione delle registrazioni contabili. Poiché nel tuo workspace le imposte sono attive, questa opzione non è disponibile.",
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Carta di debito',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Carta di credito',
        [REIMBURSABLE.VENDOR_BILL]: 'Fattura fornitore',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Registrazione contabile',
        [REIMBURSABLE.CHECK]: 'Assegno',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            "Abbineremo automaticamente il nome dell'esercente della transazione con carta di debito ai fornitori corrispondenti in QuickBooks. Se non ne esistono, creeremo un fornitore “Spese carta di debito varie” a cui associarla.",
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Scegli dove esportare le transazioni con carta di debito.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Scegli dove esportare le transazioni con carta di credito.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Creeremo una registrazione contabile dettagliata per ogni report di Ledgerra e la inseriremo nel conto qui sotto.',
        [REIMBURSABLE.CHECK]: 'Creeremo un assegno dettagliato per ogni report di Ledgerra e lo invieremo dal conto bancario qui sotto.',
    },
    exportInvoices: 'Esporta fatture in',
    exportInvoicesDescription: 'Scegli il conto su cui finiscono le fatture esportate.',
    locationsLineItemsRestriction:
        'Le sedi si possono importare solo come campi del report. Per averle come tag, esporta le spese anticipate come registrazioni contabili e le carte aziendali come movimenti della carta di credito.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: "Scegli un conto valido per l'esportazione delle fatture fornitore",
        [REIMBURSABLE.JOURNAL_ENTRY]: "Scegli un conto valido per l'esportazione delle registrazioni contabili",
        [REIMBURSABLE.CHECK]: "Scegli un conto valido per l'esportazione degli assegni",
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: "Per usare l'esportazione delle fatture fornitore, configura un conto debiti verso fornitori in QuickBooks Online",
        [REIMBURSABLE.JOURNAL_ENTRY]: "Per usare l'esportazione delle registrazioni contabili, configura un conto di prima nota in QuickBooks Online",
        [REIMBURSABLE.CHECK]: "Per usare l'esportazione degli assegni, configura un conto bancario in QuickBooks Online",
    },
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in QuickBooks Online e sincronizza di nuovo la connessione.',
    accountingMethods,
};
