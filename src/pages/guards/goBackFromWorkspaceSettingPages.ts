import {Navigation, navigationRef} from '@/libs/Navigation';
import {isFullScreenName} from '@/libs/Navigation/relations';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';

/** Leaves the page of a workspace that the user may no longer see. */
export function goBackFromWorkspaceSettingPages(): void {
    const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (rootState?.routes.at(-2)?.name !== NAVIGATORS.REPORTS_SPLIT_NAVIGATOR) {
        Navigation.goBack(ROUTES.WORKSPACES_LIST.route);
    } else if (isFullScreenName(rootState.routes.at(-1)?.name)) {
        // A link in a chat opened the workspace itself, which is no modal
        Navigation.pop(rootState.key);
    } else {
        Navigation.dismissModal();
    }
}
