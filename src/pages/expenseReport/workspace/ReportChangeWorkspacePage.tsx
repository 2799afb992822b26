/*
 * Moves an existing report to another workspace that the user picks from a searchable list. The
 * list holds the workspaces that `canMoveReportTo` accepts for this report, with the present one
 * marked. A press goes through `choose`, which checks access, leaves the page and then lets
 * `moveReport` select one of four actions by the kind of report and by whether its owner is a
 * member of the target.
 */
import {useMemo} from 'react';
import {SelectionList, UserListItem} from '@/components/kit/lists/SelectionList';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useWorkspaceList} from '@/hooks/workspace/useWorkspaceList';
import {
    changeReportPolicy,
    changeReportPolicyAndInviteSubmitter,
    moveIOUReportToPolicy,
    moveIOUReportToPolicyAndInviteSubmitter,
} from '@/libs/actions/ExpenseReport';
import {isPolicyMember} from '@/libs/model/PolicyUtils';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {isChangeWorkspaceAction} from '@/libs/model/ReportSecondaryActionUtils';
import {canMoveReportTo, isIOUReport} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {type WithReportProps, withReportOrNotFound} from '@/pages/guards';
import type {SCREENS} from '@/SCREENS';
import type {Maybe, Policy, Report} from '@/types';
import {ChorePage, PageIntro, useListSearch} from '../parts';

/** An owner who is not in that workspace yet is brought along. A debt between two people becomes an expense report. */
function moveReport(report: Report, policy: Maybe<Policy>, ownerLogin: string | undefined): void {
    // Two yes-or-no questions give the four actions. An IOU report whose owner is no member, for
    // example, goes to `moveIOUReportToPolicyAndInviteSubmitter`.
    const isMember = isPolicyMember(policy, ownerLogin);
    if (isIOUReport(report)) {
        (isMember ? moveIOUReportToPolicy : moveIOUReportToPolicyAndInviteSubmitter)(report.reportID, policy);
    } else {
        (isMember ? changeReportPolicy : changeReportPolicyAndInviteSubmitter)(report, policy);
    }
}

function ChangeWorkspace({report, route}: WithReportProps & {route: ScreenRoute<typeof SCREENS.REPORT_DETAILS.CHANGE_WORKSPACE>}) {
    const {translate} = useLocalize();
    // Computed from the report and its actions, so the page can turn into "not found" while it is
    // open, once the change is no longer permitted.
    const isAllowed = useComputed(() => !!report && isChangeWorkspaceAction({report, actions: listActions(getAllReportActions(report.reportID))}), [report]);
    const ownerLogin = useComputed(() => getPersonalDetail(report?.ownerAccountID)?.login, [report]);
    // Memoized so that the filter changes with the report and not with each render.
    const additionalFilter = useMemo(() => (policy: Policy) => canMoveReportTo(policy, report), [report]);
    const workspaces = useWorkspaceList({selectedPolicyIDs: [report?.policyID ?? ''], additionalFilter});
    const {rows, textInputOptions} = useListSearch(workspaces, ({text}) => [text]);
    const hasFullAccess = useFullAccess();
    const leave = () => Navigation.goBack(route.params.backTo);

    const choose = ({policyID}: {policyID: string}) => {
        // The order of the conditions matters: `hasFullAccess` is called just when the move needs
        // it. For an expense report whose owner is already a member it is skipped, and the move
        // goes ahead.
        const policy = getPolicy(policyID);
        // To bring a debt is to approve it, and to bring its owner is to invite somebody.
        if ((isIOUReport(report) || !isPolicyMember(policy, ownerLogin)) && !hasFullAccess()) {
            return;
        }
        // Leaving comes first, because the move changes the report from which `isAllowed` is
        // computed, and the page could show "not found" on its way out.
        leave();
        // Choosing the workspace in which the report already is just closes the page.
        if (report && policyID !== report.policyID) {
            moveReport(report, policy, ownerLogin);
        }
    };

    return (
        <ChorePage testID="ReportChangeWorkspacePage" title={translate('iou.changeWorkspace')} onBackButtonPress={leave} isNotFound={!isAllowed}>
            <PageIntro>{translate('reportChores.chooseOtherWorkspace')}</PageIntro>
            <SelectionList
                data={rows}
                ListItem={UserListItem}
                onSelectRow={choose}
                shouldSingleExecuteRowSelect
                initiallyFocusedItemKey={report?.policyID}
                textInputOptions={textInputOptions}
            />
        </ChorePage>
    );
}

/**
 * The guard deals with a report that can't be found. The component's props still allow it to be
 * undefined, hence the optional accesses above.
 */
export const ReportChangeWorkspacePage = withReportOrNotFound()(ChangeWorkspace);
