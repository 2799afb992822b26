import * as AppleAuthentication from 'expo-apple-authentication';
import * as WebBrowser from 'expo-web-browser';
import {Platform} from 'react-native';
import {buildServiceURL, hasStandIn, isServiceAvailable, readIdentityToken} from './addresses';
import {getGoogleClientID, signInWithGoogle} from './googleOnPhone';
import {type IdentityServiceName, SignInCancelledError} from './types';

export {type IdentityServiceName, SignInCancelledError} from './types';

const isAndroid = Platform.OS === 'android';
const RETURN_ADDRESS = 'ledgerra://identity';
const APPLE_CANCELLED = 'ERR_REQUEST_CANCELED';

export function canUseIdentityService(service: IdentityServiceName): boolean {
    return service === 'google' ? hasStandIn || !!getGoogleClientID(isAndroid) : !isAndroid || isServiceAvailable(service, isAndroid);
}

async function signInOnPage(service: IdentityServiceName): Promise<string | undefined> {
    const result = await WebBrowser.openAuthSessionAsync(buildServiceURL(service, RETURN_ADDRESS, isAndroid), RETURN_ADDRESS);
    if (result.type !== 'success') {
        throw new SignInCancelledError();
    }
    return readIdentityToken(result.url);
}

async function signInWithAppleSheet(): Promise<string | undefined> {
    const {EMAIL, FULL_NAME} = AppleAuthentication.AppleAuthenticationScope;
    try {
        const {identityToken} = await AppleAuthentication.signInAsync({requestedScopes: [EMAIL, FULL_NAME]});
        return identityToken ?? undefined;
    } catch (error) {
        throw error instanceof Error && 'code' in error && error.code === APPLE_CANCELLED ? new SignInCancelledError() : error;
    }
}

/** Has the person sign in with an account of an outside service. Gives the token with which the service vouches for them. */
export function requestIdentityToken(service: IdentityServiceName): Promise<string | undefined> {
    if (service === 'google' && getGoogleClientID(isAndroid)) {
        return signInWithGoogle(isAndroid);
    }
    return service === 'apple' && !isAndroid ? signInWithAppleSheet() : signInOnPage(service);
}

/** Only a browser has a window to go back from. */
export function returnIdentityToken(): void {}
