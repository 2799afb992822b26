/*
 * Fetches from the server what a phone needs to add a card to its wallet. Both functions send the
 * same command, told apart by platform, and wait for the answer itself instead of storing it.
 * Every failure inside them, whether the request throws or a needed field is missing, ends in one
 * log line and an empty record. Callers therefore get no rejection and must look at the fields.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {Log} from '@/libs/base/Log';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import {getAppVersion} from '@/platform/appInfo';
import type {ApiResponse} from '@/types';

const {CREATE_DIGITAL_WALLET} = SIDE_EFFECT_REQUEST_COMMANDS;

type GoogleWalletCard = {walletAccountID: string; deviceID: string; cardID: number; cardHolderName: string};

type UserAddress = Partial<Record<'address1' | 'address2' | 'city' | 'country' | 'name' | 'phone' | 'postal_code' | 'state', string>>;
/**
 * All fields are optional because the server may leave them out, so each function tests the one it
 * can't do without.
 */
type GoogleWalletAnswer = ApiResponse & {network?: string; opaquePaymentCard?: string; lastDigits?: string; userAddress?: UserAddress};
type AppleWalletAnswer = ApiResponse & {encryptedPassData?: string; activationData?: string; ephemeralPublicKey?: string};

/**
 * Anything can be thrown in JavaScript, so a value that isn't an Error is turned into text.
 */
const describeError = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** What the phone's wallet needs to take a card in. An empty record when the server can't give it. */
export async function createDigitalGoogleWallet({walletAccountID, deviceID, cardID, cardHolderName}: GoogleWalletCard) {
    try {
        // The holder's name isn't sent. It is only passed through into the result below.
        const parameters = {platform: 'android', appVersion: getAppVersion(), walletAccountID, deviceID, cardID} as const;
        const answer: GoogleWalletAnswer = await makeRequestWithSideEffects(CREATE_DIGITAL_WALLET, parameters);
        const {network, opaquePaymentCard, lastDigits, userAddress} = answer;
        // Thrown inside the try on purpose, so that a missing address takes the same way out as a
        // failed request. Other missing fields don't stop the result and stay undefined.
        if (!userAddress) {
            throw new Error('There is no address in the answer.');
        }
        // The address changes its names here, from the server's to those the result uses:
        // postal_code becomes postalCode, and state becomes administrativeArea.
        return {
            network,
            opaquePaymentCard,
            cardHolderName,
            lastDigits,
            userAddress: {
                name: userAddress.name,
                addressOne: userAddress.address1,
                addressTwo: userAddress.address2,
                administrativeArea: userAddress.state,
                locality: userAddress.city,
                countryCode: userAddress.country,
                postalCode: userAddress.postal_code,
                phoneNumber: userAddress.phone,
            },
        };
    } catch (error) {
        Log.warn(`createDigitalGoogleWallet error: ${describeError(error)}`);
        return {};
    }
}

/** As above, for the wallet of the other kind of phone, which has its own way of sealing the card. */
export async function issuerEncryptPayloadCallback(nonce: string, nonceSignature: string, certificates: readonly string[]) {
    try {
        // The list is wrapped in an object before it becomes text: ['c'] goes out as
        // {"certificates":["c"]}.
        const parameters = {platform: 'ios', appVersion: getAppVersion(), certificates: JSON.stringify({certificates}), nonce, nonceSignature} as const;
        const answer: AppleWalletAnswer = await makeRequestWithSideEffects(CREATE_DIGITAL_WALLET, parameters);
        const {encryptedPassData, activationData, ephemeralPublicKey} = answer;
        // Without the sealed data the other two fields are of no use, so this counts as a failure.
        if (!encryptedPassData) {
            throw new Error('There is no sealed card in the answer.');
        }
        return {encryptedPassData, activationData, ephemeralPublicKey};
    } catch (error) {
        Log.warn(`issuerEncryptPayloadCallback error: ${describeError(error)}`);
        return {};
    }
}
