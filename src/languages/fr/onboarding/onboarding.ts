/*
 * Holds the French words of the guided set-up: its questions, its chat messages and the tasks it
 * hands out. Texts that need a name, a link or a count are functions that build their string at
 * each call, while the fixed ones are worked out once, when the module loads. Company sizes,
 * purposes and tasks are keyed by values from CONST, so a lookup needs the same value. The
 * accounting task holds the most logic: it changes its grammar for software without a name and
 * adds a video where there is one.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * Read once at load, for isOther. Its other entry is the value that marks software without a name
 * of its own.
 */
const {ONBOARDING_ACCOUNTING_MAPPING} = CONST;
/**
 * The wider type lets a plain string be the key and admits that there may be no path for it. The
 * accounting task depends on that: without a path it leaves the video out.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/** What stands for the software when it isn't one of those with a name is English. */
const isOther = (integrationName: string) => integrationName === ONBOARDING_ACCOUNTING_MAPPING.other;
/**
 * Puts French words in place of the general English name and hands back other names unchanged. The
 * result carries no article or possessive, so the text around it has to choose: « votre » before
 * the general words, « à » or nothing before a real name.
 */
const nameSoftware = (integrationName: string) => (isOther(integrationName) ? 'logiciel de comptabilité' : integrationName);

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Veuillez saisir votre prénom pour continuer.',
    },
    errorSelection: 'Choisissez une option pour continuer.',
    explanationModal: {
        title: 'Bienvenue dans Ledgerra',
        description: 'Une seule application pour vos dépenses professionnelles et personnelles, où vous parlez d’une dépense là où elle se trouve.',
        secondaryDescription: 'Pour revenir à Ledgerra Classic, appuyez sur votre photo de profil et choisissez « Passer à Ledgerra Classic ».',
    },
    messages: {
        onboardingChatSplitMessage: 'Partager une addition est aussi simple qu’envoyer un message. Les tâches ci-dessous vous montrent comment faire.',
        onboardingEmployerOrSubmitMessage:
            'Se faire rembourser est aussi simple qu’envoyer un message. Commencez par les tâches ci-dessous ou posez-moi vos questions.',
        onboardingLookingAroundMessage:
            'Bienvenue ! Ledgerra sert à gérer les dépenses, les voyages et les cartes d’entreprise, et à en parler là où ils se trouvent. Que voulez-vous faire en premier ?',
        onboardingPersonalSpendMessage: 'Scannez un reçu ou saisissez un montant, et c’est noté. Les tâches ci-dessous vous montrent comment faire.',
        onboardingTestDriveReceiverMessage: '*Quelqu’un aimerait vous envoyer ses dépenses avec Ledgerra.* Voici comment démarrer.',
        onboardingTrackWorkspaceMessage:
            '# Votre espace de travail est prêt\n👋 Il réunit vos reçus et vos dépenses. Ces étapes vous permettent de l’adapter à vos besoins.',
        // Both the argument and its field have defaults, so a call with nothing gives the text for
        // someone who has already made a workspace. With isOnboardingFlow true, the message says
        // that the workspace was made for them and speaks of the remaining steps. The line breaks
        // around the two choices lie inside the placeholder and so never reach the text: the
        // greeting and the chosen sentence form one line under the heading.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # Votre essai gratuit a commencé ! Passons à la configuration.
                👋 Bonjour, je suis votre spécialiste de la configuration de Ledgerra. ${
                    isOnboardingFlow
                        ? 'J’ai déjà créé un espace de travail pour gérer les reçus et les dépenses de votre équipe. Pour profiter pleinement de vos 30 jours d’essai gratuit, suivez les étapes restantes ci-dessous !'
                        : 'Maintenant que vous avez créé un espace de travail, profitez pleinement de vos 30 jours d’essai gratuit en suivant les étapes ci-dessous !'
                }
            `),
    },
    skip: 'Passer',
    referralBanner: 'Vous connaissez quelqu’un à qui cela plairait ? <strong>Parlez-lui-en</strong>',
    workEmail: {
        title: 'Quel est votre e-mail professionnel ?',
        text: 'Il vous permet de rejoindre vos collègues et de réserver des voyages.',
        label: 'E-mail professionnel',
        blockedTitle: 'Nous n’avons pas pu ajouter cette adresse',
        blockedText: 'Vous pourrez l’ajouter plus tard dans votre profil, sous Méthodes de contact.',
    },
    workEmailValidation: {
        title: 'Consultez vos e-mails',
        // Expects the address the code was sent to, so that the user knows which inbox to open.
        text: ({email}) => `Saisissez le code magique que nous avons envoyé à ${email}.`,
    },
    personalDetails: {
        title: 'Comment vous appelez-vous ?',
        text: 'Pour que les autres sachent qui leur écrit.',
    },
    privateDomain: {
        title: 'Retrouvez vos collègues',
        // The two values do different work: domain says whose workspaces may turn up, and email
        // says where the code went. Swapping them would still compile if both are strings, but the
        // sentence would be wrong.
        text: ({domain, email}) =>
            `Quelqu’un de ${domain} a peut-être un espace de travail ici. Saisissez le code magique que nous avons envoyé à ${email} pour le voir.`,
        // Works as a label for a search under way, so it makes no promise that a workspace will be
        // found; nothingFound covers an empty result.
        looking: ({domain}) => `Recherche d’espaces de travail chez ${domain}`,
    },
    joinWorkspaces: {
        title: 'Rejoignez un espace de travail',
        // Introduces a list that comes after it, hence « Ceux-ci ». With no workspaces to list,
        // nothingFound is the text that fits.
        text: ({domain}) => `Ceux-ci sont ouverts aux personnes de ${domain}.`,
        // Gives back two plural forms instead of a string, since the count comes in later, when
        // one of them is called. For the owner « Marie », one(1) gives « 1 membre • Marie » and
        // other(4) gives « 4 membres • Marie ». The no-break space after the bullet keeps it from
        // being parted from the owner at a line end. French treats 0 as singular, so a choice made
        // by French plural rules takes one for it.
        members: ({owner}) => ({one: (count) => `${count} membre •\u00a0${owner}`, other: (count) => `${count} membres •\u00a0${owner}`}),
        nothingFound: 'Il n’y a aucun espace de travail à rejoindre pour l’instant.',
    },
    employees: {
        title: 'Combien de personnes travaillent avec vous ?',
        text: 'Votre espace de travail sera adapté à la taille de votre équipe.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1 à 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11 à 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51 à 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101 à 1 000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Plus de 1 000',
    },
    accounting: {
        title: 'Utilisez-vous un logiciel de comptabilité ?',
        text: 'Vos dépenses peuvent y aller toutes seules.',
        other: 'Un autre',
        none: 'Aucun',
        software: 'logiciel de comptabilité',
    },
    interestedFeatures: {
        title: 'Que voulez-vous utiliser ?',
        text: 'Vous pourrez changer cela plus tard dans votre espace de travail.',
    },
    workspace: {
        optionalTitle: 'Voulez-vous un espace de travail ?',
        optionalText: 'Il réunit les reçus et les dépenses, classés et prêts à être exportés.',
        create: 'Créer un espace de travail',
        notNow: 'Pas maintenant',
        title: 'Nommez votre espace de travail',
        text: 'Vos reçus et vos dépenses y seront réunis. Vous pourrez changer son nom plus tard.',
    },
    invite: {
        title: 'Invitez des personnes',
        text: 'Toutes celles qui soumettent ou gèrent des dépenses avec vous. Vous pouvez aussi le faire plus tard.',
        // Shows the count as it is, so 3 gives « Inviter (3) » and 0 gives « Inviter (0) ». The
        // brackets also spare the label a plural form.
        invite: ({count}) => `Inviter (${count})`,
    },
    purpose: {
        errorBackButton: 'Terminez la configuration pour commencer à utiliser l’application.',
        title: 'Que voulez-vous faire aujourd’hui ?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Me faire rembourser par mon employeur',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'Gérer les dépenses de mon équipe',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Suivre et budgéter des dépenses',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Suivre mes dépenses personnelles',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Discuter et partager des frais entre amis',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Autre chose',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // French needs two sentence shapes here. Software without a name is the object of the
            // verb, as in « Connectez [votre logiciel de comptabilité] », while a named one, say «
            // Abc », follows a preposition, as in « Connectez-vous [à Abc] ». The small word stays
            // inside the link's label in both.
            title: ({integrationName, workspaceAccountingLink}) =>
                isOther(integrationName)
                    ? `Connectez [votre ${nameSoftware(integrationName)}](${workspaceAccountingLink})`
                    : `Connectez-vous [à ${integrationName}](${workspaceAccountingLink})`,
            // Builds the steps first and then adds the video, if there is one. The raw
            // integrationName is the key for the video, not the French wording from nameSoftware,
            // which would not match the names in the table.
            description: ({integrationName, workspaceAccountingLink}) => {
                // The placeholders are filled before dedent runs, so it gets one finished string.
                // For software without a name, the opening reads « Connectez votre logiciel de
                // comptabilité » and step 4 « Recherchez votre logiciel de comptabilité »; for «
                // Abc » they read « Connectez-vous à Abc » and « Recherchez Abc ». The space
                // belongs to « votre » in step 4, so that dropping the word leaves no double
                // space. The label of the last link depends on whether a video exists, not on
                // whether the software has a name.
                const steps = dedent(`
                    ${isOther(integrationName) ? 'Connectez votre' : 'Connectez-vous à'} ${nameSoftware(integrationName)} pour coder et synchroniser automatiquement les dépenses, et clôturer chaque mois en toute simplicité.

                    1. Cliquez sur *Espaces de travail*.
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Comptabilité*.
                    4. Recherchez ${isOther(integrationName) ? 'votre ' : ''}${nameSoftware(integrationName)}.
                    5. Cliquez sur *Connecter*.

                    ${integrationVideos[integrationName] ? '[Aller à la comptabilité]' : '[M’emmener à la comptabilité]'}(${workspaceAccountingLink}).
                `);
                // Undefined when the table has no path for this name, which makes the next line
                // return the steps alone.
                const video = integrationVideos[integrationName];
                // Joined on after dedent, with an empty line between so that the video stands as a
                // paragraph of its own below the link. The slash is added here, so the table's
                // paths should come without one at the start. The name is used untranslated in the
                // video's label.
                return video ? `${steps}\n\n![Se connecter à ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Connectez les cartes d’entreprise',
            // The button names are given in French with the English in brackets, so a renamed
            // button has to be changed in both. The closing link leads to the same page as steps 1
            // to 3.
            description: ({corporateCardLink}) =>
                dedent(`
                    Connectez les cartes que vous avez déjà pour importer les transactions, associer les reçus et faire le rapprochement automatiquement.

                    1. Cliquez sur *Espaces de travail* (*Workspaces*).
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Cartes d’entreprise* (*Company cards*).
                    4. Suivez les instructions pour connecter vos cartes.

                    [Aller aux cartes d’entreprise](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Créez un espace de travail',
            // The second paragraph speaks of the workspace as ready and links to it, so the caller
            // needs the address of a workspace that exists by the time this text is built.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Créez un espace de travail* pour suivre les dépenses, scanner les reçus, discuter et plus encore.

                    1. Cliquez sur *Espaces de travail* > *Nouvel espace de travail* (*Workspaces* > *New workspace*).

                    *Votre nouvel espace de travail est prêt !* [Découvrez-le](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Invitez votre comptable',
            // Takes the same argument as the task for inviting the team, but is worded for one
            // person: the steps ask for a single e-mail address.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Invitez votre comptable* à travailler avec vous dans votre espace de travail et à gérer les dépenses de votre entreprise.

                    1. Cliquez sur *Espaces de travail*.
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Membres*.
                    4. Cliquez sur *Inviter un membre*.
                    5. Saisissez l’adresse e-mail de votre comptable.

                    [Invitez votre comptable maintenant](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Invitez votre équipe',
            // Unlike the accountant's task, this one also accepts phone numbers and ends with a
            // video. That video's path is fixed in the text and begins with its own slash, so only
            // the host comes from CONST.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Invitez votre équipe* dans Ledgerra pour qu’elle commence à suivre ses dépenses dès aujourd’hui.

                    1. Cliquez sur *Espaces de travail* (*Workspaces*).
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Membres* > *Inviter un membre* (*Members* > *Invite member*).
                    4. Saisissez des adresses e-mail ou des numéros de téléphone.
                    5. Ajoutez un message d’invitation personnalisé si vous le souhaitez !

                    [Aller aux membres de l’espace de travail](${workspaceMembersLink}).

                    ![Invitez votre équipe](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Vérifiez les paramètres de votre espace de travail',
            // Uses the same argument as the task for creating a workspace. The closing link saves
            // the user steps 1 and 2, as it opens the workspace directly.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    Voici comment vérifier et mettre à jour les paramètres de votre espace de travail :
                    1. Cliquez sur Espaces de travail.
                    2. Sélectionnez votre espace de travail.
                    3. Vérifiez et mettez à jour vos paramètres.
                    [Aller à votre espace de travail.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Configurez les catégories',
            // The steps lead to the categories page, and so does the link below them. Step 4 comes
            // before step 5 because the list already holds categories to turn off before the user
            // adds new ones.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Configurez les catégories* pour que votre équipe puisse coder ses dépenses et que vos rapports soient clairs.

                    1. Cliquez sur *Espaces de travail*.
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Catégories*.
                    4. Désactivez les catégories dont vous n’avez pas besoin.
                    5. Ajoutez vos propres catégories en haut à droite.

                    [Aller aux paramètres des catégories](${workspaceCategoriesLink}).

                    ![Configurez les catégories](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Configurez les catégories et les tags',
            // Needs two links because it offers two ways: the first goes to accounting, for an
            // automatic import, and the second to the categories, for setting them up by hand.
            // There are no numbered steps, so the links are the whole instruction.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Configurez les catégories et les tags* pour que votre équipe puisse coder ses dépenses et que vos rapports soient clairs.

                    Importez-les automatiquement en [connectant votre logiciel de comptabilité](${workspaceAccountingLink}), ou configurez-les à la main dans les [paramètres de votre espace de travail](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Configurez les tags',
            // The link goes to the page of extra features and not to the tags, because tags have
            // to be turned on there first: step 4 does that, and step 5 then opens them. Keep this
            // order if the steps are reworded.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Utilisez les tags pour ajouter des précisions comme les projets, les clients, les lieux et les départements. Si vous avez besoin de plusieurs niveaux de tags, vous pouvez passer au forfait Vorrant.

                    1. Cliquez sur *Espaces de travail* (*Workspaces*).
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Plus de fonctionnalités* (*More features*).
                    4. Activez *Tags*.
                    5. Allez à *Tags* dans l’éditeur de l’espace de travail.
                    6. Cliquez sur *Ajouter un tag* (*+ Add tag*) pour créer le vôtre.

                    [Aller aux autres fonctionnalités](${workspaceMoreFeaturesLink}).

                    ![Configurez les tags](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Ajoutez des validations de dépenses',
            // Takes the same link as the tags task, for a like reason: Workflows is turned on in
            // step 4 before step 5 can open it. Step 7 is not something to do but tells what
            // follows from step 6, namely that the user becomes the approver until the role is
            // given to an admin.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Ajoutez des validations de dépenses* pour vérifier les dépenses de votre équipe et les garder sous contrôle.

                    Voici comment faire :

                    1. Allez à *Espaces de travail*.
                    2. Sélectionnez votre espace de travail.
                    3. Cliquez sur *Plus de fonctionnalités*.
                    4. Activez *Workflows*.
                    5. Allez à *Workflows* dans l’éditeur de l’espace de travail.
                    6. Activez *Ajouter des validations*.
                    7. Vous devenez l’approbateur des dépenses. Vous pourrez confier ce rôle à n’importe quel admin une fois votre équipe invitée.

                    [Aller à Plus de fonctionnalités](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Divisez une dépense',
            description: dedent(`
                *Divisez une dépense* avec une ou plusieurs personnes.

                1. Cliquez sur le bouton *+*.
                2. Choisissez *Diviser une dépense*.
                3. Saisissez un montant ou scannez un reçu.
                4. Choisissez les personnes qui la partagent.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Commencez une discussion',
            description: dedent(`
                *Commencez une discussion* avec n’importe qui grâce à son e-mail ou à son numéro de téléphone.

                1. Cliquez sur le bouton *+*.
                2. Choisissez *Commencer une discussion*.
                3. Saisissez un e-mail ou un numéro de téléphone.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Soumettez une dépense',
            description: dedent(`
                *Soumettez une dépense* en saisissant un montant ou en scannant un reçu.

                1. Cliquez sur le bouton *+*.
                2. Choisissez *Créer une dépense*.
                3. Saisissez un montant ou scannez un reçu.
                4. Choisissez votre espace de travail, ou saisissez l’e-mail ou le numéro de téléphone de votre responsable.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Notez une dépense',
            description: dedent(`
                *Notez une dépense* dans n’importe quelle devise, avec ou sans reçu.

                1. Cliquez sur le bouton *+*.
                2. Choisissez *Créer une dépense*.
                3. Saisissez un montant ou scannez un reçu.
                4. Choisissez-vous vous-même.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Faites un essai de 2 minutes',
            // A single line with nothing to indent, so it goes without dedent. The address comes
            // from the caller, which is why this is a function while the tasks for splitting or
            // submitting an expense are fixed strings.
            description: ({testDriveURL}) => `[Faites une visite rapide](${testDriveURL}) pour voir comment fonctionne Ledgerra.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'Mon reçu d’essai',
    },
    workEmailValidationError: {
        offline: 'Vous semblez être hors ligne, nous ne pouvons donc pas ajouter votre e-mail professionnel. Réessayez dès que vous serez de nouveau en ligne.',
        publicEmail: 'Veuillez saisir un e-mail professionnel valide d’un domaine privé, par ex. marie@entreprise.com.',
    },
};
