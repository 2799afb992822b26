/*
 * Connects cards with the wallet of the phone: whether there is one, adding a card to it, and
 * whether a card is in it already. Adding takes a different path on iOS than elsewhere, but both
 * end in a status string.
 */
import {Platform} from 'react-native';
import {createDigitalGoogleWallet, issuerEncryptPayloadCallback} from '@/libs/actions/Wallet';
import {Log} from '@/libs/base/Log';
import {addCardToAppleWallet, addCardToGoogleWallet, checkWalletAvailability, getCardStatusBySuffix, getSecureWalletInfo} from '@/platform/phoneWallet';
import type {Card} from '@/types';

export const checkIfWalletIsAvailable = (): Promise<boolean> => checkWalletAvailability();

/** @returns "success", "canceled" or "error" */
export async function handleAddCardToWallet(card: Card, cardHolderName: string, cardDescription: string, onFinished: () => void): Promise<string> {
    if (Platform.OS === 'ios') {
        const pass = {network: 'VISA', lastDigits: card.lastFourPAN ?? '', cardHolderName, cardDescription};
        const status = await addCardToAppleWallet(pass, issuerEncryptPayloadCallback);
        onFinished();
        return status;
    }
    // The wallet account and the device must be known first, because the card's payload is created
    // for exactly these two.
    const {walletAccountID, deviceID} = await getSecureWalletInfo();
    return addCardToGoogleWallet(await createDigitalGoogleWallet({cardID: card.cardID, cardHolderName, walletAccountID, deviceID}));
}

export async function isCardInWallet({lastFourPAN}: Card): Promise<boolean> {
    // The lookup goes by the last digits, so a card without them counts as not added.
    if (!lastFourPAN) {
        return false;
    }
    try {
        const state = await getCardStatusBySuffix(lastFourPAN);
        Log.info(`Card status: ${state}`);
        return state === 'active';
    } catch (error) {
        // A failed lookup is answered with false and never rejects, so callers need no error
        // handling of their own.
        Log.warn(`getCardTokenStatus error: ${error instanceof Error ? error.message : String(error)}`);
        return false;
    }
}
