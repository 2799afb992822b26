/*
 * Edits the description, category, tags and date of one row in a split. Two drafts are in play:
 * that of the whole split, which holds the rows, and that of the single row, which the field steps
 * change. `listFields` turns the row draft and the policy's records into menu items, each leading
 * to its step. Save writes the row draft into the split draft, and Remove takes the row out of it.
 * The page opens only for an editable row whose draft belongs to this split.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import type {Translate} from '@/languages';
import {removeSplitExpenseField, splitDraftKey, updateSplitExpenseField} from '@/libs/actions/IOU';
import {getEnabledCategoriesCount} from '@/libs/model/CategoryUtils';
import {getTagLists} from '@/libs/model/PolicyUtils';
import {getTagVisibility} from '@/libs/model/TagsOptionsListUtils';
import {getCategory, getDescription, getFormattedCreated, getTag, getTagForDisplay} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatDay} from '@/libs/text/DateUtils';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import {getStepReportRecords, StepScreenWrapper} from '../frame';
import {getShownCategory, getShownDescription, getShownMerchant} from './splitRows';
import {isEntryEditable, listEntries} from './splitRules';
import type {SplitRouteProps} from './types';

/**
 * The row being edited has its draft under this one fixed ID, not under its own. So the page must
 * check which split the draft came from.
 */
const {OPTIMISTIC_TRANSACTION_ID: ROW_DRAFT_ID} = CONST.IOU;
const {EDIT} = CONST.IOU.ACTION;
const {SPLIT_EXPENSE} = CONST.IOU.TYPE;

/**
 * `description` is the label and `title` the present value, empty when nothing is chosen.
 * `getRoute` is a function because the route to come back to is read at the press.
 */
type Field = {key: string; description: string; title: string; isRequired?: boolean; isHighlighted?: boolean; getRoute: (backTo: string) => string};

function listFields(rowDraft: Transaction, originalID: string, reportID: string, translate: Translate): Field[] {
    const {policy, policyCategories, policyTags} = getStepReportRecords({action: EDIT, iouType: SPLIT_EXPENSE, transactionID: ROW_DRAFT_ID, reportID});
    // Serves the three plain fields, whose routes take the same arguments. Only an empty category
    // can be marked as required here, and only if the policy asks for one.
    const toField = (key: 'category' | 'date' | 'description', title: string, step: Pick<typeof ROUTES.MONEY_REQUEST_STEP_DATE, 'getRoute'>): Field => ({
        key,
        title,
        description: translate(`common.${key}`),
        isRequired: key === 'category' && policy?.requiresCategory && !title,
        // The step gets the row draft's ID, so its change lands there and not in the saved
        // expense.
        getRoute: (backTo) => step.getRoute(EDIT, SPLIT_EXPENSE, ROW_DRAFT_ID, reportID, backTo),
    });
    const category = getShownCategory(getCategory(rowDraft));
    // A row that has a category keeps the field even if the policy has switched categories off.
    // Otherwise at least one must be enabled. An unset flag doesn't hide the field, as only
    // `false` does.
    const hasCategories = !!category || (policy?.areCategoriesEnabled !== false && getEnabledCategoriesCount(policyCategories) > 0);
    // Unlike categories, tags need a policy to be shown at all.
    const visibility = getTagVisibility({shouldShowTags: !!policy && policy.areTagsEnabled !== false, policy, policyTags, transaction: rowDraft});
    // Every level is mapped, also the hidden ones, so that the index still fits `visibility` when
    // the list is filtered below.
    const tags = getTagLists(policyTags).map(({name, orderWeight}, level): Field => {
        // With level 0 chosen and level 1 empty, level 1 is highlighted. Level 2 isn't, because
        // the one above it has no choice yet.
        const title = getTagForDisplay(rowDraft, level);
        return {
            title,
            key: `tag${level}`,
            description: name,
            isRequired: visibility[level]?.isTagRequired,
            // A level that a choice above it has just opened
            isHighlighted: !title && level > 0 && !!getTag(rowDraft, level - 1),
            // An `orderWeight` of 0 is kept, since `??` falls back to the position only when the
            // weight is missing.
            getRoute: (backTo) => ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(EDIT, SPLIT_EXPENSE, orderWeight ?? level, ROW_DRAFT_ID, reportID, backTo),
        };
    });
    // This is the order on the screen. Description and date are there for every row, the others
    // only when they apply.
    return [
        toField('description', getShownDescription(getDescription(rowDraft), originalID), ROUTES.MONEY_REQUEST_STEP_DESCRIPTION),
        ...(hasCategories ? [toField('category', category, ROUTES.MONEY_REQUEST_STEP_CATEGORY)] : []),
        ...tags.filter((_tag, level) => visibility[level]?.shouldShow),
        toField('date', formatDay(getFormattedCreated(rowDraft)), ROUTES.MONEY_REQUEST_STEP_DATE),
    ];
}

/** The fields of one row of a split. The steps change a draft of its own, which Save takes into the row. */
export function SplitExpenseEditPage({route}: SplitRouteProps) {
    const {reportID, transactionID, splitExpenseTransactionID: rowID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const [draft] = useKorundWithSnapshot(splitDraftKey(transactionID));
    const [rowDraft] = useKorundWithSnapshot(splitDraftKey(ROW_DRAFT_ID));
    const fields = useComputed(() => rowDraft && listFields(rowDraft, transactionID, reportID, translate), [rowDraft, transactionID, reportID, translate]);
    // A row that was removed here must not turn into "not found" while its page leaves
    const [isRemoved, setIsRemoved] = useState(false);
    const entries = listEntries(draft);
    const entry = entries.find((candidate) => candidate.transactionID === rowID);
    // The row must still be in the split, be editable, and have its draft made for this split. A
    // row draft left from another expense fails the last test.
    const isFound = !!entry && isEntryEditable(entry) && rowDraft?.comment?.originalTransactionID === transactionID;

    const save = singleExecution(() => {
        updateSplitExpenseField(rowDraft, draft, rowID);
        Navigation.goBack(backTo);
    });
    const remove = singleExecution(() => {
        // Must come before the removal, after which `isFound` is false. It keeps the footer steady
        // as well: of 2 entries 1 is left, and the Remove button would vanish while the page
        // leaves.
        setIsRemoved(true);
        removeSplitExpenseField(draft, rowID);
        Navigation.goBack(backTo);
    });

    // The last entry of a split gets no Remove button, so this page can't empty the split.
    return (
        <StepScreenWrapper
            testID="SplitExpenseEditPage"
            headerTitle={translate('splitExpense.subtitle', {
                amount: convertToDisplayString(rowDraft?.amount, rowDraft?.currency),
                merchant: getShownMerchant(rowDraft?.merchant),
            })}
            onBackButtonPress={() => Navigation.goBack(backTo)}
            shouldShowWrapper
            shouldShowNotFoundPage={!isFound && !isRemoved}
        >
            <ScrollView>
                {fields?.map(({key, description, title, isRequired, isHighlighted, getRoute}) => (
                    <MenuItemWithTopDescription
                        key={key}
                        description={description}
                        title={title}
                        numberOfLinesTitle={2}
                        rightLabel={isRequired ? translate('common.required') : ''}
                        highlighted={isHighlighted}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(getRoute(Navigation.getActiveRoute()))}
                    />
                ))}
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                <Button success large pressOnEnter text={translate('common.save')} onPress={save} />
                {(entries.length > 1 || isRemoved) && <Button large text={translate('splitExpense.remove')} onPress={remove} />}
            </FixedFooter>
        </StepScreenWrapper>
    );
}
