import {useLayoutEffect, useRef} from 'react';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getReport} from '@/libs/records/reports';
import {extractAttachments, findAttachment} from '../extractAttachments';
import type {Attachment} from '../types';

const {REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

type Options = {
    reportID: string;
    type: string;
    accountID?: number;
    shown: {source?: string; attachmentID?: string};
    /** The shown file has gone, and this one stands in its place. */
    onNavigate: (attachment: Attachment) => void;
    /** The attachment has gone, and none stands in its place. */
    onGone: () => void;
};

/** The files of a chat or a note, and the page of the shown one: -1 when it is not among them. */
export function useReportAttachments({reportID, type, accountID, shown, onNavigate, onGone}: Options) {
    const report = useComputed(() => getReport(reportID), [reportID]);
    const isReportArchived = useReportIsArchived(reportID);
    // Old messages of a closed chat lie on disk until somebody subscribes to them.
    const [reportActions, {status}] = useKorundWithSnapshot(memberKey(REPORT_ACTIONS, reportID));
    const [parentActions, {status: parentStatus}] = useKorundWithSnapshot(memberKey(REPORT_ACTIONS, report?.parentReportID ?? reportID));
    const parentReportAction = report?.parentReportActionID ? parentActions?.[report.parentReportActionID] : undefined;
    const attachments = useComputed(
        () => extractAttachments(type, {report, isReportArchived, privateNotes: report?.privateNotes, accountID, parentReportAction, reportActions}),
        [type, report, isReportArchived, accountID, parentReportAction, reportActions],
    );
    const page = findAttachment(attachments, shown);

    const lastPage = useRef(-1);
    const replace = useStableCallback((place: number) => {
        const successor = attachments[place];
        return successor ? onNavigate(successor) : onGone();
    });
    useLayoutEffect(() => {
        if (page < 0 && lastPage.current >= 0) {
            replace(lastPage.current);
        }
        lastPage.current = page;
    }, [page, replace]);

    return {attachments, page, isReading: status === 'loading' || parentStatus === 'loading'};
}
