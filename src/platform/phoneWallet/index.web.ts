/*
 * Stands in for the wallet functions where the app runs in a browser. Questions about whether a
 * wallet or its button exists get a plain no, while calls that would need a wallet reject.
 */
import type {ReactNode} from 'react';
import type {AddToWalletButtonProps} from './AddToWalletButton';
import type {AppleWalletCard, GoogleWalletCard, IssuerCallback, SecureWalletInfo} from './types';

// A browser has no wallet for cards, so nothing offers what is refused here.

const refuse = async (): Promise<never> => {
    // Being async, this gives a rejected promise instead of throwing at the caller. `never` fits
    // the result type of each function that returns it.
    throw new Error('There is no phone wallet in a browser');
};

export const checkWalletAvailability = async (): Promise<boolean> => false;
export const getSecureWalletInfo = (): Promise<SecureWalletInfo> => refuse();
export const addCardToGoogleWallet = (_card: GoogleWalletCard): Promise<string> => refuse();
export const addCardToAppleWallet = (_card: AppleWalletCard, _sealCard: IssuerCallback): Promise<string> => refuse();
export const getCardStatusBySuffix = (_lastFourPAN: string): Promise<string> => refuse();
export const getCardStatusByIdentifier = (_identifier: string, _tokenRequestor: string): Promise<string> => refuse();
/**
 * The handler is never called, but the object has a `remove`, so `removeListener` works on it as
 * usual.
 */
export const addListener = (_eventName: string, _handler: (event: unknown) => void) => ({remove: () => {}});
export const removeListener = (subscription: {remove: () => void}): void => subscription.remove();

export const hasWalletButton = (): boolean => false;
export const AddToWalletButton = (_props: AddToWalletButtonProps): ReactNode => null;

export {getCardState, getTokenizationStatus} from './states';
