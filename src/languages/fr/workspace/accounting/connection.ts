/*
 * Supplies the French texts for the whole life of an accounting connection: connecting, sync
 * progress, import, export, advanced settings and card reconciliation. Most functions take a
 * connectionName and pass it through nameConnection, so one set of sentences serves several
 * systems. Callers therefore hand over the connection's code and leave the naming to this module.
 * The export timing texts come from accountingMethods and are included as they are.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * Its values are the keys of stages, so a progress text is found directly by stage code. The first
 * five name a system, while the later ones are general. A stage without an entry yields undefined.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/** What the pages of every accounting system say, with the name of theirs. */
export const connection: TranslationTable['workspace']['connection'] = {
    connectTitle: 'Connectez votre logiciel de comptabilité',
    connectDescription:
        'Les catégories, les tags et les taxes arrivent tout seuls dans votre espace de travail, et les rapports approuvés vont directement dans vos comptes. Vous pouvez connecter un seul logiciel à la fois.',
    otherSystems: 'Autres intégrations',
    // Inserts the date as received, so the caller formats it. A connection that has no date yet
    // uses neverSynced instead.
    lastSynced: ({date}) => `Dernière synchronisation : ${date}`,
    neverSynced: 'Pas encore synchronisé',
    syncing: 'Synchronisation...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Connexion à QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Connexion à QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Connexion à Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Connexion à NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Connexion à Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Importation des comptes...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Importation des catégories...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Importation des clients...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Importation des employés...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Importation des tags...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Importation des taxes...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Importation des fournisseurs...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Synchronisation des rapports remboursés...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Enregistrement des données importées...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Finalisation...',
    },
    // Belongs with openSignIn, the label for opening the window after the browser has blocked it.
    signInBlocked: ({connectionName}) => `Votre navigateur a bloqué la fenêtre de connexion à ${nameConnection(connectionName)}.`,
    openSignIn: 'Ouvrir la fenêtre de connexion',
    twoFactorTitle: 'Double authentification',
    // The order in the sentence matters: two-factor authentication is set up first, and signing in
    // comes after.
    twoFactorPrompt: ({connectionName}) => `${nameConnection(connectionName)} exige la double authentification. Configurez-la d’abord, puis connectez-vous.`,
    twoFactorEnable: 'Activer',
    notNow: 'Pas maintenant',

    advanced: 'Avancé',
    organization: 'Organisation',
    subsidiary: 'Filiale',
    entity: 'Entité',
    cardReconciliation: 'Rapprochement des cartes',
    export: 'Exportation',
    import: 'Importation',
    imported: 'Importé',
    // Marks a value that comes from the accounting system. With the name Xero it reads "Provient
    // de Xero".
    importedFrom: ({connectionName}) => `Provient de ${nameConnection(connectionName)}`,
    notConfigured: 'Non configuré',
    off: 'Désactivé',
    on: 'Activé',

    // Describes the direction from the accounting system into Ledgerra, the opposite of
    // exportDescription.
    importDescription: ({connectionName}) => `Choisissez les configurations de codage à importer de ${nameConnection(connectionName)} dans Ledgerra.`,
    // Accounts become categories here, which is why the switch texts below speak of enabled
    // categories. The name follows "plan comptable" without a preposition, as in "plan comptable
    // Xero".
    accountsDescription: ({connectionName}) => `Votre plan comptable ${nameConnection(connectionName)} sera importé dans Ledgerra en tant que catégories.`,
    accountsSwitchTitle: 'Importer les nouveaux comptes comme catégories activées',
    accountsSwitchDescription: 'Les membres pourront choisir les catégories activées quand ils créent leurs dépenses.',
    classes: 'Classes',
    customers: 'Clients/projets',
    items: 'Articles',
    locations: 'Emplacements',
    taxes: 'Taxes',
    // In this and the next three descriptions the name directly follows the noun, as in "les
    // classes Xero". A replacement name has to read well in that position.
    classesDescription: ({connectionName}) => `Choisissez comment gérer les classes ${nameConnection(connectionName)} dans Ledgerra.`,
    customersDescription: ({connectionName}) => `Choisissez comment gérer les clients/projets ${nameConnection(connectionName)} dans Ledgerra.`,
    locationsDescription: ({connectionName}) => `Choisissez comment gérer les emplacements ${nameConnection(connectionName)} dans Ledgerra.`,
    taxesDescription: ({connectionName}) => `Choisissez comment gérer les taxes ${nameConnection(connectionName)} dans Ledgerra.`,
    displayedAs: 'Affiché en tant que',
    displayedAsValues: {
        TAG: {label: 'Tags', description: 'Par ligne de dépense'},
        REPORT_FIELD: {label: 'Champs de rapport', description: 'Par rapport'},
    },

    // Here data leaves Ledgerra, hence "vers" before the name, where the import texts use "de".
    exportDescription: ({connectionName}) => `Configurez l’exportation des données de Ledgerra vers ${nameConnection(connectionName)}.`,
    preferredExporter: 'Exportateur privilégié',
    preferredExporterNote:
        'L’exportateur privilégié peut être n’importe quel admin de l’espace de travail, mais il doit aussi être admin du domaine si vous définissez des comptes d’exportation différents pour certaines cartes d’entreprise dans les paramètres du domaine.',
    preferredExporterSubNote: 'Une fois choisi, l’exportateur privilégié verra dans son compte les rapports à exporter.',
    exportDate: 'Date d’exportation',
    // Explains the choice as a whole, while the entries of exportDateValues explain each date.
    exportDateDescription: ({connectionName}) => `Utiliser cette date pour exporter les rapports vers ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: 'Date de la dernière dépense', description: () => 'Date de la dépense la plus récente du rapport.'},
        EXPORTED: {
            label: 'Date d’exportation',
            // Only this date depends on the system, yet its two siblings are functions as well.
            // Callers can thus call description with the same argument for whichever value is
            // selected, without checking its type.
            description: ({connectionName}) => `Date à laquelle le rapport a été exporté vers ${nameConnection(connectionName)}.`,
        },
        SUBMITTED: {label: 'Date d’envoi', description: () => 'Date à laquelle le rapport a été soumis pour approbation.'},
    },
    outOfPocketExpenses: 'Frais avancés par les employés',
    // Covers what employees paid themselves. Card purchases have their own text in
    // companyCardsDescription, because the two kinds are configured separately.
    outOfPocketExpensesDescription: ({connectionName}) =>
        `Définissez comment les frais avancés par les employés sont exportés vers ${nameConnection(connectionName)}.`,
    companyCards: 'Dépenses par carte d’entreprise',
    // Covers company card purchases only. cardAccountsNote adds that each card may have its own
    // export account, so this setting is not necessarily the last word for a card.
    companyCardsDescription: ({connectionName}) => `Définissez comment les achats par carte d’entreprise sont exportés vers ${nameConnection(connectionName)}.`,
    exportAs: 'Exporter en tant que',
    cardAccountsNote: 'Chaque carte d’entreprise peut avoir son propre compte d’exportation.',
    cardAccountsLink: 'Aller aux cartes d’entreprise',
    defaultVendor: 'Fournisseur par défaut',
    defaultVendorDescription: 'Définissez un fournisseur par défaut pour toutes les transactions par carte de crédit exportées.',
    chooseExportFirst: 'Choisissez d’abord comment exporter',
    chooseExportFirstDescription: 'Les comptes proposés en dépendent.',
    noAccountsFound: 'Aucun compte trouvé',
    // Gives two steps whose order counts: the account must exist in the accounting system before a
    // new sync can bring it over.
    noAccountsFoundDescription: ({connectionName}) => `Ajoutez le compte dans ${nameConnection(connectionName)} et synchronisez de nouveau la connexion.`,
    noVendorsFound: 'Aucun fournisseur trouvé',
    // Follows the same two steps as the accounts text, but for vendors.
    noVendorsFoundDescription: ({connectionName}) => `Ajoutez le fournisseur dans ${nameConnection(connectionName)} et synchronisez de nouveau la connexion.`,

    accountingMethods,
    inviteEmployees: 'Inviter les employés',
    // Announces two effects of one setting, importing the employee records and inviting those
    // people to the workspace. A change that separates them needs two texts.
    inviteEmployeesDescription: ({connectionName}) =>
        `Importer les fiches d’employés de ${nameConnection(connectionName)} et inviter les employés dans cet espace de travail.`,
    createEntities: 'Créer automatiquement les entités',
    // Promises creation only for vendors that do not exist yet, so existing ones are not said to
    // be duplicated.
    createEntitiesDescription: ({connectionName}) =>
        `Ledgerra créera automatiquement les fournisseurs dans ${nameConnection(connectionName)} s’ils n’existent pas encore.`,
    syncReimbursedReports: 'Synchroniser les rapports remboursés',
    // Ends with "ci-dessous", so it has to be shown above the account it refers to. Moving that
    // account elsewhere on the page would make the sentence wrong.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Chaque fois qu’un rapport est payé par Ledgerra ACH, le règlement de facture correspondant est créé dans le compte ${nameConnection(connectionName)} ci-dessous.`,
    billPaymentAccount: 'Compte de règlement des factures',
    // Concerns the account money leaves when bills are paid. invoiceCollectionsAccountDescription
    // is its counterpart for money coming in, so the two must not be swapped.
    billPaymentAccountDescription: ({connectionName}) =>
        `Choisissez le compte qui paie les factures, et nous créerons le paiement dans ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: 'Compte d’encaissement des factures',
    // Concerns the account that receives invoice payments. The payment is then created in the
    // connected system, as in the bill text above.
    invoiceCollectionsAccountDescription: ({connectionName}) =>
        `Choisissez le compte qui reçoit les paiements de factures, et nous créerons le paiement dans ${nameConnection(connectionName)}.`,

    reconciliation: {
        // Introduces reconciliation as settlements happen. The switch text then adds that cards
        // are settled daily, and accountNote that the reconciliation account also pays the card
        // bill. Changing one of these rules in the product affects the neighbouring texts as well.
        description: ({connectionName}) => `Rapprochez chaque règlement de vos cartes Ledgerra de ${nameConnection(connectionName)} au fur et à mesure.`,
        switchTitle: 'Rapprochement continu',
        switchDescription: 'Réglez vos cartes chaque jour, pour que chaque paiement corresponde à ce qui a été exporté.',
        account: 'Compte de rapprochement',
        accountNote: 'Ce même compte paie la facture de vos cartes Ledgerra.',
        noAccounts: 'Aucun compte bancaire trouvé',
        noAccountsDescription: 'Ajoutez d’abord un compte bancaire professionnel à votre espace de travail.',
    },
};
