/*
 * Lets a workspace choose whether new expenses start as billable. Both choices are built from the
 * same two words that name their translations, and the one in force is worked out from two policy
 * fields. A choice goes straight to the policy action as a boolean, with no separate save step
 * here. The explanation above the choices is HTML, because it carries a link to the tags page or
 * to the switch that turns tags on.
 */
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setPolicyBillableMode} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {getFeatureLink} from './links';

/**
 * Each word is both the value of a choice and the end of its translation key, so changing one here
 * needs matching texts under individualExpenseRules.
 */
const [BILLABLE, NOT_BILLABLE] = ['billable', 'nonBillable'] as const;

function BillableDefault({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    // A set disabledFields.defaultBillable outranks defaultBillable: neither choice is then
    // marked, even if defaultBillable still holds true or false.
    const {id, defaultBillable, disabledFields} = policy;
    return (
        <SelectionScreen
            {...readMarks(policy, inWorkspace(id))('defaultBillable')}
            testID="RulesBillableDefaultPage"
            title={translate('workspace.rules.individualExpenseRules.billableDefault')}
            choices={[BILLABLE, NOT_BILLABLE].map((value) => ({
                value,
                label: translate(`workspace.rules.individualExpenseRules.${value}`),
                description: translate(`workspace.rules.individualExpenseRules.${value}Description`),
            }))}
            value={disabledFields?.defaultBillable ? undefined : defaultBillable ? BILLABLE : NOT_BILLABLE}
            isDefault
            text={
                <RenderHTML
                    html={translate('workspace.rules.individualExpenseRules.billableDefaultDescription', {
                        tagsPageLink: getFeatureLink(policy, environmentURL, 'tags'),
                    })}
                />
            }
            onChoose={(chosen) => setPolicyBillableMode(id, chosen === BILLABLE)}
        />
    );
}

export const RulesBillableDefaultPage = withWorkspace(BillableDefault, {feature: CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED});
