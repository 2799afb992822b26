import {type ComponentType, useEffect, useEffectEvent} from 'react';
import {getComponentDisplayName} from '@/common/getComponentDisplayName';
import {isEmptyObject} from '@/common/isEmptyObject';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useIsAnonymousUser} from '@/hooks/account/useIsAnonymousUser';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import type {PlainTranslationKey} from '@/languages';
import {getReportPrivateNote} from '@/libs/actions/Report';
import {isSelfDM} from '@/libs/model/ReportUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {type ChatPageProps, withChat} from '../withChat';

type GuardProps = ChatPageProps<{accountID?: string}>;

export type PrivateNotesPageProps = GuardProps & {
    /** The user's. */
    accountID: number;
};

/** Notes don't come with their report. This fetches them, and shows a page only to the one whose note it is. */
export function withReportAndPrivateNotesOrNotFound(titleKey: PlainTranslationKey) {
    return (Page: ComponentType<PrivateNotesPageProps>) => {
        function WithPrivateNotes(props: GuardProps) {
            const {report, reportMetadata, route} = props;
            const {reportID, privateNotes} = report;
            const {translate} = useLocalize();
            const {accountID} = useCurrentUserPersonalDetails();
            const isVisitor = useIsAnonymousUser();
            const isArchived = useReportIsArchived(reportID);
            const {isOffline} = useNetwork({onReconnect: () => getReportPrivateNote(reportID)});
            const isFetched = reportMetadata?.isLoadingPrivateNotes === false;

            // Also when a fetch is marked as running: it may have ended with the app.
            const fetchOnce = useEffectEvent((id: string) => !isOffline && !isFetched && getReportPrivateNote(id));
            useEffect(() => {
                fetchOnce(reportID);
            }, [reportID]);

            const askedID = route.params.accountID;
            const isEmpty = askedID ? !privateNotes?.[askedID]?.note : isEmptyObject(privateNotes);
            const isOthersNote = !!askedID && Number(askedID) !== accountID;
            if (isVisitor || isArchived || isOthersNote || isSelfDM(report) || (isFetched && isEmpty && isOffline)) {
                return <NotFoundPage />;
            }
            if (isFetched) {
                return <Page {...props} accountID={accountID} />;
            }
            if (!isOffline) {
                return <LoadingPage title={translate(titleKey)} />;
            }
            return (
                <PanelPage testID="PrivateNotesOfflinePage" title={translate('privateNotes.title')}>
                    <FullPageOfflineBlockingView>{null}</FullPageOfflineBlockingView>
                </PanelPage>
            );
        }
        WithPrivateNotes.displayName = `withReportAndPrivateNotesOrNotFound(${getComponentDisplayName(Page)})`;
        return withChat(WithPrivateNotes);
    };
}
