/*
 * Shows one category with its switch, name, codes, rules and a delete row, and sends changes to
 * the policy actions. Two derived facts steer the page: whether the category is imported, which
 * takes away renaming and deleting, and whether it is the last enabled one that must stay, which
 * blocks switching and deleting with the same notice. Links are built from the road, so the page
 * returns to the list the user came from. The road also tells whether the user came from an
 * expense, in which case the rules are left out.
 */
import {CONST} from '@/CONST';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useComputed} from '@/hooks/store/useComputed';
import {clearCategoryErrors, deleteWorkspaceCategories, setWorkspaceCategoryEnabled} from '@/libs/actions/Policy/coding';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {isDisablingOrDeletingLastEnabledCategory} from '@/libs/model/OptionsListUtils';
import {isImportedEntry} from '@/libs/model/PolicyUtils';
import {getPolicyCategories} from '@/libs/records/policies';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {DeleteEntryRow} from '../coding/DeleteEntryRow';
import {toNotice} from '../coding/toNotice';
import {CategoryRuleRows} from './CategoryRuleRows';
import {type CategoryPageProps, withCategory} from './withCategory';

/**
 * Names the feature for both code rows, so that the helper can choose their route according to the
 * policy.
 */
const {glAndPayrollCodes} = CONST.UPGRADE_FEATURE_INTRO_MAPPING;

function CategorySettings({policy, category, road, marks}: CategoryPageProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {showConfirmModal} = useConfirmModal();
    const {id} = policy;
    // The stored name is the key for every action and link below. Only the title and the name row
    // show it decoded; passing the decoded form to an action could miss the category.
    const {name, enabled, errors} = category;
    // An imported category still shows its name, but the row gets false for a route. Its switch
    // and code rows stay as they are for other categories.
    const isImported = isImportedEntry(policy, category);
    // Asks about this category alone, against the full list of the policy. When true, the switch
    // shows a lock and toggling it opens the notice instead of writing.
    const isLast = useComputed(() => isDisablingOrDeletingLastEnabledCategory(policy, getPolicyCategories(policy.id), [category]), [policy, category]);
    // Shared by the switch, which shows it in a confirm modal, and the delete row, which receives
    // it as the obstacle in place of its usual prompt.
    const notice = toNotice(
        translate,
        translate('workspace.categories.cannotDeleteOrDisableAllCategories.title'),
        translate('workspace.categories.cannotDeleteOrDisableAllCategories.description'),
    );

    return (
        <ConnectionLayout testID="CategorySettingsPage" title={getDecodedCategoryName(name)} backTo={road.list}>
            <ErrorMessageRow errors={errors} onDismiss={() => clearCategoryErrors(id, name)} errorRowStyles={[styles.ph5, styles.pb3]} />
            <SettingSwitch
                {...marks('enabled')}
                title={translate('workspace.categories.enableCategory')}
                isActive={enabled}
                showLockIcon={isLast}
                onToggle={(isOn) => (isLast ? void showConfirmModal(notice) : setWorkspaceCategoryEnabled(id, {[name]: {name, enabled: isOn}}))}
            />
            <SettingRow
                {...marks('name')}
                description={translate('common.name')}
                title={getDecodedCategoryName(name)}
                route={!isImported && road.to('name', name)}
            />
            <SettingRow
                {...marks('GL Code')}
                description={translate('workspace.categories.glCode')}
                title={category['GL Code']}
                route={getRouteOnUpperPlan(policy, glAndPayrollCodes, road.to('glCode', name))}
            />
            <SettingRow
                {...marks('Payroll Code')}
                description={translate('workspace.categories.payrollCode')}
                title={category['Payroll Code']}
                route={getRouteOnUpperPlan(policy, glAndPayrollCodes, road.to('payrollCode', name))}
            />
            {!road.isFromExpense && !!policy.areRulesEnabled && <CategoryRuleRows policy={policy} category={category} marks={marks} />}
            {!isImported && (
                <DeleteEntryRow
                    title={translate('workspace.categories.deleteCategory')}
                    prompt={translate('workspace.categories.deleteCategoryPrompt')}
                    findObstacle={() => (isLast ? notice : undefined)}
                    onDelete={() => deleteWorkspaceCategories(id, [name])}
                    backTo={road.list}
                />
            )}
        </ConnectionLayout>
    );
}

export const CategorySettingsPage = withCategory(CategorySettings);
