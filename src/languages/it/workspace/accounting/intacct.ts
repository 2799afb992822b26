import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Configurazione di Sage Intacct',
    prerequisitesTitle: 'Prima di collegare...',
    downloadLedgerraPackage: 'Scarica il pacchetto Ledgerra per Sage Intacct',
    followSteps: 'Segui i passaggi della nostra guida per collegarsi a Sage Intacct',
    enterCredentials: 'Inserisci le tue credenziali di Sage Intacct',
    entity: 'Entità',
    entityDescription: "Scegli l'entità con i cui libri contabili lavora il tuo workspace.",
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Dipartimenti',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Classi',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Posizioni',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Clienti',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Progetti (lavori)',
    },
    noTaxSolutions: 'Nessuna soluzione fiscale trovata',
    noTaxSolutionsDescription: 'Aggiungi una soluzione fiscale in Sage Intacct e sincronizza di nuovo la connessione.',
    noDimensionsDescription: 'Le dimensioni che la tua azienda ha definito in Sage Intacct si possono selezionare nelle spese e nei report.',
    employeeDefault: 'Valore predefinito del dipendente in Sage Intacct',
    employeeDefaultDescription: 'Se esiste, il dipartimento predefinito del dipendente sarà applicato alle sue spese in Sage Intacct.',
    displayedAsTagDescription: 'Il dipartimento si potrà selezionare per ogni singola spesa del report di un dipendente.',
    displayedAsReportFieldDescription: 'Il dipartimento selezionato varrà per tutte le spese del report di un dipendente.',
    toggleImportTitle: ({mappingTitle}) => html`Scegli come gestire in Ledgerra i dati di Sage Intacct <strong>${mappingTitle}</strong>.`,
    expenseTypes: 'Tipi di spesa',
    expenseTypesDescription: 'I tuoi tipi di spesa di Sage Intacct saranno importati in Ledgerra come categorie.',
    accountTypesDescription: 'Il tuo piano dei conti di Sage Intacct sarà importato in Ledgerra come categorie.',
    importTaxDescription: "Importa l'aliquota fiscale sugli acquisti da Sage Intacct.",
    userDefinedDimensions: "Dimensioni definite dall'utente",
    addUserDefinedDimension: "Aggiungi dimensione definita dall'utente",
    integrationName: "Nome dell'integrazione",
    dimensionExists: 'Esiste già una dimensione con questo nome.',
    removeDimension: "Rimuovi dimensione definita dall'utente",
    removeDimensionPrompt: "Vuoi davvero rimuovere questa dimensione definita dall'utente?",
    userDefinedDimension: "Dimensione definita dall'utente",
    addAUserDefinedDimension: "Aggiungi una dimensione definita dall'utente",
    detailedInstructionsLink: 'Vedi le istruzioni dettagliate',
    detailedInstructionsRestOfSentence: " per aggiungere dimensioni definite dall'utente.",
    userDimensionsAdded: () => ({one: '1 UDD aggiunta', other: (count) => `${count} UDD aggiunti`}),
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'dipartimenti';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'classi';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'posizioni';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'clienti';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'progetti (lavori)';
            default:
                return 'mappature';
        }
    },
};
