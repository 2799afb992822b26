/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR =
    'Les écritures de journal ne sont pas disponibles quand les taxes sont activées. Veuillez choisir une autre option d’exportation.';
/**
 * The debit card counterpart is written out in qbo.accounts with its own fallback vendor, so a
 * change of wording here does not reach it.
 */
export const CREDIT_CARD_MATCHING =
    'Nous associerons automatiquement le nom du commerçant de la transaction par carte de crédit à un fournisseur correspondant de QuickBooks. S’il n’y en a pas, nous créerons un fournisseur « Dépenses carte de crédit divers ».';
export const CREDIT_CARD_ACCOUNT = 'Choisissez où exporter les transactions par carte de crédit.';
/**
 * Appears twice in qbo, in accounts and in outOfPocketDescriptions. Example of the date rule: if
 * the last expense falls in a closed March and April is open, the bill is posted on 1 April.
 */
export const VENDOR_BILL =
    'Nous créerons une facture fournisseur détaillée pour chaque rapport Ledgerra, à la date de la dernière dépense, et l’ajouterons au compte ci-dessous. Si cette période est clôturée, nous la passerons le 1er de la prochaine période ouverte.';
export const CHECK = 'Nous créerons un chèque détaillé pour chaque rapport Ledgerra et l’enverrons depuis le compte bancaire ci-dessous.';
export const JOURNAL_ENTRY = 'Nous créerons une écriture de journal détaillée pour chaque rapport Ledgerra et la passerons sur le compte ci-dessous.';
/**
 * Vendor bills and checks are ruled out by locations, journal entries by taxes; hence the separate
 * messages.
 */
export const VENDOR_BILL_LOCATIONS_ERROR =
    'Les factures fournisseurs ne sont pas disponibles quand les emplacements sont activés. Veuillez choisir une autre option d’exportation.';
export const CHECK_LOCATIONS_ERROR =
    'Les chèques ne sont pas disponibles quand les emplacements sont activés. Veuillez choisir une autre option d’exportation.';
/**
 * Asks for a vendor, although its key in qbo ends in AccountDescription.
 */
export const VENDOR_ACCOUNT = 'Choisissez un fournisseur à appliquer à toutes les transactions par carte de crédit.';
