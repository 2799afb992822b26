/*
 * Asks which email domain of a workspace's admins is to be used for travel and decides which page
 * comes next. The list is built from the policy, with the user's own domain chosen beforehand if
 * it is among them. Pressing the button then checks two things in order, whether the user is
 * validated and whether the workspace has an address, and the terms page comes once both are
 * settled.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Str} from '@/common/Str';
import {Badge} from '@/components/kit/basics/Badge';
import {Text} from '@/components/kit/basics/Text';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {cleanupTravelProvisioningSession, setTravelProvisioningNextStep} from '@/libs/actions/Travel';
import {getAdminsPrivateEmailDomains} from '@/libs/model/PolicyUtils';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {AccessOrNotFoundWrapper} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';

/** The admins of a workspace come from several companies: which of them travels? */
export function DomainSelectorPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.DOMAIN_SELECTOR>}) {
    const styles = useThemeStyles();
    const {localeCompare, translate} = useLocalize();
    const {login = ''} = useCurrentUserPersonalDetails();
    const {backTo, policyID = ''} = route.params;
    const policy = usePolicy(policyID);
    // The domain is compared exactly with the entries of the list, so capitals in the login are
    // lowered first.
    const ownDomain = Str.extractEmailDomain(login).toLowerCase();
    const domains = getAdminsPrivateEmailDomains(policy).sort(localeCompare);
    // The state stays undefined until a row is picked, and until then each render looks for the
    // user's own domain again. That also works when the policy arrives after the first render.
    // With alpha.example and beta.example in the list and a login at BETA.example, beta.example is
    // chosen; a login from elsewhere chooses nothing.
    const [chosen = domains.find((domain) => domain === ownDomain), setChosen] = useState<string>();

    const goOn = () => {
        // The button is disabled without a choice, so this default mainly keeps the domain a
        // string for the routes.
        const domain = chosen ?? CONST.TRAVEL.DEFAULT_DOMAIN;
        const isAddressMissing = isEmptyObject(policy?.address);
        // The active route is read at the press and goes along as the address page's way back.
        const addressPage = ROUTES.TRAVEL_WORKSPACE_ADDRESS.getRoute(domain, policyID, Navigation.getActiveRoute());
        const termsPage = ROUTES.TRAVEL_TCS.getRoute(domain, policyID);
        // The account is read at the moment of the press, so a validation that happened while this
        // page was open counts.
        if (!isUserValidatedSelector(Korund.get(KORUNDKEYS.ACCOUNT))) {
            // The route to the verification carries only the domain and the policy ID. The page
            // meant to follow is therefore stored before leaving: the address page if the address
            // is missing, otherwise the terms.
            setTravelProvisioningNextStep(isAddressMissing ? addressPage : termsPage);
            Navigation.navigate(ROUTES.TRAVEL_VERIFY_ACCOUNT.getRoute(domain, policyID));
        } else if (isAddressMissing) {
            Navigation.navigate(addressPage);
        } else {
            // The terms page acts on the stored outcome as soon as it is mounted, so the session
            // is cleaned up before going there.
            cleanupTravelProvisioningSession();
            Navigation.navigate(termsPage);
        }
    };

    return (
        <AccessOrNotFoundWrapper policyID={policyID}>
            <PanelPage testID="DomainSelectorPage" title={translate('travel.domainSelector.title')} backTo={backTo}>
                <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('travel.domainSelector.subtitle')}</Text>
                <SelectionList
                    data={domains.map((domain) => ({
                        keyForList: domain,
                        text: domain,
                        isSelected: domain === chosen,
                        ...(domain === ownDomain && {
                            rightElement: <Badge text={translate('travel.domainSelector.yours')} />,
                            rightLabel: translate('travel.domainSelector.yours'),
                        }),
                    }))}
                    ListItem={RadioListItem}
                    onSelectRow={({keyForList}) => setChosen(keyForList)}
                    confirmButtonOptions={{showButton: true, text: translate('common.continue'), onConfirm: goOn, isDisabled: !chosen}}
                />
            </PanelPage>
        </AccessOrNotFoundWrapper>
    );
}
