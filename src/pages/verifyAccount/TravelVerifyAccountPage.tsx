/*
 * Has people confirm their account before they book travel, and decides by a beta flag what
 * follows. With the flag they go forward, to a stored next step if an earlier page left one and to
 * the travel terms otherwise. Without it there is no way forward from here: closing the page asks
 * for access and goes back.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {usePermissions} from '@/hooks/account/usePermissions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {requestTravelAccess, setTravelProvisioningNextStep} from '@/libs/actions/Travel';
import {Navigation} from '@/libs/Navigation';
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';

type TravelVerifyAccountPageProps = {route: {params: {domain?: string; policyID?: string; backTo?: string}}};

/** For people who want to book travel. */
export function TravelVerifyAccountPage({route}: TravelVerifyAccountPageProps) {
    const {domain = '', policyID, backTo} = route.params;
    const {isBetaEnabled} = usePermissions();
    const [provisioning] = useKorund(KORUNDKEYS.TRAVEL_PROVISIONING);
    const isTravelVerified = isBetaEnabled(CONST.BETAS.IS_TRAVEL_VERIFIED);

    // Does nothing on mount; just the cleanup matters. It calls the setter without a route when
    // the page goes, so that a next step meant for this visit does not steer a later one.
    useEffect(() => () => setTravelProvisioningNextStep(), []);

    if (isTravelVerified) {
        return (
            <VerifyAccountPageBase navigateBackTo={backTo} navigateForwardTo={provisioning?.nextStepRoute ?? ROUTES.TRAVEL_TCS.getRoute(domain, policyID)} />
        );
    }
    const askForAccess = () => {
        requestTravelAccess();
        Navigation.goBack(backTo);
    };
    return <VerifyAccountPageBase navigateBackTo={backTo} handleClose={askForAccess} />;
}
