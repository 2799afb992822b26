/*
 * Tells somebody that an action in a workspace is restricted and offers a way on. The workspace
 * arrives through the guard that wraps the component. The current account ID is compared with the
 * owner's: the owner gets a button to the subscription settings, while others read the owner's
 * name and get a button that opens a report with that account.
 */
import {CONST} from '@/CONST';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {navigateToAndOpenReportWithAccountIDs} from '@/libs/actions/Report';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const PICTURES = ['CreditCardEyes'] as const;

/** Something can't be done in a workspace until its owner has seen to the payment. */
function RestrictedAction({policy: {name = '', owner, ownerAccountID = CONST.DEFAULT_NUMBER_ID}}: WorkspacePageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const {CreditCardEyes} = useMemoizedLazyIllustrations(PICTURES);
    // The dependencies name only what comes from the component; the current account and the
    // owner's details are read inside the callback.
    const {isOwner, ownerName} = useComputed(
        () => ({
            isOwner: getCurrentUserAccountID() === ownerAccountID,
            ownerName: formatPhoneNumber(getDisplayNameOrDefault(getPersonalDetail(ownerAccountID), owner)),
        }),
        [owner, ownerAccountID, formatPhoneNumber],
    );
    return (
        <PanelPage testID="RestrictedActionPage" title={name} onBackButtonPress={() => Navigation.goBack()}>
            <ConfirmationPage
                illustration={CreditCardEyes}
                heading={isOwner ? translate('subscription.restricted.ownerTitle') : translate('subscription.restricted.title', name)}
                description={isOwner ? undefined : translate('subscription.restricted.text', ownerName)}
                shouldShowButton
                buttonText={isOwner ? translate('subscription.restricted.ownerButton') : translate('subscription.restricted.button', ownerName)}
                onButtonPress={() =>
                    isOwner ? Navigation.navigate(ROUTES.SETTINGS_SUBSCRIPTION.route) : navigateToAndOpenReportWithAccountIDs([ownerAccountID])
                }
            />
        </PanelPage>
    );
}

/**
 * RestrictedAction takes the policy apart without checking that it is there, so it must be
 * rendered through this guard, which hands it the workspace.
 */
export const RestrictedActionPage = withWorkspace(RestrictedAction, {access: [CONST.POLICY.ACCESS_VARIANTS.PAID]});
