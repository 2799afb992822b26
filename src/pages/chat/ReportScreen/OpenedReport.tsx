import {useEffect} from 'react';
import {View} from 'react-native';
import {ReportFooter} from '@/components/chat/composer/ReportFooter';
import {HeaderView, ReportHeaderSkeletonView} from '@/components/chat/header';
import {ReportActionsListLoadingSkeleton, ReportActionsView} from '@/components/chat/list';
import {ReactionListWrapper} from '@/components/emoji/reactions/ReactionListWrapper';
import {DragAndDropProvider} from '@/components/kit/files/DragAndDrop';
import {FullPageNotFoundView, FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {SidePanelButton} from '@/components/shell/SidePanel/SidePanelButton';
import {useIsReportReadyToDisplay} from '@/hooks/chat/useIsReportReadyToDisplay';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getOneTransactionThreadReport, isTransactionThread} from '@/libs/model/ReportActionsUtils';
import {canAccessReport, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReportAction} from '@/libs/records/reportActions';
import {ROUTES} from '@/ROUTES';
import {getKeptReport} from './keptReport';
import {useLeaveVanishedReport} from './useLeaveVanishedReport';
import {useAreReportsLoading, useNoteVisit, useOpenReport} from './useOpenReport';
import {useSetOwnParams} from './useSetOwnParams';

type OpenedReportProps = {reportID: string; linkedReportActionID: string | undefined; backTo: string | undefined};

/** Header, list and footer of one report, or why there are none. */
export function OpenedReport({reportID, linkedReportActionID, backTo}: OpenedReportProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isInNarrowPaneModal} = useResponsiveLayout();
    const setParams = useSetOwnParams();

    const keptReport = useComputed(() => getKeptReport(reportID), [reportID]);
    const {isCurrentReportLoadedFromKorund} = useIsReportReadyToDisplay(keptReport, reportID);
    const {isAccessible, parentReportAction, transactionThreadReportID} = useComputed(
        () => ({
            isAccessible: canAccessReport(keptReport, Korund.get(KORUNDKEYS.BETAS), isReportIDArchived(reportID)),
            parentReportAction: getReportAction(keptReport?.parentReportID, keptReport?.parentReportActionID),
            transactionThreadReportID: getOneTransactionThreadReport(keptReport)?.reportID,
        }),
        [keptReport, reportID],
    );
    const report = isCurrentReportLoadedFromKorund && isAccessible ? keptReport : undefined;

    const isOpening = useOpenReport(reportID, linkedReportActionID);
    useOpenReport(transactionThreadReportID);
    const areReportsLoading = useAreReportsLoading();
    useNoteVisit(reportID);
    useLeaveVanishedReport(reportID, keptReport);

    const {markReportIDAsExpense} = useWideRHP();
    const isExpense = isTransactionThread(parentReportAction) || !!transactionThreadReportID;
    useEffect(() => {
        if (isExpense) {
            markReportIDAsExpense(reportID);
        }
    }, [isExpense, reportID, markReportIDAsExpense]);

    const goBack = () => Navigation.goBack(isInNarrowPaneModal || backTo ? undefined : ROUTES.HOME);

    // An expense report's own header and its table of expenses are to be chosen here, in place of these two.
    const header = report && (
        <HeaderView report={report} parentReportAction={parentReportAction} onBackButtonPress={goBack}>
            {!shouldUseNarrowLayout && <SidePanelButton />}
        </HeaderView>
    );
    const content = report && (
        <ReportActionsView
            report={report}
            parentReportAction={parentReportAction}
            transactionThreadReportID={transactionThreadReportID}
            linkedReportActionID={linkedReportActionID}
            isLoadingInitialReportActions={isOpening}
            onLeaveLink={() => setParams({reportActionID: undefined})}
        />
    );

    return (
        <ScreenWrapper testID="ReportScreen" shouldShowOfflineIndicator={false} shouldEnableMaxHeight>
            <FullPageNotFoundView
                shouldShow={!report && !isOpening && !areReportsLoading}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={goBack}
                shouldShowLink={shouldUseNarrowLayout}
            >
                <ReactionListWrapper>
                    {header ?? <ReportHeaderSkeletonView onBackButtonPress={goBack} />}
                    <DragAndDropProvider>
                        <View style={[styles.flex1, styles.justifyContentEnd]}>
                            {content ?? (
                                <FullPageOfflineBlockingView>
                                    <ReportActionsListLoadingSkeleton />
                                </FullPageOfflineBlockingView>
                            )}
                            <ReportFooter reportID={reportID} />
                        </View>
                    </DragAndDropProvider>
                </ReactionListWrapper>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
