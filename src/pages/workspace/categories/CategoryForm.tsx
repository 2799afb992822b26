/*
 * Shows a page with one field for a category name and hands the entered name to the caller. The
 * page's own props pass straight through to the value page, so title and back handling stay with
 * the caller. Names are checked against the workspace's categories, which are read when the check
 * runs and not when the page renders.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getPolicyCategories} from '@/libs/records/policies';
import type {PanelPageProps} from '@/pages/frames/PanelPage';
import {ValuePage} from '@/pages/frames/ValuePage';
import {WorkspaceCategoryFormInputIDs} from '@/types/form';
import {findCategoryNameError} from './categoryNames';

type CategoryFormProps = Omit<PanelPageProps, 'children'> & {
    policyID: string;
    /** The stored name of a category that there is already. */
    ownName?: string;
    /** As it stands in the field. */
    value?: string;
    /**
     * Saving is left wholly to the caller, so the same form can serve a new category as well as a
     * rename.
     */
    onSave: (name: string) => void;
};

/** Takes the name of a category. */
export function CategoryForm({policyID, ownName, value = '', onSave, ...page}: CategoryFormProps) {
    const {translate} = useLocalize();
    return (
        <ValuePage
            {...page}
            formID={KORUNDKEYS.FORMS.WORKSPACE_CATEGORY_FORM}
            inputID={WorkspaceCategoryFormInputIDs.CATEGORY_NAME}
            label={translate('workspace.categories.categoryName')}
            value={value}
            findError={(name, translateError) => findCategoryNameError(translateError, getPolicyCategories(policyID), name, ownName)}
            onSave={onSave}
        />
    );
}
