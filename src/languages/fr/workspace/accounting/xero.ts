/*
 * Supplies the French texts for the Xero settings: choosing the organization, mapping tracking
 * categories, rebilling customers and exporting purchase bills. Option and status labels sit under
 * literal keys such as TAG or DRAFT, which have to match those in the translation table.
 */
import type {TranslationTable} from '../../../types';

export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'Choisissez l’organisation Xero dont vous voulez importer les données.',
    noOrganizationsFound: 'Aucune organisation trouvée',
    noOrganizationsFoundDescription: 'Ajoutez une organisation dans Xero et synchronisez de nouveau la connexion.',

    trackingCategories: 'Catégories de suivi',
    trackingCategoriesDescription: 'Choisissez comment gérer les catégories de suivi Xero dans Ledgerra.',
    // The sentence stays open at its end so that a choice such as "Tags" can complete it: for
    // Region it gives "Importer Region en tant que".
    mapTrackingCategoryTo: (categoryName) => `Importer ${categoryName} en tant que`,
    // Inserts the category name unchanged, as the label above does, so both show the same
    // spelling.
    mapTrackingCategoryToDescription: (categoryName) => `Choisissez où trouver ${categoryName} lors du codage des dépenses.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Valeur par défaut du contact Xero',
        TAG: 'Tags',
        REPORT_FIELD: 'Champs de rapport',
    },
    customers: 'Refacturer les clients',
    customersDescription: 'Choisissez si vous refacturez les clients dans Ledgerra. Vos contacts clients Xero peuvent être associés aux dépenses.',

    purchaseBillDate: 'Date de la facture d’achat',
    purchaseBillStatus: 'Statut de la facture d’achat',
    purchaseBillStatusDescription: 'Les frais avancés par les employés seront exportés comme facture d’achat avec ce statut.',
    purchaseBillStatuses: {
        DRAFT: 'Brouillon',
        AWAITING_APPROVAL: 'En attente d’approbation',
        AWAITING_PAYMENT: 'En attente de paiement',
    },
    bankAccount: 'Compte bancaire Xero',
    bankAccountDescription: 'Les dépenses par carte d’entreprise seront passées comme opérations bancaires sur ce compte.',
};
