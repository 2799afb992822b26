/*
 * Builds the Italian texts that take a new user through the opening questions and on to a set of
 * tasks. Fixed wording is stored as strings, while functions put names, counts and links into a
 * sentence when called. Longer texts are written as indented templates and passed through dedent.
 * The accounting task also draws on small grammar helpers and a table of video paths. Company
 * sizes, purposes and tasks are keyed by values from CONST, so a text is found by the same value
 * that identifies the choice. No call changes any state.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * The annotation lets any string serve as a key and makes the compiler treat a missing video as
 * possible, which the accounting task then has to handle. This is the same object under another
 * name, not a copy, and Readonly only stops writes at compile time.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * Compares exactly, letter case included. Any other spelling counts as the name of a particular
 * product and gets the wording for one.
 */
const isOther = (integrationName: string) => integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other;
/**
 * A named product needs the preposition "a", while the general case needs "il tuo". So "Abc" gives
 * "a Abc", and the shared "other" value gives "il tuo" followed by that value. The result is meant
 * to follow the verb from connect.
 */
const nameConnection = (integrationName: string) => `${isOther(integrationName) ? 'il tuo' : 'a'} ${integrationName}`;
/**
 * The verb has to agree with what nameConnection returns: "Collegati" goes with "a Abc", "Collega"
 * with "il tuo". Passing both helpers the same integrationName keeps the phrase grammatical,
 * because both decide by isOther.
 */
const connect = (integrationName: string) => (isOther(integrationName) ? 'Collega' : 'Collegati');

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Inserisci il tuo nome per continuare.',
    },
    errorSelection: "Seleziona un'opzione per andare avanti.",
    explanationModal: {
        title: 'Ti diamo il benvenuto in Ledgerra',
        description: "Un'unica app per le spese di lavoro e personali, in cui parli di una spesa proprio dove si trova.",
        secondaryDescription: 'Per tornare a Ledgerra Classic, premi la tua immagine del profilo e scegli “Passa a Ledgerra Classic”.',
    },
    messages: {
        onboardingChatSplitMessage: 'Dividere un conto è facile come inviare un messaggio. Le attività qui sotto ti mostrano come si fa.',
        onboardingEmployerOrSubmitMessage: 'Farsi rimborsare è facile come inviare un messaggio. Inizia dalle attività qui sotto, o chiedimi quello che vuoi.',
        onboardingLookingAroundMessage:
            'Ti diamo il benvenuto! Ledgerra serve per spese, viaggi e carte aziendali, e per parlarne proprio dove si trovano. Da che cosa vuoi iniziare?',
        onboardingPersonalSpendMessage: 'Scansiona una ricevuta o scrivi un importo, ed è registrato. Le attività qui sotto ti mostrano come si fa.',
        onboardingTestDriveReceiverMessage: '*Qualcuno vuole inviarti le sue spese con Ledgerra.* Ecco come iniziare.',
        onboardingTrackWorkspaceMessage: '# Il tuo workspace è pronto\n👋 Tiene insieme le tue ricevute e le tue spese. Con questi passaggi lo fai tuo.',
        // Both defaults matter: the message can be requested with no argument at all, or with an
        // object that lacks the flag, and either way the second wording is used. Pass true only
        // when the workspace was created for the user, since that wording says so. Each variant is
        // a single line, so the choice adds no line breaks to the indented template.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # La tua prova gratuita è iniziata! Configuriamo tutto.
                👋 Ciao, ti aiuto io a configurare Ledgerra. ${
                    isOnboardingFlow
                        ? 'Ho già creato un workspace per gestire le ricevute e le spese del tuo team. Per sfruttare al meglio i 30 giorni di prova gratuita, segui i passaggi che restano qui sotto!'
                        : 'Ora che hai creato un workspace, sfrutta al meglio i 30 giorni di prova gratuita seguendo i passaggi qui sotto!'
                }
            `),
    },
    skip: 'Salta',
    referralBanner: 'Conosci qualcuno a cui piacerebbe? <strong>Parlagliene</strong>',
    workEmail: {
        title: 'Qual è la tua email di lavoro?',
        text: 'Con questa puoi unirti ai colleghi e prenotare viaggi.',
        label: 'Email di lavoro',
        blockedTitle: 'Non siamo riusciti ad aggiungere questa email',
        blockedText: 'Puoi aggiungerla più tardi nel tuo profilo, in Metodi di contatto.',
    },
    workEmailValidation: {
        title: 'Controlla la tua email',
        // Repeating the address lets the user notice a mistyped one before waiting for a code that
        // cannot reach them.
        text: ({email}) => `Inserisci il codice magico che abbiamo inviato a ${email}.`,
    },
    personalDetails: {
        title: 'Come ti chiami?',
        text: 'Così gli altri sanno chi scrive.',
    },
    privateDomain: {
        title: 'Trova i tuoi colleghi',
        // The two values do different work: domain names the colleagues' organisation, and email
        // says where the code went. The wording says only that a workspace may exist, so it stays
        // true if the search later finds none.
        text: ({domain, email}) =>
            `Qualcuno di ${domain} potrebbe avere un workspace qui. Per vederlo, inserisci il codice magico che abbiamo inviato a ${email}.`,
        // Describes a search still in progress, so it should give way to the list or to
        // nothingFound once the search ends.
        looking: ({domain}) => `Cerchiamo i workspace di ${domain}`,
    },
    joinWorkspaces: {
        title: 'Entra in un workspace',
        // "Questi" points at a list, so the sentence needs at least one workspace beside it. For
        // an empty list there is nothingFound.
        text: ({domain}) => `Questi sono aperti alle persone di ${domain}.`,
        members: ({owner}) => ({one: `1 membro •\u00a0${owner}`, other: (count) => `${count} membri •\u00a0${owner}`}),
        nothingFound: 'Al momento non ci sono workspace in cui entrare.',
    },
    employees: {
        title: 'Quante persone lavorano con te?',
        text: 'Il tuo workspace si adatterà alle dimensioni del tuo team.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: 'Da 1 a 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: 'Da 11 a 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: 'Da 51 a 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: 'Da 101 a 1.000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Più di 1.000',
    },
    accounting: {
        title: 'Usi un software di contabilità?',
        text: 'Le tue spese possono arrivarci da sole.',
        other: 'Un altro',
        none: 'Nessuno',
        software: 'software di contabilità',
    },
    interestedFeatures: {
        title: 'Che cosa vuoi usare?',
        text: 'Puoi cambiare idea più tardi nel tuo workspace.',
    },
    workspace: {
        optionalTitle: 'Vuoi un workspace?',
        optionalText: 'Tiene insieme ricevute e spese, in ordine e pronte da esportare.',
        create: 'Crea un workspace',
        notNow: 'Non ora',
        title: 'Dai un nome al tuo workspace',
        text: 'Conterrà le tue ricevute e le tue spese. Puoi cambiarlo più tardi.',
    },
    invite: {
        title: 'Invita persone',
        text: 'Chi deve inviare o gestire le spese con te. Puoi farlo anche più tardi.',
        // Prints the count even when it is zero: 3 gives "Invita (3)" and 0 gives "Invita (0)".
        invite: ({count}) => `Invita (${count})`,
    },
    purpose: {
        errorBackButton: "Completa la configurazione per iniziare a usare l'app.",
        title: 'Che cosa vuoi fare oggi?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Farmi rimborsare dal mio datore di lavoro',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'Gestire le spese del mio team',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Registrare le spese e tenere il budget',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Registrare le mie spese personali',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Chattare e dividere spese con gli amici',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: "Qualcos'altro",
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The verb stays outside the link and the product goes inside, so "Abc" reads
            // "Collegati [a Abc]" followed by the address in round brackets. The description joins
            // the same two helpers without a link.
            title: ({integrationName, workspaceAccountingLink}) =>
                `${connect(integrationName)} [${nameConnection(integrationName)}](${workspaceAccountingLink})`,
            // Needs a function body rather than one template because the ending varies: the steps
            // are built first, and a video is added only if this integration has one.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Dedent is called as an ordinary function, so the name and link are already in
                // the text when it runs. The blank lines inside the template are wanted, as they
                // separate the introduction, the list and the link in markdown.
                const steps = dedent(`
                    ${connect(integrationName)} ${nameConnection(integrationName)} per codificare e sincronizzare le spese in automatico: la chiusura di fine mese diventa una passeggiata.

                    1. Fai clic su *Workspace*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Contabilità*.
                    4. Trova ${integrationName}.
                    5. Fai clic su *Collega*.

                    [Portami alla contabilità](${workspaceAccountingLink}).
                `);
                // Looks up the video by the very name shown in the text, so a table key must match
                // integrationName exactly. A name without an entry gives undefined.
                const video = integrationVideos[integrationName];
                // Without this test a missing entry would produce an address ending in
                // "undefined". An empty path also falls back to the steps alone. When there is a
                // path, two line breaks set the video apart as its own paragraph, and the slash is
                // added here, so table entries should not begin with one.
                return video ? `${steps}\n\n![Collegarsi a ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Collega le carte aziendali',
            // The words between asterisks are labels that the reader has to find on the screen. If
            // a label changes in the Italian interface, the steps here have to change with it, and
            // the same goes for the other tasks.
            description: ({corporateCardLink}) =>
                dedent(`
                    Collega le carte che hai già per importare le transazioni, abbinare le ricevute e riconciliare in automatico.

                    1. Fai clic su *Workspace*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Carte aziendali*.
                    4. Segui le istruzioni per collegare le tue carte.

                    [Portami alle carte aziendali](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Crea un workspace',
            // Explains how to make a workspace and also announces that one is ready, so the link
            // must lead to a workspace that already exists when the message is sent.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Crea un workspace* per registrare spese, scansionare ricevute, chattare e altro.

                    1. Fai clic su *Workspace* > *Nuovo workspace*.

                    *Il tuo nuovo workspace è pronto!* [Dagli un'occhiata](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Invita il tuo commercialista',
            // Takes the same kind of members link as the team invitation below, but asks only for
            // an email address, and for one person.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Invita il tuo commercialista* a lavorare con te nel tuo workspace e a seguire le spese della tua azienda.

                    1. Fai clic su *Workspace*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Membri*.
                    4. Fai clic su *Invita membro*.
                    5. Inserisci l'indirizzo email del tuo commercialista.

                    [Invita ora il tuo commercialista](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Invita il tuo team',
            // Accepts phone numbers as well as emails, unlike the accountant's invitation. The
            // video path is written into the text, so no lookup or fallback is needed, but a
            // renamed video has to be changed here by hand.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Invita il tuo team* in Ledgerra, così può iniziare a registrare spese già oggi.

                    1. Fai clic su *Workspaces*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Membri* > *Invita membro* (*Members* > *Invite member*).
                    4. Inserisci email o numeri di telefono.
                    5. Se vuoi, aggiungi un messaggio di invito personalizzato!

                    [Portami ai membri del workspace](${workspaceMembersLink}).

                    ![Invita il tuo team](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Controlla le impostazioni del tuo workspace',
            // The address goes into the closing link unchanged. If it were undefined, the template
            // would print that word as the link's target instead of failing.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    Ecco come controllare e aggiornare le impostazioni del tuo workspace:
                    1. Fai clic su Workspaces.
                    2. Seleziona il tuo workspace.
                    3. Controlla e aggiorna le impostazioni.
                    [Vai al tuo workspace.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Configura le categorie',
            // The video belongs to the template here and passes through dedent with the rest,
            // whereas the accounting task adds its video afterwards because it may be absent.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Configura le categorie*, così il tuo team può codificare le spese e i resoconti diventano semplici.

                    1. Fai clic su *Workspaces*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Categorie* (*Categories*).
                    4. Disattiva le categorie che non ti servono.
                    5. Aggiungi le tue categorie in alto a destra.

                    [Portami alle impostazioni delle categorie del workspace](${workspaceCategoriesLink}).

                    ![Configura le categorie](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Configura categorie e tag',
            // Offers two routes and so needs two links: the accounting one for automatic import,
            // the categories one for setting up by hand. Swapping them would leave the text
            // looking right while sending the reader to the wrong page.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Configura categorie e tag*, così il tuo team può codificare le spese e i resoconti diventano semplici.

                    Importali in automatico [collegando il tuo software di contabilità](${workspaceAccountingLink}), o configurali a mano nelle [impostazioni del workspace](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Configura i tag',
            // The order of steps matters: tags are switched on under the extra features in step 4
            // before step 5 sends the reader to them in the editor. The link therefore leads to
            // the features page, not to the tags.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Usa i tag per aggiungere dettagli come progetti, clienti, sedi e reparti. Se ti servono più livelli di tag, puoi passare al piano Vorrant.

                    1. Fai clic su *Workspaces*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Altre funzioni* (*More features*).
                    4. Attiva *Tags*.
                    5. Vai a *Tags* nell'editor del workspace.
                    6. Fai clic su *Aggiungi tag* (*+ Add tag*) per crearne uno tuo.

                    [Portami a more features](${workspaceMoreFeaturesLink}).

                    ![Configura i tag](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: "Aggiungi l'approvazione delle spese",
            // Follows the same pattern as the tags task: the feature is enabled first, then
            // opened, and only then are approvals turned on. Step 7 asks for no click. It tells
            // the reader that they are the first approver and can hand this over once the team has
            // been invited.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Aggiungi l'approvazione delle spese* per controllare le spese del tuo team e non perderle di vista.

                    Ecco come si fa:

                    1. Vai a *Workspace*.
                    2. Seleziona il tuo workspace.
                    3. Fai clic su *Altre funzioni*.
                    4. Attiva *Flussi di lavoro*.
                    5. Vai a *Flussi di lavoro* nell'editor del workspace.
                    6. Attiva *Aggiungi approvazioni*.
                    7. Sarai tu ad approvare le spese. Dopo aver invitato il tuo team, puoi passare il compito a qualsiasi amministratore.

                    [Portami ad altre funzioni](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Dividi una spesa',
            description: dedent(`
                *Dividi una spesa* con una o più persone.

                1. Fai clic sul pulsante *+*.
                2. Scegli *Dividi spesa*.
                3. Inserisci un importo o scansiona una ricevuta.
                4. Scegli le persone con cui dividerla.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Inizia una chat',
            description: dedent(`
                *Inizia una chat* con chiunque, tramite email o numero di telefono.

                1. Fai clic sul pulsante *+*.
                2. Scegli *Inizia chat*.
                3. Inserisci un'email o un numero di telefono.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Invia una spesa',
            description: dedent(`
                *Invia una spesa* inserendo un importo o scansionando una ricevuta.

                1. Fai clic sul pulsante *+*.
                2. Scegli *Crea spesa*.
                3. Inserisci un importo o scansiona una ricevuta.
                4. Scegli il tuo workspace, o inserisci l'email o il numero di telefono del tuo capo.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Registra una spesa',
            description: dedent(`
                *Registra una spesa* in qualsiasi valuta, con o senza ricevuta.

                1. Fai clic sul pulsante *+*.
                2. Scegli *Crea spesa*.
                3. Inserisci un importo o scansiona una ricevuta.
                4. Scegli il tuo nome.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Fai un giro di prova di 2 minuti',
            // Only the first words form the link, and the rest of the sentence follows as plain
            // text. The length of two minutes is stated in the title alone.
            description: ({testDriveURL}) => `[Fai un giro veloce](${testDriveURL}) per vedere come funziona Ledgerra.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'La mia ricevuta di prova',
    },
    workEmailValidationError: {
        offline: 'Sembra che tu sia offline, quindi non possiamo aggiungere la tua email di lavoro. Riprova quando tornerai online.',
        publicEmail: "Inserisci un'email di lavoro valida di un dominio privato, ad es. maria@azienda.com.",
    },
};
