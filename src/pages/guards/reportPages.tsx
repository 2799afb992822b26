/*
 * Wraps report pages so that they open only with a report the user can access. A shared hook reads
 * the report and its related records from the store, requests the report while it is absent and
 * says whether to wait. Both wrappers then choose between the page, a spinner and the not-found
 * view. They differ in what they pass on: one hands over all records and can allow a route without
 * a report, the other adds the parent action and guarantees a report.
 */
import {type ComponentType, useEffect, useState} from 'react';
import {getComponentDisplayName} from '@/common/getComponentDisplayName';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {useParentReportAction} from '@/hooks/chat/useParentReportAction';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openReport} from '@/libs/actions/Report';
import {toMemberID} from '@/libs/base/toMemberID';
import {canAccessReport} from '@/libs/model/ReportUtils';
import {NotFoundPage} from '@/pages/NotFoundPage';
import type {Policy, Report, ReportAction, ReportMetadata} from '@/types';

type ReportRoute = {route: {params?: {reportID?: string}}};

export type WithReportProps = {
    report: Report | undefined;
    betas: readonly string[] | undefined;
    policy: Policy | undefined;
    reportMetadata: ReportMetadata | undefined;
    isLoadingReportData: boolean;
};

/** The report that a route names with what belongs to it, loaded when it isn't there. */
function useRouteReport(reportID: string | undefined): WithReportProps & {isLoading: boolean; isAccessible: boolean} {
    const storedID = toMemberID(reportID);
    const [betas] = useKorundWithSnapshot(KORUNDKEYS.BETAS);
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, storedID));
    // Depends on the report read just before, so the workspace can only be looked up once the
    // report is there.
    const [policy] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, toMemberID(report?.policyID)));
    const [reportMetadata] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, storedID));
    // Until the flag is stored it counts as true, so a fresh start shows a spinner rather than a
    // premature "not found".
    const [isLoadingReportData = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_REPORT_DATA);

    const isThere = !!report?.reportID;
    // Only an explicit false ends the wait; missing metadata still counts as loading. Without a
    // `reportID` there is nothing to wait for.
    const isLoadingActions = !!reportID && reportMetadata?.isLoadingInitialReportActions !== false;
    // The request is made only while the report is absent and its actions count as loading. Once
    // loading ends without a report, the condition is false, so a missing report isn't requested
    // over and over.
    useEffect(() => {
        if (reportID && !isThere && isLoadingActions) {
            openReport(reportID);
        }
    }, [reportID, isThere, isLoadingActions]);

    const isArchived = useReportIsArchived(report?.reportID);
    const isAccessible = useComputed(() => canAccessReport(report, betas, isArchived), [report, betas, isArchived]);
    // A report that is there but not accessible gives `isLoading` false, so the wrappers show "not
    // found" instead of an endless spinner.
    return {report, betas, policy, reportMetadata, isLoadingReportData, isAccessible, isLoading: !isThere && (isLoadingReportData || isLoadingActions)};
}

function MissingReport({isLoading}: {isLoading: boolean}) {
    return isLoading ? <LoadingPage /> : <NotFoundPage isReportRelatedPage />;
}

/** Hands a page the report that its route names, or shows that there is none. Without the requirement, a route without a report opens the page too. */
export function withReportOrNotFound(shouldRequireReportID = true) {
    // The option is bound first and the page second, hence `withReportOrNotFound(false)(Page)`.
    return <Props extends ReportRoute>(Page: ComponentType<Props & WithReportProps>): ComponentType<Props> => {
        function WithReportOrNotFound(props: Props) {
            const reportID = props.route.params?.reportID;
            // The two flags are split off here, so that only the records reach the page.
            const {isLoading, isAccessible, ...records} = useRouteReport(reportID);
            const isFocused = useIsScreenFocused();
            const [hasShownPage, setHasShownPage] = useState(false);

            // The exception covers only a route that names no report. One that names 42 must still
            // pass the access check, even when the ID isn't required.
            const isPageShown = isAccessible || (!shouldRequireReportID && !reportID);
            // State is set during rendering, which React allows for a component's own state. The
            // `!hasShownPage` test is what stops this from looping, and the flag is never reset
            // while the wrapper is mounted.
            if (isPageShown && !hasShownPage) {
                setHasShownPage(true);
            }
            if (isPageShown) {
                return <Page {...props} {...records} />;
            }
            // A report that was deleted on its own page must not flash "not found" while the page leaves
            return hasShownPage && !isFocused ? null : <MissingReport isLoading={isLoading} />;
        }
        WithReportOrNotFound.displayName = `withReportOrNotFound(${getComponentDisplayName(Page)})`;
        return WithReportOrNotFound;
    };
}

export type WithParentActionProps = {
    report: Report;
    parentReportAction: ReportAction | undefined;
};

/** Hands a page the report that its route names, and the message from which that report began. */
export function withReportAndParentActionOrNotFound<Props extends ReportRoute>(Page: ComponentType<Props & WithParentActionProps>): ComponentType<Props> {
    function WithReportAndParentActionOrNotFound(props: Props) {
        // All hooks run before the early return, since React needs them in the same order on each
        // render.
        const {report, isLoading, isAccessible} = useRouteReport(props.route.params?.reportID);
        const parentReportAction = useParentReportAction(report);
        // Testing `report` as well narrows its type, so the page receives it without undefined.
        // The parent action can still be undefined.
        if (!report || !isAccessible) {
            return <MissingReport isLoading={isLoading} />;
        }
        return <Page {...props} report={report} parentReportAction={parentReportAction} />;
    }
    return WithReportAndParentActionOrNotFound;
}
