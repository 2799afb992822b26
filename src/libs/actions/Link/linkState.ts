/*
 * Keeps the user's and the connection's latest values in one shared object, which two Korund
 * subscriptions change in place.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** What a link has to know of its user, and of the connection. */
export const linkState = {
    isOffline: false,
    email: '',
    accountID: CONST.DEFAULT_NUMBER_ID as number,
    encryptedAuthToken: '',
};

Korund.connectWithoutView({
    key: KORUNDKEYS.NETWORK,
    callback: (network) => {
        linkState.isOffline = !!network?.isOffline;
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.SESSION,
    // Without a session the fields fall back to their defaults, so nothing of the previous user
    // remains.
    callback: (session) => {
        linkState.email = session?.email ?? '';
        linkState.accountID = session?.accountID ?? CONST.DEFAULT_NUMBER_ID;
        linkState.encryptedAuthToken = session?.encryptedAuthToken ?? '';
    },
});
