/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR = 'Journalbuchungen sind nicht verfügbar, wenn Steuern aktiviert sind. Bitte wähle eine andere Exportoption.';
/**
 * The quoted vendor name stays in English; the debit card variant in the Online table follows the
 * same pattern.
 */
export const CREDIT_CARD_MATCHING =
    'Wir ordnen den Händlernamen der Kreditkartentransaktion automatisch passenden Lieferanten in QuickBooks zu. Gibt es keine, erstellen wir dafür einen Lieferanten „Credit Card Misc.“.';
/**
 * Fills one entry in the Desktop table and two in the Online table, so new wording must suit all
 * three places.
 */
export const VENDOR_BILL =
    'Wir erstellen für jeden Ledgerra-Bericht eine Lieferantenrechnung mit Einzelposten und dem Datum der letzten Ausgabe und fügen sie dem unten stehenden Konto hinzu. Ist diese Periode abgeschlossen, buchen wir auf den 1. der nächsten offenen Periode.';
export const VENDOR_BILL_LOCATIONS_ERROR = 'Lieferantenrechnungen sind nicht verfügbar, wenn Standorte aktiviert sind. Bitte wähle eine andere Exportoption.';
export const CHECK_LOCATIONS_ERROR = 'Schecks sind nicht verfügbar, wenn Standorte aktiviert sind. Bitte wähle eine andere Exportoption.';
/**
 * Stored under the vendor bill AccountDescription key in both tables, although the sentence speaks
 * of card transactions.
 */
export const VENDOR_ACCOUNT = 'Wähle einen Lieferanten aus, der für alle Kreditkartentransaktionen gilt.';
