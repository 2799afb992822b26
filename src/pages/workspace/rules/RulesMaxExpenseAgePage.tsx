/*
 * Sets after how many days an expense counts as too old. The policy keeps a special number for a
 * rule that is off, and the field shows that number as empty, so nobody sees or types it. What is
 * typed passes through the same digit conversion twice, once for the check and once for saving.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setPolicyMaxExpenseAge} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {isNumeric} from '@/libs/text/ValidationUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {RulesMaxExpenseAgeFormInputIDs} from '@/types/form';

/** Japanese keyboards have wide digits too. */
const readDays = (text: string) => text.normalize('NFKC');

/** Nobody keeps a receipt for longer than a century. */
const MOST_DIGITS = 5;

/**
 * An age that is missing and one that equals the off value both give an empty field, while 90 is
 * shown as "90". An empty field passes the check, since that is how the rule is turned off. Wide
 * "３０" becomes "30" before isNumeric sees it; saving must convert it as well, because the field
 * itself keeps the text as typed.
 */
function MaxExpenseAge({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id, maxExpenseAge = CONST.DISABLED_MAX_EXPENSE_VALUE} = policy;
    return (
        <ValuePage
            {...readMarks(policy, inWorkspace(id))('maxExpenseAge')}
            testID="RulesMaxExpenseAgePage"
            title={translate('workspace.rules.individualExpenseRules.maxExpenseAge')}
            text={translate('workspace.rules.individualExpenseRules.maxExpenseAgeDescription')}
            hint={translate('workspace.rules.individualExpenseRules.maxExpenseAgeHint')}
            formID={KORUNDKEYS.FORMS.RULES_MAX_EXPENSE_AGE_FORM}
            inputID={RulesMaxExpenseAgeFormInputIDs.MAX_EXPENSE_AGE}
            label={translate('workspace.rules.individualExpenseRules.maxExpenseAgeDays')}
            value={maxExpenseAge === CONST.DISABLED_MAX_EXPENSE_VALUE ? '' : String(maxExpenseAge)}
            inputProps={{inputMode: CONST.INPUT_MODE.NUMERIC, maxLength: MOST_DIGITS}}
            findError={(days) => (days && !isNumeric(readDays(days)) ? translate('workspace.rules.individualExpenseRules.maxExpenseAgeError') : undefined)}
            onSave={(days) => setPolicyMaxExpenseAge(id, readDays(days))}
        />
    );
}

export const RulesMaxExpenseAgePage = withWorkspace(MaxExpenseAge, {feature: CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED});
