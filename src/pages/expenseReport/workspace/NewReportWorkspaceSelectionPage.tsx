/*
 * Creates a report in the workspace that the user picks and, when asked to, moves the selected
 * expenses onto it. A press runs `choose`, which either creates the report at once or first opens
 * a confirmation that leads to the same `createReport`. From there the path splits: without
 * expenses to move the new report is opened, otherwise the expenses are handed over in a queued
 * step while the page goes back. The `isCreated` ref is shared by both entry points, so one visit
 * to the page creates at most one report.
 */
import {useRef, useState} from 'react';
import {useCreateEmptyReportConfirmation} from '@/components/expenses/entry/useCreateEmptyReportConfirmation';
import {SelectionList, UserListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {useWorkspaceList} from '@/hooks/workspace/useWorkspaceList';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {createNewReport} from '@/libs/actions/ExpenseReport';
import {changeTransactionsReport, setDraftsReport} from '@/libs/actions/IOU';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {setDefaultWorkspace} from '@/libs/actions/Policy';
import {getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils';
import {hasEmptyReportsForPolicy} from '@/libs/model/ReportUtils';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {isRHPOnSearchMoneyRequestReportPage} from '@/libs/Navigation/helpers/searchReportPage';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {Policy} from '@/types';
import {ChorePage, NothingToChoose, PageIntro, useListSearch} from '../parts';

/**
 * The helper takes a collection, so the single policy is wrapped in one under its own ID. Being
 * defined outside the component, the filter stays the same function in each render.
 */
const takesReports = (policy: Policy) => getGroupPaidPoliciesWithExpenseChatEnabled({[policy.id]: policy}).length > 0;

/**
 * Outside of search, one call closes the panel and shows the report. On top of search the report
 * has a route of its own, so closing and navigating are two steps.
 */
function openNewReport(reportID: string): void {
    if (!isSearchTopmostFullScreenRoute()) {
        Navigation.dismissModalWithReport({reportID});
        return;
    }
    // Read before the panel is dismissed, because the answer depends on what the panel shows at
    // this moment.
    const forceReplace = isRHPOnSearchMoneyRequestReportPage();
    Navigation.dismissModal();
    // Queued, so that the dismissal above is dispatched before the new route is opened.
    Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}), {forceReplace}));
}

/** The expense is still being entered, and its confirmation waits behind this page. */
function isBeingEntered(transactionID: string, backTo: string | undefined): boolean {
    // A draft alone does not decide it. With a draft and no stored transaction the result is true;
    // with both, it is true just when `backTo` contains `/confirmation/`; without a draft it is
    // false.
    const hasDraft = !!Korund.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT, transactionID));
    return hasDraft && (!getTransaction(transactionID) || !!backTo?.includes('/confirmation/'));
}

/** Asks in which workspace a new report begins. Expenses that were chosen for it move onto it. */
export function NewReportWorkspaceSelectionPage({route}: {route: ScreenRoute<typeof SCREENS.NEW_REPORT_WORKSPACE_SELECTION.ROOT>}) {
    const {backTo, isMovingExpenses} = route.params ?? {};
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [isLoadingApp] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const {clearSelectedTransactions, getSearchState} = useSearchActions();
    const workspaces = useWorkspaceList({additionalFilter: takesReports});
    const {rows, textInputOptions} = useListSearch(workspaces, ({text}) => [text]);
    const [askedPolicyID, setAskedPolicyID] = useState<string>();
    // A ref and not state, since a second press can come before the next render and must already
    // see the change.
    const isCreated = useRef(false);

    const createReport = (policyID: string | undefined, shouldDismissEmptyReportsConfirmation: boolean) => {
        const [user, policy] = [getCurrentUserPersonalDetails(), getPolicy(policyID)];
        // These checks come before the ref is set, so a press that fails for want of a user or
        // policy leaves the page usable for another try.
        if (!user || !policy || isCreated.current) {
            return;
        }
        isCreated.current = true;
        const report = createNewReport(user, policy, false, shouldDismissEmptyReportsConfirmation);
        // Read at the moment of creation and kept in constants, so the queued step below works
        // with this selection even if it changes meanwhile.
        const {selectedTransactions, selectedTransactionIDs} = getSearchState();
        const foundIDs = Object.keys(selectedTransactions);
        // The keyed selection wins over the plain list of IDs; the two are not merged. With keys
        // `a` and `b` and the list `c`, just `a` and `b` move.
        const movedIDs = foundIDs.length > 0 ? foundIDs : selectedTransactionIDs;
        const [firstID] = movedIDs;
        // Without the route's flag a selection is ignored and stays as it is, and the empty report
        // is opened.
        if (!isMovingExpenses || !firstID) {
            openNewReport(report.reportID);
            return;
        }
        // Judged by the first ID alone, and before anything is moved. A draft is then handed over
        // by that single ID, stored expenses as the whole list.
        const isDraft = isBeingEntered(firstID, backTo);
        Navigation.setNavigationActionToMicrotaskQueue(() => {
            if (isDraft) {
                setDraftsReport(firstID, report);
            } else {
                changeTransactionsReport(movedIDs, report, policy);
            }
            setDefaultWorkspace(policy.id);
            turnOffMobileSelectionMode();
            // Each of the two selections is cleared by its own form of the call, and just when it
            // held something.
            if (selectedTransactionIDs.length > 0) {
                clearSelectedTransactions(true);
            }
            if (foundIDs.length > 0) {
                clearSelectedTransactions();
            }
        });
        // For a draft the panel stays open, because the confirmation to return to is still in it.
        if (!isDraft) {
            Navigation.dismissModal();
        }
        Navigation.goBack(backTo ?? ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery()}));
    };

    const {openCreateReportConfirmation, CreateReportConfirmationModal} = useCreateEmptyReportConfirmation({
        policyID: askedPolicyID,
        // Uses the policy ID from the latest render, which `choose` has put into state before
        // opening the confirmation.
        onConfirm: (shouldDismiss) => createReport(askedPolicyID, shouldDismiss),
    });

    const choose = ({policyID}: {policyID: string}) => {
        if (isCreated.current) {
            return;
        }
        // Asks just when the user already has an empty report there and has not dismissed the
        // question for good. Both are looked up at the time of the press, so the page need not
        // subscribe to them.
        if (!Korund.get(KORUNDKEYS.NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED) && hasEmptyReportsForPolicy(undefined, policyID, getCurrentUserAccountID())) {
            setAskedPolicyID(policyID);
            openCreateReportConfirmation();
        } else {
            createReport(policyID, false);
        }
    };

    return (
        <ChorePage
            testID="NewReportWorkspaceSelectionPage"
            title={translate('report.newReport.createReport')}
            onBackButtonPress={() => Navigation.goBack()}
            isLoading={workspaces.length === 0 && !!isLoadingApp && !isOffline}
        >
            {workspaces.length === 0 ? (
                <NothingToChoose title={translate('reportChores.noWorkspaceTitle')} subtitle={translate('reportChores.noWorkspaceSubtitle')} />
            ) : (
                <>
                    <PageIntro>{translate('report.newReport.chooseWorkspace')}</PageIntro>
                    <SelectionList data={rows} ListItem={UserListItem} onSelectRow={choose} textInputOptions={textInputOptions} />
                </>
            )}
            {CreateReportConfirmationModal}
        </ChorePage>
    );
}
