/*
 * Draws the main button of an expense and its More menu. Two model functions say which actions
 * apply, and two tables here turn each of those into a text and a handler. The header mounts this
 * component twice on a small screen, once in its bar and once below, and each instance works out
 * for itself whether the buttons are its to draw. The modal of useHoldAndReject is rendered in
 * either case.
 */
import {useRoute} from '@react-navigation/core';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {duplicateExpenses} from '@/components/expenses/header/actions/duplicateExpenses';
import {useHoldAndReject} from '@/components/expenses/header/useHoldAndReject';
import {useIsSettling} from '@/components/expenses/header/useIsSettling';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useDefaultExpensePolicy} from '@/hooks/workspace/useDefaultExpensePolicy';
import type {PlainTranslationKey} from '@/languages';
import {changeMoneyRequestHoldStatus, getReviewNavigationRoute, initSplitExpense, markAsCash, markRejectViolationAsResolved} from '@/libs/actions/IOU';
import {setupMergeTransactionDataAndNavigate} from '@/libs/actions/MergeTransaction';
import {navigateToDetailsPage} from '@/libs/actions/Report';
import {getTransactionThreadPrimaryAction} from '@/libs/model/ReportPrimaryActionUtils';
import {getSecondaryTransactionThreadActions} from '@/libs/model/ReportSecondaryActionUtils';
import {isExpenseSplit, listReplaceable} from '@/libs/model/TransactionUtils';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils';
import {Navigation} from '@/libs/Navigation';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getTransaction} from '@/libs/records/transactions';
import {Growl} from '@/libs/ui/Growl';
import {ROUTES} from '@/ROUTES';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {Report, ReportAction, Transaction, TransactionViolations, ValueOf} from '@/types';
import {useDeleteExpense} from './useDeleteExpense';

const {TRANSACTION_PRIMARY_ACTIONS: PRIMARY, TRANSACTION_SECONDARY_ACTIONS: SECONDARY} = CONST.REPORT;
/**
 * Kept outside the component, so that the icon hook is given the same array on every render.
 */
const ICONS = ['ArrowCollapse', 'Info', 'ReceiptMultiple', 'Split', 'Stopwatch', 'ThumbsDown'] as const;

type ExpenseButtonsProps = {
    thread: Report;
    parentReport: Report;
    action: ReportAction;
    transaction: Transaction;
    violations: TransactionViolations /** A phone has a row of its own for them, but not for the menu alone. */;
    /**
     * The place where this instance stands: false in the header's bar, true in the row beneath it.
     * An instance in the wrong place for the current layout draws no buttons.
     */
    isBelowHeader: boolean;
};

/**
 * What the main button and a menu row have in common. The text is held as a key and translated
 * where it is drawn, and the icon is used by the menu alone.
 */
type Entry = {textKey: PlainTranslationKey; icon?: ImageAsset; run: () => unknown};

/** The main button of an expense, and its More menu. */
export function ExpenseButtons({thread, parentReport, action, transaction, violations, isBelowHeader}: ExpenseButtonsProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const mayDecide = useDecisionAccess();
    const {hold, reject, explanationModal} = useHoldAndReject(parentReport);
    const defaultPolicy = useDefaultExpensePolicy();
    const askAndDelete = useDeleteExpense(thread);
    // True when the way back leads to the review of duplicates itself. The query is cut off first:
    // "/r/5/duplicates/review?x=1" becomes "/r/5/duplicates/review" and matches, while a path that
    // goes on after "review" does not. Without a backTo it is false.
    const isInDuplicateReview = !!getTextParam(useRoute(), 'backTo')?.split('?')[0]?.endsWith('/duplicates/review');
    const {transactionID} = transaction;
    const threadID = thread.reportID;

    // Both choices are made together from the same policy and records. The dependencies name the
    // props and the flag; the user, the policy and the original expense are looked up inside.
    const {primary, secondary} = useComputed(() => {
        const email = getCurrentUserEmail();
        const policy = getPolicy(parentReport.policyID);
        const original = getTransaction(transaction.comment?.originalTransactionID ?? undefined);
        return {
            primary: getTransactionThreadPrimaryAction(
                email,
                getCurrentUserAccountID(),
                thread,
                parentReport,
                transaction,
                violations,
                policy,
                isInDuplicateReview,
            ),
            secondary: getSecondaryTransactionThreadActions(email, parentReport, transaction, action, original, policy, thread),
        };
    }, [thread, parentReport, transaction, action, violations, isInDuplicateReview]);

    // Follows the primary action. While it is true, the main button cannot be pressed.
    const isSettling = useIsSettling(primary);

    // Shared by the main button and the menu. The right to decide is checked at the press, not
    // while rendering, and a refusal leaves the hold as it is.
    const removeHold = () => mayDecide() && changeMoneyRequestHoldStatus(action);
    // Goes from the violations to the IDs of the duplicates, then to their transactions, and
    // passes on those that listReplaceable lets through. The early return matters: without it a
    // review would be opened with nothing to replace.
    const keepThisOne = () => {
        const duplicates = listReplaceable(listDuplicateIDs(violations).map(getTransaction));
        if (duplicates.length === 0) {
            // It is another one that has to stay, and the review offers that.
            Navigation.goBack();
            return;
        }
        Navigation.navigate(getReviewNavigationRoute(Navigation.getActiveRoute(), threadID, transaction, duplicates));
    };

    // The full Record makes the compiler ask for an entry for each primary action, so a new one
    // cannot be forgotten here.
    const mainButtons: Record<ValueOf<typeof PRIMARY>, Entry> = {
        [PRIMARY.REMOVE_HOLD]: {textKey: 'iou.unhold', run: removeHold},
        [PRIMARY.MARK_AS_RESOLVED]: {textKey: 'iou.markAsResolved', run: () => markRejectViolationAsResolved(transactionID, threadID)},
        [PRIMARY.REVIEW_DUPLICATES]: {
            textKey: 'iou.reviewDuplicates',
            // An empty result becomes undefined, so that the route is not given a blank way back.
            run: () => Navigation.navigate(ROUTES.TRANSACTION_DUPLICATE_REVIEW_PAGE.getRoute(threadID, Navigation.getReportRHPActiveRoute() || undefined)),
        },
        [PRIMARY.KEEP_THIS_ONE]: {textKey: 'violations.keepThisOne', run: keepThisOne},
        [PRIMARY.MARK_AS_CASH]: {textKey: 'iou.markAsCash', run: () => markAsCash(transactionID, threadID)},
    };
    // Partial, unlike the table above: a secondary action without an entry compiles, and is then
    // left out of the menu.
    const entries: Partial<Record<ValueOf<typeof SECONDARY>, Entry>> = {
        [SECONDARY.HOLD]: {textKey: 'iou.hold', icon: icons.Stopwatch, run: () => hold(action)},
        [SECONDARY.REMOVE_HOLD]: {textKey: 'iou.unhold', icon: icons.Stopwatch, run: removeHold},
        [SECONDARY.REJECT]: {textKey: 'common.reject', icon: icons.ThumbsDown, run: () => reject(action)},
        [SECONDARY.SPLIT]: {textKey: isExpenseSplit(transaction) ? 'iou.editSplits' : 'iou.split', icon: icons.Split, run: () => initSplitExpense(transaction)},
        [SECONDARY.MERGE]: {
            textKey: 'common.merge',
            icon: icons.ArrowCollapse,
            run: () => setupMergeTransactionDataAndNavigate(transactionID, [transaction], localeCompare),
        },
        [SECONDARY.DUPLICATE]: {
            textKey: 'common.duplicateExpense',
            icon: icons.ReceiptMultiple,
            run: () => {
                duplicateExpenses([transaction], [getPolicy(parentReport.policyID), defaultPolicy]);
                Growl.success(translate('reportHeader.duplicated'));
            },
        },
        [SECONDARY.VIEW_DETAILS]: {
            textKey: 'iou.viewDetails',
            icon: icons.Info,
            run: () => navigateToDetailsPage(thread, Navigation.getReportRHPActiveRoute() || undefined),
        },
        [SECONDARY.DELETE]: {textKey: 'common.delete', icon: LedgerraIcons.Trashcan, run: askAndDelete},
    };
    // The menu keeps the order of the secondary actions. An action waits until the menu has been
    // hidden, as some, such as delete, open a modal of their own. The void drops whatever run
    // returns, a promise included.
    const options = secondary.flatMap((value) => {
        const entry = entries[value];
        return entry ? {value, text: translate(entry.textKey), icon: entry.icon, shouldCallAfterModalHide: true, onSelected: () => void entry.run()} : [];
    });

    const main = primary && mainButtons[primary];
    const isStacked = isSmallScreenWidth && !!main;
    // On a small screen with a main action the lower instance draws and the one in the bar does
    // not; in the other cases it is the reverse. An instance without buttons still returns its
    // modal: if putting an expense on hold brings up a main action, the buttons move to the lower
    // row, and the modal opened from the bar must stay mounted.
    if (isStacked !== isBelowHeader) {
        return explanationModal;
    }
    // With no main action on a small screen, the menu stays in the bar and shrinks to an icon.
    const isMenuAlone = isSmallScreenWidth && !main;
    // In the lower row both buttons take an equal part of the width. Elsewhere this is false,
    // which React Native ignores as a style.
    const share = isStacked && styles.flex1;
    return (
        <View style={[styles.flexRow, styles.gap2, isStacked ? [styles.ph5, styles.pb3] : !isMenuAlone && styles.mr2]}>
            {!!main && (
                <Button success text={translate(main.textKey)} style={share} isDisabled={isSettling} shouldStayNormalOnDisable onPress={() => main.run()} />
            )}
            <ButtonWithDropdownMenu
                success={false}
                options={options}
                customText={translate('common.more')}
                isSplitButton={false}
                shouldAlwaysShowDropdownMenu
                isIconOnly={isMenuAlone}
                wrapperStyle={share}
                onPress={() => {}}
            />
            {explanationModal}
        </View>
    );
}
