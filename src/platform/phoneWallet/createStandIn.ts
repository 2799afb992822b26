/*
 * Builds a wallet module in plain script that asks the developer in an alert instead of the
 * system. Both ways of adding a card go through `add`, which writes to the set that the status
 * calls read. The numbers it gives are those that states.ts turns into words.
 */
import {Alert} from 'react-native';
import type {WalletModule} from './types';

const ask = (lastDigits: string) =>
    new Promise<boolean>((resolve) => {
        Alert.alert('Phone wallet (stand-in)', `Add the card ending in ${lastDigits}?`, [
            {text: 'Cancel', style: 'cancel', onPress: () => resolve(false)},
            {text: 'Add', onPress: () => resolve(true)},
        ]);
    });

/** Takes the place of the phone's wallet during development. It remembers which cards were added. */
export function createStandIn(): WalletModule {
    // Lives as long as this module object, so a restart of the app forgets the cards.
    const added = new Set<string>();
    // 0 reads as active, -1 as not found.
    const getStatus = async (lastDigits: string) => (added.has(lastDigits) ? 0 : -1);
    const add = async (lastDigits = '') => {
        // Without digits the server has sent no card.
        if (!lastDigits) {
            return -1;
        }
        const isWanted = await ask(lastDigits);
        if (isWanted) {
            added.add(lastDigits);
        }
        // 0 stands for success and 1 for canceled; the -1 above is an error.
        return isWanted ? 0 : 1;
    };
    return {
        checkWalletAvailability: async () => true,
        ensureGoogleWalletInitialized: async () => true,
        getSecureWalletInfo: async () => ({walletAccountID: 'stand-in', deviceID: 'stand-in'}),
        addCardToGoogleWallet: ({lastDigits}) => add(lastDigits),
        getCardStatusBySuffix: getStatus,
        getCardStatusByIdentifier: getStatus,
        IOSPresentAddPaymentPassView: async ({lastDigits}) => ({status: await add(lastDigits), nonce: '', nonceSignature: '', certificates: []}),
        // Null ends the loop in `addCardToAppleWallet` after a single round of sealing.
        IOSHandleAddPaymentPassResponse: async () => null,
    };
}
