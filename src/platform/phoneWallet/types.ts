/** What the phone's wallet is given of a card. Its number is sealed. */
export type GoogleWalletCard = Record<string, unknown> & {lastDigits?: string};
export type AppleWalletCard = {network: string; lastDigits: string; cardHolderName: string; cardDescription: string};
export type SecureWalletInfo = {walletAccountID: string; deviceID: string};
/** Seals a card for one wallet. */
export type IssuerCallback = (nonce: string, nonceSignature: string, certificates: readonly string[]) => Promise<object>;
export type PassAnswer = {status?: number; nonce: string; nonceSignature: string; certificates: string[]} | null | undefined;

/** The phone's own code. */
export type WalletModule = {
    checkWalletAvailability: () => Promise<boolean>;
    ensureGoogleWalletInitialized: () => Promise<boolean>;
    getSecureWalletInfo: () => Promise<SecureWalletInfo>;
    addCardToGoogleWallet: (card: GoogleWalletCard) => Promise<number>;
    getCardStatusBySuffix: (lastFourPAN: string) => Promise<number>;
    getCardStatusByIdentifier: (identifier: string, tokenRequestor: string) => Promise<number>;
    IOSPresentAddPaymentPassView: (card: AppleWalletCard) => Promise<PassAnswer>;
    IOSHandleAddPaymentPassResponse: (sealed: object) => Promise<PassAnswer>;
};
