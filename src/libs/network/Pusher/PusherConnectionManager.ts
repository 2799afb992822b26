/*
 * Connects the real-time client with the rest of the network code. `init` registers two callbacks:
 * one passes channel authorization on to the registered network handler, the other logs connection
 * events and sends errors to `handleError`, which may reconnect.
 */
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {getNetworkHandlers} from '../handlers';
import {reconnect, registerCustomAuthorizer, registerSocketEventCallback} from '.';

const ABNORMAL_CLOSURE = 1006;
const PONG_NOT_RECEIVED = 4201;

type ConnectionError = {type: string; data?: {code?: number; message?: string}};

/**
 * Proves only that `type` is present, which is why `handleError` reads `data` as optional.
 */
function isConnectionError(data: unknown): data is ConnectionError {
    return typeof data === 'object' && data !== null && 'type' in data;
}

/**
 * Sorts errors by type first, then by code. Only an abnormal closure that carries a message leads
 * to a reconnect; the other branches just log. A Pusher error with code 4000, say, matches neither
 * constant and ends in the alert.
 */
function handleError(error: ConnectionError): void {
    const {type, data} = error;
    const code = data?.code;
    const errorMessage = data?.message ?? '';
    if (type === CONST.ERROR.PUSHER_ERROR && code === ABNORMAL_CLOSURE) {
        Log.hmmm('[PusherConnectionManager] Channels Error 1006', {error});
        if (errorMessage) {
            Log.hmmm('[PusherConnectionManager] Channels Error 1006 message', {errorMessage});
            reconnect();
        }
    } else if (type === CONST.ERROR.PUSHER_ERROR && code === PONG_NOT_RECEIVED) {
        Log.hmmm('[PusherConnectionManager] Pong reply not received', {error});
    } else if (type === CONST.ERROR.WEB_SOCKET_ERROR) {
        Log.hmmm('[PusherConnectionManager] WebSocketError', {error});
    } else {
        Log.alert(`${CONST.ERROR.ENSURE_BUG_BOT} [PusherConnectionManager] Unknown error event`, {error});
    }
}

/** Plugs the app's own authorization into the real-time client and watches its connection. */
export function init(): void {
    registerCustomAuthorizer(({name}) => ({
        authorize: (socketID, callback) => {
            // Looked up at each authorization rather than once in `init`, so a handler registered
            // later is still found.
            const {authenticatePusher} = getNetworkHandlers();
            if (!authenticatePusher) {
                // Answering with an error lets the client know that the attempt has failed instead
                // of leaving it without a reply.
                callback(new Error('Nobody has registered how to authorize a channel.'), {auth: ''});
                return;
            }
            authenticatePusher(socketID, name, callback);
        },
    }));

    registerSocketEventCallback((eventName, data) => {
        switch (eventName) {
            case 'error':
                // An error event whose data is no object with a `type` is passed over without a
                // log entry.
                if (isConnectionError(data)) {
                    handleError(data);
                }
                break;
            case 'connected':
                Log.hmmm('[PusherConnectionManager] connected event');
                break;
            case 'disconnected':
                Log.hmmm('[PusherConnectionManager] disconnected event');
                break;
            case 'state_change':
                Log.hmmm('[PusherConnectionManager] state change', {states: data});
                break;
            default:
                Log.hmmm('[PusherConnectionManager] unhandled event', {eventName});
        }
    });
}
