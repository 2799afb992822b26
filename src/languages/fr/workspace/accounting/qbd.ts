/*
 * Supplies the French wording for the QuickBooks Desktop connection, from set-up and its error
 * page to import, export and automatic sync. Several longer explanations come from the quickbooks
 * module as ready-made strings, and accountingMethods is attached as imported. The accounts table
 * gathers names, descriptions and errors in one flat object, whose keys combine an account type
 * value with a suffix. Some imported texts are used in two places: CHECK, for instance, serves
 * both exportCheckDescription and an accounts entry, so editing it at its source changes both.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {
    CHECK,
    CHECK_LOCATIONS_ERROR,
    CREDIT_CARD_ACCOUNT,
    CREDIT_CARD_MATCHING,
    JOURNAL_ENTRY,
    JOURNAL_ENTRY_TAX_ERROR,
    VENDOR_ACCOUNT,
    VENDOR_BILL,
    VENDOR_BILL_LOCATIONS_ERROR,
} from './quickbooks';

/**
 * Provides the account type values for out-of-pocket expenses. In accounts, the bare value is the
 * key of the display name, and a suffix selects a related text: "Description" explains the export,
 * "AccountDescription" explains the account choice, and "Error" says why the option is
 * unavailable. If a value were 'X', its error would sit under 'XError'. The suffixes must keep
 * their exact spelling, as code that builds the key would otherwise find undefined. Not every type
 * has every suffix: the journal entry has a name and an error in that table but no description.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Provides the account type values for company card expenses, used in the same accounts table as
 * the reimbursable ones. Because that object is flat, two constants holding the same string would
 * share a key, and the later entry would replace the earlier one, so entries from the two sets
 * need distinct keys or matching texts. The "as const" on each composed key keeps its literal
 * type. Without it the key would widen to string, and the compiler could no longer match these
 * entries to the named properties of the translation type.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Définissez comment les frais avancés par les employés sont exportés vers QuickBooks Desktop.',
    exportOutOfPocketExpensesCheckToggle: 'Marquer les chèques comme « à imprimer plus tard »',
    exportDescription: 'Configurez l’exportation des données de Ledgerra vers QuickBooks Desktop.',
    date: 'Date d’exportation',
    exportInvoices: 'Exporter les factures vers',
    exportLedgerraCard: 'Exporter les transactions de la carte Ledgerra en tant que',
    account: 'Compte',
    accountDescription: 'Choisissez où passer les écritures de journal.',
    accountsPayable: 'Comptes fournisseurs',
    accountsPayableDescription: 'Choisissez où créer les factures fournisseurs.',
    bankAccount: 'Compte bancaire',
    notConfigured: 'Non configuré',
    bankAccountDescription: 'Choisissez d’où envoyer les chèques.',
    creditCardAccount: 'Compte de carte de crédit',
    exportDate: {
        label: 'Date d’exportation',
        description: 'Utiliser cette date pour exporter les rapports vers QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Date de la dernière dépense',
                description: 'Date de la dépense la plus récente du rapport.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Date d’exportation',
                description: 'Date à laquelle le rapport a été exporté vers QuickBooks Desktop.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Date d’envoi',
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
            },
        },
    },
    exportCheckDescription: CHECK,
    exportJournalEntryDescription: JOURNAL_ENTRY,
    exportVendorBillDescription:
        'Nous créerons une facture fournisseur détaillée pour chaque rapport Ledgerra et l’ajouterons au compte ci-dessous. Si cette période est clôturée, nous la passerons le 1er de la prochaine période ouverte.',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop ne prend pas en charge les taxes dans les écritures de journal exportées. Comme les taxes sont activées dans votre espace de travail, cette option d’exportation n’est pas disponible.',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Carte de crédit',
        [REIMBURSABLE.VENDOR_BILL]: 'Facture fournisseur',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Écriture de journal',
        [REIMBURSABLE.CHECK]: 'Chèque',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]: CHECK,
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: CREDIT_CARD_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Choisissez d’où envoyer les chèques.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Ajoutez le compte dans QuickBooks Desktop et synchronisez de nouveau la connexion',
    qbdSetup: 'Configuration de QuickBooks Desktop',
    requiredSetupDevice: {
        title: 'Impossible de se connecter depuis cet appareil',
        body1: 'Vous devez configurer cette connexion depuis l’ordinateur qui héberge votre fichier d’entreprise QuickBooks Desktop.',
        body2: 'Une fois la connexion établie, vous pourrez synchroniser et exporter de n’importe où.',
    },
    showSetupLink: 'Afficher le lien de configuration',
    setupPage: {
        title: 'Ouvrez ce lien pour vous connecter',
        body: 'Pour terminer la configuration, ouvrez le lien suivant sur l’ordinateur où QuickBooks Desktop est en marche.',
        setupErrorTitle: 'Un problème est survenu',
        // The link wraps words in the middle of the sentence, so the whole sentence is one
        // translatable string and French word order stays free. dovettaLink fills the quoted href
        // and must be a complete link target, because nothing is added in front of it. The
        // muted-text and centered-text tags are not standard HTML elements, so the renderer has to
        // know them; keep them paired and nested when rewording.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>La connexion à QuickBooks Desktop ne fonctionne pas pour l’instant. Réessayez plus tard ou <a href="${dovettaLink}">contactez Dovetta</a> si le problème persiste.</centered-text></muted-text>`,
    },
    importDescription: 'Choisissez les configurations de codage à importer de QuickBooks Desktop dans Ledgerra.',
    classes: 'Classes',
    items: 'Articles',
    customers: 'Clients/projets',
    exportCompanyCardsDescription: 'Définissez comment les achats par carte d’entreprise sont exportés vers QuickBooks Desktop.',
    defaultVendorDescription: 'Définissez un fournisseur par défaut pour toutes les transactions par carte de crédit exportées.',
    accountsDescription: 'Votre plan comptable QuickBooks Desktop sera importé dans Ledgerra en tant que catégories.',
    accountsSwitchTitle: 'Choisissez d’importer les nouveaux comptes comme catégories activées ou désactivées.',
    accountsSwitchDescription: 'Les membres pourront choisir les catégories activées quand ils créent leurs dépenses.',
    classesDescription: 'Choisissez comment gérer les classes QuickBooks Desktop dans Ledgerra.',
    tagsDisplayedAsDescription: 'Par ligne de dépense',
    reportFieldsDisplayedAsDescription: 'Par rapport',
    customersDescription: 'Choisissez comment gérer les clients/projets QuickBooks Desktop dans Ledgerra.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra se synchronisera automatiquement chaque jour avec QuickBooks Desktop.',
        createEntities: 'Créer automatiquement les entités',
        createEntitiesDescription: 'Ledgerra créera automatiquement les fournisseurs dans QuickBooks Desktop s’ils n’existent pas encore.',
    },
    itemsDescription: 'Choisissez comment gérer les articles QuickBooks Desktop dans Ledgerra.',
    accountingMethods,
};
