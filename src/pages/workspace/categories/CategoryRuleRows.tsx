/*
 * Lists the rules of one category as rows that open their own edit pages, with a switch for
 * required descriptions that writes directly. Values are derived first from the policy and the
 * category, then each row shows its value and links by policy ID and stored category name. The
 * approver row depends on the workspace's workflows and the tax row on tax tracking; the others
 * are shown in every case. The marks function ties a row to the category fields it stands for, so
 * the limit row names two fields, amount and type.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setPolicyCategoryDescriptionRequired} from '@/libs/actions/Policy/coding';
import {formatDefaultTaxRateText, formatRequireReceiptsOverText, getCategoryApproverRule, getCategoryDefaultTaxRate} from '@/libs/model/CategoryUtils';
import {isSubmitAndClose, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {listTaxRules} from '@/libs/model/TransactionUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ROUTES} from '@/ROUTES';
import {useApproverName} from '../coding/ApproverChoice';
import {getLimitType, hasLimit} from './expenseLimit';
import type {CategoryPageProps} from './withCategory';

/** What is asked of the expenses of one category beyond the rules of the workspace. */
export function CategoryRuleRows({policy, category, marks}: Pick<CategoryPageProps, 'category' | 'marks' | 'policy'>) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {id, rules, taxRates} = policy;
    // The name is used as stored, without decoding, because the rule lookups, the routes and the
    // action all find the category by it.
    const {name, maxExpenseAmount} = category;
    // The category may have no approval rule, and the policy no rules at all, so the hook has to
    // take undefined here. It runs even when the approver row is hidden, since hooks may not be
    // called conditionally.
    const approver = useApproverName(getCategoryApproverRule(rules?.approvalRules, name)?.approver);
    // Passes the workspace's default for external expenses along with the tax rules and the name.
    // The code found is then looked up among the policy's rates; when no rate matches, the row
    // gets no title and the formatter is not called.
    const taxCode = getCategoryDefaultTaxRate(listTaxRules(policy), name, taxRates?.defaultExternalID) ?? '';
    const taxRate = taxRates?.taxes[taxCode];
    // A hint only: it appears under the description switch, the limit row and the receipt row, but
    // disables none of them here.
    const onUpperPlanOnly = isVorrantPolicy(policy) ? undefined : translate('workspace.rules.onUpperPlanOnly');
    // Built on every render, even for a category without a limit, so the amount falls back to zero
    // to give the formatter a number. That zero text is not shown, because the row says "never"
    // unless there is a limit.
    const limit = translate('workspace.categories.rules.over', {
        amount: convertToDisplayString(maxExpenseAmount ?? 0, policy.outputCurrency),
        limitType: translate(`workspace.rules.categoryRules.expenseLimitTypes.${getLimitType(category)}`),
    });

    return (
        <View>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.sectionTitle, styles.ph5, styles.pt5, styles.pb2]}>
                {translate('workspace.categories.rules.title')}
            </Text>
            <SettingSwitch
                {...marks('areCommentsRequired')}
                title={translate('workspace.categories.rules.requireDescription')}
                subtitle={onUpperPlanOnly}
                isActive={!!category.areCommentsRequired}
                onToggle={(isRequired) => setPolicyCategoryDescriptionRequired(id, name, isRequired)}
            >
                <SettingRow
                    {...marks('commentHint')}
                    description={translate('workspace.categories.rules.descriptionHint')}
                    title={category.commentHint}
                    route={ROUTES.WORKSPACE_CATEGORY_DESCRIPTION_HINT.getRoute(id, name)}
                />
            </SettingSwitch>
            {!!policy.areWorkflowsEnabled && !isSubmitAndClose(policy) && (
                <SettingRow description={translate('workflowsPage.approver')} title={approver} route={ROUTES.WORKSPACE_CATEGORY_APPROVER.getRoute(id, name)} />
            )}
            {!!policy.tax?.trackingEnabled && (
                <SettingRow
                    description={translate('workspace.categories.rules.defaultTaxRate')}
                    title={taxRate && formatDefaultTaxRateText(translate, taxCode, taxRate, taxRates)}
                    route={ROUTES.WORKSPACE_CATEGORY_DEFAULT_TAX_RATE.getRoute(id, name)}
                />
            )}
            <SettingRow
                {...marks('maxExpenseAmount', 'expenseLimitType')}
                description={translate('workspace.categories.rules.flagAmountsOver')}
                title={hasLimit(category) ? limit : translate('workspace.categories.rules.never')}
                hintText={onUpperPlanOnly}
                route={ROUTES.WORKSPACE_CATEGORY_FLAG_AMOUNTS_OVER.getRoute(id, name)}
            />
            <SettingRow
                {...marks('maxAmountNoReceipt')}
                description={translate('workspace.categories.rules.requireReceiptsOver')}
                title={formatRequireReceiptsOverText(translate, policy, category.maxAmountNoReceipt)}
                hintText={onUpperPlanOnly}
                route={ROUTES.WORKSPACE_CATEGORY_REQUIRE_RECEIPTS_OVER.getRoute(id, name)}
            />
        </View>
    );
}
