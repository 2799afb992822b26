/*
 * Draws the header of a single expense. It starts from the thread, looks up the action, the
 * transaction, the parent report and its policy, and hands them to the buttons, the refusal step
 * and the status line. Parts whose records are not there yet are left out, while the bar with the
 * name is drawn regardless. The width of the screen and the kind of pane decide where the buttons
 * and the paging arrows go.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {RefusedExpenseStep} from '@/components/expenses/header/RefusedExpenseStep';
import {BackButton} from '@/components/kit/buttons/BackButton';
import {SearchButton} from '@/components/kit/buttons/SearchButton';
import {AvatarWithDisplayName} from '@/components/messages/heading/AvatarWithDisplayName';
import {ParentNavigationSubtitle} from '@/components/messages/heading/ParentNavigationSubtitle';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useTransactionViolations} from '@/hooks/expenses/useTransactionViolations';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getExpenseShownIn, getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Report} from '@/types';
import {ExpenseButtons} from './ExpenseButtons';
import {ExpenseStatusLine} from './ExpenseStatusLine';
import {MoneyRequestReportTransactionsNavigation, useExpenseNeighbours} from './MoneyRequestReportTransactionsNavigation';

type MoneyRequestHeaderProps = {
    /** The expense's thread. */
    report: Report;
    /**
     * Used only in the narrow layout, as there is no back button in the wide one.
     */
    onBackButtonPress: () => void;
    /** Further buttons, at the very end. */
    children?: ReactNode;
};

/** The top of one expense: what it is, where it belongs, what can be done with it and what it waits for. */
export function MoneyRequestHeader({report, onBackButtonPress, children}: MoneyRequestHeaderProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isSmallScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    // The thread leads to its action, the action to the ID of the transaction, and that to the
    // transaction. The policy is that of the parent report, not of the thread. Each of the four
    // may be undefined, so what follows has to check.
    const {action, transaction, parentReport, policy} = useComputed(() => {
        const expenseAction = getExpenseShownIn(report);
        const parent = getReport(report.parentReportID);
        return {
            action: expenseAction,
            transaction: getTransaction(getLinkedTransactionID(expenseAction)),
            parentReport: parent,
            policy: getPolicy(parent?.policyID),
        };
    }, [report]);
    // Called even when there is no transaction, since hooks must run in the same order on every
    // render.
    const violations = useTransactionViolations(transaction?.transactionID);
    const {parent} = useReportHeading(report);
    // The navigation component finds the neighbours again for itself and renders null without any.
    // They are needed here as well because an element counts as truthy even if it renders null,
    // and the layout would then keep room for arrows that do not appear.
    const neighbours = useExpenseNeighbours(transaction?.transactionID);
    const paging = isInNarrowPaneModal && !!transaction && (!!neighbours.previous || !!neighbours.next) && (
        <MoneyRequestReportTransactionsNavigation currentTransactionID={transaction.transactionID} />
    );
    // A phone's first line has no room for the arrows beside the expense's name.
    const isPagingBelow = isSmallScreenWidth && !!paging;
    // All or nothing: the buttons need each of these records, so if one is missing there are no
    // buttons at all. The same props go to both instances below, which differ only in
    // isBelowHeader.
    const expense = action && transaction && parentReport && {thread: report, parentReport, action, transaction, violations};

    return (
        <View testID="MoneyRequestHeader" style={[styles.appBG, styles.borderBottom]}>
            <View style={[styles.headerBar, styles.pv2, styles.pr3, !shouldUseNarrowLayout && styles.pl5]}>
                {shouldUseNarrowLayout && <BackButton onPress={onBackButtonPress} />}
                <View style={[styles.flex1, styles.flexRow, styles.mr2]}>
                    <AvatarWithDisplayName report={report} shouldShowParent={!isPagingBelow} />
                </View>
                {!!expense && <ExpenseButtons {...expense} isBelowHeader={false} />}
                {!isPagingBelow && !!paging && <View style={styles.mh2}>{paging}</View>}
                {!isInNarrowPaneModal && <SearchButton />}
                {children}
            </View>
            {isPagingBelow && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pb2]}>
                    <View style={styles.flex1}>
                        <ParentNavigationSubtitle
                            parentNavigationSubtitleData={parent}
                            parentReportID={report.parentReportID}
                            parentReportActionID={report.parentReportActionID}
                        />
                    </View>
                    {paging}
                </View>
            )}
            {isSmallScreenWidth && !!expense && <ExpenseButtons {...expense} isBelowHeader />}
            {!!transaction && <RefusedExpenseStep transaction={transaction} />}
            {!!transaction && <ExpenseStatusLine transaction={transaction} violations={violations} report={parentReport} policy={policy} />}
        </View>
    );
}
