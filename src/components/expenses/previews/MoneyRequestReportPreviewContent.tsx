/*
 * Draws the inside of a report's card: a head with name and status, the expenses in a scrolling
 * row, and a foot with the total and a button. The texts are computed together from the report and
 * its transactions. One carousel state gives the cards their width and tells the arrow buttons and
 * the Tab key which card leads. Presses on the head, the cards and the notices lead to the same
 * onOpenReport, while the button in the foot works with the steps of the report.
 */
import {ScrollView, View} from 'react-native';
import Animated, {FadeIn, LayoutAnimationConfig} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PrevNextButtons} from '@/components/kit/buttons/PrevNextButtons';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {getMoneyRequestSpendBreakdown, getReportName, getSumText, hasUpdatedTotal, isIOUReport} from '@/libs/model/ReportUtils';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {StyleVariables} from '@/styles';
import type {Report, Transaction} from '@/types';
import {useReportSteps} from '../header/useReportSteps';
import {getShareOfDebt} from './describeExpenseCard';
import {getReportStatusLine} from './describeReportCard';
import {ReportCardButton} from './ReportCardButton';
import {type CardKeyProps, TransactionPreview, type TransactionPreviewProps} from './TransactionPreview';
import {TransactionPreviewSkeleton} from './TransactionPreviewContent';
import {useCarousel} from './useCarousel';

/** A report may have hundreds. The rest is seen in the report itself. */
const MAX_CARDS = 10;
const SCROLL_EVENT_MS = 32;
const SIDE = StyleVariables.iconSizeExtraLarge;

type ContentProps = {report: Report; transactions: readonly Transaction[]; isPending: boolean; onOpenReport: () => void};

/**
 * Finds the action that belongs to a transaction, since the row is built from transactions and the
 * preview wants an action. The looked-up values come after the spread, so the other props can't
 * replace them.
 */
function CarouselItem({transaction, ...card}: Omit<TransactionPreviewProps, 'action'> & {transaction: Transaction}) {
    const {reportID, transactionID} = transaction;
    const action = useComputed(() => getIOUActionForReportID(reportID, transactionID), [reportID, transactionID]);
    return <TransactionPreview {...card} action={action} transactionID={transactionID} />;
}

/**
 * Stands in for expenses in three cases: an empty report, expenses that can't load offline, and
 * those beyond the last card shown. Only the last is part of the row, so only there are a width
 * and keyProps passed. The spread comes first, so that role, label, style and press handler set
 * here win over keyProps.
 */
function NoticeCard({text, width, keyProps, onPress}: {text: string; width?: number; keyProps?: CardKeyProps; onPress: () => void}) {
    const styles = useThemeStyles();
    return (
        <PressableWithoutFeedback
            {...keyProps}
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={text}
            style={[styles.expenseCard, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap3, styles.p4, {width}]}
            focusStyle={styles.focusRingInset}
            onPress={onPress}
        >
            <Icon src="Folder" width={SIDE} height={SIDE} />
            <Text style={[styles.colorMuted, styles.textAlignCenter]}>{text}</Text>
        </PressableWithoutFeedback>
    );
}

/** Name and state of a report, a row of its expenses, its total and its one button. */
export function MoneyRequestReportPreviewContent({report, transactions, isPending, onOpenReport}: ContentProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const showMenu = useMessageMenu();
    const {isOffline} = useNetwork();
    // The foot's row, its button and the hold menu all use this one object, so they act on the
    // same state.
    const steps = useReportSteps(report);
    // Takes the first ones in the order given by the caller, so the sorting has to be done before.
    const shown = transactions.slice(0, MAX_CARDS);
    const restCount = transactions.length - shown.length;
    // The notice about the rest counts as one card, however many it stands for. With 14
    // transactions, 10 are shown, 4 remain and there are 11 cards; with 7, nothing remains and
    // there are 7.
    const cardCount = shown.length + Math.sign(restCount);
    // The carousel and the arrow keys must get the same count. If the notice were left out of one
    // of them, it would have a place that the other doesn't know.
    const {scrollerRef, itemWidth, step, index, lastIndex, handleChange, onScroll, onLayout} = useCarousel(cardCount);
    const {getControlProps} = useControlGroupKeys({count: cardCount});
    /** The Tab key stops at the leading card, and the arrow keys move on from there. */
    const getKeyProps = (place: number) => ({...getControlProps(place), tabIndex: place === index ? (0 as const) : (-1 as const)});
    // Expenses that are about to be deleted are left out of the status line, but are still passed
    // on for the total and checked for the direction of the debt. A single expense with a negative
    // share is enough to make all cards show payer and receiver. An unknown total is still shown,
    // in the pending style.
    const {name, status, total, isTotalKnown, goesBothWays} = useComputed(
        () => ({
            name: getReportName(report),
            status: getReportStatusLine(
                report,
                transactions.filter((transaction) => !isTransactionPendingDelete(transaction)),
            ),
            total: getSumText(getMoneyRequestSpendBreakdown(report).totalDisplaySpend, report.currency, transactions),
            isTotalKnown: hasUpdatedTotal(report, getPolicy(report.policyID)),
            goesBothWays:
                isIOUReport(report) &&
                transactions.some((expense) => getShareOfDebt(report, expense, getIOUActionForReportID(report.reportID, expense.transactionID)) < 0),
        }),
        [report, transactions],
    );

    const renderExpenses = () => {
        // No transactions can mean an empty report or one whose expenses haven't arrived. The
        // report's own total and count tell the two apart.
        if (transactions.length === 0) {
            const {transactionCount: count} = report;
            // Both must be zero or missing before the report is called empty. A total without
            // loaded expenses leads to the skeleton instead.
            if (!report.total && !count) {
                return <NoticeCard text={translate('expenseView.emptyReport')} onPress={onOpenReport} />;
            }
            // Without a connection they don't come.
            return isOffline && count ? (
                <NoticeCard text={translate('searchPage.expenseCount', {count})} onPress={onOpenReport} />
            ) : (
                <View style={[styles.expenseCard, (count ?? 0) > 1 && {width: itemWidth}]}>
                    <TransactionPreviewSkeleton />
                </View>
            );
        }
        // Item width and snap interval come from the same carousel state, so a swipe comes to rest
        // at a card's edge. The notice follows the last transaction and takes the place
        // shown.length: after 10 cards, at places 0 to 9, it has place 10.
        return (
            <ScrollView
                ref={scrollerRef}
                horizontal
                // Its cards lead through it. A browser would make it a stop of the Tab key wherever they are none.
                tabIndex={-1}
                showsHorizontalScrollIndicator={false}
                snapToInterval={step}
                decelerationRate="fast"
                scrollEventThrottle={SCROLL_EVENT_MS}
                style={styles.reportCardCarousel}
                contentContainerStyle={styles.reportCardCarouselContent}
                onScroll={onScroll}
                onLayout={onLayout}
            >
                {shown.map((transaction, place) => (
                    <CarouselItem
                        key={transaction.transactionID}
                        keyProps={getKeyProps(place)}
                        transaction={transaction}
                        chatReportID={report.chatReportID}
                        transactionPreviewWidth={itemWidth}
                        shouldShowPayerAndReceiver={goesBothWays}
                        shouldHidePendingState={isPending}
                        onPreviewPressed={onOpenReport}
                    />
                ))}
                {restCount > 0 && (
                    <NoticeCard
                        text={translate('expenseView.moreExpenses', {count: restCount})}
                        width={itemWidth}
                        keyProps={getKeyProps(shown.length)}
                        onPress={onOpenReport}
                    />
                )}
            </ScrollView>
        );
    };

    // The status is also the key of its animated view, so a changed text mounts a new view that
    // fades in, while skipEntering holds the fade back when the card first appears. The arrow
    // buttons are left out on narrow layouts and when there is nowhere to move. At either end the
    // matching handler is undefined, so index never leaves the range from 0 to lastIndex through
    // them. The foot lets touches beside the button through to the card's ground.
    return (
        <>
            <View style={styles.reportCardHead}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={`${name}, ${status}, ${total}`}
                    style={[styles.flex1, styles.gap0Half]}
                    onPress={onOpenReport}
                    onLongPress={showMenu}
                >
                    <Text numberOfLines={2} style={styles.textStrong}>
                        {name}
                    </Text>
                    <LayoutAnimationConfig skipEntering>
                        <Animated.View key={status} entering={FadeIn}>
                            <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                {status}
                            </Text>
                        </Animated.View>
                    </LayoutAnimationConfig>
                </PressableWithoutFeedback>
                {!shouldUseNarrowLayout && lastIndex > 0 && (
                    <PrevNextButtons
                        previousLabel={translate('expenseView.previousExpenses')}
                        nextLabel={translate('expenseView.nextExpenses')}
                        onPrevious={index > 0 ? () => handleChange(index - 1) : undefined}
                        onNext={index < lastIndex ? () => handleChange(index + 1) : undefined}
                    />
                )}
            </View>
            {renderExpenses()}
            <View pointerEvents="box-none" style={styles.reportCardFoot}>
                <View pointerEvents="none" style={!isTotalKnown && styles.offlineFeedbackPending}>
                    <Text style={styles.textLabelSupporting}>{translate('common.total')}</Text>
                    <Text testID="ReportCardTotal" style={[styles.textStrong, styles.textTabular]}>
                        {total}
                    </Text>
                </View>
                <View {...steps.buttonRowProps} style={[styles.noOutline, styles.mw100]}>
                    <ReportCardButton report={report} steps={steps} onOpenReport={onOpenReport} />
                </View>
            </View>
            {steps.holdMenu}
        </>
    );
}
