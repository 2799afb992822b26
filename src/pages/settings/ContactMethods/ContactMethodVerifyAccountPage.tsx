/*
 * Passes the back and forward targets from the route to the account verification page, leaving
 * both undefined without route params.
 */
import type {ScreenRoute} from '@/libs/Navigation';
import type {SCREENS} from '@/SCREENS';
import {VerifyAccountPageBase} from '../VerifyAccountPageBase';

export function ContactMethodVerifyAccountPage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.PROFILE.CONTACT_METHOD_VERIFY_ACCOUNT>}) {
    return <VerifyAccountPageBase navigateBackTo={route.params?.backTo} navigateForwardTo={route.params?.forwardTo} />;
}
