import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {ReportHeaderSkeletonView} from '@/components/chat/header';
import {ReportActionsListLoadingSkeleton} from '@/components/chat/list';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {findLastAccessedReport} from '@/libs/model/ReportUtils';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {Permissions} from '@/libs/records/Permissions';
import {getReport} from '@/libs/records/reports';
import {useAreReportsLoading, useIsDiskRead} from './useOpenReport';
import {useSetOwnParams} from './useSetOwnParams';

/** An address that is opened at the start is read before the reports are, so nobody could tell then what belongs behind its panel. */
function getReportOfPanel() {
    return navigationRef.isReady() ? getReport(getTextParam(navigationRef.getCurrentRoute(), 'reportID')) : undefined;
}

function NoChat() {
    const {translate} = useLocalize();
    return (
        <BlockingView
            icon="Mailbox"
            iconWidth={120}
            iconHeight={120}
            title={translate('emptyAreas.noChat.title')}
            subtitle={translate('emptyAreas.noChat.subtitle')}
        />
    );
}

/** Where the address names no report: goes on to the one that was open last, as soon as there is one. */
export function LastAccessedReport() {
    const setParams = useSetOwnParams();
    const isLoading = useAreReportsLoading();
    const isDiskRead = useIsDiskRead();
    const reportID = useComputed(
        () => (isDiskRead ? findLastAccessedReport(!Permissions.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS, Korund.get(KORUNDKEYS.BETAS)))?.reportID : undefined),
        [isDiskRead],
    );
    useEffect(() => {
        if (!reportID) {
            return;
        }
        // The inbox's rows, which came with the report, are seen first.
        return runAfterPaint(() => setParams({reportID: getReportOfPanel()?.reportID ?? reportID}));
    }, [reportID, setParams]);

    return (
        <ScreenWrapper testID="LastAccessedReport" shouldShowOfflineIndicatorInWideScreen>
            {!reportID && isLoading && (
                <>
                    <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
                    <ReportActionsListLoadingSkeleton />
                </>
            )}
            {!reportID && !isLoading && <NoChat />}
        </ScreenWrapper>
    );
}
