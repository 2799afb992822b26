import {type EventSubscription, NativeEventEmitter, NativeModules, Platform} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {createStandIn} from './createStandIn';
import {getCardState, getTokenizationStatus as readTokenizationStatus} from './states';
import type {AppleWalletCard, GoogleWalletCard, IssuerCallback, SecureWalletInfo, WalletModule} from './types';

const PACKAGE_NAME = 'ledgerra-wallet';
let standIn: WalletModule | undefined;

/** Nothing on a phone whose app was built without it. */
function findModule(): WalletModule | undefined {
    // The module's shape is told by the phone's own code.
    const own = NativeModules.LedgerraWallet as WalletModule | undefined;
    if (!own && CONFIG.HAS_WALLET_STAND_IN) {
        standIn ??= createStandIn();
    }
    return own ?? standIn;
}

function requireModule(): WalletModule {
    const module = findModule();
    if (!module) {
        throw new Error(`Failed to load Wallet module, make sure to link ${PACKAGE_NAME} correctly`);
    }
    return module;
}

async function requireGoogleWallet(operation: string): Promise<WalletModule> {
    if (Platform.OS === 'ios') {
        throw new Error(`${operation} is not available on iOS`);
    }
    const module = requireModule();
    if (!(await module.ensureGoogleWalletInitialized())) {
        throw new Error('Wallet could not be initialized');
    }
    return module;
}

export const checkWalletAvailability = async (): Promise<boolean> => requireModule().checkWalletAvailability();

export const getSecureWalletInfo = async (): Promise<SecureWalletInfo> => (await requireGoogleWallet('getSecureWalletInfo')).getSecureWalletInfo();

export async function addCardToGoogleWallet(card: GoogleWalletCard): Promise<string> {
    const module = await requireGoogleWallet('addCardToGoogleWallet');
    return readTokenizationStatus(await module.addCardToGoogleWallet(card));
}

/** The wallet and the server seal the card together, in as many rounds as the wallet wants. */
export async function addCardToAppleWallet(card: AppleWalletCard, sealCard: IssuerCallback): Promise<string> {
    if (Platform.OS === 'android') {
        throw new Error('addCardToAppleWallet is not available on Andorid');
    }
    const module = findModule();
    let answer = await module?.IOSPresentAddPaymentPassView(card);
    if (!module || !answer || answer.status !== 0) {
        return readTokenizationStatus(answer?.status ?? -1);
    }
    while (answer) {
        answer = await module.IOSHandleAddPaymentPassResponse(await sealCard(answer.nonce, answer.nonceSignature, answer.certificates));
    }
    return readTokenizationStatus(0);
}

export const getCardStatusBySuffix = async (lastFourPAN: string): Promise<string> => getCardState(await requireModule().getCardStatusBySuffix(lastFourPAN));

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const getCardStatusByIdentifier = async (identifier: string, tokenRequestor: string): Promise<string> =>
    getCardState(await requireModule().getCardStatusByIdentifier(identifier, tokenRequestor.toUpperCase()));

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const addListener = (eventName: string, handler: (event: unknown) => void): EventSubscription =>
    new NativeEventEmitter(NativeModules.LedgerraWallet).addListener(eventName, handler);

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const removeListener = (subscription: EventSubscription): void => subscription.remove();

export {AddToWalletButton, hasWalletButton} from './AddToWalletButton';
