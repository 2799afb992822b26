/*
 * Shows all rules of a workspace on one page: those for single expenses, those for reports and the
 * custom text. The data is requested when the page opens, when it turns to another workspace and
 * after the connection returns. The sections draw from stored records, so they can show what is
 * known before an answer arrives. The custom rules row leads to the page where the text is edited.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {Section} from '@/components/kit/layout/Section';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {openPolicyRulesPage} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ExpenseReportRulesSection} from './ExpenseReportRulesSection';
import {IndividualExpenseRulesSection} from './IndividualExpenseRulesSection';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const PICTURES = ['Rules'] as const;

/** What the workspace's expenses and reports are judged by. */
function Rules({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Renamed because the component itself is called Rules.
    const {Rules: picture} = useMemoizedLazyIllustrations(PICTURES);
    // Missing and empty custom rules are treated alike: the row then shows a translated
    // placeholder, which must not be parsed as the stored HTML is.
    const {id, customRules} = policy;
    // Depends on the id alone, so an update of the policy, such as the one this request brings,
    // doesn't ask again.
    useEffect(() => openPolicyRulesPage(id), [id]);
    // A request made while offline may have left old data on the page, so it is made anew on
    // reconnecting.
    useNetwork({onReconnect: () => openPolicyRulesPage(id)});
    return (
        <WorkspacePageWithSections testID="WorkspaceRulesPage" policyID={id} icon={picture} title={translate('workspace.common.rules')} shouldSkipBankAccount>
            <IndividualExpenseRulesSection policyID={id} />
            <ExpenseReportRulesSection policy={policy} />
            <Section
                isCentralPane
                title={translate('workspace.rules.customRules.title')}
                subtitle={translate('workspace.rules.customRules.subtitle')}
                subtitleMuted
            >
                <SettingRow
                    {...readMarks(policy, inWorkspace(id))('customRules')}
                    description={translate('workspace.rules.customRules.title')}
                    title={customRules || translate('workspace.rules.customRules.empty')}
                    shouldParseTitle={!!customRules}
                    numberOfLinesTitle={0}
                    route={ROUTES.RULES_CUSTOM.getRoute(id)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            </Section>
        </WorkspacePageWithSections>
    );
}

export const WorkspaceRulesPage = withWorkspace(Rules, {feature: CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED});
