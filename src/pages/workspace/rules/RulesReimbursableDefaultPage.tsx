/*
 * Chooses how cash expenses are treated by default when it comes to paying them back. The choices
 * follow the order of the constants, and each value also forms its translation keys. The current
 * mode is derived from the policy by a helper that the summary on the rules page uses too, so both
 * show the same answer.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setPolicyReimbursableMode} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getCashExpenseReimbursableMode} from '@/libs/model/PolicyUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';

const {CASH_EXPENSE_REIMBURSEMENT_CHOICES, MORE_FEATURES} = CONST.POLICY;

/**
 * The whole policy goes to the helper, because the mode is not read from one field here. Choosing
 * hands over the mode itself, and the action turns it into policy fields.
 */
function ReimbursableDefault({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id} = policy;
    return (
        <SelectionScreen
            {...readMarks(policy, inWorkspace(id))('defaultReimbursable')}
            testID="RulesReimbursableDefaultPage"
            title={translate('workspace.rules.individualExpenseRules.cashExpenseDefault')}
            text={translate('workspace.rules.individualExpenseRules.cashExpenseDefaultDescription')}
            choices={Object.values(CASH_EXPENSE_REIMBURSEMENT_CHOICES).map((value) => ({
                value,
                label: translate(`workspace.rules.individualExpenseRules.cashExpenseChoices.${value}`),
                description: translate(`workspace.rules.individualExpenseRules.cashExpenseChoices.${value}Description`),
            }))}
            value={getCashExpenseReimbursableMode(policy)}
            onChoose={(choice) => setPolicyReimbursableMode(id, choice)}
        />
    );
}

export const RulesReimbursableDefaultPage = withWorkspace(ReimbursableDefault, {feature: MORE_FEATURES.ARE_RULES_ENABLED});
