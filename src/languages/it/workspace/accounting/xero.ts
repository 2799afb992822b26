/*
 * Supplies the Italian texts for the Xero connection: choosing the organization, then what is
 * imported, then how expenses are exported. Apart from two functions that insert the name of a
 * tracking category, the texts are fixed strings.
 */
import type {TranslationTable} from '../../../types';

/**
 * The keys of trackingCategoriesOptions and purchaseBillStatuses are written out here rather than
 * taken from CONST, so they have to match the names in TranslationTable letter for letter.
 */
export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: "Scegli l'organizzazione di Xero da cui vuoi importare i dati.",
    noOrganizationsFound: 'Nessuna organizzazione trovata',
    noOrganizationsFoundDescription: "Aggiungi un'organizzazione in Xero e sincronizza di nuovo la connessione.",

    // Import
    trackingCategories: 'Categorie di tracciamento',
    trackingCategoriesDescription: 'Scegli come gestire in Ledgerra le categorie di tracciamento di Xero.',
    // The phrase stays open at its end, for the chosen option to complete: "Regione" gives
    // "Importa Regione come", followed by "Tag", for example.
    mapTrackingCategoryTo: (categoryName) => `Importa ${categoryName} come`,
    mapTrackingCategoryToDescription: (categoryName) => `Scegli dove trovare ${categoryName} quando codifichi le spese.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Valore predefinito del contatto Xero',
        TAG: 'Tag',
        REPORT_FIELD: 'Campi del report',
    },
    customers: 'Riaddebita ai clienti',
    customersDescription: 'Scegli se riaddebitare le spese ai clienti in Ledgerra. I tuoi contatti cliente di Xero si possono associare alle spese come tag.',

    // Export
    purchaseBillDate: "Data della fattura d'acquisto",
    purchaseBillStatus: "Stato della fattura d'acquisto",
    purchaseBillStatusDescription: "Le spese anticipate si esportano come fattura d'acquisto con questo stato.",
    purchaseBillStatuses: {
        DRAFT: 'Bozza',
        AWAITING_APPROVAL: 'In attesa di approvazione',
        AWAITING_PAYMENT: 'In attesa di pagamento',
    },
    bankAccount: 'Conto bancario Xero',
    bankAccountDescription: 'Le spese con carta aziendale finiscono su questo conto come transazioni bancarie.',
};
