/*
 * Sets the share of reports that are picked for a manual look, in percent. The policy stores a
 * fraction, which getAuditPercentage turns into the whole number shown here, and the typed
 * percentage goes to the action as text. A stored 0.07 is shown as "7", and saving "7" sends 0.07
 * again.
 */
import {CONST} from '@/CONST';
import {PercentageForm} from '@/components/kit/inputs/PercentageForm';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setPolicyAutomaticApprovalRate} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {RulesRandomReportAuditFormInputIDs} from '@/types/form';
import {getAuditPercentage} from './describeRules';

/**
 * The marks are those of autoApproval, the object that also holds the approval limit, so a pending
 * change or an error of that limit can show here too.
 */
function RandomReportAudit({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id} = policy;
    return (
        <ValuePage
            {...readMarks(policy, inWorkspace(id))('autoApproval')}
            testID="RulesRandomReportAuditPage"
            title={translate('workspace.rules.expenseReportRules.randomReportAudit')}
            text={translate('workspace.rules.expenseReportRules.randomReportAuditDescription')}
            formID={KORUNDKEYS.FORMS.RULES_RANDOM_REPORT_AUDIT_FORM}
            inputID={RulesRandomReportAuditFormInputIDs.AUDIT_RATE_PERCENTAGE}
            label={translate('workspace.rules.expenseReportRules.randomReportAuditShare')}
            value={String(getAuditPercentage(policy))}
            InputComponent={PercentageForm}
            onSave={(percentage) => setPolicyAutomaticApprovalRate(id, percentage)}
        />
    );
}

export const RulesRandomReportAuditPage = withWorkspace(RandomReportAudit, {feature: CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED, isDecision: true});
