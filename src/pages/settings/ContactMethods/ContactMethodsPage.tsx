/*
 * Lists the contact methods from the stored login list and leads to the page for one of them or
 * for a new one. Both ways can pass through account verification first, depending on whether the
 * account is validated. Adding always needs a validated account, while opening an existing method
 * needs the detour in just one case. The backTo of this page travels along in the routes to the
 * details and the new method, so that they can hand it back on return.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {emailSelector, isUserValidatedSelector} from '@/libs/model/selectors';
import {getContactMethodsOptions} from '@/libs/model/UserUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';

/**
 * These options live outside the component so that renders pass useKorund the same objects.
 */
const READ_EMAIL = {selector: emailSelector};
const READ_IS_VALIDATED = {selector: isUserValidatedSelector};

/** Others have invited the default address, so what they gave goes on with the account only once that one is confirmed. */
const isInOthersWorkspace = () => Object.values(getAllPolicies()).some((policy) => !!policy?.role && policy.ownerAccountID !== getCurrentUserAccountID());

/** All ways to reach the person, and to sign in. */
export function ContactMethodsPage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.PROFILE.CONTACT_METHODS>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const hasOwnerAccess = useOwnerAccess();
    const isUnlocked = useUnlockedAccess();
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [email] = useKorund(KORUNDKEYS.SESSION, READ_EMAIL);
    // Undefined until there is a value, which the handlers below treat like an account that isn't
    // validated.
    const [isValidated] = useKorund(KORUNDKEYS.ACCOUNT, READ_IS_VALIDATED);
    const backTo = route.params?.backTo;

    // The access checks run at the press, owner access first, and nothing happens if either fails.
    // An unvalidated account goes to verification with the current route as the first argument and
    // the page for a new method as the second, so the intended target isn't lost.
    const add = () => {
        if (hasOwnerAccess() && isUnlocked()) {
            const newMethod = ROUTES.SETTINGS_NEW_CONTACT_METHOD.getRoute(backTo);
            Navigation.navigate(isValidated ? newMethod : ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT.getRoute(Navigation.getActiveRoute(), newMethod));
        }
    };

    const open = (contactMethod: string) => {
        const details = ROUTES.SETTINGS_CONTACT_METHOD_DETAILS.getRoute(contactMethod, backTo);
        const isDefaultFirst = !isValidated && contactMethod !== email && isInOthersWorkspace();
        // Whoever gets no code there goes back, and confirms the other one all the same.
        Navigation.navigate(isDefaultFirst ? ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT.getRoute(details, details) : details);
    };

    // A row with a pending action is disabled, so its details can't be opened until that action
    // has gone. The back button falls back to the profile settings if the route names no backTo.
    return (
        <PanelPage
            testID="ContactMethodsPage"
            title={translate('contacts.contactMethods')}
            onBackButtonPress={() => Navigation.goBack(backTo ?? ROUTES.SETTINGS_PROFILE.getRoute())}
        >
            <ScrollView style={styles.flex1}>
                <View style={[styles.ph5, styles.pb5]}>
                    <RenderHTML html={`<muted-text>${translate('contacts.helpText', {email: CONST.EMAIL.RECEIPTS})}</muted-text>`} />
                </View>
                {getContactMethodsOptions(translate, loginList, email).map(({partnerUserID, menuItemTitle, description, indicator, pendingAction}) => (
                    <OfflineWithFeedback key={partnerUserID} pendingAction={pendingAction}>
                        <MenuItem
                            title={menuItemTitle}
                            description={description}
                            brickRoadIndicator={indicator}
                            shouldShowBasicTitle
                            shouldShowRightIcon
                            disabled={!!pendingAction}
                            onPress={() => open(partnerUserID)}
                        />
                    </OfflineWithFeedback>
                ))}
            </ScrollView>
            <FixedFooter>
                <Button success large text={translate('contacts.newContactMethod')} onPress={add} />
            </FixedFooter>
        </PanelPage>
    );
}
