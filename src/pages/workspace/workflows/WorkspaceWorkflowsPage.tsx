/*
 * Puts the workflow settings of a workspace on one page, in the order a report goes through them:
 * submission, approval, payment. The page loads its data when it opens and again when the network
 * returns, and hands the same policy to each section. The sections read and save for themselves,
 * so nothing is passed between them here. A link to the rules closes the page where that feature
 * is enabled.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {openPolicyWorkflowsPage} from '@/libs/actions/Policy/rules';
import {isPolicyFeatureEnabled} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ApprovalsSection} from './approvals/ApprovalsSection';
import {PaymentsSection} from './PaymentsSection';
import {SubmissionsSection} from './SubmissionsSection';

const {ARE_RULES_ENABLED, ARE_WORKFLOWS_ENABLED} = CONST.POLICY.MORE_FEATURES;
/**
 * Kept outside the component so that every render passes the same array to the hook.
 */
const PICTURES = ['Workflows'] as const;

/** The way of a report: who submits it when, who approves it, and who pays. */
function Workflows({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Renamed while unpacking, because the key is also the name of this component.
    const {Workflows: picture} = useMemoizedLazyIllustrations(PICTURES);
    // The effect below depends on the id alone, so other changes to the policy don't load the page
    // again. It returns what runAfterPaint gives, which React takes as the clean-up for when the
    // id changes or the page closes.
    const {id} = policy;
    // What it marks as loading would draw the page twice before it is seen.
    useEffect(() => runAfterPaint(() => openPolicyWorkflowsPage(id)), [id]);
    // Whatever was missed while offline is asked for again, this time without waiting for a paint.
    useNetwork({onReconnect: () => openPolicyWorkflowsPage(id)});
    return (
        <WorkspacePageWithSections testID="WorkspaceWorkflowsPage" policyID={id} icon={picture} title={translate('workspace.common.workflows')}>
            <SubmissionsSection policy={policy} />
            <ApprovalsSection policy={policy} />
            <PaymentsSection policy={policy} />
            {isPolicyFeatureEnabled(policy, ARE_RULES_ENABLED) && (
                <View style={styles.workspaceSection}>
                    <MenuItem
                        title={translate('workflowsPage.rulesForReports')}
                        icon="Clipboard"
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.WORKSPACE_RULES.getRoute(id))}
                    />
                </View>
            )}
        </WorkspacePageWithSections>
    );
}

export const WorkspaceWorkflowsPage = withWorkspace(Workflows, {feature: ARE_WORKFLOWS_ENABLED});
