/*
 * Supplies the Italian texts for exporting to Sage Intacct, from the preferred exporter and the
 * export date to automatic sync and the payment account. Choices sit under values and are keyed by
 * CONST members, so a setting with one of those values leads straight to its text. The shapes
 * differ: an export date holds a label and a description, while both expense groups map a type to
 * a plain string. VENDOR_BILL occurs in both expense groups, but each is an object of its own, so
 * the two keys may be equal without a clash.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Esportatore preferito',
    taxSolution: 'Soluzione fiscale',
    notConfigured: 'Non configurato',
    exportDate: {
        label: 'Data di esportazione',
        description: 'Usa questa data per esportare i report in Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: "Data dell'ultima spesa",
                description: 'Data della spesa più recente del report.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Data di esportazione',
                description: 'Data in cui il report è stato esportato in Sage Intacct.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Data di invio',
                description: "Data in cui il report è stato inviato per l'approvazione.",
            },
        },
    },
    reimbursableExpenses: {
        description: 'Imposta come esportare le spese anticipate in Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Note spese',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Fatture fornitore',
        },
    },
    nonReimbursableExpenses: {
        description: 'Imposta come esportare gli acquisti con carta aziendale in Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Carte di credito',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Fatture fornitore',
        },
    },
    creditCardAccount: 'Conto della carta di credito',
    defaultVendor: 'Fornitore predefinito',
    // One sentence serves both kinds of expense, and the flag decides only what stands before the
    // adjective. With true nothing is inserted and the text reads "alle spese rimborsabili"; with
    // false it reads "alle spese non-rimborsabili". The space belongs to the fixed text and the
    // hyphen to the inserted part; if the hyphen moved into the fixed text, the first case would
    // show it as well. An undefined flag would count as false.
    defaultVendorDescription: (isReimbursable) =>
        `Imposta un fornitore predefinito da applicare alle spese ${isReimbursable ? '' : 'non-'}rimborsabili che non hanno un fornitore corrispondente in Sage Intacct.`,
    exportDescription: 'Configura come esportare i dati di Ledgerra in Sage Intacct.',
    exportPreferredExporterNote:
        "L'esportatore preferito può essere qualsiasi amministratore del workspace, ma deve essere anche amministratore del dominio se imposti conti di esportazione diversi per singole carte aziendali nelle impostazioni del dominio.",
    exportPreferredExporterSubNote: "Una volta impostato, l'esportatore preferito vedrà nel proprio account i report da esportare.",
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in Sage Intacct e sincronizza di nuovo la connessione',
    autoSync: 'Sincronizzazione automatica',
    autoSyncDescription: 'Ledgerra si sincronizzerà automaticamente con Sage Intacct ogni giorno.',
    inviteEmployees: 'Invita dipendenti',
    inviteEmployeesDescription:
        "Importa i dati dei dipendenti da Sage Intacct e invitali in questo workspace. Il flusso di approvazione prevederà l'approvazione del responsabile e si potrà configurare meglio nella pagina Membri.",
    syncReimbursedReports: 'Sincronizza report rimborsati',
    syncReimbursedReportsDescription:
        'Ogni volta che un report viene pagato con Ledgerra ACH, il relativo pagamento sarà creato nel conto di Sage Intacct qui sotto.',
    paymentAccount: 'Conto di pagamento di Sage Intacct',
    accountingMethods,
};
