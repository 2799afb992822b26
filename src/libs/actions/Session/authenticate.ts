import {CONFIG} from '@/CONFIG';
import {Log} from '@/libs/base/Log';
import {post, requireParameters} from '@/libs/network';
import {trackAuthenticationError} from '@/libs/services/telemetry';
import type {ApiResponse} from '@/types';
import {redirectToSignIn} from './redirectToSignIn';

type AuthenticateParameters = {
    useLedgerraLogin?: boolean;
    partnerName: string;
    partnerPassword: string;
    partnerUserID: string | undefined;
    partnerUserSecret: string | undefined;
    twoFactorAuthCode?: string;
    authToken?: string;
    email?: string;
};

const COMMAND = 'Authenticate';

// A build for the local server has no partner password, and that server asks for none.
const REQUIRED = ['partnerName', ...(CONFIG.LEDGERRA.PARTNER_PASSWORD ? ['partnerPassword'] : []), 'partnerUserID', 'partnerUserSecret'];

/** Signs this device in with its own login and password. Without them the person has to sign in, and there is no answer. */
export async function Authenticate(parameters: AuthenticateParameters): Promise<ApiResponse | undefined> {
    try {
        requireParameters(REQUIRED, parameters, COMMAND);
    } catch (error) {
        const failure = error instanceof Error ? error : new Error(String(error));
        trackAuthenticationError(failure, {
            errorType: 'missing_params',
            functionName: COMMAND,
            commandName: COMMAND,
            providedParameters: Object.keys(parameters),
        });
        Log.hmmm('Redirecting to Sign In because we failed to reauthenticate', {error: failure.message});
        // What is missing helps who reads the log, not the person who has to sign in again.
        await redirectToSignIn('session.expired');
        return undefined;
    }
    return post(COMMAND, {...parameters, shouldRetry: false, forceNetworkRequest: true});
}
