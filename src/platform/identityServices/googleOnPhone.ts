import {CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync} from 'expo-crypto';
import * as WebBrowser from 'expo-web-browser';
import {CONFIG} from '@/CONFIG';
import {isRecord} from '@/common/isRecord';
import {createNonce, getClientID} from './addresses';
import {SignInCancelledError} from './types';

// Google leads back to an app only for a client of the phone's own kind, and gives that a code instead of a token.

/** The app's ID in the stores, as Google asks. Named in `app.config.ts` too. */
const RETURN_ADDRESS = 'com.ledgerra.app:/identity';

export function getGoogleClientID(isAndroid: boolean): string {
    const {ANDROID_CLIENT_ID, IOS_CLIENT_ID, HYBRID_APP} = CONFIG.GOOGLE_SIGN_IN;
    if (isAndroid) {
        return ANDROID_CLIENT_ID;
    }
    return CONFIG.IS_HYBRID_APP ? HYBRID_APP.IOS_CLIENT_ID : IOS_CLIENT_ID;
}

async function buildChallenge(verifier: string): Promise<string> {
    const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, {encoding: CryptoEncoding.BASE64});
    return digest.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}

/** Another app could catch the code on its way back. It is worth nothing without the verifier, which goes to Google alone. */
export async function signInWithGoogle(isAndroid: boolean): Promise<string | undefined> {
    const verifier = createNonce() + createNonce();
    // The server takes tokens that are made out to the web client.
    const audience = getClientID('google', isAndroid);
    const client = {client_id: getGoogleClientID(isAndroid), redirect_uri: RETURN_ADDRESS, ...(audience && {audience})};
    const question = new URLSearchParams({
        ...client,
        response_type: 'code',
        scope: 'openid email profile',
        code_challenge: await buildChallenge(verifier),
        code_challenge_method: 'S256',
    });
    const result = await WebBrowser.openAuthSessionAsync(`https://accounts.google.com/o/oauth2/v2/auth?${question}`, RETURN_ADDRESS);
    const code = result.type === 'success' ? new URL(result.url).searchParams.get('code') : null;
    if (!code) {
        throw new SignInCancelledError();
    }
    const response = await fetch('https://oauth2.googleapis.com/token', {
        method: 'POST',
        headers: {'content-type': 'application/x-www-form-urlencoded'},
        body: String(new URLSearchParams({...client, grant_type: 'authorization_code', code, code_verifier: verifier})),
    });
    const answer: unknown = await response.json();
    return isRecord(answer) && typeof answer.id_token === 'string' ? answer.id_token : undefined;
}
