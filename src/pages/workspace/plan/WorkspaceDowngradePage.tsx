/*
 * Takes a workspace down to the team plan, but only after a question is answered. Without a
 * policyID the page shows the general explanation; with one, the stage from usePlanChange decides
 * between a loading indicator, the offer and the confirmation. The button checks access, counts
 * the company feeds and asks. A confirmed answer then either sends the downgrade or, with several
 * feeds, leads to the cards and leaves the plan as it is.
 */
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {downgradeToTeam} from '@/libs/actions/Policy/plan';
import {getCompanyFeeds} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {DowngradeConfirmation} from './DowngradeConfirmation';
import {DowngradeIntro} from './DowngradeIntro';
import {PlanWithoutWorkspace} from './PlanWithoutWorkspace';
import {usePlanChange} from './usePlanChange';

const {TEAM} = CONST.POLICY.TYPE;

/** Where a feed can be removed, with the page of the cards below. */
function showCardFeeds(policyID: string): void {
    Navigation.dismissModal();
    // The caller doesn't wait for this promise. The cards page has to be opened first, because the
    // choice of a feed is meant to lie on top of it.
    Navigation.isNavigationReady().then(() => {
        Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID));
        runAfterInteractions(() => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_SELECT_FEED.getRoute(policyID)));
    });
}

/** Says what the lower plan lacks before it takes anything away. */
function Downgrade({policy, route}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const hasFullAccess = useFullAccess();
    const {id, errorFields} = policy;
    const [feeds] = useCardFeeds(id);
    // No onChanged is given, so nothing further is switched when the downgrade is done. Without
    // backTo, going on closes the panel.
    const {stage, change, goOn} = usePlanChange({policy, plan: TEAM, backTo: route.params.backTo, send: () => downgradeToTeam(id)});

    const ask = async () => {
        // Access is checked before the confirmation below, so nobody confirms a change that they
        // can't make.
        if (!hasFullAccess()) {
            return;
        }
        // One feed, or none, leads to the ordinary question; from two on, the dialog offers to
        // show the feeds instead.
        const hasTooManyFeeds = Object.keys(getCompanyFeeds(feeds, true)).length > 1;
        const {action} = await showConfirmModal(
            hasTooManyFeeds
                ? {
                      title: translate('workspace.downgrade.feeds.title'),
                      prompt: translate('workspace.downgrade.feeds.prompt'),
                      confirmText: translate('workspace.downgrade.feeds.show'),
                      cancelText: translate('common.cancel'),
                  }
                : {
                      title: translate('workspace.downgrade.commonFeatures.title'),
                      prompt: translate('workspace.downgrade.commonFeatures.benefits.confirm'),
                      confirmText: translate('workspace.downgrade.downgrade'),
                      cancelText: translate('common.cancel'),
                      danger: true,
                  },
        );
        // Any other answer, such as cancelling, leaves the plan and the page as they are.
        if (action === ModalActions.CONFIRM) {
            // The count was taken before the dialog opened, so the deed matches the question that
            // was shown. Only showCardFeeds uses the ID; change takes no argument and ignores it.
            (hasTooManyFeeds ? showCardFeeds : change)(id);
        }
    };

    // The workspace is on the team plan already and nothing was asked for. The hook leaves the
    // page once it is focused, and the indicator fills the time until then.
    if (stage === 'none') {
        return <FullScreenLoadingIndicator />;
    }
    if (stage === 'changed') {
        // The back button and the confirming button both call goOn, so either way out takes the
        // same steps.
        return (
            <PanelPage testID="WorkspaceDowngradePage" title={translate('workspace.downgrade.downgrade')} onBackButtonPress={goOn}>
                <DowngradeConfirmation policyID={id} onConfirmDowngrade={goOn} />
            </PanelPage>
        );
    }
    return (
        <PanelPage testID="WorkspaceDowngradePage" title={translate('workspace.downgrade.downgrade')}>
            <ScrollView style={styles.flex1}>
                <DowngradeIntro policyID={id} />
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <ErrorMessageRow errors={errorFields?.type} errorRowStyles={styles.pb3} />
                <Button danger large text={translate('workspace.downgrade.downgrade')} isLoading={stage === 'waiting'} onPress={ask} />
            </FixedFooter>
        </PanelPage>
    );
}

/**
 * Wrapped once, outside any render. A wrapper made inside the page would be a new component each
 * time, and the hook would forget that a change was asked for.
 */
const DowngradeOfWorkspace = withWorkspace(Downgrade);

export function WorkspaceDowngradePage({route}: {route: {params?: {policyID?: string; backTo?: string}}}) {
    // Missing params count as an empty object. The ID is taken out and put back after the check,
    // so that the wrapped page gets it as a definite string.
    const {policyID, ...params} = route.params ?? {};
    return policyID ? <DowngradeOfWorkspace route={{params: {policyID, ...params}}} /> : <PlanWithoutWorkspace plan={TEAM} />;
}
