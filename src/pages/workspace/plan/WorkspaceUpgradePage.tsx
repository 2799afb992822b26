/*
 * Offers the corporate plan and, once the workspace has it, switches on the feature that the
 * person came for. The featureName of the route steers this: it selects the introduction, goes
 * into the request under its alias and picks the switch to turn on afterwards. usePlanChange keeps
 * the order, with change sending the request and goOn doing the rest before the page is left.
 */
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {UpgradeConfirmation, UpgradeIntro} from '@/components/workspace/upgrade';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {upgradeToCorporate} from '@/libs/actions/Policy/plan';
import {getNextBillingDate} from '@/libs/model/SubscriptionUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {PlanWithoutWorkspace} from './PlanWithoutWorkspace';
import {findUpgradeFeature, getFeatureNameAlias, turnOnFeature} from './upgradeFeatures';
import {usePlanChange} from './usePlanChange';

const {CORPORATE} = CONST.POLICY.TYPE;

type UpgradeParams = {featureName?: string};

/** Offers the upper plan, and then leads to what somebody came for. */
function Upgrade({policy, route}: WorkspacePageProps<UpgradeParams>) {
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();
    // Depends on translate, so a change of language brings a new note.
    const note = useComputed(() => translate('workspace.upgrade.nextBill', getNextBillingDate()), [translate]);
    const {backTo, featureName} = route.params;
    const {stage, change, goOn} = usePlanChange({
        policy,
        plan: CORPORATE,
        backTo,
        // Settings of accounting systems are sent under the alias of report fields; a name such as
        // rules goes out unchanged.
        send: () => upgradeToCorporate(policy.id, getFeatureNameAlias(featureName)),
        // The name is passed without its alias here, because each accounting setting has a switch
        // of its own. Under the alias, report fields would be enabled but the setting would not be
        // changed. The policy is the one read from the store at that moment, not the one of this
        // render.
        onChanged: (upgraded) => turnOnFeature(upgraded, featureName, backTo),
    });
    if (stage === 'none') {
        return <FullScreenLoadingIndicator />;
    }
    // Offline, this stage comes as soon as the stored type is the corporate one, even while the
    // upgrade is pending. Online, the page waits for the pending mark to go.
    if (stage === 'changed') {
        return (
            <PanelPage testID="WorkspaceUpgradePage" title={translate('confirmation.upgrade')} onBackButtonPress={goOn}>
                <UpgradeConfirmation policyName={policy.name} onConfirm={goOn} />
            </PanelPage>
        );
    }
    // Serves both the offer and the waiting. A press without full access stops before change, so
    // no request is sent.
    return (
        <PanelPage testID="WorkspaceUpgradePage" title={translate('confirmation.upgrade')}>
            <ScrollView>
                <UpgradeIntro
                    feature={findUpgradeFeature(featureName)}
                    note={note}
                    isLoading={stage === 'waiting'}
                    errors={policy.errorFields?.type}
                    onUpgrade={() => hasFullAccess() && change()}
                />
            </ScrollView>
        </PanelPage>
    );
}

/**
 * Created once, so that the state of a running upgrade survives new renders of the page.
 */
const UpgradeOfWorkspace = withWorkspace(Upgrade);

export function WorkspaceUpgradePage({route}: {route: {params?: UpgradeParams & {policyID?: string; backTo?: string}}}) {
    const {policyID, ...params} = route.params ?? {};
    return policyID ? <UpgradeOfWorkspace route={{params: {policyID, ...params}}} /> : <PlanWithoutWorkspace plan={CORPORATE} />;
}
