import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Altre funzioni',
    subtitle: 'Attiva ciò che serve alla tua azienda. Ogni funzione ha poi una propria pagina nel menu.',
    spendSection: {title: 'Spese', subtitle: 'I modi in cui i tuoi membri spendono e vengono rimborsati.'},
    organizeSection: {title: 'Organizzazione', subtitle: 'Ciò che distingue le tue spese nei libri contabili.'},
    manageSection: {title: 'Gestione', subtitle: 'Chi approva e paga, e che cosa viene segnalato.'},
    integrateSection: {title: 'Integrazioni', subtitle: 'Servizi che funzionano con questo workspace.'},
    needsPlan: ({plan}) => `Piano ${plan}`,
    categories: {
        title: 'Categorie',
        subtitle: 'Ordina le spese in base al loro scopo.',
        disablePrompt: 'Tutte le categorie verranno disattivate. Quando le riattiverai, saranno attive tutte, anche quelle che avevi disattivato una per una.',
    },
    companyCards: {
        title: 'Carte aziendali',
        subtitle: 'Importa gli addebiti delle carte che la tua azienda ha già.',
        error: {feedNameRequired: 'Inserisci un nome per il flusso di carte.'},
    },
    connections: {title: 'Contabilità', subtitle: 'Tieni aggiornato il tuo sistema contabile.'},
    distanceRates: {
        title: 'Tariffe distanza',
        subtitle: 'Stabilisci quanto si paga per ogni miglio o chilometro.',
        disablePrompt: "Resta attiva solo la prima tariffa. Le spese che ne usano un'altra saranno segnalate.",
    },
    invoices: {title: 'Fatture', subtitle: 'Invia fatture e fatti pagare.'},
    ledgerraCard: {title: 'Carta Ledgerra', subtitle: 'Emetti carte con limiti propri.'},
    perDiem: {title: 'Diaria', subtitle: 'Paga un importo fisso per ogni giorno di viaggio.'},
    receiptPartners: {title: 'Partner per le ricevute', subtitle: 'Ricevi ricevute dai servizi che usano i tuoi membri.'},
    reportFields: {title: 'Campi del report', subtitle: 'Chiedi più delle sole spese in ogni report.'},
    rules: {
        title: 'Regole',
        subtitle: 'Imposta limiti e fai controllare le spese.',
        disablePrompt:
            "I limiti per importi, ricevute ed età delle spese saranno rimossi. L'autoapprovazione sarà consentita, le nuove spese in contanti saranno rimborsate e i report non andranno più agli approvatori delle categorie.",
    },
    tags: {
        title: 'Tag',
        subtitle: 'Assegna le spese a progetti, clienti o luoghi.',
        disablePrompt: 'Tutti i tag verranno disattivati. Quando ti serviranno di nuovo, attivali nella loro pagina.',
    },
    taxes: {title: 'Imposte', subtitle: 'Tieni traccia delle imposte che puoi recuperare.'},
    travel: {
        title: 'Viaggi',
        subtitle: 'Lascia che i tuoi membri prenotino qui i loro viaggi.',
        getStarted: {
            title: 'In viaggio con Ledgerra',
            subtitle: 'Raccontaci qualcosa della tua azienda, e i tuoi membri potranno prenotare qui i loro viaggi.',
            ctaText: 'Inizia',
        },
        reviewingRequest: {
            title: 'Abbiamo la tua richiesta',
            subtitle: 'Stiamo controllando i dati della tua azienda e ti avviseremo appena potrai prenotare.',
            ctaText: 'Richiesta inviata',
        },
    },
    workflows: {
        title: 'Flussi di lavoro',
        subtitle: 'Decidi come si inviano, si approvano e si pagano i report.',
        disablePrompt: 'Qui i report non saranno più inviati da soli, approvati o pagati. Le relative impostazioni saranno rimosse.',
    },
    disableTitle: ({feature}) => `Disattivare "${feature}"?`,
    disable: 'Disattiva',
    /** Why a feature can't be switched off now, and where that can be changed. */
    locked: {
        title: 'Ancora in uso',
        connected: ({connectionName}) => `Questo workspace è collegato a ${connectionName}. Prima disconnettilo.`,
        imported: ({connectionName}) => `Arrivano da ${connectionName}. Cambia lì ciò che si importa, o prima disconnettilo.`,
        companyCards: 'Questo workspace importa carte aziendali. Prima rimuovine i flussi.',
        ledgerraCard: 'Ci sono carte in uso. Prima disattivale.',
        receiptPartners: 'Questo workspace è collegato a un partner per le ricevute. Prima disconnettilo.',
        manage: 'Gestisci impostazioni',
    },
};
