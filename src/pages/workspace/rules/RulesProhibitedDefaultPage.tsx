/*
 * Shows one switch for each kind of expense that a workspace can prohibit. The kinds come from the
 * constants, so a new one there gets a switch here, provided that it also has a translation under
 * its own name. Pending marks are kept for each kind, while errors belong to the whole group.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setPolicyProhibitedExpense} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';

const {MORE_FEATURES, PROHIBITED_EXPENSES} = CONST.POLICY;

/**
 * A toggle hands over only the kind and not the wanted state, so the action has to work out the
 * new value itself. A kind that the policy doesn't mention counts as allowed.
 */
function ProhibitedExpenses({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id, prohibitedExpenses} = policy;
    // The marks are read once for the whole field and given to the first switch alone; spreading
    // them on all would repeat the same error under each kind.
    const {errors, onCloseError} = readMarks(policy, inWorkspace(id))('prohibitedExpenses');
    return (
        <ConnectionLayout
            testID="RulesProhibitedDefaultPage"
            title={translate('workspace.rules.individualExpenseRules.prohibitedExpenses')}
            text={translate('workspace.rules.individualExpenseRules.prohibitedExpensesDescription')}
        >
            {Object.values(PROHIBITED_EXPENSES).map((kind, index) => (
                <SettingSwitch
                    key={kind}
                    // One reason stands for all kinds.
                    {...(index === 0 && {errors, onCloseError})}
                    pendingAction={prohibitedExpenses?.pendingFields?.[kind]}
                    title={translate(`workspace.rules.individualExpenseRules.${kind}`)}
                    isActive={!!prohibitedExpenses?.[kind]}
                    onToggle={() => setPolicyProhibitedExpense(id, kind)}
                />
            ))}
        </ConnectionLayout>
    );
}

export const RulesProhibitedDefaultPage = withWorkspace(ProhibitedExpenses, {feature: MORE_FEATURES.ARE_RULES_ENABLED});
