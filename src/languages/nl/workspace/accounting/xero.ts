/*
 * Supplies the Dutch texts for importing from Xero and for exporting to it, in that order. Most
 * entries are fixed strings; the two about mapping a tracking category are functions, because the
 * category's name comes from the connected organisation.
 */
import type {TranslationTable} from '../../../types';

/**
 * The keys inside the option and status groups are identifiers that code looks up, so only their
 * values are translated.
 */
export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'Kies de Xero-organisatie waaruit je gegevens wilt importeren.',
    noOrganizationsFound: 'Geen organisaties gevonden',
    noOrganizationsFoundDescription: 'Voeg een organisatie toe in Xero en synchroniseer de verbinding opnieuw.',

    // Import
    trackingCategories: 'Trackingcategorieën',
    trackingCategoriesDescription: 'Kies wat Ledgerra doet met trackingcategorieën uit Xero.',
    // The name opens the label: "Regio" gives "Regio importeren als", which a chosen option then
    // completes.
    mapTrackingCategoryTo: (categoryName) => `${categoryName} importeren als`,
    // Takes the same category name as the label above, but uses it in mid-sentence.
    mapTrackingCategoryToDescription: (categoryName) => `Kies waar je ${categoryName} vindt bij het coderen van uitgaven.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Standaard van Xero-contact',
        TAG: 'Tags',
        REPORT_FIELD: 'Rapportvelden',
    },
    customers: 'Doorberekenen aan klanten',
    customersDescription: 'Kies of je in Ledgerra doorberekent aan klanten. Je klantcontacten uit Xero kunnen aan uitgaven worden gekoppeld.',

    // Export
    purchaseBillDate: 'Datum van inkoopfactuur',
    purchaseBillStatus: 'Status van inkoopfactuur',
    purchaseBillStatusDescription: 'Uitgaven uit eigen zak worden geëxporteerd als inkoopfactuur met deze status.',
    purchaseBillStatuses: {
        DRAFT: 'Concept',
        AWAITING_APPROVAL: 'Wacht op goedkeuring',
        AWAITING_PAYMENT: 'Wacht op betaling',
    },
    bankAccount: 'Xero-bankrekening',
    bankAccountDescription: 'Uitgaven met de bedrijfskaart worden als banktransacties op deze rekening geboekt.',
};
