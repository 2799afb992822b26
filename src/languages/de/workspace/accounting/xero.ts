/*
 * Supplies the German wording for importing organisations, tracking categories and customers from
 * Xero and for exporting bills and card expenses to it.
 */
import type {TranslationTable} from '../../../types';

/**
 * Option and status keys such as REPORT_FIELD or AWAITING_PAYMENT are written out by hand, not
 * computed from CONST. Translate the values only; the keys must keep matching the table's type.
 */
export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'Wähle die Xero-Organisation aus, aus der du Daten importieren möchtest.',
    noOrganizationsFound: 'Keine Organisationen gefunden',
    noOrganizationsFoundDescription: 'Füge in Xero eine Organisation hinzu und synchronisiere die Verbindung erneut.',
    trackingCategories: 'Tracking-Kategorien',
    trackingCategoriesDescription: 'Lege fest, wie Ledgerra die Tracking-Kategorien aus Xero übernimmt.',
    // The name opens the sentence unchanged: "Region" gives "Region importieren als".
    mapTrackingCategoryTo: (categoryName) => `${categoryName} importieren als`,
    // The name is inserted without an article, so the sentence works whatever the grammatical
    // gender of the category.
    mapTrackingCategoryToDescription: (categoryName) => `Wähle aus, wo ${categoryName} beim Kontieren von Ausgaben zu finden ist.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Xero-Kontaktstandard',
        TAG: 'Tags',
        REPORT_FIELD: 'Berichtsfelder',
    },
    customers: 'An Kunden weiterberechnen',
    customersDescription: 'Wähle aus, ob in Ledgerra an Kunden weiterberechnet wird. Deine Kundenkontakte aus Xero können dann als Tags an Ausgaben stehen.',
    purchaseBillDate: 'Datum der Eingangsrechnung',
    purchaseBillStatus: 'Status der Eingangsrechnung',
    purchaseBillStatusDescription: 'Auslagen werden als Eingangsrechnung mit diesem Status exportiert.',
    purchaseBillStatuses: {
        DRAFT: 'Entwurf',
        AWAITING_APPROVAL: 'Genehmigung ausstehend',
        AWAITING_PAYMENT: 'Zahlung ausstehend',
    },
    bankAccount: 'Xero-Bankkonto',
    bankAccountDescription: 'Firmenkartenausgaben werden als Banktransaktionen auf diesem Konto gebucht.',
};
