import {TagPicker} from '@/components/workspace/TagPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setMoneyRequestTag, updateMoneyRequestTag} from '@/libs/actions/IOU';
import {getCleanedTagName, getTagListName, getTagLists, isMultiLevelTags} from '@/libs/model/PolicyUtils';
import {getTagAfterChoice, getTagsForLevel, type TagRow} from '@/libs/model/TagsOptionsListUtils';
import {getTag} from '@/libs/model/TransactionUtils';
import {ROUTES} from '@/ROUTES';
import {leaveStep, NoChoices, type StepProps, StepScreen, saveField, useChoicesPolicy, useRestartOnReceiptFailure, withStep} from '../frame';

function TagStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {transaction} = step;
    const {policy, policyTags} = useChoicesPolicy(step);
    useRestartOnReceiptFailure(transaction, step.reportID, step.iouType, step.action);
    const level = Number(step.orderWeight);
    const transactionTag = getTag(transaction);
    const current = isMultiLevelTags(policyTags) ? getTag(transaction, level) : transactionTag;
    const isKnownLevel = level === 0 || !!getTagLists(policyTags)[level];

    const choose = ({searchText}: TagRow) => {
        const tag = getTagAfterChoice(policy, policyTags, level, transactionTag, searchText === current ? '' : searchText);
        saveField(step, {
            draft: (id) => setMoneyRequestTag(id, tag),
            saved: (expense) => updateMoneyRequestTag(expense.transactionID, expense.transactionThreadReportID, tag),
            splitDraft: {tag},
        });
        leaveStep(step);
    };

    return (
        <StepScreen
            step={step}
            headerTitle={getCleanedTagName(getTagListName(policyTags, level)) || translate('common.tag')}
            testID="IOURequestStepTag"
            shouldShowNotFoundPage={!isKnownLevel}
        >
            {isKnownLevel && (current || getTagsForLevel(policy, policyTags, level, transactionTag).length > 0) ? (
                <TagPicker policyID={policy?.id} tagListIndex={level} selectedTag={current} transactionTag={transactionTag} onSubmit={choose} />
            ) : (
                <NoChoices
                    icon="Tag"
                    title={translate('expenseChoices.noTags')}
                    policy={policy}
                    setUp={{
                        text: translate('workspace.tags.editTags'),
                        getRoute: ROUTES.SETTINGS_TAGS_ROOT.getRoute,
                    }}
                />
            )}
        </StepScreen>
    );
}

export const IOURequestStepTag = withStep(TagStep);
