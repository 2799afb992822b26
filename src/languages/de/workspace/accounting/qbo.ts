/*
 * Supplies the German wording for exporting expenses, card purchases and invoices to QuickBooks
 * Online. Export types from CONST act as keys throughout, so one selected type leads to its label,
 * its explanation and its error messages in several sub-objects. Sentences that QuickBooks Desktop
 * shows as well come from ./quickbooks, and accountingMethods is embedded whole. All entries
 * declared here are fixed strings.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * These values key four objects below: accounts, outOfPocketDescriptions and the two
 * exportDestination groups. A further out-of-pocket type would need an entry in each of them to
 * have a complete set of texts.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Used only inside accounts, for the debit and credit card entries. Debit cards exist in this
 * table but not in the Desktop one, so their matching text is written here instead of being
 * shared.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/**
 * Out-of-pocket explanations are looked up by the bare type in outOfPocketDescriptions, whereas
 * accounts needs a suffix such as Description. VENDOR_BILL is placed in both, so the wording
 * agrees whichever route is taken; journal entries and checks have their explanation only in
 * outOfPocketDescriptions. The misconfiguration errors ask for a valid account to be picked, while
 * the setup texts tell the user to create one in QuickBooks Online first.
 */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Konto',
    accountsPayable: 'Verbindlichkeiten',
    bankAccount: 'Bankkonto',
    creditCardAccount: 'Kreditkartenkonto',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online unterstützt keine Steuern beim Export von Journalbuchungen. Da in deinem Workspace Steuern aktiviert sind, ist diese Exportoption nicht verfügbar.',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Debitkarte',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Kreditkarte',
        [REIMBURSABLE.VENDOR_BILL]: 'Lieferantenrechnung',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Journalbuchung',
        [REIMBURSABLE.CHECK]: 'Scheck',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            'Wir ordnen den Händlernamen der Debitkartentransaktion automatisch passenden Lieferanten in QuickBooks zu. Gibt es keine, erstellen wir dafür einen Lieferanten „Debit Card Misc.“.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Wähle aus, wohin Debitkartentransaktionen exportiert werden.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Wähle aus, wohin Kreditkartentransaktionen exportiert werden.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]:
            'Wir erstellen für jeden Ledgerra-Bericht eine Journalbuchung mit Einzelposten und buchen sie auf das unten stehende Konto.',
        [REIMBURSABLE.CHECK]: 'Wir erstellen für jeden Ledgerra-Bericht einen Scheck mit Einzelposten und senden ihn vom unten stehenden Bankkonto.',
    },
    exportInvoices: 'Rechnungen exportieren nach',
    exportInvoicesDescription: 'Wähle das Konto aus, auf dem exportierte Rechnungen gebucht werden.',
    locationsLineItemsRestriction:
        'Standorte können nur als Berichtsfelder importiert werden. Um sie als Tags zu erhalten, exportiere Auslagen als Journalbuchungen und Firmenkarten als Kreditkartenbuchungen.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Wähle ein gültiges Konto für den Export von Lieferantenrechnungen aus',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Wähle ein gültiges Konto für den Export von Journalbuchungen aus',
        [REIMBURSABLE.CHECK]: 'Wähle ein gültiges Konto für den Export von Schecks aus',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'Um Lieferantenrechnungen zu exportieren, richte in QuickBooks Online ein Verbindlichkeitskonto ein',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Um Journalbuchungen zu exportieren, richte in QuickBooks Online ein Journalkonto ein',
        [REIMBURSABLE.CHECK]: 'Um Schecks zu exportieren, richte in QuickBooks Online ein Bankkonto ein',
    },
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Füge das Konto in QuickBooks Online hinzu und synchronisiere die Verbindung erneut.',
    accountingMethods,
};
