/**
 * Holds the Polish sentences that the QuickBooks Online and QuickBooks Desktop tables both import,
 * so that one edit changes the wording in both.
 */
export const JOURNAL_ENTRY_TAX_ERROR = 'Zapisy księgowe są niedostępne, gdy podatki są włączone. Wybierz inną opcję eksportu.';
export const CREDIT_CARD_MATCHING =
    'Automatycznie dopasujemy nazwę sprzedawcy z transakcji na karcie kredytowej do odpowiadających jej dostawców w QuickBooks. Jeśli żaden dostawca nie istnieje, utworzymy dostawcę „Credit Card Misc.” do powiązania.';
/**
 * Example of the closed-period rule in this text: a last expense dated 31 March, with March closed
 * and April open, is posted on 1 April.
 */
export const VENDOR_BILL =
    'Utworzymy wyszczególniony rachunek dostawcy dla każdego raportu Ledgerra z datą ostatniego wydatku i dodamy go do konta poniżej. Jeśli ten okres jest zamknięty, zaksięgujemy go na 1. dzień następnego otwartego okresu.';
export const VENDOR_BILL_LOCATIONS_ERROR = 'Rachunki od dostawców są niedostępne, gdy lokalizacje są włączone. Wybierz inną opcję eksportu.';
export const CHECK_LOCATIONS_ERROR = 'Czeki są niedostępne, gdy lokalizacje są włączone. Wybierz inną opcję eksportu.';
export const VENDOR_ACCOUNT = 'Wybierz dostawcę, którego zastosować do wszystkich transakcji kartą kredytową.';
