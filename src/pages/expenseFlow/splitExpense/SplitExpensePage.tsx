/*
 * Edits how an expense is divided, by amount, by percentage or by date. The page reads the split
 * draft and the saved expense from the store and opens the editor once both are there. The editor
 * derives its rows from the two, and every change is written to the draft, which brings new rows
 * back. Refusals and typed percentages are local state, tied to the entries they were made for.
 * Saving checks the draft, and then shows an error, closes the page or sends the parts.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {KorundTabNavigator, TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {TabSelector} from '@/components/kit/layout/TabSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {
    addSplitExpenseField,
    clearSplitTransactionDraftErrors,
    evenlyDistributeSplitExpenseAmounts,
    followSplitOriginal,
    initDraftSplitExpenseDataForEdit,
    listSplitSources,
    splitDraftKey,
    updateSplitExpenseAmountField,
    updateSplitTransactionsFromSplitExpensesFlow,
} from '@/libs/actions/IOU';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {isSplitOriginal} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {softKeyboard} from '@/platform/softKeyboard';
import {LedgerraIcons} from '@/styles';
import type {Transaction} from '@/types';
import {SplitDateForm} from './SplitDateForm';
import {SplitAmountList, SplitPercentageList} from './SplitList';
import {buildSplitRows, getShownMerchant} from './splitRows';
import {checkSplit, describeDifference, findOtherHalf, listEntries, readTypedAmount} from './splitRules';
import type {SplitMode, SplitRouteProps, SplitRow} from './types';

const {AMOUNT, DATE, PERCENTAGE} = CONST.TAB.SPLIT;

/**
 * Expects a draft that has its list of entries, which the page below makes sure of before it
 * renders this.
 */
function SplitEditor({route, draft, original}: SplitRouteProps & {draft: Transaction; original: Transaction}) {
    const {reportID, transactionID, splitExpenseTransactionID: openedID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const searchContext = useSearchActions();
    // Kept from the first render, so the title doesn't change if the saved expense becomes a split
    // while the page is open.
    const [wasSplit] = useState(() => isSplitOriginal(original));
    // A message is about the rows as they were at the press
    const [lastRefusal, setRefusal] = useState<{text: string; isAboutEmptyRows: boolean; draft: Transaction}>();
    // The lists are compared by reference. A new list of entries drops the message, while a change
    // elsewhere in the draft, such as cleared errors, leaves it if the list is the same.
    const refusal = lastRefusal && listEntries(lastRefusal.draft) === listEntries(draft) ? lastRefusal : undefined;
    // 70% of an odd amount is a cent off. What was typed stays, and so does what it leaves.
    const [typed, setTyped] = useState<{percentages: Record<string, number>; draft: Transaction}>();
    // The same rule holds here: once the entries change in another way, say by a new row, the
    // percentages come from the amounts again.
    const percentages = typed && listEntries(typed.draft) === listEntries(draft) ? typed.percentages : undefined;
    // A typed 0 must win over the computed percentage, hence `??` and not `||`.
    const rows = useComputed(
        () => buildSplitRows(draft, original, openedID, translate).map((row) => ({...row, percentage: percentages?.[row.transactionID] ?? row.percentage})),
        [draft, original, openedID, translate, percentages],
    );
    const difference = describeDifference(draft, original, translate);
    // A refusal hides the running difference until the rows change.
    const message = refusal ? {text: refusal.text, isError: true} : difference;
    // Dividing anew would change the parts that have been approved or paid
    const canRedistribute = rows.every(({isEditable}) => isEditable);

    const save = singleExecution(() => {
        const {error, isAboutEmptyRows = false, isUnchanged} = checkSplit(draft, original, translate);
        if (draft.errors) {
            // Errors that the draft carries are cleared at the press, whatever the check has
            // found.
            clearSplitTransactionDraftErrors(transactionID);
        }
        if (error) {
            // The checked draft is kept with the text, as later renders compare its entries with
            // the present ones.
            setRefusal({text: error, isAboutEmptyRows, draft});
        } else if (isUnchanged) {
            // Nothing differs, so nothing is sent.
            Navigation.dismissModal();
        } else {
            // The action is looked up by the part that the page was opened on, or by the expense
            // itself if the route names no part.
            updateSplitTransactionsFromSplitExpensesFlow({
                transactionData: {reportID: draft.reportID ?? reportID, originalTransactionID: transactionID, splitExpenses: listEntries(draft)},
                searchContext,
                firstIOU: getIOUActionForReportID(reportID, openedID ?? transactionID),
            });
        }
    });

    // After a refusal about empty rows, the rows with an amount of 0 are marked.
    const listProps = {
        rows: refusal?.isAboutEmptyRows ? rows.map((row) => ({...row, hasError: row.amount === 0})) : rows,
        initiallyFocusedOptionKey: openedID,
        onSelectRow: (row: SplitRow) => initDraftSplitExpenseDataForEdit(draft, row.transactionID, reportID),
        // An amount changes its own row only. A percentage also gives the remainder to the other
        // half, if `findOtherHalf` names one.
        onSplitExpenseValueChange: (rowID: string, text: string, mode: SplitMode) => {
            // The `draft` of this render lacks the writes made below, so each step reads the store
            // again.
            const getLatest = () => Korund.get(splitDraftKey(transactionID)) ?? draft;
            const amount = readTypedAmount(getLatest(), rowID, text, mode);
            updateSplitExpenseAmountField(getLatest(), rowID, amount);
            if (mode !== PERCENTAGE) {
                return;
            }
            const otherHalf = findOtherHalf(getLatest(), rowID);
            // The other half is a subtraction, not a percentage of its own, so the two add up: if
            // 70% of 1001 is read as 701, it gets 300.
            updateSplitExpenseAmountField(getLatest(), otherHalf?.transactionID, draft.amount - amount);
            // Empty text or text that is no number counts as 0, and '150' counts as 100.
            const percentage = Math.min(Number(text) || 0, 100);
            // Rounding to one decimal removes what floating-point subtraction may leave: 33.3
            // gives 66.7.
            const rest = Number((100 - percentage).toFixed(1));
            // The draft is read after both writes. With that of this render, the entries would
            // differ at the next one, and the typed percentages would be dropped at once.
            setTyped({percentages: {[rowID]: percentage, ...(otherHalf && {[otherHalf.transactionID]: rest})}, draft: getLatest()});
        },
        listFooterContent: (
            <View style={[styles.flexRow, styles.flexWrap, styles.gap2, styles.ph5, styles.pv2]}>
                <Button icon={LedgerraIcons.Plus} text={translate('splitExpense.add')} onPress={() => addSplitExpenseField(original, draft)} />
                {canRedistribute && <Button text={translate('splitExpense.makeEven')} onPress={() => evenlyDistributeSplitExpenseAmounts(draft)} />}
            </View>
        ),
        message,
        onSave: save,
    };

    // The date tab goes together with the button that makes the parts even: one row that can't be
    // edited removes both, since either would replace amounts that must stay.
    return (
        <ScreenWrapper testID="SplitExpensePage" shouldEnableMaxHeight>
            <HeaderWithBackButton
                title={translate(wasSplit ? 'iou.editSplits' : 'iou.split')}
                subtitle={translate('splitExpense.subtitle', {
                    amount: convertToDisplayString(draft.amount, draft.currency),
                    merchant: getShownMerchant(draft.merchant),
                })}
                onBackButtonPress={() => Navigation.goBack(backTo)}
            />
            <KorundTabNavigator
                id={CONST.TAB.SPLIT_EXPENSE_TAB_ID}
                defaultSelectedTab={AMOUNT}
                tabBar={TabSelector}
                lazyLoadEnabled
                onTabSelected={() => softKeyboard.dismiss()}
            >
                <TopTab.Screen name={AMOUNT}>{() => <SplitAmountList {...listProps} />}</TopTab.Screen>
                <TopTab.Screen name={PERCENTAGE}>{() => <SplitPercentageList {...listProps} />}</TopTab.Screen>
                {canRedistribute && <TopTab.Screen name={DATE}>{() => <SplitDateForm draft={draft} original={original} />}</TopTab.Screen>}
            </KorundTabNavigator>
        </ScreenWrapper>
    );
}

/** Divides an expense into parts, or changes the parts that it has. All happens in a draft until it is saved. */
export function SplitExpensePage({route}: SplitRouteProps) {
    const [draft] = useKorundWithSnapshot(splitDraftKey(route.params.transactionID));
    const [original] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, route.params.transactionID));
    // Isn't drawn anywhere. It is there so that the effect below runs again when one of the parts
    // changes.
    const sources = useComputed(() => original && listSplitSources(original), [original]);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the rows follow the parts too
    useEffect(() => {
        // The effect depends on the draft that this call is given to update, so the call must come
        // to rest once the draft matches, or the two would go round in circles.
        if (draft && original) {
            followSplitOriginal(original, draft);
        }
    }, [draft, original, sources]);
    // An empty list of entries still opens the editor. A missing list, or a missing record, shows
    // "not found".
    return draft?.comment?.splitExpenses && original ? <SplitEditor route={route} draft={draft} original={original} /> : <NotFoundPage />;
}
