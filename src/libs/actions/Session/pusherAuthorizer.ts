/*
 * Turns the server's answer about a private channel into an authorization, and hands the outcome
 * over twice: through the optional callback and as the resolved value. A refusal or failed request
 * gives the callback an error with an empty authorization, and the caller undefined. An expired
 * token also starts a reauthentication, whose end is not awaited here.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {makeRequestWithSideEffects} from '@/libs/network/API';
import type {ChannelAuthorization} from '@/libs/network/handlers';
import {reauthenticate} from '@/libs/network/sending/middlewares/Reauthentication';

type AuthorizationCallback = (error: Error | null, data: ChannelAuthorization) => void;

const NO_AUTHORIZATION: ChannelAuthorization = {auth: ''};

const readText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Asks the server whether this person may listen to a private channel. */
export async function authenticatePusher(socketID: string, channelName: string, callback?: AuthorizationCallback): Promise<ChannelAuthorization | undefined> {
    const refuse = (message: string) => callback?.(new Error(message), NO_AUTHORIZATION);
    Log.info('[PusherAuthorizer] Attempting to authorize Pusher', false, {channelName});
    try {
        const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER, {
            socket_id: socketID,
            channel_name: channelName,
            shouldRetry: false,
            forceNetworkRequest: true,
        });
        const {jsonCode, message} = response;
        // An answer without a code counts as a failed request. The catch below logs this error,
        // but the callback hears only the general message.
        if (jsonCode === undefined) {
            throw new Error('The server gave no answer.');
        }
        if (jsonCode === CONST.JSON_CODE.NOT_AUTHENTICATED) {
            Log.hmmm('[PusherAuthorizer] Unable to authenticate Pusher because authToken is expired');
            // The callback is told first, so the channel doesn't wait for the renewal of the
            // token.
            refuse('Pusher failed to authenticate because authToken is expired');
            // The channel asks again after a while, with the new token.
            reauthenticate('AuthenticatePusher');
            return undefined;
        }
        if (jsonCode !== CONST.JSON_CODE.SUCCESS) {
            Log.hmmm('[PusherAuthorizer] Unable to authenticate Pusher for reason other than expired session');
            refuse(`Pusher failed to authenticate because code: ${jsonCode} message: ${message}`);
            return undefined;
        }
        Log.info('[PusherAuthorizer] Pusher authenticated successfully', false, {channelName});
        // Anything that isn't text becomes an empty string, so an answer without a shared_secret
        // still succeeds, with shared_secret as ''.
        const authorization = {auth: readText(response.auth), shared_secret: readText(response.shared_secret)};
        callback?.(null, authorization);
        return authorization;
    } catch (error) {
        Log.hmmm('[PusherAuthorizer] Unhandled error: ', {channelName, error});
        refuse('AuthenticatePusher request failed');
        return undefined;
    }
}
