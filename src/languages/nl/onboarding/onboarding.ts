/*
 * Supplies the Dutch words for the guided set-up: its questions, the messages that go with a
 * chosen purpose, and the tasks with their steps. Choices, company sizes and tasks are keyed by
 * values from CONST, so a text is found by the same value that identifies the option. Links, names
 * and email addresses arrive as arguments when a text is built, while video addresses are composed
 * from CONST. The accounting task also relies on the two helpers at the top, which settle how its
 * software is named and whether a video follows the steps.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * The wide type lets a name that arrives as a plain string serve as a key, and makes the compiler
 * treat a missing video as possible. The accounting task below depends on that when it leaves the
 * video out.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * Tells the catch-all choice from a named product. The comparison is exact, so it has to receive
 * the value held in ONBOARDING_ACCOUNTING_MAPPING and not a translated label such as "Iets
 * anders".
 */
const isOtherSoftware = (integrationName: string) => integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other;

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Voer je voornaam in om door te gaan.',
    },
    errorSelection: 'Kies een optie om verder te gaan.',
    explanationModal: {
        title: 'Welkom bij Ledgerra',
        description: 'Eén app voor je zakelijke en persoonlijke uitgaven, waarin je over een uitgave praat op de plek waar die staat.',
        secondaryDescription: 'Wil je terug naar Ledgerra Classic? Druk op je profielfoto en kies “Overschakelen naar Ledgerra Classic”.',
    },
    messages: {
        onboardingChatSplitMessage: 'Een rekening splitsen is zo makkelijk als een bericht sturen. De taken hieronder laten zien hoe.',
        onboardingEmployerOrSubmitMessage: 'Terugbetaald worden is zo makkelijk als een bericht sturen. Begin met de taken hieronder, of vraag me wat je wilt.',
        onboardingLookingAroundMessage:
            'Welkom! Ledgerra is er voor uitgaven, reizen en bedrijfskaarten, en om erover te praten op de plek waar ze staan. Wat wil je als eerste doen?',
        onboardingPersonalSpendMessage: 'Scan een bon of typ een bedrag, en het staat genoteerd. De taken hieronder laten zien hoe.',
        onboardingTestDriveReceiverMessage: '*Iemand wil je uitgaven sturen met Ledgerra.* Zo ga je aan de slag.',
        onboardingTrackWorkspaceMessage:
            '# Je werkruimte is klaar\n👋 Hier blijven je bonnen en uitgaven bij elkaar. Met deze stappen maak je er jouw werkruimte van.',
        // The two defaults allow a call without any argument: the outer one supplies an empty
        // object to destructure, the inner one sets isOnboardingFlow to false. That gives the text
        // for readers who made a workspace themselves; with true, the text says one was made for
        // them. Each inserted sentence is a single line, so it brings no line breaks or
        // indentation of its own into the template that dedent receives.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # Je gratis proefperiode is begonnen! Laten we alles instellen.
                👋 Hallo, ik help je om Ledgerra in te stellen. ${
                    isOnboardingFlow
                        ? 'Ik heb al een werkruimte gemaakt om de bonnen en uitgaven van je team te beheren. Volg de resterende stappen hieronder om het meeste uit je gratis proefperiode van 30 dagen te halen!'
                        : 'Nu je een werkruimte hebt gemaakt, haal je met de stappen hieronder het meeste uit je gratis proefperiode van 30 dagen!'
                }
            `),
    },
    skip: 'Overslaan',
    referralBanner: 'Ken je iemand die dit leuk zou vinden? <strong>Vertel erover</strong>',
    workEmail: {
        title: 'Wat is je zakelijke e-mailadres?',
        text: "Daarmee kun je je collega's vinden en reizen boeken.",
        label: 'Zakelijk e-mailadres',
        blockedTitle: 'We konden dit e-mailadres niet toevoegen',
        blockedText: 'Je kunt het later toevoegen in je profiel, onder Contactmethoden.',
    },
    workEmailValidation: {
        title: 'Controleer je e-mail',
        // Naming the address shows the reader which inbox to open for the code.
        text: ({email}) => `Voer de magische code in die we naar ${email} hebben gestuurd.`,
    },
    personalDetails: {
        title: 'Hoe heet je?',
        text: 'Zo weten mensen wie er schrijft.',
    },
    privateDomain: {
        title: "Vind je collega's",
        // Needs both values: the domain says whose workspaces might exist, the email where the
        // code was sent. The workspaces become visible only after the code is entered, so the text
        // promises nothing and says "Misschien".
        text: ({domain, email}) =>
            `Misschien heeft iemand bij ${domain} hier een werkruimte. Voer de magische code in die we naar ${email} hebben gestuurd om die te zien.`,
        looking: ({domain}) => `Werkruimtes bij ${domain} zoeken`,
    },
    joinWorkspaces: {
        title: 'Deelnemen aan een werkruimte',
        // Introduces a list that has entries; nothingFound below covers the case without any.
        text: ({domain}) => `Deze staan open voor mensen bij ${domain}.`,
        // Returns plural forms instead of a finished string: the owner is filled in now, the count
        // when a form is chosen. The singular has its 1 written out, and the other form is a
        // function, so 5 gives "5 leden" followed by the owner. The non-breaking space ties the
        // owner to the bullet, so a line can wrap before the bullet but not after it.
        members: ({owner}) => ({one: `1 lid •\u00a0${owner}`, other: (count: number) => `${count} leden •\u00a0${owner}`}),
        nothingFound: 'Er zijn nu geen werkruimtes om aan deel te nemen.',
    },
    employees: {
        title: 'Hoeveel mensen werken er bij jullie?',
        text: 'Dan past je werkruimte bij de grootte van je team.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1 tot 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11 tot 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51 tot 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101 tot 1.000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Meer dan 1.000',
    },
    accounting: {
        title: 'Gebruik je boekhoudsoftware?',
        text: 'Je uitgaven kunnen daar vanzelf naartoe gaan.',
        other: 'Iets anders',
        none: 'Geen',
        software: 'boekhoudsoftware',
    },
    interestedFeatures: {
        title: 'Wat wil je gebruiken?',
        text: 'Je kunt dit later wijzigen in je werkruimte.',
    },
    workspace: {
        optionalTitle: 'Wil je een werkruimte?',
        optionalText: 'Die houdt bonnen en uitgaven bij elkaar, gesorteerd en klaar om te exporteren.',
        create: 'Werkruimte maken',
        notNow: 'Niet nu',
        title: 'Geef je werkruimte een naam',
        text: 'Daar komen je bonnen en uitgaven. Je kunt dit later wijzigen.',
    },
    invite: {
        title: 'Mensen uitnodigen',
        text: 'Iedereen die samen met jou uitgaven indient of beheert. Dit kan ook later.',
        // Prints the count even when it is 0, as "Uitnodigen (0)", so a caller that wants no
        // number there has to deal with that case itself.
        invite: ({count}) => `Uitnodigen (${count})`,
    },
    purpose: {
        errorBackButton: 'Voltooi de instellingen om de app te gaan gebruiken.',
        title: 'Wat wil je vandaag doen?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Terugbetaald worden door mijn werkgever',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'De uitgaven van mijn team beheren',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Uitgaven bijhouden en budgetteren',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Mijn persoonlijke uitgaven bijhouden',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Chatten en uitgaven delen met vrienden',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Iets anders',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The catch-all choice has no product name to show, so its link reads "je
            // boekhoudsoftware"; other names are printed as passed. The whole phrase after "Maak
            // verbinding met" is a markdown link to the accounting page.
            title: ({integrationName, workspaceAccountingLink}) =>
                `Maak verbinding met [${isOtherSoftware(integrationName) ? 'je boekhoudsoftware' : integrationName}](${workspaceAccountingLink})`,
            // Has a block body because the result of one lookup is used twice: for the label of
            // the link inside the steps and for the decision to add a video after them.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Searches by the same name that the reader sees, and the match is exact. If a
                // name changes in one place but not in the video table, the result is undefined
                // and the task quietly loses its video.
                const video = integrationVideos[integrationName];
                // The steps go through dedent on their own, before the video is joined on, so the
                // unindented ending cannot affect how the template is treated. Menu names stand in
                // Dutch with the English name in brackets, so a renamed button means changing
                // both.
                const steps = dedent(`
                    Verbind ${isOtherSoftware(integrationName) ? 'uw' : 'naar'} ${integrationName} voor automatische codering van uitgaven en synchronisatie die de maandafsluiting moeiteloos maken.

                    1. Klik op *Werkruimtes* (*Workspaces*).
                    2. Selecteer je werkruimte.
                    3. Klik op *Boekhouding* (*Accounting*).
                    4. Zoek ${integrationName}.
                    5. Klik op *Verbinden* (*Connect*).

                    [${video ? 'Breng me naar boekhouding' : 'Breng me naar de boekhouding'}](${workspaceAccountingLink}).
                `);
                // The blank line makes the video a paragraph of its own in markdown. The slash
                // between base address and path is added here, so a path that began with one would
                // end up with two. Without a video the steps are returned alone, which avoids an
                // address that ends in "undefined".
                return video ? `${steps}\n\n![Verbinding maken met ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Bedrijfskaarten koppelen',
            // The closing link is a shortcut for steps 1 to 3, so the two have to stay in
            // agreement when the menu changes.
            description: ({corporateCardLink}) =>
                dedent(`
                    Koppel de kaarten die je al hebt om automatisch transacties te importeren, bonnen te koppelen en af te stemmen.

                    1. Klik op *Werkruimtes* (*Workspaces*).
                    2. Selecteer je werkruimte.
                    3. Klik op *Bedrijfskaarten* (*Company cards*).
                    4. Volg de aanwijzingen om je kaarten te koppelen.

                    [Breng me naar bedrijfskaarten](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Een werkruimte maken',
            // The last line calls the workspace ready and links to its settings, so this text can
            // be built only once that link is known.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Maak een werkruimte* om uitgaven bij te houden, bonnen te scannen, te chatten en meer.

                    1. Klik op *Werkruimtes* > *Nieuwe werkruimte* (*Workspaces* > *New workspace*).

                    *Je nieuwe werkruimte is klaar!* [Bekijk de werkruimte](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Je accountant uitnodigen',
            // Takes the same members link as the team invitation below, because the accountant is
            // invited as a member too.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Nodig uw accountant uit* om met u samen te werken in uw werkruimte en uw zakelijke uitgaven te beheren.

                    1. Klik op *Werkruimtes* (*Workspaces*).
                    2. Selecteer uw werkruimte.
                    3. Klik op *Leden* (*Members*).
                    4. Klik op *Lid uitnodigen* (*Invite member*).
                    5. Voer het e-mailadres van uw accountant in.

                    [Nodig uw accountant nu uit](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Je team uitnodigen',
            // The path of the video is written out here, unlike in the accounting task, which
            // looks its path up. The words in square brackets are for the reader and can be
            // translated; the path has to keep matching the stored file.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Nodig je team uit* voor Ledgerra, zodat ze vandaag nog uitgaven kunnen bijhouden.

                    1. Klik op *Werkruimtes* (*Workspaces*).
                    2. Selecteer je werkruimte.
                    3. Klik op *Leden* > *Lid uitnodigen* (*Members* > *Invite member*).
                    4. Voer e-mailadressen of telefoonnummers in.
                    5. Voeg eventueel een persoonlijk uitnodigingsbericht toe!

                    [Breng me naar werkruimteleden](${workspaceMembersLink}).

                    ![Nodig je team uit](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Je werkruimte-instellingen controleren',
            // Takes a link of the same name as the task for making a workspace, here to look over
            // settings that already exist.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    Zo controleer en wijzig je de instellingen van je werkruimte:
                    1. Klik op Werkruimtes.
                    2. Selecteer je werkruimte.
                    3. Controleer je instellingen en werk ze bij.
                    [Ga naar je werkruimte.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Categorieën instellen',
            // Steps 4 and 5 assume a workspace that already has categories: unneeded ones are
            // switched off first, then the team's own are added.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Stel categorieën in* zodat je team uitgaven kan coderen voor eenvoudige rapportage.

                    1. Klik op *Werkruimtes* (*Workspaces*).
                    2. Selecteer je werkruimte.
                    3. Klik op *Categorieën* (*Categories*).
                    4. Schakel categorieën uit die je niet nodig hebt.
                    5. Voeg rechtsboven je eigen categorieën toe.

                    [Breng me naar de categorie-instellingen](${workspaceCategoriesLink}).

                    ![Categorieën instellen](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Categorieën en tags instellen',
            // Offers two routes and so needs two links: the accounting page to import everything,
            // and the categories page to set things up by hand. It has no numbered steps, unlike
            // the tasks for categories or tags alone.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Stel categorieën en tags in* zodat je team uitgaven kan coderen voor eenvoudige rapportage.

                    Importeer ze automatisch door [je boekhoudsoftware te koppelen](${workspaceAccountingLink}), of stel ze handmatig in via je [werkruimte-instellingen](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Tags instellen',
            // Links to the page with more features and not to the tags themselves, because step 4
            // has to switch tags on before step 5 can open them in the editor.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Gebruik tags om details toe te voegen, zoals projecten, klanten, locaties en afdelingen. Heb je meerdere niveaus van tags nodig, dan kun je upgraden naar het Vorrant-abonnement.

                    1. Klik op *Werkruimtes* (*Workspaces*).
                    2. Selecteer je werkruimte.
                    3. Klik op *Meer functies* (*More features*).
                    4. Schakel *Tags* in.
                    5. Ga naar *Tags* in de werkruimte-editor.
                    6. Klik op *Tag toevoegen* (*+ Add tag*) om je eigen tag te maken.

                    [Breng me naar meer functies](${workspaceMoreFeaturesLink}).

                    ![Tags instellen](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Goedkeuringen van uitgaven toevoegen',
            // Workflows is switched on under more features, then opened, and only there can
            // approvals be added, so steps 4 to 6 cannot change places. Step 7 asks for no action:
            // it tells readers that they become the approver until they pick another admin.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Voeg goedkeuringen van uitgaven toe* om de uitgaven van je team te controleren en in de hand te houden.

                    Zo doe je dat:

                    1. Ga naar *Werkruimtes* (*Workspaces*).
                    2. Selecteer je werkruimte.
                    3. Klik op *Meer functies* (*More features*).
                    4. Schakel *Workflows* in.
                    5. Ga naar *Workflows* in de werkruimte-editor.
                    6. Schakel *Goedkeuringen toevoegen* (*Add approvals*) in.
                    7. Jij wordt ingesteld als goedkeurder van uitgaven. Je kunt dit wijzigen naar elke beheerder zodra je je team hebt uitgenodigd.

                    [Breng me naar meer functies](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Een uitgave splitsen',
            description: dedent(`
                *Splits een uitgave* met een of meer personen.

                1. Klik op de knop *+*.
                2. Kies *Uitgave splitsen*.
                3. Voer een bedrag in of scan een bon.
                4. Kies de mensen met wie je deelt.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Een chat starten',
            description: dedent(`
                *Start een chat* met wie je maar wilt, via e-mailadres of telefoonnummer.

                1. Klik op de knop *+*.
                2. Kies *Chat starten*.
                3. Voer een e-mailadres of telefoonnummer in.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Een uitgave indienen',
            description: dedent(`
                *Dien een uitgave in* door een bedrag in te voeren of een bon te scannen.

                1. Klik op de knop *+*.
                2. Kies *Uitgave maken*.
                3. Voer een bedrag in of scan een bon.
                4. Kies je werkruimte, of voer het e-mailadres of telefoonnummer van je baas in.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Een uitgave bijhouden',
            description: dedent(`
                *Houd een uitgave bij* in elke valuta, met of zonder bon.

                1. Klik op de knop *+*.
                2. Kies *Uitgave maken*.
                3. Voer een bedrag in of scan een bon.
                4. Kies jezelf.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Een testrit van 2 minuten maken',
            // Needs no dedent, as it is a single line. The descriptions of the four tasks before
            // it are finished strings, since they take no link, whereas this one is a function;
            // code that shows a task has to handle both kinds.
            description: ({testDriveURL}) => `[Maak een korte rondleiding](${testDriveURL}) om te zien hoe Ledgerra werkt.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'Mijn testritbon',
    },
    workEmailValidationError: {
        offline: 'Je lijkt offline te zijn, dus we kunnen je zakelijke e-mailadres niet toevoegen. Probeer het opnieuw zodra je weer online bent.',
        publicEmail: 'Voer een geldig zakelijk e-mailadres van een eigen domein in, bijv. mary@company.com.',
    },
};
