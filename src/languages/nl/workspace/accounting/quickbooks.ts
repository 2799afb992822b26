/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR = 'Journaalposten zijn niet beschikbaar wanneer belastingen zijn ingeschakeld. Kies een andere exportoptie.';
/**
 * Describes a fallback as well as a match: a transaction whose merchant has no vendor is linked to
 * one called Credit Card Misc. That name stays in English inside the Dutch sentence because it
 * names a record in QuickBooks.
 */
export const CREDIT_CARD_MATCHING =
    'We koppelen de naam van de verkoper op de creditcardtransactie automatisch aan bijbehorende leveranciers in QuickBooks. Als er geen leverancier bestaat, maken we de leverancier ‘Credit Card Misc.’ om aan te koppelen.';
/**
 * Two date rules are told to the user here: the bill takes the date of the last expense, and it
 * moves to the first day of the next open period when its own is closed.
 */
export const VENDOR_BILL =
    'We maken voor elk Ledgerra-rapport een gespecificeerde leveranciersfactuur met de datum van de laatste uitgave en voegen die toe aan de rekening hieronder. Als deze periode is afgesloten, boeken we op de 1e van de volgende open periode.';
export const CHECK = 'We maken voor elk Ledgerra-rapport een gespecificeerde cheque en versturen die vanaf de bankrekening hieronder.';
export const JOURNAL_ENTRY = 'We maken voor elk Ledgerra-rapport een gespecificeerde journaalpost en boeken die op de rekening hieronder.';
/**
 * Same advice as the tax error, but the cause is locations, so the two can't be swapped.
 */
export const VENDOR_BILL_LOCATIONS_ERROR = 'Facturen van leveranciers zijn niet beschikbaar wanneer locaties zijn ingeschakeld. Kies een andere exportoptie.';
export const CHECK_LOCATIONS_ERROR = 'Cheques zijn niet beschikbaar wanneer locaties zijn ingeschakeld. Kies een andere exportoptie.';
export const VENDOR_ACCOUNT = 'Kies een leverancier om toe te passen op alle creditcardtransacties.';
