/*
 * Lets a person pick a plan for a workspace without changing it on the spot. The pick is held in
 * local state beside the type stored in the policy, and saving compares the two: a difference
 * opens the upgrade or downgrade page, where the change is made, and no difference leads back. An
 * owner who is bound by an annual subscription sees a note with a link to the subscription in
 * place of the choices.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {SentenceWithLink} from '@/components/workspace/SentenceWithLink';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useFollowedState} from '@/hooks/react/useFollowedState';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {OpenWorkspacePlanPage} from '@/libs/actions/Policy/plan';
import {inWorkspace} from '@/libs/actions/settings';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {formatSubscriptionEndDate} from '@/libs/model/SubscriptionUtils';
import {Navigation} from '@/libs/Navigation';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import {PanelPage} from '@/pages/frames/PanelPage';
import {readMarks} from '@/pages/frames/readMarks';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';

const {CORPORATE, PERSONAL, TEAM} = CONST.POLICY.TYPE;
/**
 * Made by leaving out the personal type, so a type added to the constant would turn up as a choice
 * here and would need a label and a description among the translations.
 */
const PLANS = Object.values(CONST.POLICY.TYPE).filter((type) => type !== PERSONAL);

/** Whoever has committed to the upper plan for a year reads until when. */
function LockedPlan({count, endDate}: {count: number; endDate: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The active route is read when the link is pressed, not when the note is rendered, so the
    // subscription page is handed the address of that moment.
    return (
        <View style={[styles.ph5, styles.pv3]}>
            <SentenceWithLink
                text={translate('workspace.planTypePage.lockedPlanDescription', {count, annualSubscriptionEndDate: endDate})}
                link={translate('workspace.planTypePage.subscriptions')}
                onPress={() => Navigation.navigate(ROUTES.SETTINGS_SUBSCRIPTION.getRoute(Navigation.getActiveRoute()))}
            />
        </View>
    );
}

/** On which of the two plans a workspace is. */
function PlanType({policy, route}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const subscription = usePrivateSubscription();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const {id, type, ownerAccountID} = policy;
    // Choosing changes only this value. The policy keeps its type until one of the pages opened by
    // saving sends the change.
    const [chosen, setChosen] = useFollowedState<string>(type);
    const {errors, onCloseError, pendingAction} = readMarks(policy, inWorkspace(id))('type');
    // Runs when the page opens and again if the ID changes. Whatever the call returns becomes the
    // return value of the effect, so it may be nothing or a cleanup function, but not a promise.
    useEffect(() => OpenWorkspacePlanPage(id), [id]);

    // All four conditions have to hold. A subscription that isn't loaded gives no lock, while an
    // account without canDowngrade counts as one that may not. Because the subscription is checked
    // in this constant, TypeScript lets the locked branch below read it without a further test.
    const isLocked =
        isVorrantPolicy(policy) && ownerAccountID === session?.accountID && subscription?.type === CONST.SUBSCRIPTION.TYPE.ANNUAL && !account?.canDowngrade;

    const confirm = () => {
        // With TEAM stored and CORPORATE chosen, saving only opens the offer. The request is sent
        // from there.
        if (type === TEAM && chosen === CORPORATE) {
            Navigation.navigate(ROUTES.WORKSPACE_UPGRADE.getRoute(id));
        } else if (type === CORPORATE && chosen === TEAM) {
            // The downgrade page asks its own question, so saving here needs no confirmation.
            Navigation.navigate(ROUTES.WORKSPACE_DOWNGRADE.getRoute(id));
        } else if (chosen === type) {
            // The plan is the same as before, so there is nothing to send and the page just
            // closes.
            Navigation.goBack();
        }
    };

    // The pending mark belongs to the stored plan and is passed on only while that plan is the
    // chosen one. Otherwise a choice that hasn't been sent would look as if it were being saved. A
    // subscription without a user count is shown with 0.
    return (
        <PanelPage testID="WorkspaceOverviewPlanTypePage" title={translate('workspace.common.planType')} backTo={route.params.backTo}>
            {isLocked ? (
                <LockedPlan count={subscription.userCount ?? 0} endDate={formatSubscriptionEndDate(subscription.endDate)} />
            ) : (
                <>
                    <View style={[styles.ph5, styles.pb3, styles.gap3]}>
                        <SentenceWithLink
                            text={translate('workspace.planTypePage.description')}
                            link={translate('workspace.planTypePage.subscriptionLink')}
                            href={CONST.PRICING}
                        />
                        <ErrorMessageRow errors={errors} onDismiss={onCloseError} />
                    </View>
                    <ChoiceList
                        value={chosen}
                        pendingAction={chosen === type ? pendingAction : undefined}
                        choices={PLANS.map((plan) => ({
                            value: plan,
                            label: translate(`workspace.planTypePage.planTypes.${plan}.label`),
                            description: translate(`workspace.planTypePage.planTypes.${plan}.description`),
                        }))}
                        onChoose={setChosen}
                    />
                    <FixedFooter style={styles.pt3}>
                        <Button success large pressOnEnter text={translate('common.save')} onPress={confirm} />
                    </FixedFooter>
                </>
            )}
        </PanelPage>
    );
}

export const WorkspaceOverviewPlanTypePage = withWorkspace(PlanType);
