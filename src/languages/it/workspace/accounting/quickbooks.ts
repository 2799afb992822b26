/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR =
    "Le registrazioni contabili non sono disponibili quando le imposte sono attive. Scegli un'altra opzione di esportazione.";
/**
 * The debit card text in qbo.ts is written separately and names another fallback vendor, so a
 * change of wording has to be made in both.
 */
export const CREDIT_CARD_MATCHING =
    "Abbineremo automaticamente il nome dell'esercente della transazione con carta di credito ai fornitori corrispondenti in QuickBooks. Se non ne esistono, creeremo un fornitore “Spese carta di credito varie” a cui associarla.";
/**
 * Shown in two places of qbo.ts, under a suffixed key in accounts and a plain one in
 * outOfPocketDescriptions, so the wording must fit both.
 */
export const VENDOR_BILL =
    "Creeremo una fattura fornitore dettagliata per ogni report di Ledgerra con la data dell'ultima spesa e la aggiungeremo al conto qui sotto. Se questo periodo è chiuso, la registreremo il 1º giorno del prossimo periodo aperto.";
export const VENDOR_BILL_LOCATIONS_ERROR = "Le fatture fornitore non sono disponibili quando le sedi sono attive. Scegli un'altra opzione di esportazione.";
/**
 * The reason given is locations, as for vendor bills; journal entries are ruled out by taxes
 * instead.
 */
export const CHECK_LOCATIONS_ERROR = "Gli assegni non sono disponibili quando le sedi sono attive. Scegli un'altra opzione di esportazione.";
export const VENDOR_ACCOUNT = 'Scegli un fornitore da applicare a tutte le transazioni con carta di credito.';
