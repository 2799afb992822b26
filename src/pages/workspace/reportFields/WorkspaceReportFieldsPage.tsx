/*
 * Holds two sections: the default title of reports with a switch that stops members from changing
 * it, and the switch for report fields with their list below. Turning either switch on first
 * checks the workspace's plan and leads to the upgrade route if it isn't enough. Turning the title
 * rule off takes effect directly, while turning the fields off asks for confirmation, because
 * disableReportFields deletes the fields that are neither lists nor titles. After an upgrade offer
 * nothing has been changed, so the switches keep showing the policy's own state.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Section} from '@/components/kit/layout/Section';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {enablePolicyReportFields} from '@/libs/actions/Policy/features';
import {openPolicyReportFieldsPage, setPolicyPreventMemberCreatedTitle} from '@/libs/actions/Policy/rules';
import {inReportField, inWorkspace} from '@/libs/actions/settings';
import {getTitleField, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {disableReportFields} from './disableReportFields';
import {ReportFieldsList} from './ReportFieldsList';

const PICTURES = ['RealtimeReport'] as const;
const {policyPreventMemberChangingTitle, reportFields} = CONST.UPGRADE_FEATURE_INTRO_MAPPING;

/** What the workspace's reports are called, and what they ask for besides expenses. */
function ReportFields({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {RealtimeReport} = useMemoizedLazyIllustrations(PICTURES);
    const {id, errorFields} = policy;
    const title = getTitleField(policy);
    // The workspace keeps errors by field ID, so those of the title field are put under the name
    // title, which the row below asks for. Marks for defaultValue and deletable come from the
    // title field itself.
    const titleMarks = readMarks({...title, errorFields: {title: errorFields?.[title.fieldID]}}, inReportField(id, title.fieldID));
    // A workspace that has never had the setting counts as off.
    const isOn = !!policy.areReportFieldsEnabled;
    // Runs on opening and again when the page gets another workspace ID.
    useEffect(() => openPolicyReportFieldsPage(id), [id]);

    // Passes this page's route along as the place that belongs to the upgrade, for either of the
    // two features.
    const offerUpgrade = (feature: typeof policyPreventMemberChangingTitle | typeof reportFields) =>
        Navigation.navigate(getRouteOnUpperPlan(policy, feature, ROUTES.WORKSPACE_REPORTS.getRoute(id)));

    // The switch is the reverse of the stored flag: it is on when the title's deletable is false
    // or missing.
    const enforceTitle = (isEnforced: boolean) => {
        // The plan matters just for turning the rule on. A workspace whose plan no longer includes
        // it can still turn it off.
        if (isEnforced && !isVorrantPolicy(policy)) {
            offerUpgrade(policyPreventMemberChangingTitle);
            return;
        }
        setPolicyPreventMemberCreatedTitle(id, isEnforced);
    };
    // Turning on needs no question, as it removes nothing. Turning off waits for the answer first,
    // and the caller discards the promise with void because the switch has no use for it.
    const switchFields = async (isNowOn: boolean) => {
        if (isNowOn) {
            if (isVorrantPolicy(policy)) {
                enablePolicyReportFields(id, true);
            } else {
                offerUpgrade(reportFields);
            }
            // Ends both outcomes of turning on, so that neither goes on to the question about
            // disabling.
            return;
        }
        const {action} = await showConfirmModal({
            title: translate('workspace.reportFields.disableReportFields'),
            prompt: translate('workspace.reportFields.disableReportFieldsConfirmation'),
            confirmText: translate('workspace.moreFeatures.disable'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Cancelling, or closing the question with another action, leaves the fields and the
        // switch as they are.
        if (action === ModalActions.CONFIRM) {
            disableReportFields(policy);
        }
    };

    return (
        <WorkspacePageWithSections
            testID="WorkspaceReportFieldsPage"
            policyID={id}
            title={translate('workspace.common.reports')}
            icon={RealtimeReport}
            shouldSkipBankAccount
        >
            <Section
                isCentralPane
                title={translate('workspace.reports.customNameTitle')}
                renderSubtitle={() => <RenderHTML html={translate('workspace.reports.customReportNamesSubtitle')} />}
            >
                <View>
                    <SettingRow
                        {...titleMarks('defaultValue', 'title')}
                        description={translate('workspace.reports.customNameTitle')}
                        title={title.defaultValue}
                        numberOfLinesTitle={0}
                        route={ROUTES.WORKSPACE_REPORTS_DEFAULT_TITLE.getRoute(id)}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                    />
                    <ToggleSettingOptionRow
                        pendingAction={titleMarks('deletable').pendingAction}
                        title={translate('workspace.reports.preventMembersFromChangingCustomNamesTitle')}
                        isActive={!title.deletable}
                        onToggle={enforceTitle}
                    />
                </View>
            </Section>
            <Section isCentralPane title={translate('workspace.common.reportFields')} subtitle={translate('workspace.reportFields.subtitle')} subtitleMuted>
                <View>
                    <ToggleSettingOptionRow
                        {...readMarks(policy, inWorkspace(id))('areReportFieldsEnabled')}
                        title={translate('workspace.reportFields.enableReportFields')}
                        isActive={isOn}
                        onToggle={(isNowOn) => void switchFields(isNowOn)}
                    />
                    {isOn && <ReportFieldsList policy={policy} />}
                </View>
            </Section>
        </WorkspacePageWithSections>
    );
}

/** Open also while the fields are off: their switch is here. */
export const WorkspaceReportFieldsPage = withWorkspace(ReportFields);
