import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Dipartimenti',
    classes: 'Classi',
    locations: 'Sedi',
    mappingDescription: ({field}) => `Scegli come gestire in Ledgerra i dati di NetSuite: ${field.toLowerCase()}.`,
    customersAndProjects: 'Clienti e progetti',
    customersAndProjectsDescription: 'Scegli come gestire in Ledgerra i clienti e i progetti di NetSuite.',
    importCustomers: 'Importa clienti',
    importJobs: 'Importa progetti',
    crossSubsidiaryCustomers: 'Clienti di tutte le consociate',
    crossSubsidiaryCustomersDescription: 'Importa anche i clienti delle altre consociate.',
    taxesDescription: 'Importa i gruppi di imposte da NetSuite.',
    customersOrJobs: {
        customers: 'clienti',
        jobs: 'progetti',
        label: ({importFields, importType}) => `${importFields.join(' e ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Tag', description: 'A livello di singola voce'},
        REPORT_FIELD: {label: 'Campi del report', description: 'A livello di report'},
        NETSUITE_DEFAULT: {label: 'Valore predefinito del dipendente in NetSuite', description: "Non importato in Ledgerra, applicato all'esportazione"},
    },
    importCustomFields: {
        label: ({importedTypes}) => `Importato come ${importedTypes.join(' e ')}`,
        chooseOptionBelow: "Scegli un'opzione qui sotto:",
        confirmTitle: 'Ricontrolliamo',
        requiredFieldError: ({fieldName}) => `Compila il campo "${fieldName}"`,
        customSegments: {
            title: 'Segmenti/record personalizzati',
            addText: 'Aggiungi segmento/record personalizzato',
            recordTitle: 'Segmento/record personalizzato',
            emptyTitle: 'Nessun segmento o record personalizzato',
            emptySubtitle: 'Aggiungine uno, e i suoi valori arriveranno nel tuo workspace con la prossima sincronizzazione.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Vedi le istruzioni dettagliate',
            helpText: ' per importare segmenti e record personalizzati.',
            removeTitle: 'Rimuovi segmento/record personalizzato',
            removePrompt: 'Vuoi davvero rimuovere questo segmento/record personalizzato? I suoi valori non saranno più importati.',
            fields: {segmentName: 'Nome', internalID: 'ID interno', scriptID: 'ID script', mapping: 'Visualizzato come'},
            addForm: {
                segmentRecordType: 'Vuoi aggiungere un segmento personalizzato o un record personalizzato?',
                segmentType: 'Tipo',
                segmentTitle: 'Segmento personalizzato',
                recordTitle: 'Record personalizzato',
                customSegmentNameTitle: 'Come si chiama il segmento personalizzato?',
                customRecordNameTitle: 'Come si chiama il record personalizzato?',
                customSegmentNameHelp: 'Lo trovi in NetSuite in *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'Lo trovi scrivendo *Transaction Column Field* nella ricerca globale di NetSuite.',
                customSegmentInternalIDTitle: "Qual è l'ID interno?",
                customRecordInternalIDTitle: "Qual è l'ID interno?",
                customSegmentInternalIDHelp:
                    "Attiva gli ID interni in NetSuite in *Home > Set Preferences > Show Internal ID*. L'ID comparirà nell'elenco dei segmenti personalizzati.",
                customRecordInternalIDHelp:
                    'Scrivi "Transaction Line Fields" nella ricerca globale di NetSuite e apri il record personalizzato. Il suo ID interno si trova a sinistra.',
                customSegmentScriptIDTitle: "Qual è l'ID script?",
                customRecordScriptIDTitle: "Qual è l'ID della colonna della transazione?",
                customSegmentScriptIDHelp: `Apri il segmento personalizzato in NetSuite.

Per i *tag*, prendi il *Field ID* in *Application and Sourcing > Transaction Columns*. Per i *campi del report*, prendi quello in *Transactions*.`,
                customRecordScriptIDHelp: 'Apri il record personalizzato in NetSuite in *Transaction Line Fields*. Il suo ID inizia con "custcol".',
                customSegmentMappingTitle: 'Come deve comparire questo segmento personalizzato in Ledgerra?',
                customRecordMappingTitle: 'Come deve comparire questo record personalizzato in Ledgerra?',
            },
            errors: {
                uniqueFieldError: ({fieldName}) => `Esiste già un segmento o record personalizzato con lo stesso valore nel campo "${fieldName}"`,
            },
        },
        customLists: {
            title: 'Elenchi personalizzati',
            addText: 'Aggiungi elenco personalizzato',
            recordTitle: 'Elenco personalizzato',
            emptyTitle: 'Nessun elenco personalizzato',
            emptySubtitle: 'Aggiungine uno, e i suoi valori arriveranno nel tuo workspace con la prossima sincronizzazione.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Vedi le istruzioni dettagliate',
            helpText: ' per importare elenchi personalizzati.',
            removeTitle: 'Rimuovi elenco personalizzato',
            removePrompt: 'Vuoi davvero rimuovere questo elenco personalizzato? I suoi valori non saranno più importati.',
            fields: {listName: 'Nome', internalID: 'ID interno', transactionFieldID: 'ID del campo della transazione', mapping: 'Visualizzato come'},
            addForm: {
                listNameTitle: 'Scegli un elenco personalizzato',
                noListsFound: 'Nessun elenco personalizzato trovato',
                noListsFoundDescription: "Aggiungi l'elenco in NetSuite e sincronizza di nuovo la connessione.",
                transactionFieldIDTitle: "Qual è l'ID del campo della transazione?",
                transactionFieldIDHelp: `Scrivi "Transaction Line Fields" nella ricerca globale di NetSuite e apri il campo che usa l'elenco.

Il suo ID si trova a sinistra e inizia con "custcol".`,
                mappingTitle: 'Come deve comparire questo elenco personalizzato in Ledgerra?',
            },
        },
    },
};
