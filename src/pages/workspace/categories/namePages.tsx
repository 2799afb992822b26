/*
 * Shows one form for two tasks, adding a category and renaming one. Adding needs only the
 * workspace and leads back to the list, while renaming goes through withCategory and leads back to
 * the category.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {createPolicyCategory, renamePolicyCategory} from '@/libs/actions/Policy/coding';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {isImportedEntry} from '@/libs/model/PolicyUtils';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {CategoryForm} from './CategoryForm';
import {getCategoryRoad} from './categoryRoad';
import {type CategoryPageProps, withCategory} from './withCategory';

function CreateCategory({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    return (
        <CategoryForm
            testID="CreateCategoryPage"
            title={translate('workspace.categories.addCategory')}
            policyID={policy.id}
            backTo={getCategoryRoad(route).list}
            onSave={(name) => createPolicyCategory(policy.id, name)}
        />
    );
}

/**
 * There is no category to find yet, so this page uses withWorkspace directly and names the feature
 * itself, which withCategory otherwise does.
 */
export const CreateCategoryPage = withWorkspace(CreateCategory, {feature: CONST.POLICY.MORE_FEATURES.ARE_CATEGORIES_ENABLED});

function EditCategory({policy, category, goToCategory}: CategoryPageProps) {
    const {translate} = useLocalize();
    // The stored name identifies the category for the rename and is the one it may keep, while the
    // form starts from the decoded one: "Tea &amp; more" is edited as "Tea & more".
    const {name: oldName} = category;
    return (
        <CategoryForm
            testID="EditCategoryPage"
            title={translate('workspace.categories.editCategory')}
            isAllowed={!isImportedEntry(policy, category)}
            policyID={policy.id}
            ownName={oldName}
            value={getDecodedCategoryName(oldName)}
            onBackButtonPress={goToCategory}
            onSave={(newName) => renamePolicyCategory(policy.id, {oldName, newName})}
        />
    );
}

export const EditCategoryPage = withCategory(EditCategory);
