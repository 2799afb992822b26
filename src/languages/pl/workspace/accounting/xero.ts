/*
 * Supplies the Polish wording for importing from Xero and for exporting purchase bills and bank
 * transactions to it. The option and status maps use literal keys such as TAG and DRAFT instead of
 * constants, so these must stay exactly as the translation type spells them. Two entries are
 * functions, because they name a tracking category.
 */
import type {TranslationTable} from '../../../types';

export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'Wybierz organizację w Xero, z której chcesz importować dane.',
    noOrganizationsFound: 'Nie znaleziono organizacji',
    noOrganizationsFoundDescription: 'Dodaj organizację w Xero i ponownie zsynchronizuj połączenie.',

    trackingCategories: 'Kategorie śledzenia',
    trackingCategoriesDescription: 'Wybierz, jak obsługiwać w Ledgerra kategorie śledzenia z Xero.',
    // Inserts the name unchanged, keeping its case: 'Region' gives "Importuj Region jako". The
    // phrase is left open for the chosen option to complete it.
    mapTrackingCategoryTo: (categoryName) => `Importuj ${categoryName} jako`,
    // Takes the same positional name as the title above, so the two can be filled from one value.
    mapTrackingCategoryToDescription: (categoryName) => `Wybierz, gdzie znajdować ${categoryName} podczas kodowania wydatków.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Domyślne ustawienie kontaktu Xero',
        TAG: 'Tagi',
        REPORT_FIELD: 'Pola raportu',
    },
    customers: 'Refakturuj na klientów',
    customersDescription: 'Wybierz, czy refakturować wydatki na klientów w Ledgerra. Kontakty klientów z Xero można przypisywać do wydatków jako tagi.',

    purchaseBillDate: 'Data rachunku zakupu',
    purchaseBillStatus: 'Status rachunku zakupu',
    purchaseBillStatusDescription: 'Wydatki z własnej kieszeni zostaną wyeksportowane jako rachunek zakupu z tym statusem.',
    purchaseBillStatuses: {
        DRAFT: 'Wersja robocza',
        AWAITING_APPROVAL: 'Oczekuje na zatwierdzenie',
        AWAITING_PAYMENT: 'Oczekuje na płatność',
    },
    bankAccount: 'Konto bankowe Xero',
    bankAccountDescription: 'Wydatki z kart firmowych będą księgowane na tym koncie jako transakcje bankowe.',
};
