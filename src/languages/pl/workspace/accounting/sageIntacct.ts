/*
 * Supplies the Polish wording for exporting to Sage Intacct and for its synchronisation options.
 * The export date, reimbursable and non-reimbursable settings share one shape: a description of
 * the setting and a values map keyed by the matching constants from CONST, so a stored setting can
 * be turned straight into its label. The default vendor description is the only entry that depends
 * on an argument. The accountingMethods block is the same object that the QuickBooks tables use,
 * so editing it affects those as well.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/**
 * Values under exportDate are objects with a label and a description, whereas the two expense maps
 * hold bare strings, so code that reads them cannot treat the three alike. Both expense maps have
 * a vendor bill entry, each keyed through its own constant. The labels are the same today but are
 * separate strings, so change both if the term changes.
 */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Preferowany eksportujący',
    taxSolution: 'Rozwiązanie podatkowe',
    notConfigured: 'Nieskonfigurowane',
    exportDate: {
        label: 'Data eksportu',
        description: 'Użyj tej daty podczas eksportowania raportów do Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Data ostatniego wydatku',
                description: 'Data najnowszego wydatku w raporcie.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Data eksportu',
                description: 'Data wyeksportowania raportu do Sage Intacct.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Data wysłania',
                description: 'Data wysłania raportu do zatwierdzenia.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Ustaw sposób eksportu wydatków z własnej kieszeni do Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Raporty wydatków',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Faktury od dostawców',
        },
    },
    nonReimbursableExpenses: {
        description: 'Ustaw sposób eksportu zakupów kartą firmową do Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Karty kredytowe',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Faktury od dostawców',
        },
    },
    creditCardAccount: 'Konto karty kredytowej',
    defaultVendor: 'Domyślny dostawca',
    // Takes a plain positional boolean, not an object as many other entries do. The flag decides
    // only what stands directly before "wydatków"; the rest of the sentence is the same either
    // way. With true the slot stays empty and the text reads "stosowany do wydatków podlegających
    // zwrotowi".
    defaultVendorDescription: (isReimbursable) =>
        `Ustaw domyślnego dostawcę, który będzie stosowany do ${isReimbursable ? '' : 'nie-'}wydatków podlegających zwrotowi, które nie mają pasującego dostawcy w Sage Intacct.`,
    exportDescription: 'Skonfiguruj eksport danych z Ledgerra do Sage Intacct.',
    exportPreferredExporterNote:
        'Preferowanym eksportującym może być dowolny administrator przestrzeni roboczej, ale musi być też administratorem domeny, jeśli w ustawieniach domeny ustawisz osobne konta eksportu dla poszczególnych kart firmowych.',
    exportPreferredExporterSubNote: 'Po ustawieniu preferowany eksportujący zobaczy na swoim koncie raporty do eksportu.',
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w Sage Intacct i ponownie zsynchronizuj połączenie',
    autoSync: 'Automatyczna synchronizacja',
    autoSyncDescription: 'Ledgerra będzie automatycznie synchronizować się z Sage Intacct każdego dnia.',
    inviteEmployees: 'Zaproś pracowników',
    inviteEmployeesDescription:
        'Zaimportuj dane pracowników z Sage Intacct i zaproś ich do tej przestrzeni roboczej. Domyślnie raporty będą zatwierdzać przełożeni. Możesz to dostosować na stronie Członkowie.',
    syncReimbursedReports: 'Synchronizuj opłacone raporty',
    syncReimbursedReportsDescription:
        'Za każdym razem, gdy raport zostanie opłacony za pomocą Ledgerra ACH, odpowiednia płatność rachunku zostanie utworzona na poniższym koncie Sage Intacct.',
    paymentAccount: 'Konto płatności Sage Intacct',
    accountingMethods,
};
