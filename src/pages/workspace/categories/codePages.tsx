/*
 * Edits either of two codes kept on a category with one and the same form page. The guard from
 * withCategory finds the category and hands over the page props, then kind picks the field, the
 * input and the action from CODES. What is typed goes to that action under the stored name of the
 * category.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setPolicyCategoryGLCode, setPolicyCategoryPayrollCode} from '@/libs/actions/Policy/coding';
import {ValuePage} from '@/pages/frames/ValuePage';
import {WorkspaceCategoryFormInputIDs} from '@/types/form';
import {type CategoryPageProps, ON_UPPER_PLAN, withCategory} from './withCategory';

/**
 * The field is the property on the stored category, spaces included, and serves for both the value
 * and the marks. The keys also complete the translation key of the label, so renaming one changes
 * which text is looked up.
 */
const CODES = {
    glCode: {field: 'GL Code', inputID: WorkspaceCategoryFormInputIDs.GL_CODE, save: setPolicyCategoryGLCode},
    payrollCode: {field: 'Payroll Code', inputID: WorkspaceCategoryFormInputIDs.PAYROLL_CODE, save: setPolicyCategoryPayrollCode},
} as const;

/** The code of a category in the ledger or in the payroll. */
function CategoryCode({kind, testID, policy, category, marks, goToCategory}: CategoryPageProps & {kind: keyof typeof CODES; testID: string}) {
    const {translate} = useLocalize();
    const {field, inputID, save} = CODES[kind];
    const label = translate(`workspace.categories.${kind}`);
    return (
        <ValuePage
            {...marks(field)}
            testID={testID}
            title={label}
            formID={KORUNDKEYS.FORMS.WORKSPACE_CATEGORY_FORM}
            inputID={inputID}
            label={label}
            value={category[field] ?? ''}
            inputProps={{maxLength: CONST.MAX_LENGTH_256}}
            onBackButtonPress={goToCategory}
            onSave={(code) => save(policy.id, category.name, code)}
        />
    );
}

export const CategoryGLCodePage = withCategory((page) => <CategoryCode {...page} kind="glCode" testID="CategoryGLCodePage" />, ON_UPPER_PLAN);
export const CategoryPayrollCodePage = withCategory((page) => <CategoryCode {...page} kind="payrollCode" testID="CategoryPayrollCodePage" />, ON_UPPER_PLAN);
