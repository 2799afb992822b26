/*
 * Picks the action that fits a plan card. A plan not in use gets a button that starts the change;
 * the current one gets a disabled button in the comparison, and elsewhere the buttons for members
 * and settings. A change closes the comparison, checks for a workspace and for access, and then
 * ends in one of four ways: the blocked page, the downgrade page, an upgrade at once, or the
 * upgrade page.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useHasTeam2025Pricing} from '@/hooks/account/useHasTeam2025Pricing';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearWorkspaceInviteMembersDraft} from '@/libs/actions/Policy/people';
import {upgradeToCorporate} from '@/libs/actions/Policy/plan';
import type {PaidPlan} from '@/libs/model/SubscriptionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {usePlanWorkspaces} from './usePlanWorkspaces';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;

function AddMembersButton({policy}: {policy: Policy}) {
    const {translate} = useLocalize();
    // The draft is cleared before the page opens, so members picked for an earlier invitation
    // don't turn up again. The active route goes along as the way back.
    const invite = () => {
        clearWorkspaceInviteMembersDraft(policy.id);
        Navigation.navigate(ROUTES.WORKSPACE_INVITE.getRoute(policy.id, Navigation.getActiveRoute()));
    };
    return <Button large text={translate('subscription.yourPlan.addMembers')} onPress={invite} />;
}

type SubscriptionPlanCardActionButtonProps = {
    plan: PaidPlan;
    isCurrent: boolean;
    /** Given where the plans are compared. */
    closeComparisonModal?: () => void;
};

/** What can be done with a plan: the present one is set up, the other is chosen. */
export function SubscriptionPlanCardActionButton({plan, isCurrent, closeComparisonModal}: SubscriptionPlanCardActionButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();
    const hasTeam2025Pricing = useHasTeam2025Pricing();
    const subscription = usePrivateSubscription();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const workspaces = usePlanWorkspaces(plan);
    // Asks for the opposite plan to the one shown, so a TEAM card queries with CORPORATE. Only the
    // first workspace is used, and it is undefined when the list is empty.
    const [ownWorkspace] = usePlanWorkspaces(plan === TEAM ? CORPORATE : TEAM);

    const change = () => {
        // Read before the comparison closes, so that the way back is the route on which the button
        // was pressed.
        const backTo = Navigation.getActiveRoute();
        closeComparisonModal?.();
        const [workspace] = workspaces;
        // Access is judged at the moment of the press, and only if there is a workspace to change.
        if (!workspace || !hasFullAccess()) {
            return;
        }
        if (plan === TEAM) {
            // Only an annual subscription can block the downgrade, and only while canDowngrade is
            // not set; a missing account counts as not set. Pay per use, or annual with
            // canDowngrade, leads on to the downgrade page.
            const isBlocked = subscription?.type === CONST.SUBSCRIPTION.TYPE.ANNUAL && !account?.canDowngrade;
            Navigation.navigate(
                isBlocked ? ROUTES.SETTINGS_SUBSCRIPTION_DOWNGRADE_BLOCKED.getRoute(backTo) : ROUTES.WORKSPACE_DOWNGRADE.getRoute(workspace.id, backTo),
            );
        } else if (workspaces.length === 1) {
            // The price stands above the button, and there is no workspace to choose.
            upgradeToCorporate(workspace.id);
        } else {
            // With several workspaces nothing is upgraded yet: the page opens with the ID of the
            // first one.
            Navigation.navigate(ROUTES.WORKSPACE_UPGRADE.getRoute(workspace.id, undefined, backTo));
        }
    };

    if (!isCurrent) {
        const isUpgrade = plan === CORPORATE;
        return (
            <Button
                large
                success={isUpgrade}
                text={translate(isUpgrade ? 'subscription.yourPlan.upgrade' : 'subscription.yourPlan.downgrade')}
                onPress={change}
            />
        );
    }
    // Only the current plan gets this far, so in the comparison its button is a label that can't
    // be pressed.
    if (closeComparisonModal) {
        return <Button large isDisabled text={translate('subscription.yourPlan.isCurrent')} />;
    }
    // The settings button waits for a subscription, because the page behind it is not allowed
    // without one.
    return (
        <View style={styles.gap3}>
            {plan === TEAM && hasTeam2025Pricing && !!ownWorkspace && <AddMembersButton policy={ownWorkspace} />}
            {!!subscription && (
                <Button
                    large
                    text={translate('subscription.yourPlan.settings')}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_SUBSCRIPTION_SETTINGS_DETAILS)}
                />
            )}
        </View>
    );
}
