import {CONST} from '@/CONST';
import {CategoryPicker} from '@/components/workspace/CategoryPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setMoneyRequestCategory, updateMoneyRequestCategory} from '@/libs/actions/IOU';
import {enablePolicyCategories} from '@/libs/actions/Policy/coding';
import type {CategoryRow} from '@/libs/model/CategoryOptionListUtils';
import {getEnabledCategoriesCount, isCategoryMissing} from '@/libs/model/CategoryUtils';
import {getCategory} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {leaveStep, NoChoices, type StepProps, StepScreen, saveField, useChoicesPolicy, useRestartOnReceiptFailure, withStep} from '../frame';

function CategoryStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {action, iouType, transactionID, reportID, transaction} = step;
    const {policy, policyCategories} = useChoicesPolicy(step);
    useRestartOnReceiptFailure(transaction, reportID, iouType, action);
    const current = isCategoryMissing(transaction?.category) ? '' : getCategory(transaction);
    const isFirstStep = action === CONST.IOU.ACTION.CATEGORIZE && !step.backTo;

    const choose = ({searchText}: CategoryRow) => {
        // Choosing it again takes a category off, unless giving one is the purpose.
        const category = searchText === current && action !== CONST.IOU.ACTION.CATEGORIZE ? '' : searchText;
        saveField(step, {
            draft: (id) => setMoneyRequestCategory(id, category, step.policy),
            saved: (expense) => updateMoneyRequestCategory({...expense, category}),
            splitDraft: {category},
        });
        if (isFirstStep) {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID));
        } else {
            leaveStep(step);
        }
    };

    return (
        <StepScreen step={step} headerTitle={translate('common.category')} testID="IOURequestStepCategory">
            {current || getEnabledCategoriesCount(policyCategories) > 0 ? (
                <CategoryPicker policyID={policy?.id} selectedCategory={current} onSubmit={choose} />
            ) : (
                <NoChoices
                    icon="FolderOpen"
                    title={translate('expenseChoices.noCategories')}
                    policy={policy}
                    setUp={{
                        text: translate('workspace.categories.editCategories'),
                        getRoute: ROUTES.SETTINGS_CATEGORIES_ROOT.getRoute,
                        prepare: ({id, areCategoriesEnabled}) => areCategoriesEnabled || enablePolicyCategories(id, true, false),
                    }}
                />
            )}
        </StepScreen>
    );
}

export const IOURequestStepCategory = withStep(CategoryStep);
