/*
 * Supplies the German wording for setting up, configuring and explaining exports to and imports
 * from QuickBooks Desktop. The table is one object typed against TranslationTable, so a missing or
 * misspelled fixed key fails type checking. Its wording comes from three places: literals written
 * here, sentences shared with the QuickBooks Online table through ./quickbooks, and the
 * accountingMethods object, which the Online and Sage Intacct tables also embed. Texts that belong
 * to an export type or export date sit under keys computed from CONST, so a screen holding such a
 * value can look up its text directly. Nearly everything is a fixed string; only the setup error
 * needs an argument.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Provides the key stems for out-of-pocket export types. Inside accounts, a stem v yields up to
 * four entries: v for the label, then v followed by Description, AccountDescription or Error.
 * Changing a value in CONST therefore moves the whole group of keys at once, and code that builds
 * the same keys must use the same suffixes.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Provides the key stems for company card exports. Check texts draw on both sets: the long
 * description is keyed from this one, while the label, account description and error are keyed
 * from REIMBURSABLE. A change to CHECK in just one set would move only part of the check texts.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/**
 * The "as const" on each suffixed key keeps its literal type; a plain template expression would
 * have type string, and the compiler could no longer match the entry to a particular key. Vendor
 * bills are described twice with different content: exportVendorBillDescription leaves the bill
 * date open, whereas the shared VENDOR_BILL under accounts says the bill carries the date of the
 * last expense. Edit the two separately. JOURNAL_ENTRY_TAX_ERROR likewise fills two entries,
 * outOfPocketTaxEnabledError and the journal entry Error key, but there one edit changes both.
 */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Lege fest, wie Auslagen nach QuickBooks Desktop exportiert werden.',
    exportOutOfPocketExpensesCheckToggle: 'Schecks als „später drucken“ markieren',
    exportDescription: 'Lege fest, wie Daten von Ledgerra nach QuickBooks Desktop exportiert werden.',
    date: 'Exportdatum',
    exportInvoices: 'Rechnungen exportieren nach',
    exportLedgerraCard: 'Ledgerra Card-Transaktionen exportieren als',
    account: 'Konto',
    accountDescription: 'Wähle aus, wo Journalbuchungen gebucht werden.',
    accountsPayable: 'Verbindlichkeiten',
    accountsPayableDescription: 'Wähle aus, wo Lieferantenrechnungen erstellt werden.',
    bankAccount: 'Bankkonto',
    notConfigured: 'Nicht konfiguriert',
    bankAccountDescription: 'Wähle aus, von wo Schecks gesendet werden.',
    creditCardAccount: 'Kreditkartenkonto',
    exportDate: {
        label: 'Exportdatum',
        description: 'Dieses Datum beim Export von Berichten nach QuickBooks Desktop verwenden.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Datum der letzten Ausgabe',
                description: 'Datum der neuesten Ausgabe im Bericht.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Exportdatum',
                description: 'Datum, an dem der Bericht nach QuickBooks Desktop exportiert wurde.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Einreichungsdatum',
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
            },
        },
    },
    exportCheckDescription: 'Wir erstellen für jeden Ledgerra-Bericht einen Scheck mit Einzelposten und senden ihn vom unten stehenden Bankkonto.',
    exportJournalEntryDescription: 'Wir erstellen für jeden Ledgerra-Bericht eine Journalbuchung mit Einzelposten und buchen sie auf das unten stehende Konto.',
    exportVendorBillDescription:
        'Wir erstellen für jeden Ledgerra-Bericht eine Lieferantenrechnung mit Einzelposten und fügen sie dem unten stehenden Konto hinzu. Ist diese Periode abgeschlossen, buchen wir auf den 1. der nächsten offenen Periode.',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop unterstützt keine Steuern beim Export von Journalbuchungen. Da in deinem Workspace Steuern aktiviert sind, ist diese Exportoption nicht verfügbar.',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Kreditkarte',
        [REIMBURSABLE.VENDOR_BILL]: 'Lieferantenrechnung',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Journalbuchung',
        [REIMBURSABLE.CHECK]: 'Scheck',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]:
            'Wir erstellen für jeden Ledgerra-Bericht einen Scheck mit Einzelposten und senden ihn vom unten stehenden Bankkonto.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Wähle aus, wohin Kreditkartentransaktionen exportiert werden.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Wähle aus, von wo Schecks gesendet werden.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Füge das Konto in QuickBooks Desktop hinzu und synchronisiere die Verbindung erneut',
    qbdSetup: 'QuickBooks Desktop-Einrichtung',
    requiredSetupDevice: {
        title: 'Verbindung von diesem Gerät nicht möglich',
        body1: 'Du musst diese Verbindung auf dem Computer einrichten, auf dem deine QuickBooks Desktop-Firmendatei liegt.',
        body2: 'Sobald die Verbindung steht, kannst du von überall synchronisieren und exportieren.',
    },
    showSetupLink: 'Einrichtungslink anzeigen',
    setupPage: {
        title: 'Öffne diesen Link, um zu verbinden',
        body: 'Um die Einrichtung abzuschließen, öffne den folgenden Link auf dem Computer, auf dem QuickBooks Desktop läuft.',
        setupErrorTitle: 'Etwas ist schiefgelaufen',
        // A function because the contact link is known only at the time of the call. It takes an
        // object, so the caller must name the property dovettaLink, and the value lands inside the
        // href attribute of the html template. The surrounding muted-text and centered-text tags
        // are part of the message and must stay balanced when the sentence is reworded.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>Die QuickBooks Desktop-Verbindung funktioniert im Moment nicht. Bitte versuche es später erneut oder <a href="${dovettaLink}">wende dich an Dovetta</a>, wenn das Problem weiterhin besteht.</centered-text></muted-text>`,
    },
    importDescription: 'Wähle aus, welche Kontierungsdaten aus QuickBooks Desktop in Ledgerra importiert werden.',
    classes: 'Klassen',
    items: 'Artikel',
    customers: 'Kunden/Projekte',
    exportCompanyCardsDescription: 'Lege fest, wie Käufe mit Firmenkarten nach QuickBooks Desktop exportiert werden.',
    defaultVendorDescription: 'Lege einen Standardlieferanten fest, der beim Export für alle Kreditkartentransaktionen gilt.',
    accountsDescription: 'Dein Kontenplan aus QuickBooks Desktop wird als Kategorien in Ledgerra importiert.',
    accountsSwitchTitle: 'Wähle aus, ob neue Konten als aktivierte oder deaktivierte Kategorien importiert werden.',
    accountsSwitchDescription: 'Aktivierte Kategorien stehen Mitgliedern beim Erstellen ihrer Ausgaben zur Auswahl.',
    classesDescription: 'Lege fest, wie Ledgerra die Klassen aus QuickBooks Desktop übernimmt.',
    tagsDisplayedAsDescription: 'Pro Ausgabe',
    reportFieldsDisplayedAsDescription: 'Pro Bericht',
    customersDescription: 'Lege fest, wie Ledgerra die Kunden/Projekte aus QuickBooks Desktop übernimmt.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra synchronisiert sich jeden Tag automatisch mit QuickBooks Desktop.',
        createEntities: 'Lieferanten automatisch anlegen',
        createEntitiesDescription: 'Ledgerra legt Lieferanten in QuickBooks Desktop automatisch an, wenn es sie noch nicht gibt.',
    },
    itemsDescription: 'Lege fest, wie Ledgerra die Artikel aus QuickBooks Desktop übernimmt.',
    accountingMethods,
};
