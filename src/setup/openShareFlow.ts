import {CommonActions} from '@react-navigation/core';
import {waitForUserSignIn} from '@/libs/actions/Session';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';

/** For a share that comes while the app runs. One that was left half done ends first, so that nobody chosen for it gets the new item. */
export async function openShareFlow(): Promise<void> {
    await waitForUserSignIn();
    await Navigation.waitForProtectedRoutes();
    const state = navigationRef.getRootState();
    const place = state?.routes.findIndex(({name}) => name === NAVIGATORS.SHARE_MODAL_NAVIGATOR) ?? -1;
    if (state && place > 0) {
        navigationRef.dispatch(CommonActions.reset({...state, routes: state.routes.slice(0, place), index: place - 1}));
    }
    Navigation.navigate(ROUTES.SHARE_ROOT);
}
