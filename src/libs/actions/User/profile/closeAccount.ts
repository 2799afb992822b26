import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {write} from '@/libs/network/API';
import {HybridAppModule} from '@/platform/hybridShell';
import {buildRequestUpdates} from '../../settings/buildRequestUpdates';

const {CLOSE_ACCOUNT_FORM} = KORUNDKEYS.FORMS;

/** Ends the account for good. The answer brings the words with which the sign-in page takes leave. */
export function closeAccount(message: string): void {
    write(WRITE_COMMANDS.CLOSE_ACCOUNT, {message}, buildRequestUpdates(CLOSE_ACCOUNT_FORM, 'isLoading'));
    if (CONFIG.IS_HYBRID_APP) {
        HybridAppModule.signOutFromVetus();
    }
}

export function clearCloseAccountError(): void {
    Korund.merge(CLOSE_ACCOUNT_FORM, {errors: null});
}
