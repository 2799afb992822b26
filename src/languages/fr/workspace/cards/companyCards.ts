/*
 * Supplies the French texts for company cards, from adding a feed and connecting a bank to
 * assigning cards, managing them and removing the feed. The texts are grouped in constants, which
 * companyCards gathers at the end together with the labels for the page itself. Within addNewCard,
 * the instructions and the details labels depend on each other: they tell the reader to note a
 * distribution ID for Mastercard, three IDs for Visa and a delivery file name for American
 * Express, and details names the same items. Texts that need a name, a day or a count are
 * functions.
 */
import type {TranslationTable} from '../../../types';

/** Adding a feed: a question on each page. */
const addNewCard = {
    title: 'Ajouter des cartes d’entreprise',
    chooseOne: 'Faites un choix pour continuer.',
    country: 'Où vos cartes ont-elles été émises ?',
    bank: 'Qui a émis vos cartes ?',
    otherBank: 'Une autre banque',
    feedType: {
        title: 'Comment vos dépenses doivent-elles arriver ?',
        direct: 'Connexion à votre banque',
        directDescription: 'Connecté en une minute. Vous vous connectez sur la page de votre banque, et les dépenses arrivent chaque jour.',
        commercial: 'Flux commercial',
        commercialDescription:
            'L’émetteur de vos cartes envoie les dépenses. Idéal pour de nombreuses cartes : la mise en place prend quelques jours, et il ne faut jamais se reconnecter.',
    },
    amex: {
        title: 'À quel programme appartiennent vos cartes ?',
        corporate: 'Votre entreprise reçoit la facture de toutes les cartes. Les dépenses arrivent par un flux commercial.',
        business: 'Les cartes d’une petite entreprise. Vous vous connectez chez American Express.',
        personal: 'Votre propre carte. Vous vous connectez chez American Express.',
    },
    cardType: 'Quel type de cartes avez-vous ?',
    cardProviders: {
        cdf: 'Cartes commerciales Mastercard',
        gl1025: 'Cartes d’entreprise American Express',
        vcf: 'Cartes commerciales Visa',
    },
    cardProviderDescriptions: {
        cdf: 'Envoyées sous forme de fichier Common Data Format',
        gl1025: 'Envoyées sous forme de fichier GL1025',
        vcf: 'Envoyées sous forme de fichier Visa Commercial Format',
    },
    enableFeed: {
        heading: 'Activez votre flux de cartes',
        mastercard: 'Activez votre flux Mastercard',
        visa: 'Activez votre flux Visa',
    },
    instructions: {
        mastercard: {
            first: 'Appelez votre banque et demandez l’équipe chargée des cartes commerciales.',
            second: 'Demandez-lui d’envoyer à Ledgerra un flux Common Data Format (CDF3) de votre entreprise.',
            third: 'Notez l’ID de distribution qu’elle vous donne. La page suivante vous le demandera.',
        },
        visa: {
            first: 'Appelez votre banque et demandez l’équipe chargée des cartes commerciales.',
            second: 'Demandez-lui d’envoyer à Ledgerra un flux Visa Commercial Format (VCF4) de votre entreprise.',
            third: 'Notez l’ID du processeur, l’ID de la banque et l’ID de l’entreprise. La page suivante vous demandera les trois.',
        },
        amex: {
            first: 'Appelez American Express et demandez l’équipe chargée des comptes d’entreprise.',
            second: 'Demandez-lui d’envoyer à Ledgerra un flux GL1025 de votre entreprise.',
            third: 'Notez le nom du fichier de livraison. La page suivante vous le demandera.',
        },
        stripe: {
            first: 'Connectez-vous à votre tableau de bord Stripe et ouvrez Paramètres, puis Intégrations.',
            second: 'Choisissez Ledgerra et autorisez-le à lire les dépenses de vos cartes.',
            third: 'Revenez ici. Vos cartes apparaîtront dès que Stripe les aura envoyées.',
        },
    },
    cardName: {title: 'Comment appeler ces cartes ?', label: 'Nom des cartes', hint: 'Le nom de la banque qui les a émises convient très bien.'},
    details: {
        title: 'Que vous a indiqué l’émetteur de vos cartes ?',
        processorID: 'ID du processeur',
        bankID: 'ID de la banque',
        companyID: 'ID de l’entreprise',
        distributionID: 'ID de distribution',
        deliveryFileName: 'Nom du fichier de livraison',
    },
};

/**
 * Without an annotation of its own, this object is checked when companyCards takes it in, as
 * addNewCard is. A required key that is missing is reported there, but a surplus key is not,
 * because TypeScript looks for extra properties just in literals that are assigned directly. A
 * text with a parameter would also need an annotation here, or its parameter would have no
 * inferred type.
 */
const connection = {
    title: 'Connectez votre banque',
    openBank: 'Se connecter à votre banque',
    inWindow: 'Votre banque s’ouvre dans une fenêtre à part. Revenez ici une fois que vous avez terminé : cette page continue toute seule.',
    reading: 'Lecture de vos cartes...',
    slowTitle: 'Votre banque a besoin d’un peu plus de temps',
    slow: 'Vous pouvez passer à autre chose. Vos cartes apparaîtront toutes seules dès que votre banque les aura envoyées.',
    toCards: 'Aller aux cartes d’entreprise',
    notAvailable: 'Les banques ne peuvent pas encore être connectées ici.',
    newFeedFailed: 'Votre banque est connectée, mais ses cartes n’ont pas pu être lues.',
    alreadyConnected: 'Cette banque est déjà connectée',
    refusedTitle: 'Votre banque n’a partagé aucune carte',
    refused: 'Connectez-vous à nouveau et autorisez la lecture de vos cartes, ou revenez en arrière pour choisir une autre banque.',
    removeFeed: 'Retirer cette connexion',
};

/** Giving a card to a member. */
const assignment: TranslationTable['workspace']['companyCards']['assignment'] = {
    chooseAssignee: 'Qui reçoit cette carte ?',
    findMember: 'Nom, e-mail ou numéro de téléphone',
    chooseCard: 'Quelle carte ?',
    // Covers the case where free cards remain; noFreeCards and noFreeCardsText are the wording for
    // when none is left.
    chooseCardText: ({name}) => `Voici les cartes de ${name} que personne n’a encore.`,
    noFreeCards: 'Toutes les cartes sont attribuées',
    noFreeCardsText: 'Quand votre banque émettra une nouvelle carte, elle apparaîtra ici.',
    chooseCardError: 'Veuillez choisir une carte.',
    startDate: 'Début de l’importation',
    startDateText: 'Les dépenses antérieures ne sont pas importées.',
    fromBeginning: 'Depuis le début',
    fromBeginningDescription: 'Aussi loin que votre banque le permet, environ 90 jours.',
    fromDate: 'À partir d’une date',
    fromNow: 'À partir de maintenant',
    date: 'Date de début',
    confirmTitle: 'Vérifions encore une fois',
    confirmText: 'Les nouvelles dépenses arrivent toutes seules, dans la discussion où le membre soumet les siennes.',
    assignee: 'Titulaire de la carte',
};

/**
 * The annotation gives the arrow functions below their parameter types, so connectionName and name
 * need none. The text under never is worded to stand where a date of the last update would be, for
 * a card that has not been updated so far.
 */
const card: TranslationTable['workspace']['companyCards']['card'] = {
    title: 'Carte d’entreprise',
    number: 'Numéro de carte',
    lastUpdated: 'Dernière mise à jour',
    never: 'Pas encore',
    updateNow: 'Mettre à jour maintenant',
    exportAccount: 'Compte d’exportation',
    // The connection name is inserted exactly as received, without a lookup. To show a friendly
    // name instead of an internal key, the caller passes the result of nameConnection from the
    // overview texts.
    exportAccountText: ({connectionName}) => `Les dépenses de cette carte sont exportées vers ce compte de ${connectionName}.`,
    // Takes the same kind of name as exportAccountText: for Xero it gives "Paramètres
    // d’exportation de Xero".
    exportSettings: ({connectionName}) => `Paramètres d’exportation de ${connectionName}`,
    defaultAccount: 'Compte par défaut',
    noAccounts: 'Aucun compte trouvé',
    // Goes with noAccounts as its explanation. The order in the sentence matters to the reader:
    // the account is created in the accounting system first, and a new synchronization then brings
    // it over.
    noAccountsText: ({connectionName}) => `Ajoutez un compte dans ${connectionName} et synchronisez de nouveau la connexion.`,
    expenses: 'Dépenses de cette carte',
    unassign: 'Retirer la carte au membre',
    // Here name is the member who loses the card, not the card or its feed. The text makes two
    // promises that the removal has to keep: new expenses stop arriving, and those already
    // imported stay.
    unassignPrompt: ({name}) => `Les dépenses de cette carte n’arriveront plus pour ${name}. Celles qui sont déjà là restent.`,
};

/**
 * The closing day of the statement can be worded in several ways: the last day of the month, the
 * last business day, or a numbered day through dayOfMonth. The label customDay opens the choice of
 * another day, and customDayError is the message for when none was chosen.
 */
const settings: TranslationTable['workspace']['companyCards']['settings'] = {
    title: 'Paramètres du flux de cartes',
    feedName: 'Nom du flux de cartes',
    feedNameHint: 'Seuls les admins voient ce nom.',
    closeDate: 'Date de clôture du relevé',
    closeDateText: 'Le jour où le relevé de ces cartes est clôturé.',
    lastDayOfMonth: 'Dernier jour du mois',
    lastBusinessDayOfMonth: 'Dernier jour ouvré du mois',
    // The number follows the word "Jour" without an ordinal ending, so the first of the month
    // needs no special case: 1 gives "Jour 1 du mois" and 15 gives "Jour 15 du mois".
    dayOfMonth: ({day}) => `Jour ${day} du mois`,
    customDay: 'Un autre jour du mois',
    customDayError: 'Veuillez choisir un jour.',
    liability: 'Les membres peuvent supprimer ces dépenses',
    liabilityText: 'Désactivez cette option si l’entreprise répond de tout ce qui est payé avec ces cartes.',
    remove: 'Retirer le flux de cartes',
    // Asks the question; removePrompt or removeEmptyPrompt supplies the consequences to go with
    // it.
    removeTitle: ({name}) => `Retirer ${name} ?`,
    // Returns both plural forms with the count already filled in and leaves the choice between
    // them to the consumer. They are whole sentences because more than the noun changes in French:
    // "sera retirée à son titulaire" becomes "seront retirées à leurs titulaires". For a count of
    // 3, the form under other begins with "3 cartes seront retirées". A feed without assigned
    // cards has its own sentence in removeEmptyPrompt, which mentions no number.
    removePrompt: ({count}) => ({
        one: `${count} carte sera retirée à son titulaire, et ses dépenses n’arriveront plus.`,
        other: `${count} cartes seront retirées à leurs titulaires, et leurs dépenses n’arriveront plus.`,
    }),
    removeEmptyPrompt: 'Plus aucune dépense n’arrivera de ce flux.',
};

/**
 * The shorthand entries take their keys from the names of the constants above, so renaming a
 * constant also renames the key, and the check against the table then fails. The constants must
 * stay above this object: it reads them while the module loads, and a const cannot be read before
 * its declaration has run.
 */
export const companyCards: TranslationTable['workspace']['companyCards'] = {
    // Builds a name from the owner: for the owner Ventes it gives "Carte de Ventes". The owner is
    // inserted without a fallback, so an undefined value would appear in the name as that word.
    defaultCardName: ({owner}) => `Carte de ${owner}`,
    addNewCard,
    connection,
    assignment,
    card,
    settings,
    addCards: 'Ajouter des cartes d’entreprise',
    assign: 'Attribuer',
    assignCard: 'Attribuer une carte',
    assignCardFailedError: 'Cette carte n’a pas pu être attribuée. Veuillez réessayer.',
    // The arguments are positional, and their order is the reverse of their order in the sentence:
    // the assignee comes first in the call but last in the text. The sentence starts with a
    // lower-case verb and has no subject, so it reads as the continuation of the name of whoever
    // assigned the card. The article "une" requires a feminine noun, which the companyCard label
    // below, "carte d’entreprise", provides.
    assignedCard: (assignee, companyCard) =>
        `a attribué une ${companyCard} à ${assignee} ! Les transactions importées apparaîtront dans la discussion de ses dépenses.`,
    assigned: 'Attribuée',
    brokenConnection: 'La connexion à votre banque est rompue, les dépenses n’arrivent donc plus.',
    cardAlreadyAssignedError: 'Cette carte est déjà attribuée à quelqu’un.',
    cardName: 'Nom de la carte',
    companyCard: 'carte d’entreprise',
    // For several assignments at once, whereas assignCardFailedError speaks of a single card. Both
    // forms are returned with the count filled in, as in removePrompt; 2 gives "2 cartes n’ont pas
    // pu être attribuées." under other.
    failedAssignments: ({count}) => ({one: `${count} carte n’a pas pu être attribuée.`, other: `${count} cartes n’ont pas pu être attribuées.`}),
    feed: 'Flux de cartes',
    findCard: 'Rechercher une carte',
    noFeedSubtitle: 'Connectez les cartes que votre entreprise possède déjà. Chaque dépense arrive toute seule, chez le bon membre.',
    noFeedPoints: {
        anyBank: 'Les cartes de n’importe quelle banque',
        receipts: 'Des dépenses qui trouvent leurs reçus',
        control: 'Vous voyez chaque jour qui dépense quoi',
    },
    noCards: 'Votre banque n’a pas encore signalé de cartes pour ce flux.',
    offlineTitle: 'Vous êtes hors ligne',
    offlinePrompt: 'Une carte ne peut être attribuée qu’avec une connexion.',
    pendingFeed: 'Votre flux de cartes est en cours de mise en place',
    pendingFeedText: 'L’émetteur de vos cartes a besoin de quelques jours. Dovetta vous écrira dès que vous pourrez attribuer vos cartes.',
    promotion: {
        title: 'Besoin de nouvelles cartes ?',
        subtitle: 'La carte Ledgerra a une limite pour chaque membre, et ses dépenses arrivent immédiatement.',
        button: 'Obtenir des cartes Ledgerra',
    },
    reconnect: 'Reconnecter',
    selectFeed: 'Flux de cartes',
    unassigned: 'Non attribuée',
};
