/*
 * Edits the rules of one category, one page for each: approver, default tax rate, description hint
 * and receipts. Each page gets its policy and category from withCategory, works out the present
 * value, and sends a new one to its action under the category's name. What is missing on the
 * category or the policy is turned into a value that the screen can show.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    removePolicyCategoryReceiptsRequired,
    setPolicyCategoryApprover,
    setPolicyCategoryReceiptsRequired,
    setPolicyCategoryTax,
    setWorkspaceCategoryDescriptionHint,
} from '@/libs/actions/Policy/coding';
import {formatDefaultTaxRateText, formatRequireReceiptsOverText, getCategoryApproverRule, getCategoryDefaultTaxRate} from '@/libs/model/CategoryUtils';
import {listTaxRules} from '@/libs/model/TransactionUtils';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ValuePage} from '@/pages/frames/ValuePage';
import {WorkspaceCategoryDescriptionHintFormInputIDs} from '@/types/form';
import {ApproverChoice} from '../coding/ApproverChoice';
import {type CategoryPageProps, withCategory} from './withCategory';

/**
 * The approver is not kept on the category but in the approval rules of the policy, where it is
 * looked up by the category's name. Without such a rule the value is undefined and nobody is shown
 * as chosen.
 */
function Approver({policy, category: {name}, goToCategory}: CategoryPageProps) {
    return (
        <ApproverChoice
            testID="CategoryApproverPage"
            policy={policy}
            approver={getCategoryApproverRule(policy.rules?.approvalRules, name)?.approver}
            onBackButtonPress={goToCategory}
            onChoose={(login) => setPolicyCategoryApprover(policy.id, name, login)}
        />
    );
}

/**
 * Of the rule pages, this one alone passes isDecision on to withWorkspace.
 */
export const CategoryApproverPage = withCategory(Approver, {isDecision: true});

/** A category without a rate of its own gets one also by choosing what holds already: the workspace's default may change. */
function DefaultTaxRate({policy, category: {name}, goToCategory}: CategoryPageProps) {
    const {translate} = useLocalize();
    const {taxRates} = policy;
    // The default of the workspace is handed in for a category that has no tax rule of its own.
    const value = getCategoryDefaultTaxRate(listTaxRules(policy), name, taxRates?.defaultExternalID);
    // Disabled rates are left out, except for the one that holds now, which would otherwise be
    // missing from the list as the present choice. If HIGH were disabled, only a category that
    // uses HIGH would still list it. A policy without taxRates gives an empty list, and the screen
    // has a title for that.
    const rates = Object.entries(taxRates?.taxes ?? {}).filter(([code, {isDisabled}]) => !isDisabled || code === value);
    return (
        <SelectionScreen
            testID="CategoryDefaultTaxRatePage"
            title={translate('workspace.categories.rules.defaultTaxRate')}
            choices={rates.map(([code, rate]) => ({value: code, label: formatDefaultTaxRateText(translate, code, rate, taxRates)}))}
            value={value}
            isDefault
            empty={{title: translate('workspace.taxes.noRates')}}
            onBackButtonPress={goToCategory}
            onChoose={(code) => setPolicyCategoryTax(policy.id, name, code)}
        />
    );
}

export const CategoryDefaultTaxRatePage = withCategory(DefaultTaxRate);

/**
 * A category without a hint starts with an empty text.
 */
function DescriptionHint({policy, category: {name, commentHint = ''}, goToCategory}: CategoryPageProps) {
    const {translate} = useLocalize();
    return (
        <ValuePage
            testID="CategoryDescriptionHintPage"
            title={translate('workspace.categories.rules.descriptionHint')}
            text={translate('workspace.categories.rules.descriptionHintDescription')}
            formID={KORUNDKEYS.FORMS.WORKSPACE_CATEGORY_DESCRIPTION_HINT_FORM}
            inputID={WorkspaceCategoryDescriptionHintFormInputIDs.COMMENT_HINT}
            label={translate('workspace.categories.rules.descriptionHint')}
            value={commentHint}
            inputProps={{maxLength: CONST.MAX_LENGTH_256}}
            onBackButtonPress={goToCategory}
            onSave={(hint) => setWorkspaceCategoryDescriptionHint(policy.id, name, hint)}
        />
    );
}

export const CategoryDescriptionHintPage = withCategory(DescriptionHint);

/**
 * Stands for having no setting of its own. The choices are strings, and no number turned into text
 * can equal this word.
 */
const OF_WORKSPACE = 'default';
/**
 * The choices are the rule of the workspace, a threshold of 0, which always requires a receipt,
 * and the constant that hasLimit also reads as no limit.
 */
const RECEIPT_CHOICES = [OF_WORKSPACE, '0', String(CONST.DISABLED_MAX_EXPENSE_VALUE)];

/**
 * The ?? keeps 0 apart from a missing value: 0 becomes "0" and selects the choice that always
 * requires receipts, while undefined becomes "default". On the way back the text is turned into a
 * number again, except that "default" removes the setting instead of storing one.
 */
function RequireReceiptsOver({policy, category: {name, maxAmountNoReceipt}, goToCategory}: CategoryPageProps) {
    const {translate} = useLocalize();
    return (
        <SelectionScreen
            testID="CategoryRequireReceiptsOverPage"
            title={translate('workspace.categories.rules.requireReceiptsOver')}
            choices={RECEIPT_CHOICES.map((value) => ({
                value,
                label: formatRequireReceiptsOverText(translate, policy, value === OF_WORKSPACE ? null : Number(value)),
            }))}
            value={String(maxAmountNoReceipt ?? OF_WORKSPACE)}
            isDefault
            onBackButtonPress={goToCategory}
            onChoose={(value) =>
                value === OF_WORKSPACE
                    ? removePolicyCategoryReceiptsRequired(policy.id, name)
                    : setPolicyCategoryReceiptsRequired(policy.id, name, Number(value))
            }
        />
    );
}

export const CategoryRequireReceiptsOverPage = withCategory(RequireReceiptsOver);
