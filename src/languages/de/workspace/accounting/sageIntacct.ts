/*
 * Supplies the German wording for connecting Sage Intacct: who exports, which date and record type
 * are used, which default vendor applies, and what is synchronised back. Choices that users pick
 * from are grouped in values objects keyed by CONST, next to a description of the whole setting.
 * The default vendor text is the one entry built on demand; the others are fixed when the module
 * loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/**
 * The values objects have two shapes. Those under exportDate hold a label and a description for
 * each date, while those under the two expense settings hold a plain label, so code reading them
 * can't treat all three alike. VENDOR_BILL appears once per expense setting, each time keyed from
 * that setting's own constant group, because the reimbursable and non-reimbursable types are
 * separate sets.
 */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Für Exporte zuständig',
    taxSolution: 'Steuerlösung',
    notConfigured: 'Nicht konfiguriert',
    exportDate: {
        label: 'Exportdatum',
        description: 'Dieses Datum beim Export von Berichten nach Sage Intacct verwenden.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Datum der letzten Ausgabe',
                description: 'Datum der neuesten Ausgabe im Bericht.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Exportdatum',
                description: 'Datum, an dem der Bericht nach Sage Intacct exportiert wurde.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Einreichungsdatum',
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Lege fest, wie Auslagen nach Sage Intacct exportiert werden.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Spesenberichte',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Lieferantenrechnungen',
        },
    },
    nonReimbursableExpenses: {
        description: 'Lege fest, wie Käufe mit Firmenkarten nach Sage Intacct exportiert werden.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Kreditkarten',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Lieferantenrechnungen',
        },
    },
    creditCardAccount: 'Kreditkartenkonto',
    defaultVendor: 'Standardlieferant',
    // Builds both variants from one sentence by switching the prefix. True gives "für
    // erstattungsfähige Ausgaben", false gives "für nicht-erstattungsfähige Ausgaben". The prefix
    // ends in a hyphen and is followed directly by the adjective, so a space added at that point
    // would split the word.
    defaultVendorDescription: (isReimbursable) =>
        `Lege einen Standardlieferanten fest, der für ${isReimbursable ? '' : 'nicht-'}erstattungsfähige Ausgaben gilt, die in Sage Intacct keinen passenden Lieferanten haben.`,
    exportDescription: 'Lege fest, wie Daten von Ledgerra nach Sage Intacct exportiert werden.',
    exportPreferredExporterNote:
        'Zuständig sein kann jeder Workspace-Admin. Wenn du in den Domain-Einstellungen verschiedene Exportkonten für einzelne Firmenkarten festlegst, muss es auch ein Domain-Admin sein.',
    exportPreferredExporterSubNote: 'Danach sieht die zuständige Person die zu exportierenden Berichte in ihrem Konto.',
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Bitte füge das Konto in Sage Intacct hinzu und synchronisiere die Verbindung erneut',
    autoSync: 'Automatische Synchronisierung',
    autoSyncDescription: 'Ledgerra synchronisiert sich jeden Tag automatisch mit Sage Intacct.',
    inviteEmployees: 'Mitarbeitende einladen',
    inviteEmployeesDescription:
        'Importiere Mitarbeiterdaten aus Sage Intacct und lade die Mitarbeitenden in diesen Workspace ein. Dein Genehmigungsworkflow sieht standardmäßig die Genehmigung durch Vorgesetzte vor und lässt sich auf der Seite „Mitglieder“ weiter anpassen.',
    syncReimbursedReports: 'Erstattete Berichte synchronisieren',
    syncReimbursedReportsDescription:
        'Sobald ein Bericht per Ledgerra ACH bezahlt wird, wird die passende Rechnungszahlung im unten stehenden Sage Intacct-Konto erstellt.',
    paymentAccount: 'Sage Intacct-Zahlungskonto',
    accountingMethods,
};
