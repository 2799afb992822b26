import {READ_COMMANDS} from '@/COMMANDS';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isClientTheLeader} from '@/libs/network/ActiveClientManager';
import {read} from '@/libs/network/API';
import {addBecameActiveListener} from '@/platform/appState';

const REFRESH_MS = 1_500_000;

let stopListening: (() => void) | undefined;
let refreshTimer: ReturnType<typeof setTimeout> | undefined;
let isAwaitingToken = false;

const isSignedIn = () => !!Korund.get(KORUNDKEYS.SESSION)?.authToken;

function fetchToken(): void {
    if (isSignedIn()) {
        isAwaitingToken = true;
        read(READ_COMMANDS.GET_MAPBOX_ACCESS_TOKEN, {});
    }
}

/** Gives whether the stored token can be used. One that has expired is cleared, which asks for a new one. */
function checkToken(): boolean {
    if (!isClientTheLeader() || !isSignedIn()) {
        return false;
    }
    const token = Korund.get(KORUNDKEYS.MAPBOX_ACCESS_TOKEN);
    if (isEmptyObject(token)) {
        fetchToken();
        return false;
    }
    const hasExpired = Date.now() > Date.parse(token?.expiration ?? '');
    if (hasExpired) {
        Korund.set(KORUNDKEYS.MAPBOX_ACCESS_TOKEN, null);
    }
    return !hasExpired;
}

/** One that has just come is good, also where the clock of this device says that it has expired. To ask again would bring the same. */
function onTokenChange(): void {
    const hasJustCome = isAwaitingToken && !isEmptyObject(Korund.get(KORUNDKEYS.MAPBOX_ACCESS_TOKEN));
    if (hasJustCome || checkToken()) {
        isAwaitingToken = false;
        clearTimeout(refreshTimer);
        refreshTimer = setTimeout(fetchToken, REFRESH_MS);
    }
}

function init(): void {
    if (stopListening) {
        return;
    }
    let wasOffline = false;
    const tokenConnection = Korund.connectWithoutView({key: KORUNDKEYS.MAPBOX_ACCESS_TOKEN, callback: onTokenChange});
    const networkConnection = Korund.connectWithoutView({
        key: KORUNDKEYS.NETWORK,
        callback: (network) => {
            if (wasOffline && !network?.isOffline) {
                checkToken();
            }
            wasOffline = !!network?.isOffline;
        },
    });
    const removeActiveListener = addBecameActiveListener(checkToken);
    stopListening = () => {
        Korund.disconnect(tokenConnection);
        Korund.disconnect(networkConnection);
        removeActiveListener();
    };
}

function stop(): void {
    stopListening?.();
    stopListening = undefined;
    isAwaitingToken = false;
    clearTimeout(refreshTimer);
}

/** Keeps the map service's token present and fresh between `init` and `stop`. */
export const MapAccessTokenManager = {init, stop};
