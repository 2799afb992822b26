/*
 * Opens a file named by the route, either among the others of its chat or by itself. In a chat the
 * route parameters are the state: turning the page writes the next file into them, and they decide
 * which file is shown. A file by itself is described wholly by the parameters, without a look at
 * any chat.
 */
import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {resolveFileAddress} from '@/components/attachments/readAttachment';
import {useReportAttachments} from '@/components/attachments/viewers/carousel/useReportAttachments';
import type {Attachment} from '@/components/attachments/viewers/types';
import {useDownloadAttachment} from '@/hooks/attachments/useDownloadAttachment';
import {useComputed} from '@/hooks/store/useComputed';
import {openReport} from '@/libs/actions/Report';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getReportMetadata} from '@/libs/records/reports';
import {getFileName, isLocalFile} from '@/libs/ui/fileAddresses';
import type {SCREENS} from '@/SCREENS';
import {AttachmentModalContainer} from './AttachmentModalContainer';
import {useNavigateToReportOnRefresh} from './useNavigateToReportOnRefresh';

type Route = ScreenRoute<typeof SCREENS.REPORT_ATTACHMENTS>;
type Params = Route['params'];

/** The address always names the file on the screen. Changing it adds nothing to the browser's history. */
function showAttachment({attachmentID, source, isAuthTokenRequired, file, attachmentLink}: Attachment) {
    // The flag travels as the text 'true' or not at all, and SingleAttachment compares with that
    // same text when it reads it back.
    Navigation.setParams({attachmentID, source, isAuthTokenRequired: isAuthTokenRequired ? 'true' : undefined, originalFileName: file?.name, attachmentLink});
}

function AttachmentCarousel({reportID, params}: {reportID: string; params: Params}) {
    // A missing accountID turns into NaN in Number, and NaN as well as 0 becomes undefined here.
    const {attachments, page, isReading} = useReportAttachments({
        reportID,
        type: params.type ?? CONST.ATTACHMENT_TYPE.REPORT,
        accountID: Number(params.accountID) || undefined,
        shown: {source: resolveFileAddress(params.source), attachmentID: params.attachmentID},
        onNavigate: showAttachment,
        onGone: () => Navigation.goBack(),
    });
    const onDownloadAttachment = useDownloadAttachment({isAuthTokenRequired: attachments[page]?.isAuthTokenRequired});
    const isFetching = useComputed(() => !!getReportMetadata(reportID)?.isLoadingInitialReportActions, [reportID]);

    // A link may lead here before this device has ever seen the chat.
    const hasLooked = useRef(false);
    useEffect(() => {
        // Only the first finished reading counts, because the ref is set before the page is
        // checked. A file that was found at first and disappears later does not set off a request.
        if (!isReading && !hasLooked.current) {
            hasLooked.current = true;
            if (page < 0) {
                openReport(reportID);
            }
        }
    }, [isReading, page, reportID]);

    // An index beyond either end has no entry and changes nothing.
    const setPage = (next: number) => attachments[next] && showAttachment(attachments[next]);
    // The notice for a missing file has to wait for both the reading and the first load of the
    // chat.
    return <AttachmentModalContainer contentProps={{attachments, page, setPage, onDownloadAttachment, isLoading: isReading || isFetching}} />;
}

function SingleAttachment({params}: {params: Params}) {
    const address = resolveFileAddress(params.source);
    // Anybody can write a link, so none opens a file of this device.
    const source = isLocalFile(address) ? undefined : address;
    // Through String the boolean true and the text 'true' both count. Anything else, a missing
    // value included, means no token.
    const isAuthTokenRequired = String(params.isAuthTokenRequired) === 'true';
    const onDownloadAttachment = useDownloadAttachment({isAuthTokenRequired, type: params.type});
    // A local address leaves the list empty, so the container shows its notice in place of the
    // file.
    const attachments = source ? [{source, isAuthTokenRequired, file: {name: params.originalFileName || getFileName(source)}}] : [];
    return <AttachmentModalContainer contentProps={{attachments, onDownloadAttachment}} />;
}

/** A file of a message or a note, among the others of its chat. A result of a search stands alone. */
export function ReportAttachmentModalContent({route: {params}}: {route: Route}) {
    const {source, reportID, type} = params;
    useNavigateToReportOnRefresh({source, reportID});
    // The key gives another chat a new carousel, and with it a fresh hasLooked.
    return reportID && type !== CONST.ATTACHMENT_TYPE.SEARCH ? (
        <AttachmentCarousel key={reportID} reportID={reportID} params={params} />
    ) : (
        <SingleAttachment params={params} />
    );
}
