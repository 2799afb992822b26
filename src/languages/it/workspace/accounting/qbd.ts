import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Imposta come esportare le spese anticipate in QuickBooks Desktop.',
    exportOutOfPocketExpensesCheckToggle: 'Segna gli assegni come “stampa più tardi”',
    exportDescription: 'Configura come esportare i dati di Ledgerra in QuickBooks Desktop.',
    date: 'Data di esportazione',
    exportInvoices: 'Esporta fatture in',
    exportLedgerraCard: 'Esporta le transazioni della carta Ledgerra come',
    account: 'Conto',
    accountDescription: 'Scegli dove inserire le registrazioni contabili.',
    accountsPayable: 'Debiti verso fornitori',
    accountsPayableDescription: 'Scegli dove creare le fatture fornitore.',
    bankAccount: 'Conto bancario',
    notConfigured: 'Non configurato',
    bankAccountDescription: 'Scegli da dove inviare gli assegni.',
    creditCardAccount: 'Conto della carta di credito',
    exportDate: {
        label: 'Data di esportazione',
        description: 'Usa questa data per esportare i report in QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: "Data dell'ultima spesa",
                description: 'Data della spesa più recente del report.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Data di esportazione',
                description: 'Data in cui il report è stato esportato in QuickBooks Desktop.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Data di invio',
                description: "Data in cui il report è stato inviato per l'approvazione.",
            },
        },
    },
    exportCheckDescription: 'Creeremo un assegno dettagliato per ogni report di Ledgerra e lo invieremo dal conto bancario qui sotto.',
    exportJournalEntryDescription: 'Creeremo una registrazione contabile dettagliata per ogni report di Ledgerra e la inseriremo nel conto qui sotto.',
    exportVendorBillDescription:
        'Creeremo una fattura fornitore dettagliata per ogni report di Ledgerra e la aggiungeremo al conto qui sotto. Se questo periodo è chiuso, la registreremo il 1º giorno del prossimo periodo aperto.',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Desktop non supporta le imposte nell'esportazione delle registrazioni contabili. Poiché nel tuo workspace le imposte sono attive, questa opzione non è disponibile.",
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Carta di credito',
        [REIMBURSABLE.VENDOR_BILL]: 'Fattura fornitore',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Registrazione contabile',
        [REIMBURSABLE.CHECK]: 'Assegno',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]:
            'Creeremo un assegno dettagliato per ogni report di Ledgerra e lo invieremo dal conto bancario qui sotto.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Scegli dove esportare le transazioni con carta di credito.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Scegli da dove inviare gli assegni.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'Nessun conto trovato',
    noAccountsFoundDescription: 'Aggiungi il conto in QuickBooks Desktop e sincronizza di nuovo la connessione',
    qbdSetup: 'Configurazione di QuickBooks Desktop',
    requiredSetupDevice: {
        title: 'Impossibile connettersi da questo dispositivo',
        body1: 'Devi configurare questa connessione dal computer che ospita il file aziendale di QuickBooks Desktop.',
        body2: 'Dopo il collegamento potrai sincronizzare ed esportare da qualsiasi luogo.',
    },
    showSetupLink: 'Mostra il link di configurazione',
    setupPage: {
        title: 'Apri questo link per collegare',
        body: 'Per completare la configurazione, apri il link seguente sul computer su cui è in esecuzione QuickBooks Desktop.',
        setupErrorTitle: 'Qualcosa è andato storto',
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>Al momento la connessione a QuickBooks Desktop non funziona. Riprova più tardi oppure <a href="${dovettaLink}">contatta Dovetta</a> se il problema persiste.</centered-text></muted-text>`,
    },
    importDescription: 'Scegli quali configurazioni di codifica importare da QuickBooks Desktop in Ledgerra.',
    classes: 'Classi',
    items: 'Articoli',
    customers: 'Clienti/progetti',
    exportCompanyCardsDescription: 'Imposta come esportare gli acquisti con carta aziendale in QuickBooks Desktop.',
    defaultVendorDescription: "Imposta un fornitore predefinito da applicare a tutte le transazioni con carta di credito al momento dell'esportazione.",
    accountsDescription: 'Il tuo piano dei conti di QuickBooks Desktop sarà importato in Ledgerra come categorie.',
    accountsSwitchTitle: 'Scegli se importare i nuovi conti come categorie attive o disattivate.',
    accountsSwitchDescription: 'I membri potranno selezionare le categorie attive quando creano le loro spese.',
    classesDescription: 'Scegli come gestire in Ledgerra le classi di QuickBooks Desktop.',
    tagsDisplayedAsDescription: 'A livello di singola voce',
    reportFieldsDisplayedAsDescription: 'A livello di report',
    customersDescription: 'Scegli come gestire in Ledgerra i clienti/progetti di QuickBooks Desktop.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra si sincronizzerà automaticamente con QuickBooks Desktop ogni giorno.',
        createEntities: 'Crea entità automaticamente',
        createEntitiesDescription: 'Ledgerra creerà automaticamente i fornitori in QuickBooks Desktop se non esistono già.',
    },
    itemsDescription: 'Scegli come gestire in Ledgerra gli articoli di QuickBooks Desktop.',
    accountingMethods,
};
