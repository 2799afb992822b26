/*
 * Shows three switches for what happens to reports: no approval of one's own, automatic approval
 * and automatic payment. Each is described by an entry in one table, and a single block of markup
 * draws them all. Two things decide how a switch behaves: whether the workspace is on the upper
 * plan, and whether the workflows, approvals or payments it relies on are there. A plan that is
 * too low leads to the upgrade page when a rule is switched on, while a missing feature locks the
 * switch and puts a hint in place of its subtitle and values.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Section} from '@/components/kit/layout/Section';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {enableAutoApprovalOptions, enablePolicyAutoReimbursementLimit, setPolicyPreventSelfApproval} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {arePaymentsEnabled, isSubmitAndClose, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {describeApprovalLimit, describePaymentLimit, getAuditPercentage} from './describeRules';
import {getMoreFeaturesLink} from './links';

/**
 * The alias of an entry goes into the upgrade route, so that the page reached from a switch is the
 * one for its feature.
 */
const {UPGRADE_FEATURE_INTRO_MAPPING: FEATURES} = CONST;

/**
 * Without a variant the hint is of the 'unlock' kind.
 */
type FeatureSubtitle = {featureName: string; variant?: 'enable' | 'unlock'};

/** Says what has to be switched on before a rule can be used. */
export function createFeatureSubtitle(policyID: string, environmentURL: string, translate: Translate) {
    // Takes the workspace, address and translate once, so that callers pass only the feature. The
    // link to the workspace's features goes into the 'enable' text alone.
    return function getFeatureSubtitle({featureName, variant = 'unlock'}: FeatureSubtitle): string {
        return variant === 'unlock'
            ? translate('workspace.rules.expenseReportRules.unlockFeatureEnableWorkflowsSubtitle', {featureName})
            : translate('workspace.rules.expenseReportRules.enableFeatureSubtitle', {
                  featureName,
                  moreFeaturesLink: getMoreFeaturesLink(policyID, environmentURL),
              });
    };
}

/** What the workspace does with reports by itself, and what people may not do with theirs. */
export function ExpenseReportRulesSection({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const hasFullAccess = useFullAccess();
    const {id, areWorkflowsEnabled} = policy;
    // Called with the names of one or more policy fields, and the result is spread into the row
    // that stands for them.
    const marks = readMarks(policy, inWorkspace(id));
    const isOnUpperPlan = isVorrantPolicy(policy);
    const getFeatureSubtitle = createFeatureSubtitle(id, environmentURL, translate);

    /** Nothing holds back whoever switches a rule off. */
    const onUpperPlan =
        ({alias}: {alias: string}, change: (policyID: string, isOn: boolean) => void) =>
        (isOn: boolean) => {
            // Asked at the moment of the toggle and not during rendering. Without full access the
            // toggle ends here, with neither a change nor a move to another page.
            if (!hasFullAccess()) {
                return;
            }
            // Only switching on needs the upper plan. On the lower one, isOn = true opens the
            // upgrade page, which is given the workflows route, and the rule is left as it was;
            // isOn = false falls through to the change.
            if (isOn && !isOnUpperPlan) {
                Navigation.navigate(ROUTES.WORKSPACE_UPGRADE.getRoute(id, alias, ROUTES.WORKSPACE_WORKFLOWS.getRoute(id)));
            } else {
                change(id, isOn);
            }
        };
    // Returns the hint for what is missing, or undefined when the rule can be used. Workflows are
    // asked about first, so with workflows and payments both off the hint speaks of workflows, and
    // payments are named only once workflows are on.
    const getMissing = (isThere: boolean, feature: 'approvals' | 'payments') => {
        if (!areWorkflowsEnabled) {
            return getFeatureSubtitle({featureName: translate('workspace.rules.expenseReportRules.workflows'), variant: 'enable'});
        }
        return isThere ? undefined : getFeatureSubtitle({featureName: translate(`workspace.rules.expenseReportRules.${feature}`)});
    };
    // A workspace that submits and closes counts as one without approvals, so two of the three
    // rules share this answer.
    const withoutApprovals = getMissing(!isSubmitAndClose(policy), 'approvals');
    const withoutPayments = getMissing(arePaymentsEnabled(policy), 'payments');

    // The order here is the order on the page. The table is built at each render because its
    // entries hold translated titles, routes and handlers for the current policy.
    const rules: ReadonlyArray<{
        /**
         * Serves as the React key and as part of two translation keys, text and text + 'Subtitle',
         * so a new rule needs both texts.
         */
        text: 'autoApproveCompliantReports' | 'autoPayApprovedReports' | 'preventSelfApproval';
        /**
         * The policy fields whose marks the switch shows. The rows in values have marks of their
         * own, so a pending limit is shown at the limit and not at the switch.
         */
        fields: readonly string[];
        isActive: boolean;
        /** On the lower plan it stays switched on and does nothing. */
        stops?: boolean;
        /**
         * The hint from getMissing. Any text here means that the rule lacks something it relies
         * on.
         */
        missing: string | undefined;
        /**
         * Already wrapped by onUpperPlan, so the row can hand over the new state without knowing
         * of plans or access.
         */
        onToggle: (isOn: boolean) => void;
        /**
         * Rows for the rule's limits, passed to the switch only while nothing is missing.
         */
        values?: ReactNode;
    }> = [
        {
            text: 'preventSelfApproval',
            fields: ['preventSelfApproval'],
            isActive: !!policy.preventSelfApproval,
            missing: withoutApprovals,
            onToggle: onUpperPlan(FEATURES.preventSelfApproval, setPolicyPreventSelfApproval),
        },
        {
            text: 'autoApproveCompliantReports',
            fields: ['shouldShowAutoApprovalOptions'],
            isActive: !!policy.shouldShowAutoApprovalOptions,
            stops: true,
            missing: withoutApprovals,
            onToggle: onUpperPlan(FEATURES.autoApproveCompliantReports, enableAutoApprovalOptions),
            values: (
                <>
                    <SettingRow
                        {...marks('autoApproval')}
                        pendingAction={policy.autoApproval?.pendingFields?.limit}
                        description={translate('workspace.rules.expenseReportRules.autoApproveReportsUnder')}
                        title={describeApprovalLimit(policy, translate)}
                        route={ROUTES.RULES_AUTO_APPROVE_REPORTS_UNDER.getRoute(id)}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                    />
                    <SettingRow
                        pendingAction={policy.autoApproval?.pendingFields?.auditRate}
                        description={translate('workspace.rules.expenseReportRules.randomReportAudit')}
                        title={translate('workspace.rules.expenseReportRules.randomReportAuditValue', {percentage: getAuditPercentage(policy)})}
                        route={ROUTES.RULES_RANDOM_REPORT_AUDIT.getRoute(id)}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                    />
                </>
            ),
        },
        {
            text: 'autoPayApprovedReports',
            fields: ['shouldShowAutoReimbursementLimitOption'],
            isActive: !!policy.shouldShowAutoReimbursementLimitOption,
            stops: true,
            missing: withoutPayments,
            onToggle: onUpperPlan(FEATURES.autoPayApprovedReports, enablePolicyAutoReimbursementLimit),
            values: (
                <SettingRow
                    {...marks('autoReimbursement')}
                    pendingAction={policy.autoReimbursement?.pendingFields?.limit}
                    description={translate('workspace.rules.expenseReportRules.autoPayReportsUnder')}
                    title={describePaymentLimit(policy, translate)}
                    route={ROUTES.RULES_AUTO_PAY_REPORTS_UNDER.getRoute(id)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            ),
        },
    ];

    // The badge marks rules that are off on the lower plan. One that is still on there gets the
    // 'onUpperPlanOnly' subtitle if it has stops, so automatic payment says that it has stopped
    // while preventSelfApproval keeps its usual text. A missing feature disables and locks only a
    // switch that is off: one that is already on can still be switched off, though its values give
    // way to the hint.
    return (
        <Section
            isCentralPane
            title={translate('workspace.rules.expenseReportRules.title')}
            subtitle={translate('workspace.rules.expenseReportRules.subtitle')}
            subtitleMuted
        >
            {rules.map(({text, fields, isActive, stops, missing, onToggle, values}) => (
                <View key={text}>
                    {!isOnUpperPlan && !isActive && (
                        <Badge text={translate(getPlanTranslationKey(CONST.POLICY.TYPE.CORPORATE))} badgeStyles={styles.alignSelfStart} />
                    )}
                    <ToggleSettingOptionRow
                        {...marks(...fields)}
                        title={translate(`workspace.rules.expenseReportRules.${text}`)}
                        subtitle={
                            missing
                                ? undefined
                                : translate(
                                      isActive && stops && !isOnUpperPlan
                                          ? 'workspace.rules.onUpperPlanOnly'
                                          : `workspace.rules.expenseReportRules.${text}Subtitle`,
                                  )
                        }
                        isActive={isActive}
                        disabled={!!missing && !isActive}
                        showLockIcon={!!missing && !isActive}
                        onToggle={onToggle}
                    >
                        {!missing && values}
                    </ToggleSettingOptionRow>
                    {!!missing && <RenderHTML html={missing} style={styles.textLabelSupporting} />}
                </View>
            ))}
        </Section>
    );
}
