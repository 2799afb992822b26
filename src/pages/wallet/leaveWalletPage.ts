import {Navigation, navigationRef} from '@/libs/Navigation';
import {isFullScreenName} from '@/libs/Navigation/relations';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';

/** Back to where the person was when something of their wallet was missing: the wallet itself, or a chat. */
export function leaveWalletPage(): void {
    const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    const area = rootState?.routes.findLast(({name}) => isFullScreenName(name))?.name;
    if (area === NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR) {
        Navigation.goBack(ROUTES.SETTINGS_WALLET);
    } else if (area === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR) {
        Navigation.closeRHPFlow();
    } else {
        Navigation.goBack();
    }
}
