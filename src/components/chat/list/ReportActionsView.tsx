import {NavigationRouteContext} from '@react-navigation/core';
import {useContext, useState} from 'react';
import {UserTypingEventListener} from '@/components/chat/composer/UserTypingEventListener';
import {withRenderTrace} from '@/components/kit/wrappers/withRenderTrace';
import {openReport} from '@/libs/actions/Report';
import type {Report, ReportAction} from '@/types';
import {ReportActionsList} from './ReportActionsList';
import {ReportActionsListLoadingSkeleton} from './ReportActionsListLoadingSkeleton';
import {type ReadingPlace, saveReadingPlace, takeReadingPlace} from './readingPlaces';
import {useListContent} from './useListContent';

type ReportActionsViewProps = {
    report: Report;
    parentReportAction: ReportAction | undefined;
    /** The thread of the report's one expense, whose messages stand among the report's own. */
    transactionThreadReportID?: string;
    linkedReportActionID?: string;
    /** The server has not yet answered this opening of the report. */
    isLoadingInitialReportActions: boolean;
    /** Takes the linked message out of the address. */
    onLeaveLink: () => void;
};

type VisitProps = ReportActionsViewProps & {
    shouldOpenAtEnd: boolean;
    /** Where the reader was when this page was drawn last. */
    place: ReadingPlace | undefined;
    onJumpToEnd: () => void;
    onReopen: () => void;
    onLeave: (place: ReadingPlace | undefined) => void;
};

function Visit({shouldOpenAtEnd, place, onJumpToEnd, onReopen, onLeave, ...props}: VisitProps) {
    const {opening, ...content} = useListContent({...props, shouldOpenAtEnd, place});
    if (!opening) {
        return <ReportActionsListLoadingSkeleton />;
    }
    return (
        <ReportActionsList
            {...content}
            reportID={props.report.reportID}
            opening={opening}
            isLoadingInitialReportActions={props.isLoadingInitialReportActions}
            onJumpToEnd={onJumpToEnd}
            onReopen={onReopen}
            onLeave={onLeave}
        />
    );
}

/** The messages of a report. To go to a place that doesn't hang together with the loaded rows, the list is drawn anew there. */
function BaseReportActionsView(props: ReportActionsViewProps) {
    const {report, linkedReportActionID, onLeaveLink} = props;
    const routeKey = useContext(NavigationRouteContext)?.key;
    const [place] = useState(() => takeReadingPlace(routeKey));
    const [firstLinkedID] = useState(linkedReportActionID);
    const [jumpCount, setJumpCount] = useState(0);
    const [reopenCount, setReopenCount] = useState(0);
    const jumpToEnd = () => {
        setJumpCount((count) => count + 1);
        if (linkedReportActionID) {
            onLeaveLink();
        } else {
            openReport(report.reportID);
        }
    };
    return (
        <>
            <Visit
                {...props}
                key={`${linkedReportActionID}_${jumpCount}_${reopenCount}`}
                shouldOpenAtEnd={jumpCount > 0}
                place={jumpCount === 0 && linkedReportActionID === firstLinkedID ? place : undefined}
                onJumpToEnd={jumpToEnd}
                onReopen={() => setReopenCount((count) => count + 1)}
                onLeave={(lastPlace) => routeKey && saveReadingPlace(routeKey, lastPlace)}
            />
            <UserTypingEventListener report={report} />
        </>
    );
}

export const ReportActionsView = withRenderTrace(BaseReportActionsView, {id: '<ReportActionsView> rendering'});
