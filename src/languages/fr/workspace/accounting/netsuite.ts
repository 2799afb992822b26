/*
 * Supplies the French wording for the NetSuite connection: subsidiary choice, import, export,
 * approval settings and the token set-up steps. The import wording is built in its own module and
 * attached unchanged under the import key. Option texts are stored in tables keyed by the shared
 * NetSuite constants, so a stored setting value can be used directly to look up its label, and its
 * description where there is one. Apart from the function that names a custom form, the entries
 * written here are fixed strings evaluated once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * These values become the computed keys of export.destinations, so the table follows the constants
 * if their strings change. The local names must stay in step with the keys below: swapping two of
 * them would still compile but show, for example, the vendor bill text for a journal entry.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * Keys of invoiceItemPreferences. CREATE stands for an item that Ledgerra makes at the first
 * invoice export, SELECT for one the user picks, which is why its description points to a choice
 * further down the page.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * Keys of journalPostingPreferences. A report with three expenses reads as three lines under the
 * individual preference and as one line under the total preference. These options carry a label
 * without a description.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Kept as an object because the member names are long and used once each. The four levels are
 * none, supervisor, accounting and both. Their labels use the feminine "Approuvée" to agree with
 * "note de frais", so a change of noun means changing the participles too.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Vendor bills have three levels rather than four, with a pending state in place of the separate
 * supervisor and accounting approvals. "Approuvée" agrees here with "facture".
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * Journal entries repeat the three vendor bill labels but are keyed by their own constants in
 * their own table, so equal strings in the two sets cannot overwrite each other. A wording change
 * meant for both has to be made twice.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * The order of the token steps matters to their wording: createAccessToken refers to the role from
 * the previous step, so assignRole has to come before it, and the token values shown once by
 * NetSuite are typed in at enterCredentials. The multi-line descriptions are template literals
 * whose line breaks and blank lines belong to the text. Their continuation lines start at the left
 * margin because indentation would become part of the string. Menu paths stay in English between
 * asterisks.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Choisissez la filiale de NetSuite dont vous voulez importer les données.',
    noSubsidiariesFound: 'Aucune filiale trouvée',
    noSubsidiariesFoundDescription: 'Ajoutez une filiale dans NetSuite et synchronisez de nouveau la connexion.',
    export: {
        reimbursable: 'Frais avancés par les employés',
        nonReimbursable: 'Dépenses par carte d’entreprise',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Notes de frais', description: 'Chaque rapport devient une note de frais de son auteur dans NetSuite.'},
            [VENDOR_BILL]: {label: 'Factures fournisseurs', description: 'Chaque rapport devient une facture à payer au fournisseur dans NetSuite.'},
            [JOURNAL_ENTRY]: {
                label: 'Écritures de journal',
                description: 'Chaque rapport devient une écriture de journal, passée sur le compte que vous choisissez.',
            },
        },
        expenseReportsTitle: 'Exporter les cartes d’entreprise comme notes de frais ?',
        expenseReportsPrompt:
            'Les notes de frais de NetSuite utilisent le compte de carte d’entreprise de chaque employé. Les comptes que vous avez définis pour certaines cartes d’entreprise ne compteront plus.',
        journalPostingAccount: 'Compte fournisseurs des écritures de journal',
        journalPostingAccountDescription: 'Les écritures de journal sont passées sur ce compte.',
        journalPostingPreference: 'Préférence de passation des écritures de journal',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Une ligne par dépense'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Une seule ligne avec le total du rapport'},
        },
        receivableAccount: 'Compte clients des factures',
        receivableAccountDescription: 'Les factures exportées sont passées sur ce compte.',
        invoiceItem: 'Article de facture',
        invoiceItemMissing: 'Choisissez un article',
        invoiceItemPreferences: {
            [CREATE]: {
                label: 'En créer un pour moi',
                description: 'Ledgerra crée un article pour les lignes de facture lorsqu’il exporte la première facture.',
            },
            [SELECT]: {label: 'En choisir un existant', description: 'Les lignes de facture utilisent l’article que vous choisissez ci-dessous.'},
        },
        noItemsFound: 'Aucun article de facture trouvé',
        noItemsFoundDescription: 'Ajoutez l’article dans NetSuite et synchronisez de nouveau la connexion.',
        taxPostingAccount: 'Compte de taxes',
        taxPostingAccountDescription: 'Les taxes des dépenses exportées sont passées sur ce compte.',
        provincialTaxPostingAccount: 'Compte de taxes provinciales',
        provincialTaxPostingAccountDescription: 'Les taxes provinciales des dépenses exportées sont passées sur ce compte.',
        foreignCurrencyAmount: 'Exporter le montant en devise étrangère',
        foreignCurrencyAmountDescription: 'Les notes de frais gardent la devise de chaque dépense.',
        nextOpenPeriod: 'Exporter vers la prochaine période ouverte',
        nextOpenPeriodDescription: 'Les rapports d’une période clôturée vont dans la prochaine période ouverte.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'Valeur par défaut de NetSuite',
        reimbursementAccount: 'Compte de remboursement',
        reimbursementAccountDescription: 'Choisissez le compte bancaire que vous utilisez pour les remboursements, et nous créerons le paiement dans NetSuite.',
        collectionAccount: 'Compte d’encaissement',
        collectionAccountDescription: 'Une fois une facture payée, nous créerons le paiement dans NetSuite avec ce compte.',
        approvalAccount: 'Compte fournisseurs d’approbation',
        approvalAccountDescription:
            'Choisissez le compte sur lequel les transactions sont approuvées dans NetSuite. Si vous synchronisez les rapports remboursés, les règlements de factures y sont aussi créés.',
        expenseReportApproval: 'Niveau d’approbation des notes de frais',
        expenseReportApprovalDescription: 'Jusqu’où une note de frais est approuvée quand elle arrive dans NetSuite.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Préférence par défaut de NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Approuvée par le responsable seulement'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Approuvée par la comptabilité seulement'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Approuvée par le responsable et la comptabilité'},
        },
        vendorBillApproval: 'Niveau d’approbation des factures fournisseurs',
        vendorBillApprovalDescription: 'Jusqu’où une facture fournisseur est approuvée quand elle arrive dans NetSuite.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Préférence par défaut de NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'En attente d’approbation'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Approuvée pour comptabilisation'},
        },
        journalEntryApproval: 'Niveau d’approbation des écritures de journal',
        journalEntryApprovalDescription: 'Jusqu’où une écriture de journal est approuvée quand elle arrive dans NetSuite.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Préférence par défaut de NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'En attente d’approbation'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Approuvée pour comptabilisation'},
        },
        customFormID: 'ID de formulaires personnalisés',
        customFormIDDescription: 'Ledgerra utilise le formulaire préféré de NetSuite, sauf si vous en définissez un pour ce qu’il exporte.',
        // Expects a plural display label, since the fixed text supplies "les". 'Notes de frais'
        // gives "ID de formulaire pour les notes de frais", and 'Écritures de journal' gives
        // "écritures de journal" because toLowerCase also handles accented capitals. The whole
        // label is lowered, not just its first letter, so an acronym inside a label would lose its
        // capitals.
        customFormIDOf: ({destination}) => `ID de formulaire pour les ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'Configuration de NetSuite',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Activez l’authentification par jeton',
                description: `Dans NetSuite, allez dans *Setup > Company > Enable Features > SuiteCloud*.

Activez *Token-based authentication* et *SOAP web services*, puis enregistrez.`,
            },
            installBundle: {
                title: 'Installez le package Ledgerra',
                description: `Dans NetSuite, allez dans *Customization > SuiteBundler > Search & Install Bundles*.

Recherchez « Ledgerra » et installez le package trouvé.`,
            },
            assignRole: {
                title: 'Attribuez le rôle à un utilisateur',
                description: `Dans NetSuite, allez dans *Lists > Employees* et ouvrez l’utilisateur qui connectera Ledgerra.

Sous *Access*, ajoutez le rôle *Ledgerra Integration*. Il peut utiliser les services web et les jetons d’accès.`,
            },
            createAccessToken: {
                title: 'Créez un jeton d’accès',
                description: `Dans NetSuite, allez dans *Setup > Users/Roles > Access Tokens > New*.

Choisissez l’application *Ledgerra*, l’utilisateur et le rôle de l’étape précédente, puis enregistrez.

NetSuite n’affiche le *Token ID* et le *Token secret* qu’une seule fois. Gardez la page ouverte jusqu’à ce que vous ayez saisi les deux.`,
            },
            enterCredentials: {
                title: 'Saisissez votre jeton',
                formInputs: {
                    netSuiteAccountID: 'ID du compte NetSuite',
                    netSuiteTokenID: 'ID du jeton',
                    netSuiteTokenSecret: 'Secret du jeton',
                },
                netSuiteAccountIDDescription: 'Dans NetSuite, vous le trouvez sous *Setup > Company > Company Information*.',
            },
        },
    },
};
