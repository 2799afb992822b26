import {Navigation, navigationRef} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';

/** Leaves the page of a workspace that the user may no longer see. */
export function goBackFromWorkspaceSettingPages(): void {
    const routeBeneath = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-2) : undefined;
    if (routeBeneath?.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR) {
        Navigation.dismissModal();
        return;
    }
    Navigation.goBack(ROUTES.WORKSPACES_LIST.route);
}
