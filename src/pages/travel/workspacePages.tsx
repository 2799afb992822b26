/*
 * Takes people who want to book travel through getting a paid workspace and giving the company's
 * address. TravelUpgrade looks among the stored policies and either offers the upgrade or confirms
 * it. The offer leads to WorkspaceConfirmationForTravelPage, which creates the workspace and goes
 * back. WorkspaceAddressForTravelPage works on one known policy: it sends an account that is not
 * validated to verification, and otherwise stores the address and moves on to the terms. The pages
 * hold no state in common and hand backTo, domain and policyID on through their routes.
 */
import {useRef} from 'react';
import {CONST} from '@/CONST';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {type ConfirmedWorkspace, WorkspaceConfirmationForm} from '@/components/workspace/confirmation';
import {UpgradeConfirmation, UpgradeIntro} from '@/components/workspace/upgrade';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createWorkspace, updateAddress} from '@/libs/actions/Policy';
import {setTravelProvisioningNextStep} from '@/libs/actions/Travel';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getAllPolicies} from '@/libs/records/policies';
import {AddressPage} from '@/pages/frames/AddressPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {AccessOrNotFoundWrapper} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {HomeAddressForm} from '@/types/form';
import {DomainPermissionInfo} from './resultPages';

/** Travel needs a workspace that is paid for. Whoever has none makes one, and sees here that it is there. */
export function TravelUpgrade({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.UPGRADE>}) {
    const {translate} = useLocalize();
    const {backTo} = route.params;
    // The first paid group policy found gives the name. Just undefined counts as having none, so a
    // policy with an empty name would still lead to the confirmation.
    const workspaceName = useComputed(() => Object.values(getAllPolicies()).find((policy) => isPaidGroupPolicy(policy))?.name, []);
    return (
        <PanelPage testID="TravelUpgrade" title={translate('confirmation.upgrade')} backTo={backTo}>
            {workspaceName === undefined ? (
                <ScrollView>
                    <UpgradeIntro
                        feature={CONST.UPGRADE_FEATURE_INTRO_MAPPING.travel}
                        onUpgrade={() => Navigation.navigate(ROUTES.TRAVEL_WORKSPACE_CONFIRMATION.getRoute(Navigation.getActiveRoute()))}
                    />
                </ScrollView>
            ) : (
                <UpgradeConfirmation
                    policyName={workspaceName}
                    createdMessage={translate('workspace.upgrade.completed.travelMessage')}
                    onConfirm={() => Navigation.goBack(backTo)}
                />
            )}
        </PanelPage>
    );
}

export function WorkspaceConfirmationForTravelPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.WORKSPACE_CONFIRMATION>}) {
    // A ref changes at once and without a render, so a second submit that comes before the page
    // has gone finds it set and makes no second workspace. Nothing resets it while the page is
    // mounted.
    const isMade = useRef(false);
    // With || an empty backTo falls back to the upgrade page too, which ?? would let through.
    const goBack = () => Navigation.goBack(route.params.backTo || ROUTES.TRAVEL_UPGRADE.getRoute());
    const create = ({name, currency, avatarFile, policyID}: ConfirmedWorkspace) => {
        if (!isMade.current) {
            isMade.current = true;
            createWorkspace({policyName: name, policyID, currency, file: avatarFile, engagementChoice: undefined});
            goBack();
        }
    };
    return (
        <ScreenWrapper testID="WorkspaceConfirmationForTravelPage" shouldEnableMaxHeight>
            <WorkspaceConfirmationForm onSubmit={create} onBackButtonPress={goBack} />
        </ScreenWrapper>
    );
}

/** Where the company is, which the booking site wants to know. Only an admin can say so. */
export function WorkspaceAddressForTravelPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.WORKSPACE_ADDRESS>}) {
    const {translate} = useLocalize();
    const {login = ''} = useCurrentUserPersonalDetails();
    const {backTo, policyID} = route.params;
    const domain = route.params.domain || CONST.TRAVEL.DEFAULT_DOMAIN;
    const policy = usePolicy(policyID);

    const save = ({addressLine1 = '', addressLine2 = '', city = '', country, state = '', zipPostCode = ''}: HomeAddressForm) => {
        // The admin check below needs a policy, so the form is also shown while there is none.
        // Saving does nothing then.
        if (!policy) {
            return;
        }
        // The account is read at the moment of saving, so a validation that came in while the page
        // was open counts. If it is not validated, the address is not sent: the route to this page
        // is kept as the next step, for TravelVerifyAccountPage to go forward to.
        if (!isUserValidatedSelector(Korund.get(KORUNDKEYS.ACCOUNT))) {
            setTravelProvisioningNextStep(ROUTES.TRAVEL_WORKSPACE_ADDRESS.getRoute(domain, policy.id, backTo));
            Navigation.navigate(ROUTES.TRAVEL_VERIFY_ACCOUNT.getRoute(domain, policy.id));
            return;
        }
        // Both street lines travel in one string, parted by a line break that is there even when
        // the second is empty: ' 1 Main St ' and '' become '1 Main St\n'. A postcode typed as '
        // ec1a 1bb ' is sent as 'EC1A 1BB'.
        updateAddress(policy.id, {
            addressStreet: `${addressLine1.trim()}\n${addressLine2.trim()}`,
            city: city.trim(),
            state: state.trim(),
            zipCode: zipPostCode.trim().toUpperCase(),
            country,
        });
        // Does not wait for a result of the update. The domain handed on is the default one when
        // the route had none.
        Navigation.navigate(ROUTES.TRAVEL_TCS.getRoute(domain, policy.id), {forceReplace: true});
    };

    return (
        <AccessOrNotFoundWrapper policyID={policyID}>
            {policy && !isPolicyAdmin(policy, login) ? (
                <DomainPermissionInfo domain={domain} />
            ) : (
                <AddressPage title={translate('common.companyAddress')} updateAddress={save} isLoadingApp={false} backTo={backTo} />
            )}
        </AccessOrNotFoundWrapper>
    );
}
