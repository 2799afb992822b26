import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Scegli la consociata di NetSuite da cui vuoi importare i dati.',
    noSubsidiariesFound: 'Nessuna consociata trovata',
    noSubsidiariesFoundDescription: 'Aggiungi una consociata in NetSuite e sincronizza di nuovo la connessione.',
    export: {
        reimbursable: 'Spese anticipate',
        nonReimbursable: 'Spese con carta aziendale',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Note spese', description: "Ogni report diventa in NetSuite una nota spese di chi l'ha inviato."},
            [VENDOR_BILL]: {label: 'Fatture fornitore', description: 'Ogni report diventa in NetSuite una fattura da pagare al fornitore.'},
            [JOURNAL_ENTRY]: {label: 'Registrazioni contabili', description: 'Ogni report diventa una registrazione contabile sul conto che scegli.'},
        },
        expenseReportsTitle: 'Esportare le carte aziendali come note spese?',
        expenseReportsPrompt:
            'Le note spese in NetSuite usano il conto della carta aziendale di ogni dipendente. I conti che hai impostato per singole carte non varranno più.',
        journalPostingAccount: 'Conto debiti per le registrazioni contabili',
        journalPostingAccountDescription: 'Le registrazioni contabili finiscono su questo conto.',
        journalPostingPreference: 'Preferenza per le registrazioni contabili',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Una riga per ogni spesa'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: "Un'unica riga con il totale del report"},
        },
        receivableAccount: 'Conto crediti per le fatture',
        receivableAccountDescription: 'Le fatture esportate finiscono su questo conto.',
        invoiceItem: 'Articolo della fattura',
        invoiceItemMissing: 'Scegli un articolo',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Creane uno per me', description: 'Ledgerra crea un articolo per le righe delle fatture quando esporta la prima fattura.'},
            [SELECT]: {label: 'Seleziona esistente', description: "Le righe delle fatture usano l'articolo che scegli qui sotto."},
        },
        noItemsFound: 'Nessun articolo per fatture trovato',
        noItemsFoundDescription: "Aggiungi l'articolo in NetSuite e sincronizza di nuovo la connessione.",
        taxPostingAccount: 'Conto per le imposte',
        taxPostingAccountDescription: 'Le imposte delle spese esportate finiscono su questo conto.',
        provincialTaxPostingAccount: 'Conto per le imposte provinciali',
        provincialTaxPostingAccountDescription: 'Le imposte provinciali delle spese esportate finiscono su questo conto.',
        foreignCurrencyAmount: "Esporta l'importo in valuta estera",
        foreignCurrencyAmountDescription: 'Le note spese mantengono la valuta in cui è stata fatta ogni spesa.',
        nextOpenPeriod: 'Esporta nel prossimo periodo aperto',
        nextOpenPeriodDescription: 'I report di un periodo chiuso passano al prossimo aperto.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'Predefinito di NetSuite',
        reimbursementAccount: 'Conto per i rimborsi',
        reimbursementAccountDescription: 'Scegli il conto bancario che usi per i rimborsi e creeremo il pagamento in NetSuite.',
        collectionAccount: 'Conto per gli incassi',
        collectionAccountDescription: 'Quando una fattura viene pagata, creeremo il pagamento in NetSuite con questo conto.',
        approvalAccount: 'Conto di approvazione dei debiti',
        approvalAccountDescription:
            'Scegli il conto su cui si approvano le transazioni in NetSuite. Se sincronizzi i report rimborsati, anche i pagamenti delle fatture si creano lì.',
        expenseReportApproval: 'Livello di approvazione delle note spese',
        expenseReportApprovalDescription: 'Fino a che punto è approvata una nota spese quando arriva in NetSuite.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Preferenza predefinita di NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Approvata solo dal responsabile'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Approvata solo dalla contabilità'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Approvata da responsabile e contabilità'},
        },
        vendorBillApproval: 'Livello di approvazione delle fatture fornitore',
        vendorBillApprovalDescription: 'Fino a che punto è approvata una fattura fornitore quando arriva in NetSuite.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Preferenza predefinita di NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'In attesa di approvazione'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Approvata per la registrazione'},
        },
        journalEntryApproval: 'Livello di approvazione delle registrazioni contabili',
        journalEntryApprovalDescription: 'Fino a che punto è approvata una registrazione contabile quando arriva in NetSuite.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Preferenza predefinita di NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'In attesa di approvazione'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Approvata per la registrazione'},
        },
        customFormID: 'ID dei moduli personalizzati',
        customFormIDDescription: 'Ledgerra usa il modulo preferito di NetSuite, a meno che tu non ne imposti uno per ciò che esporta.',
        customFormIDOf: ({destination}) => `ID del modulo per ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'Configurazione di NetSuite',
        formSteps: {
            enableTokenAuthentication: {
                title: "Attiva l'autenticazione basata su token",
                description: `In NetSuite, vai a *Setup > Company > Enable Features > SuiteCloud*.

Attiva *Token-based authentication* e *SOAP web services*, poi salva.`,
            },
            installBundle: {
                title: 'Installa il pacchetto Ledgerra',
                description: `In NetSuite, vai a *Customization > SuiteBundler > Search & Install Bundles*.

Cerca "Ledgerra" e installa il pacchetto che trovi.`,
            },
            assignRole: {
                title: 'Assegna il ruolo a un utente',
                description: `In NetSuite, vai a *Lists > Employees* e apri l'utente che collegherà Ledgerra.

In *Access*, aggiungi il ruolo *Ledgerra Integration*. Può usare servizi web e token di accesso.`,
            },
            createAccessToken: {
                title: 'Crea un token di accesso',
                description: `In NetSuite, vai a *Setup > Users/Roles > Access Tokens > New*.

Scegli l'applicazione *Ledgerra*, l'utente e il ruolo del passaggio precedente, poi salva.

NetSuite mostra *Token ID* e *Token secret* una volta sola. Tieni aperta la pagina finché non li hai inseriti entrambi.`,
            },
            enterCredentials: {
                title: 'Inserisci il tuo token',
                formInputs: {
                    netSuiteAccountID: 'ID account NetSuite',
                    netSuiteTokenID: 'ID token',
                    netSuiteTokenSecret: 'Segreto del token',
                },
                netSuiteAccountIDDescription: 'In NetSuite lo trovi in *Setup > Company > Company Information*.',
            },
        },
    },
};
