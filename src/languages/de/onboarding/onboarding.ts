/*
 * Supplies the German wording of the guided set-up, from its question screens to the chat messages
 * and the task list. Fixed texts are built once when the module loads, while texts that depend on
 * a name, link, count or flag are functions that build their string on each call. Company sizes,
 * purposes and task types are keyed by values from CONST, so a wording follows its constant and
 * not a literal key. Multi-line texts pass through dedent after their values have been inserted.
 * The accounting task alone varies by integration and looks up a video.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * Widens the constant to a lookup by arbitrary string whose result may be undefined. An
 * integration without a video is thus a normal case that the type makes visible, and the
 * accounting task relies on this to leave the video out.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;
/**
 * True just for the catch-all value of the accounting mapping. The accounting task uses it to
 * decide whether a possessive goes before the name, since a product name stands without one. The
 * comparison is strict, so a differently spelt value is treated as a product name.
 */
const isOtherSoftware = (integrationName: string) => integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other;

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Bitte gib deinen Vornamen ein, um fortzufahren.',
    },
    errorSelection: 'Wähle eine Option aus, um fortzufahren.',
    explanationModal: {
        title: 'Willkommen bei Ledgerra',
        description: 'Eine App für deine geschäftlichen und privaten Ausgaben, in der du direkt an einer Ausgabe darüber reden kannst.',
        secondaryDescription: 'Um zu Ledgerra Classic zurückzukehren, tippe auf dein Profilbild und wähle „Zu Ledgerra Classic wechseln“.',
    },
    messages: {
        onboardingChatSplitMessage: 'Eine Rechnung aufzuteilen ist so einfach, wie eine Nachricht zu senden. Die Aufgaben unten zeigen dir, wie es geht.',
        onboardingEmployerOrSubmitMessage:
            'Eine Erstattung zu erhalten ist so einfach, wie eine Nachricht zu senden. Beginne mit den Aufgaben unten oder frag mich, was du möchtest.',
        onboardingLookingAroundMessage:
            'Willkommen! Ledgerra ist für Ausgaben, Reisen und Firmenkarten da, und um direkt dort darüber zu reden. Was möchtest du zuerst tun?',
        onboardingPersonalSpendMessage: 'Scanne einen Beleg oder gib einen Betrag ein, und schon ist er erfasst. Die Aufgaben unten zeigen dir, wie es geht.',
        onboardingTestDriveReceiverMessage: '*Jemand möchte dir mit Ledgerra Ausgaben schicken.* So legst du los.',
        onboardingTrackWorkspaceMessage:
            '# Dein Workspace ist bereit\n👋 Er hält deine Belege und Ausgaben zusammen. Mit diesen Schritten richtest du ihn ein.',
        // The default object lets this be called without arguments, and a missing flag counts as
        // false; passing null would still throw. With isOnboardingFlow true the text says a
        // workspace has already been created for the user, otherwise just that the user has one
        // now. The line breaks around the ternary lie inside the placeholder, so they are code and
        // not text: the greeting and the chosen sentence stay on one line.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # Deine kostenlose Testphase hat begonnen! Lass uns alles einrichten.
                👋 Hallo, ich helfe dir bei der Einrichtung von Ledgerra. ${
                    isOnboardingFlow
                        ? 'Ich habe bereits einen Workspace erstellt, in dem du die Belege und Ausgaben deines Teams verwalten kannst. Damit du das Beste aus deiner 30-tägigen Testphase machst, folge einfach den restlichen Schritten unten!'
                        : 'Du hast jetzt einen Workspace. Mach das Beste aus deiner 30-tägigen Testphase und folge den Schritten unten!'
                }
            `),
    },
    skip: 'Überspringen',
    referralBanner: 'Kennst du jemanden, dem das gefallen würde? <strong>Erzähl davon</strong>',
    workEmail: {
        title: 'Wie lautet deine geschäftliche E-Mail?',
        text: 'Damit kannst du dich deinem Team anschließen und Reisen buchen.',
        label: 'Geschäftliche E-Mail',
        blockedTitle: 'Wir konnten diese E-Mail nicht hinzufügen',
        blockedText: 'Du kannst sie später in deinem Profil unter „Kontaktmethoden“ hinzufügen.',
    },
    workEmailValidation: {
        title: 'Prüfe deine E-Mails',
        // The address is inserted as given, so it has to be the one the code was sent to; the user
        // looks for the code in that inbox.
        text: ({email}) => `Gib den Magic-Code ein, den wir an ${email} gesendet haben.`,
    },
    personalDetails: {
        title: 'Wie heißt du?',
        text: 'Damit andere wissen, wer schreibt.',
    },
    privateDomain: {
        title: 'Finde dein Team',
        // The two values play different roles: domain names the colleagues whose workspaces may
        // turn up, email is the inbox that receives the code. Both are strings, so a mix-up would
        // still compile.
        text: ({domain, email}) =>
            `Vielleicht hat jemand bei ${domain} hier einen Workspace. Gib den Magic-Code ein, den wir an ${email} gesendet haben, um ihn zu sehen.`,
        looking: ({domain}) => `Workspaces bei ${domain} werden gesucht`,
    },
    joinWorkspaces: {
        title: 'Einem Workspace beitreten',
        text: ({domain}) => `Diese sind für alle bei ${domain} offen.`,
        // Returns both plural forms instead of choosing one. The owner is fixed by the outer call,
        // while the count arrives later as the argument of other; one has its number written out
        // and needs no argument. For owner „Team Nord“ the forms are „1 Mitglied • Team Nord“ and,
        // with count 5, „5 Mitglieder • Team Nord“. The no-break space after the bullet keeps a
        // line from ending between the bullet and the owner.
        members: ({owner}) => ({one: `1 Mitglied •\u00a0${owner}`, other: (count) => `${count} Mitglieder •\u00a0${owner}`}),
        nothingFound: 'Im Moment gibt es keine Workspaces, denen du beitreten kannst.',
    },
    employees: {
        title: 'Wie viele Personen arbeiten mit dir?',
        text: 'Dein Workspace passt sich der Größe deines Teams an.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1 bis 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11 bis 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51 bis 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101 bis 1.000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Mehr als 1.000',
    },
    accounting: {
        title: 'Nutzt du eine Buchhaltungssoftware?',
        text: 'Deine Ausgaben können von selbst dorthin gelangen.',
        other: 'Eine andere',
        none: 'Keine',
        software: 'Buchhaltungssoftware',
    },
    interestedFeatures: {
        title: 'Was möchtest du nutzen?',
        text: 'Du kannst das später in deinem Workspace ändern.',
    },
    workspace: {
        optionalTitle: 'Möchtest du einen Workspace?',
        optionalText: 'Er hält Belege und Ausgaben zusammen, sortiert und bereit für den Export.',
        create: 'Workspace erstellen',
        notNow: 'Nicht jetzt',
        title: 'Gib deinem Workspace einen Namen',
        text: 'Dort landen deine Belege und Ausgaben. Du kannst das später ändern.',
    },
    invite: {
        title: 'Personen einladen',
        text: 'Alle, die mit dir Ausgaben einreichen oder sich darum kümmern sollen. Das geht auch später.',
        // The number sits in brackets after the verb, so no plural forms are needed: 3 gives
        // „Einladen (3)“. Zero has no case of its own and gives „Einladen (0)“.
        invite: ({count}) => `Einladen (${count})`,
    },
    purpose: {
        errorBackButton: 'Bitte schließe die Einrichtung ab, um die App zu nutzen.',
        title: 'Was möchtest du heute tun?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Geld von meiner Firma zurückbekommen',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'Die Ausgaben meines Teams verwalten',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Ausgaben erfassen und planen',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Meine privaten Ausgaben erfassen',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Mit Freunden chatten und Ausgaben teilen',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Etwas anderes',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The link text begins at „mit“, so the possessive has to go inside the square
            // brackets. It carries its own trailing space, which leaves no double space when it is
            // absent: a product called Foo gives „Verbinde dich [mit Foo](…)“.
            title: ({integrationName, workspaceAccountingLink}) =>
                `Verbinde dich [mit ${isOtherSoftware(integrationName) ? 'deiner ' : ''}${integrationName}](${workspaceAccountingLink})`,
            // Works in three stages: pick the opening words, build the dedented steps around them,
            // then append a video if one is known for the integration. The same name drives all
            // three, so it must match the spelling used as key in the video table.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Both variants end in „werden“, because the template below carries the sentence
                // on with „Ausgaben automatisch kontiert“. A new variant has to end in the same
                // verb.
                const opening = isOtherSoftware(integrationName)
                    ? `Verbindet Ihr ${integrationName}, werden`
                    : `Verbinde bis ${integrationName} alles lückenlos, dann werden`;
                // The possessive is „deine“ here and „deiner“ in the title, because „suche“ takes
                // the accusative and „mit“ the dative; the two cannot share one string. The
                // closing link text also changes with the catch-all case, but its target stays the
                // same.
                const steps = dedent(`
                    ${opening} Ausgaben automatisch kontiert und synchronisiert, und der Monatsabschluss wird zum Kinderspiel.

                    1. Klicke auf *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Buchhaltung* (*Accounting*).
                    4. Suche ${isOtherSoftware(integrationName) ? 'deine ' : ''}${integrationName}.
                    5. Klicke auf *Verbinden* (*Connect*).

                    [${isOtherSoftware(integrationName) ? 'Zur Buchhaltung' : 'Zu den Buchhaltungsverbindungen'}](${workspaceAccountingLink}).
                `);
                // Looked up by the name shown to the user, not by a separate key. A name without
                // an entry gives undefined.
                const video = integrationVideos[integrationName];
                // Without a path the steps are returned alone, so no image with a broken address
                // reaches the chat. The slash after the base URL is added here, so table paths
                // have to come without a leading one: „videos/foo.mp4“ becomes the base URL
                // followed by „/videos/foo.mp4“. The video is joined on after dedent has run,
                // which is why its blank line is written as two explicit line breaks.
                return video ? `${steps}\n\n![Mit ${integrationName} verbinden](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Firmenkarten verbinden',
            // The English label in brackets after a German one helps users who see the menu in
            // English. If the label in the app changes, both spellings here have to follow.
            description: ({corporateCardLink}) =>
                dedent(`
                    Verbinde die Karten, die du schon hast, um Transaktionen automatisch zu importieren, Belege zuzuordnen und abzugleichen.

                    1. Klicke auf *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Firmenkarten* (*Company cards*).
                    4. Folge den Anweisungen, um deine Karten zu verbinden.

                    [Zu den Firmenkarten (Company cards)](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Einen Workspace erstellen',
            // The closing line speaks of the workspace as already there, so the link has to lead
            // to an existing workspace and not to the form that creates one.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Erstelle einen Workspace*, um Ausgaben zu erfassen, Belege zu scannen, zu chatten und mehr.

                    1. Klicke auf *Workspaces* > *Neuer Workspace*.

                    *Dein neuer Workspace ist bereit!* [Sieh ihn dir an](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Deine Buchhaltung einladen',
            // Takes the same members link as the team invitation below, because both tasks end on
            // the same page; they differ in whom the user invites.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Lade deine Buchhaltung ein*, in deinem Workspace mitzuarbeiten und sich um deine Geschäftsausgaben zu kümmern.

                    1. Klicke auf *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Mitglieder*.
                    4. Klicke auf *Mitglied einladen*.
                    5. Gib die E-Mail-Adresse deiner Buchhaltung ein.

                    [Jetzt einladen](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Dein Team einladen',
            // Unlike the accounting task, the video path is part of the text, so the video is
            // always shown. Replacing the file under a new name means changing this string too.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Lade dein Team* zu Ledgerra ein, damit alle noch heute Ausgaben erfassen können.

                    1. Klicke auf *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Mitglieder* > *Mitglied einladen* (*Members* > *Invite member*).
                    4. Gib E-Mail-Adressen oder Telefonnummern ein.
                    5. Füge eine eigene Einladungsnachricht hinzu, wenn du möchtest!

                    [Zu den Mitgliedern des Workspaces](${workspaceMembersLink}).

                    ![Lade dein Team ein](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Deine Workspace-Einstellungen prüfen',
            // Receives the same link parameter as the task that creates a workspace, here as a
            // shortcut past the three steps.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    So prüfst und aktualisierst du deine Workspace-Einstellungen:
                    1. Klicke auf „Workspaces“.
                    2. Wähle deinen Workspace aus.
                    3. Prüfe und aktualisiere deine Einstellungen.
                    [Zu deinem Workspace.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Kategorien einrichten',
            // The steps first switch off unneeded categories and then add new ones, all on the
            // page the link opens. The video path is fixed in the text here as well.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Richte Kategorien ein*, damit dein Team Ausgaben für einfache Auswertungen zuordnen kann.

                    1. Klicke auf *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Kategorien* (*Categories*).
                    4. Deaktiviere alle Kategorien, die du nicht brauchst.
                    5. Füge oben rechts eigene Kategorien hinzu.

                    [Zu den Kategorie-Einstellungen des Workspaces](${workspaceCategoriesLink}).

                    ![Kategorien einrichten](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Kategorien und Tags einrichten',
            // Two links serve two alternatives: the first leads to the automatic import, the
            // second to set-up by hand. Both are plain strings, so swapping them would compile and
            // send users to the wrong page.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Richte Kategorien und Tags ein*, damit dein Team Ausgaben für einfache Auswertungen zuordnen kann.

                    Importiere sie automatisch, indem du [deine Buchhaltungssoftware verbindest](${workspaceAccountingLink}), oder richte sie von Hand in deinen [Workspace-Einstellungen](${workspaceCategoriesLink}) ein.
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Tags einrichten',
            // The link goes to the page of optional features and not to the tags themselves,
            // because tags must be enabled there in step 4 before step 5 can open them in the
            // editor.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Mit Tags kannst du Angaben wie Projekte, Kunden, Standorte und Abteilungen hinzufügen. Wenn du mehrere Ebenen von Tags brauchst, kannst du auf den Vorrant-Tarif upgraden.

                    1. Klicke auf *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Weitere Funktionen* (*More features*).
                    4. Aktiviere *Tags*.
                    5. Gehe im Workspace-Editor zu *Tags*.
                    6. Klicke auf *Tag hinzufügen* (*+ Add tag*), um ein eigenes zu erstellen.

                    [Zu den weiteren Funktionen (More features)](${workspaceMoreFeaturesLink}).

                    ![Tags einrichten](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Genehmigungen für Ausgaben hinzufügen',
            // Follows the same order as the tags task: Workflows has to be enabled before it can
            // be opened in the editor, and approvals are switched on inside it. Hence the link to
            // the optional features.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Füge Genehmigungen für Ausgaben hinzu*, um die Ausgaben deines Teams zu prüfen und im Rahmen zu halten.

                    So geht's:

                    1. Gehe zu *Workspaces*.
                    2. Wähle deinen Workspace aus.
                    3. Klicke auf *Weitere Funktionen* (*More features*).
                    4. Aktiviere *Workflows*.
                    5. Gehe im Workspace-Editor zu *Workflows*.
                    6. Aktiviere *Genehmigungen hinzufügen* (*Add approvals*).
                    7. Du genehmigst dann die Ausgaben. Sobald du dein Team eingeladen hast, kannst du das jedem Admin übergeben.

                    [Zu den weiteren Funktionen (More features)](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Eine Ausgabe aufteilen',
            description: dedent(`
                *Teile eine Ausgabe* mit einer oder mehreren Personen.

                1. Klicke auf die Schaltfläche *+*.
                2. Wähle *Ausgabe aufteilen*.
                3. Gib einen Betrag ein oder scanne einen Beleg.
                4. Wähle die Personen aus, mit denen du teilst.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Einen Chat starten',
            description: dedent(`
                *Starte einen Chat* mit jeder beliebigen Person über ihre E-Mail oder Telefonnummer.

                1. Klicke auf die Schaltfläche *+*.
                2. Wähle *Chat starten*.
                3. Gib eine E-Mail oder Telefonnummer ein.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Eine Ausgabe einreichen',
            description: dedent(`
                *Reiche eine Ausgabe ein*, indem du einen Betrag eingibst oder einen Beleg scannst.

                1. Klicke auf die Schaltfläche *+*.
                2. Wähle *Ausgabe erstellen*.
                3. Gib einen Betrag ein oder scanne einen Beleg.
                4. Wähle deinen Workspace aus oder gib die E-Mail oder Telefonnummer deiner Chefin oder deines Chefs ein.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Eine Ausgabe erfassen',
            description: dedent(`
                *Erfasse eine Ausgabe* in beliebiger Währung, mit oder ohne Beleg.

                1. Klicke auf die Schaltfläche *+*.
                2. Wähle *Ausgabe erstellen*.
                3. Gib einen Betrag ein oder scanne einen Beleg.
                4. Wähle dich selbst aus.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Ledgerra 2 Minuten lang ausprobieren',
            // A single line has no indentation to strip, so this text does without dedent.
            description: ({testDriveURL}) => `[Mach eine kurze Tour](${testDriveURL}), um zu sehen, wie Ledgerra funktioniert.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'Mein Beleg aus dem Probelauf',
    },
    workEmailValidationError: {
        offline:
            'Du scheinst offline zu sein, daher können wir deine geschäftliche E-Mail nicht hinzufügen. Bitte versuche es erneut, wenn du wieder online bist.',
        publicEmail: 'Bitte gib eine gültige geschäftliche E-Mail einer privaten Domain ein, z. B. mary@company.com.',
    },
};
