import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'per membro al mese.';
const PER_ACTIVE_MEMBER = 'per membro attivo al mese.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Diaria',
        description:
            'La diaria è un ottimo modo per tenere i costi giornalieri prevedibili e in regola quando i tuoi dipendenti viaggiano. Hai a disposizione tariffe personalizzate, categorie predefinite e dettagli più precisi come destinazioni e tariffe secondarie.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('La diaria è disponibile solo con il piano Vorrant, a partire da'),
    },
    travel: {
        title: 'Viaggi',
        description:
            'Ledgerra Travel è una nuova piattaforma per prenotare e gestire i viaggi aziendali, in cui i membri prenotano alloggi, voli, trasporti e altro.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I viaggi sono disponibili con il piano Tavrin, a partire da'),
    },
    categories: {
        title: 'Categorie',
        description: 'Le categorie mostrano dove va il tuo denaro. Usa quelle incluse in un workspace, o aggiungine di tue.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Le categorie sono disponibili con il piano Tavrin, a partire da'),
    },
    reports: {
        title: 'Report',
        description: 'I report ti permettono di raggruppare le spese per seguirle e organizzarle meglio.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I report sono disponibili con il piano Tavrin, a partire da'),
    },
    multiLevelTags: {
        title: 'Tag a più livelli',
        description:
            'I tag a più livelli ti aiutano a seguire le spese con maggiore precisione. Assegna più tag a ogni voce, come reparto, cliente o centro di costo, per avere il quadro completo di ogni spesa. Così resoconti, flussi di approvazione ed esportazioni contabili diventano più dettagliati.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I tag a più livelli sono disponibili solo con il piano Vorrant, a partire da'),
    },
    distanceRates: {
        title: 'Tariffe distanza',
        description: 'Crea e gestisci le tue tariffe, misura in miglia o chilometri e imposta categorie predefinite per le spese di distanza.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Le tariffe distanza sono disponibili con il piano Tavrin, a partire da'),
    },
    auditor: {
        title: 'Revisore',
        description: 'I revisori hanno accesso in sola lettura a tutti i report, per una visibilità completa e il controllo della conformità.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I revisori sono disponibili solo con il piano Vorrant, a partire da'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Più livelli di approvazione',
        description: 'I livelli di approvazione multipli sono pensati per le aziende in cui più di una persona deve approvare un report prima del rimborso.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I livelli di approvazione multipli sono disponibili solo con il piano Vorrant, a partire da'),
    },
    reportFields: {
        title: 'Campi del report',
        description:
            'Con i campi del report aggiungi dettagli a livello di intestazione, distinti dai tag delle singole spese. Possono contenere nomi di progetti, viaggi di lavoro, luoghi e altro.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I campi del report sono disponibili solo con il piano Vorrant, a partire da'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Titoli dei report bloccati',
        description: 'Mantieni i titoli dei report nella forma che hai scelto, senza che i membri possano cambiarli.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I titoli dei report bloccati sono disponibili solo con il piano Vorrant, a partire da'),
    },
    preventSelfApproval: {
        title: 'Niente autoapprovazione',
        description: 'Assicurati che qualcun altro esamini ogni report prima del pagamento.',
        onlyAvailableOnPlan: onlyAvailableOnPlan("Il blocco dell'autoapprovazione è disponibile solo con il piano Vorrant, a partire da"),
    },
    autoApproveCompliantReports: {
        title: 'Approvazione automatica',
        description: 'Approva senza muovere un dito i report che rispettano tutte le regole, fino a un importo che scegli tu.',
        onlyAvailableOnPlan: onlyAvailableOnPlan("L'approvazione automatica è disponibile solo con il piano Vorrant, a partire da"),
    },
    autoPayApprovedReports: {
        title: 'Pagamento automatico',
        description: 'Paga senza muovere un dito i report approvati, fino a un importo che scegli tu.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Il pagamento automatico è disponibile solo con il piano Vorrant, a partire da'),
    },
    rules: {
        title: 'Regole',
        description: 'Le regole lavorano in secondo piano e tengono sotto controllo le spese, così puoi lasciare a loro le piccole cose.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Le regole sono disponibili solo con il piano Vorrant, a partire da'),
    },
    approvals: {
        title: 'Approvazioni',
        description:
            'Se vuoi aggiungere un ulteriore livello di approvazione, o assicurarti che qualcun altro controlli le spese più grandi, le approvazioni fanno al caso tuo.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Le approvazioni sono disponibili solo con il piano Tavrin, a partire da'),
    },
    glCodes: {
        title: 'Codici GL',
        description: 'Aggiungi codici GL alle tue categorie e ai tuoi tag per esportare facilmente le spese nei sistemi di contabilità e paghe.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I codici GL sono disponibili solo con il piano Vorrant, a partire da'),
    },
    glAndPayrollCodes: {
        title: 'Codici GL e paghe',
        description: 'Aggiungi codici GL e codici paghe alle tue categorie per esportare facilmente le spese nei sistemi di contabilità e paghe.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I codici GL e paghe sono disponibili solo con il piano Vorrant, a partire da'),
    },
    taxCodes: {
        title: 'Codici delle imposte',
        description: 'Aggiungi codici alle tue imposte per esportare facilmente le spese nei sistemi di contabilità e paghe.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('I codici delle imposte sono disponibili solo con il piano Vorrant, a partire da'),
    },
    companyCards: {
        title: 'Carte aziendali illimitate',
        description:
            'Devi aggiungere altri flussi di carte? Sblocca carte aziendali illimitate per sincronizzare le transazioni di tutti i principali emittenti.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Le carte aziendali illimitate sono disponibili solo con il piano Vorrant, a partire da'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: "Sincronizzazione automatica e meno inserimenti a mano con l'integrazione di QuickBooks Desktop.",
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop è disponibile solo con il piano Vorrant, a partire da'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            "Sincronizzazione automatica e meno inserimenti a mano con l'integrazione di NetSuite. Ottieni analisi finanziarie approfondite e in tempo reale, con progetti e clienti.",
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite è disponibile solo con il piano Vorrant, a partire da'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            "Sincronizzazione automatica e meno inserimenti a mano con l'integrazione di Sage Intacct. Ottieni analisi finanziarie approfondite e in tempo reale, con le tue dimensioni.",
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct è disponibile solo con il piano Vorrant, a partire da'),
    },
    completed: {
        headline: 'Il tuo workspace è passato al piano superiore!',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>${policyName} ora ha il piano Vorrant! <a href="${subscriptionLink}">Vedi il tuo abbonamento</a> per i dettagli.</centered-text>`,
        categorizeMessage: 'Ora hai il piano Tavrin e puoi assegnare una categoria alle tue spese!',
        travelMessage: 'Ora hai il piano Tavrin e puoi iniziare a prenotare e gestire viaggi!',
        distanceRateMessage: 'Ora hai il piano Tavrin e puoi cambiare la tariffa distanza!',
        gotIt: 'Ho capito, grazie',
        createdWorkspace: 'Hai creato un workspace!',
    },
    commonFeatures: {
        title: 'Passa al piano Vorrant',
        note: 'Sblocca le nostre funzioni più potenti, tra cui:',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Il piano Vorrant parte da <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Scopri di più</a> sui nostri piani e prezzi.</muted-text>`,
            benefit1: 'Connessioni contabili avanzate (NetSuite, Sage Intacct e altre)',
            benefit2: 'Regole di spesa intelligenti',
            benefit3: 'Flussi di approvazione a più livelli',
            benefit4: 'Controlli di sicurezza avanzati',
            toUpgrade: 'Per passare al piano superiore, fai clic su',
            selectWorkspace: 'seleziona un workspace e cambia il tipo di piano in',
        },
        upgradeWorkspaceWarning: 'Impossibile passare al piano superiore',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: 'La tua azienda ha limitato la creazione di workspace. Chiedi aiuto a un amministratore.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>Passa al piano superiore per usare questa funzione, o <a href="${subscriptionLink}">scopri di più</a> sui nostri piani e prezzi.</muted-text>`,
    upgradeToUnlock: 'Sblocca questa funzione',
    nextBill: (date) => `Il nuovo prezzo vale dalla prossima fattura del ${date}.`,
};
