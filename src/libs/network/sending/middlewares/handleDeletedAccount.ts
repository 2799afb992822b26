/*
 * Replaces the answer that reports a deleted account with undefined, after asking the registered
 * handler to sign out.
 */
import {getNetworkHandlers} from '../../handlers';
import type {Middleware} from '../Request';

const DELETED_ACCOUNT_CODE = 408;
const DELETED_ACCOUNT_MESSAGE = 'The account you are trying to use is deleted.';

/** Signs out whose account is gone. What the server said besides is dropped. */
export const handleDeletedAccount: Middleware = async (responsePromise) => {
    const response = await responsePromise;
    // A 408 with another message, or with none, goes on unchanged.
    if (response?.jsonCode !== DELETED_ACCOUNT_CODE || !response.message?.includes(DELETED_ACCOUNT_MESSAGE)) {
        return response;
    }
    const shouldResetToHome = true;
    const shouldStashSession = false;
    const shouldSignOutFromVetus = true;
    const shouldForceUseStashedSession = true;
    getNetworkHandlers().signOutAndRedirectToSignIn?.(shouldResetToHome, shouldStashSession, shouldSignOutFromVetus, shouldForceUseStashedSession);
    // Later steps must cope with undefined; SaveResponseInKorund puts an empty answer in its
    // place.
    return undefined;
};
