import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey} from '@/korund';

/** Hears what the last run of the app has left under a key, and nothing after that. */
function onStoredValue<Value>(key: KorundKey<Value>, listener: (value: Value | undefined) => void): void {
    const connection = Korund.connectWithoutView({
        key,
        callback: (value: Value | undefined) => {
            Korund.disconnect(connection);
            listener(value);
        },
    });
}

/** An app that was ended in the middle of a request never gets its answer. The marks of waiting would block the forms, and every renewal of the token, for good. */
export function forgetInterruptedSignIn(): void {
    onStoredValue(KORUNDKEYS.ACCOUNT, (account) => {
        if (account?.isLoading) {
            Korund.merge(KORUNDKEYS.ACCOUNT, {isLoading: false, loadingForm: null});
        }
    });
    onStoredValue(KORUNDKEYS.SESSION, (session) => {
        if (session?.isAuthenticatingWithShortLivedToken) {
            Korund.merge(KORUNDKEYS.SESSION, {isAuthenticatingWithShortLivedToken: false, signedInWithShortLivedAuthToken: null, isSupportAuthTokenUsed: null});
        }
    });
}
