/*
 * Puts one report on the screen by first gathering facts and then choosing parts. A reduced copy
 * of the report passes a gate of readiness and access, and what passes feeds the hooks for
 * expenses and money reports. These may replace the ordinary header and list with their own, or
 * ask to wait. The markup then falls back step by step: special part, ordinary part, skeleton, and
 * the not-found view once nothing is loading any more.
 */
import {useRoute} from '@react-navigation/core';
import {View} from 'react-native';
import {ReportFooter} from '@/components/chat/composer/ReportFooter';
import {HeaderView, ReportHeaderSkeletonView} from '@/components/chat/header';
import {ReportActionsListLoadingSkeleton, ReportActionsView} from '@/components/chat/list';
import {ReactionListWrapper} from '@/components/emoji/reactions/ReactionListWrapper';
import {DragAndDropProvider} from '@/components/kit/files/DragAndDrop';
import {BelowHeader} from '@/components/kit/layout/BelowHeader';
import {FullPageNotFoundView, FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {SidePanelButton} from '@/components/shell/SidePanel/SidePanelButton';
import {useIsReportReadyToDisplay} from '@/hooks/chat/useIsReportReadyToDisplay';
import {ReceiptPaneContext} from '@/hooks/expenses/ReceiptPaneContext';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {canAccessReport, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReportAction} from '@/libs/records/reportActions';
import {FS} from '@/libs/services/SessionRecording';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import {goBackFromSearchMoneyRequest} from './goBackFromSearchMoneyRequest';
import {getKeptReport} from './keptReport';
import {useExpenseScreen} from './useExpenseScreen';
import {useDraftOfThread, useGoToReport} from './useGoToReport';
import {useLeaveVanishedReport} from './useLeaveVanishedReport';
import {useMoneyReportView} from './useMoneyReportView';
import {useAreReportsLoading, useNoteVisit, useOpenReport} from './useOpenReport';
import {useSetOwnParams} from './useSetOwnParams';

/**
 * The link and the way back are optional; without a link the list has no message to lead to.
 */
type OpenedReportProps = {reportID: string; linkedReportActionID: string | undefined; backTo: string | undefined};

/** Header, list and footer of one report, or why there are none. */
export function OpenedReport({reportID, linkedReportActionID, backTo}: OpenedReportProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isInNarrowPaneModal} = useResponsiveLayout();
    const setParams = useSetOwnParams();

    // A reduced copy, so changes to fields that no part here reads don't redraw the screen.
    const keptReport = useComputed(() => getKeptReport(reportID), [reportID]);
    const {isCurrentReportLoadedFromKorund} = useIsReportReadyToDisplay(keptReport, reportID);
    // Worked out together from the kept report, before the gate below. The thread's ID is
    // therefore known to the hooks even while the report itself is still held back.
    const {isAccessible, parentReportAction, transactionThreadReportID, fsClass} = useComputed(
        () => ({
            isAccessible: canAccessReport(keptReport, Korund.get(KORUNDKEYS.BETAS), isReportIDArchived(reportID)),
            parentReportAction: getReportAction(keptReport?.parentReportID, keptReport?.parentReportActionID),
            transactionThreadReportID: getOneTransactionThreadReport(keptReport)?.reportID,
            fsClass: FS.getChatFSClass(keptReport),
        }),
        [keptReport, reportID],
    );
    // The single gate for everything drawn below: the report exists here only if it is both loaded
    // and accessible. Parts should take this one and not the kept report, or they could show a
    // chat the person has no access to.
    const report = isCurrentReportLoadedFromKorund && isAccessible ? keptReport : undefined;

    // Comes before the hooks that follow because they need to know whether the opening is still
    // under way.
    const isOpening = useOpenReport(reportID, linkedReportActionID);
    useGoToReport(reportID, linkedReportActionID, isOpening);
    useDraftOfThread(reportID, transactionThreadReportID);
    // The order matters: the money view needs to know whether this is an expense.
    const expense = useExpenseScreen(report, isOpening);
    const money = useMoneyReportView(report, expense.isExpense);
    // Either hook can hold back the ordinary header and messages, which would otherwise appear for
    // a moment and then be replaced.
    const isWaitingForCode = expense.isWaiting || money.isWaiting;
    // Opens the thread of a report's single transaction as well, or else the thread that the
    // expense names. Its result is left aside, so the skeleton and the not-found view follow the
    // report itself and not its thread.
    useOpenReport(transactionThreadReportID ?? expense.threadID);
    const areReportsLoading = useAreReportsLoading();
    useNoteVisit(reportID);
    // Gets the kept report and not the gated one, so a report that is merely held back can be told
    // from one that is gone.
    useLeaveVanishedReport(reportID, keptReport);

    const isInSearch = useRoute().name === SCREENS.SEARCH.MONEY_REQUEST_REPORT;
    // Three ways back: the search area has its own rule, a narrow pane goes back without a
    // fallback, and elsewhere the route's address is used, or home if that is missing or empty.
    const goBack = () => (isInSearch ? goBackFromSearchMoneyRequest() : Navigation.goBack(isInNarrowPaneModal ? undefined : backTo || ROUTES.HOME));

    const panelButton = !shouldUseNarrowLayout && <SidePanelButton />;
    // The money view's header wins over the expense's. If neither gives one, the ordinary header
    // is used.
    const Header = money.Header ?? expense.Header;
    // Stays empty without a report, and also while waiting with no special header at hand; the
    // skeleton then takes its place. A special header is shown even while the other hook still
    // waits.
    const header =
        report && Header ? (
            <Header report={report} onBackButtonPress={goBack}>
                {panelButton}
            </Header>
        ) : (
            report &&
            !isWaitingForCode && (
                <HeaderView report={report} parentReportAction={parentReportAction} onBackButtonPress={goBack}>
                    {panelButton}
                </HeaderView>
            )
        );
    // Stands in for the messages when the money view brings its own list, as it comes first in the
    // choice below.
    const table = report && money.List && <money.List report={report} linkedReportActionID={linkedReportActionID} isOpening={isOpening} />;
    // Once the person leaves the linked message, its ID is taken out of the route's parameters, so
    // the link no longer holds the list.
    const messages = report && !isWaitingForCode && (
        <ReportActionsView
            report={report}
            parentReportAction={parentReportAction}
            transactionThreadReportID={transactionThreadReportID}
            linkedReportActionID={linkedReportActionID}
            isLoadingInitialReportActions={isOpening}
            onLeaveLink={() => setParams({reportActionID: undefined})}
        />
    );

    // Not found needs three things at once: no report, no opening under way and no reports
    // loading. For example, a missing report with the opening still running shows skeletons; when
    // that ends and the reports are loaded too, the not-found view takes over.
    return (
        <ScreenWrapper testID="ReportScreen" shouldShowOfflineIndicator={false} shouldEnableMaxHeight canDragKeyboard>
            <FullPageNotFoundView
                shouldShow={!report && !isOpening && !areReportsLoading}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={goBack}
                shouldShowLink={shouldUseNarrowLayout}
            >
                <ReactionListWrapper>
                    <BelowHeader header={header || <ReportHeaderSkeletonView onBackButtonPress={goBack} />}>
                        <DragAndDropProvider>
                            <View style={[styles.flex1, styles.flexRow]} {...{fsClass}}>
                                {!!expense.ReceiptPane && (
                                    <View style={styles.expenseViewReceiptPane}>
                                        <expense.ReceiptPane reportID={reportID} fillSpace />
                                    </View>
                                )}
                                <View style={[expense.ReceiptPane ? styles.expenseViewBesideReceipt : styles.flex1, styles.justifyContentEnd]}>
                                    <ReceiptPaneContext value={!!expense.ReceiptPane}>
                                        {table || messages || (
                                            <FullPageOfflineBlockingView>
                                                <ReportActionsListLoadingSkeleton />
                                            </FullPageOfflineBlockingView>
                                        )}
                                    </ReceiptPaneContext>
                                    <ReportFooter reportID={reportID} />
                                </View>
                            </View>
                        </DragAndDropProvider>
                    </BelowHeader>
                </ReactionListWrapper>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
