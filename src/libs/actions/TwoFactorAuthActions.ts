import {runAfterInteractions} from '@/common/runAfterInteractions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';

/**
 * Takes the codes and the secret of the set-up out of the store.
 *
 * @param isSetupOver false keeps the mark that the person was in the middle of it
 */
export function clearTwoFactorAuthData(isSetupOver = false): void {
    Korund.merge(KORUNDKEYS.ACCOUNT, {
        recoveryCodes: null,
        twoFactorAuthSecretKey: null,
        codesAreCopied: false,
        ...(isSetupOver && {twoFactorAuthSetupInProgress: null}),
    });
}

export function quitAndNavigateBack(backTo?: string): void {
    Navigation.goBack(backTo);
    // The page shows the codes until it is out of sight.
    runAfterInteractions(() => clearTwoFactorAuthData());
}

export function setCodesAreCopied(): void {
    Korund.merge(KORUNDKEYS.ACCOUNT, {codesAreCopied: true, twoFactorAuthSetupInProgress: true});
}
