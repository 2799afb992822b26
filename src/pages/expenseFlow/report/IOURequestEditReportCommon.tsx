/*
 * Draws the choice of a report for some expenses, shared by the page for ticked expenses and the
 * step for a single one. It works out whose expenses they are, lists the reports that can take
 * them, and finds a workspace for a new report. It changes no expense itself: a chosen or newly
 * made report goes to the caller's callback. Making a report and taking expenses off one are
 * offered below the list, to the owner alone.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useConditionalCreateEmptyReportConfirmation} from '@/components/expenses/entry/useConditionalCreateEmptyReportConfirmation';
import {Text} from '@/components/kit/basics/Text';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {usePolicyForMovingExpenses} from '@/hooks/workspace/usePolicyForMovingExpenses';
import {createNewReport} from '@/libs/actions/ExpenseReport';
import {canPolicyTakeExpenses, getReportsToMoveTo} from '@/libs/model/ConfirmationUtils';
import {getReportName, getReportSummary} from '@/libs/model/ReportUtils';
import {isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {LedgerraIcons} from '@/styles';
import type {Policy, Report, Transaction} from '@/types';

type IOURequestEditReportCommonProps = {
    expenses: readonly Transaction[];
    /** The report that they lie on now. */
    selectedReportID?: string;
    /** Whose they are, when they don't lie on one stored report. */
    ownerID?: number;
    /** Where a new report is made. Without it, in the default workspace. */
    policy?: Policy;
    /** Gets a report that was chosen, or one that has just been made. */
    selectReport: (report: Report) => void;
    /**
     * Left out when the expenses can't be taken off, and the entry for it is then not shown.
     */
    removeFromReport?: () => void;
    /** A new report is wanted, and the user has to say in which workspace. */
    selectWorkspace: () => void;
};

/** The reports that can take some expenses, a new one, and none. */
export function IOURequestEditReportCommon({
    expenses,
    selectedReportID,
    ownerID,
    policy,
    selectReport,
    removeFromReport,
    selectWorkspace,
}: IOURequestEditReportCommonProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // One per diem expense among many is enough. It narrows the search for a workspace, hides the
    // removal entry and rules out choosing a workspace by hand.
    const hasPerDiem = expenses.some(isPerDiemRequest);
    const {policyForMovingExpenses, shouldSelectPolicy} = usePolicyForMovingExpenses(hasPerDiem);
    // Whoever has paid with a company's card has no choice.
    const payingPolicyID = expenses.find((expense) => expense.payingPolicyID)?.payingPolicyID;
    const payingPolicy = useComputed(() => getPolicy(payingPolicyID), [payingPolicyID]);
    // The order is the preference: the caller's workspace, then the one found for moving expenses,
    // then the one that paid. The first that can take all these expenses wins, so a caller's
    // workspace that can't is passed over. If none can, there is no policy and no report is made
    // directly.
    const newReportPolicy = [policy, policyForMovingExpenses, payingPolicy].find((one) => canPolicyTakeExpenses(one, expenses));
    // An owner given by the caller comes first, then the owner of the current report. A draft that
    // has neither is taken as the current user's.
    const ownerAccountID = useComputed(() => ownerID ?? getReport(selectedReportID)?.ownerAccountID ?? getCurrentUserAccountID(), [ownerID, selectedReportID]);
    const isOwn = useComputed(() => ownerAccountID === getCurrentUserAccountID(), [ownerAccountID]);
    // The current report stands first and the rest follow by name. If the second of two is
    // selected, 1 - 0 is positive and puts it ahead; if neither is, 0 - 0 lets the names decide.
    const allRows = useComputed(
        () =>
            getReportsToMoveTo(expenses, ownerAccountID)
                .map((report) => ({
                    keyForList: report.reportID,
                    text: getReportName(report),
                    alternateText: `${getPolicy(report.policyID)?.name} ${CONST.DOT_SEPARATOR} ${getReportSummary(report)}`,
                    isSelected: report.reportID === selectedReportID,
                }))
                .sort((first, second) => Number(second.isSelected) - Number(first.isSelected) || localeCompare(first.text, second.text)),
        [expenses, ownerAccountID, selectedReportID, localeCompare],
    );
    // Every word must occur somewhere in the name or the line below it, in any order. An empty
    // field splits into one empty word, which is contained in every text, so all rows stay.
    const words = searchText.toLowerCase().split(/\s+/);
    const rows = allRows.filter(({text, alternateText}) => words.every((word) => `${text} ${alternateText}`.toLowerCase().includes(word)));

    // The page takes a moment to leave, and a second press must not make a second report.
    const [isChosen, setIsChosen] = useState(false);
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID: newReportPolicy?.id,
        // Runs when the hook lets a report be made. Without the user's details or a workspace
        // nothing happens, and the mark stays unset, so a later press can still succeed.
        onCreateReport: (shouldDismiss) => {
            const currentUser = getCurrentUserPersonalDetails();
            if (currentUser && newReportPolicy && !isChosen) {
                setIsChosen(true);
                // The new report goes to the same callback as a chosen one, so callers needn't
                // tell them apart.
                selectReport(createNewReport(currentUser, newReportPolicy, false, shouldDismiss));
            }
        },
    });

    // A row carries just its key, so the report is looked up at the press. If it has gone since
    // the list was drawn, nothing is chosen.
    const choose = ({keyForList}: {keyForList: string}) => {
        const report = getReport(keyForList);
        if (report) {
            selectReport(report);
        }
    };

    // The search field and the note about no reports go by all rows, not the filtered ones;
    // otherwise the field would disappear while somebody types. A search without hits gets its own
    // message above the list. The entry for a new report shows with a known workspace, or when the
    // user may pick one, which per diem and company-paid expenses exclude. Its press makes the
    // report in the first case and leads to the choice of a workspace in the second.
    return (
        <>
            <SelectionList
                data={rows}
                ListItem={RadioListItem}
                onSelectRow={choose}
                shouldSingleExecuteRowSelect
                initiallyFocusedItemKey={selectedReportID}
                textInputOptions={
                    allRows.length >= CONST.STANDARD_LIST_ITEM_LIMIT
                        ? {
                              label: translate('common.search'),
                              value: searchText,
                              onChangeText: setSearchText,
                              headerMessage: rows.length ? '' : translate('common.noResultsFound'),
                          }
                        : undefined
                }
                listFooterContent={
                    <>
                        {allRows.length === 0 && (
                            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3]}>{translate('confirmation.noReports')}</Text>
                        )}
                        {isOwn && (!!newReportPolicy || (shouldSelectPolicy && !hasPerDiem && !payingPolicyID)) && (
                            <MenuItem
                                icon={LedgerraIcons.Plus}
                                title={translate('confirmation.createReport')}
                                description={newReportPolicy?.name}
                                onPress={newReportPolicy ? handleCreateReport : selectWorkspace}
                            />
                        )}
                        {isOwn && !hasPerDiem && !!removeFromReport && (
                            <MenuItem
                                icon={LedgerraIcons.Close}
                                title={translate('confirmation.removeFromReport')}
                                description={translate('confirmation.removeFromReportHint')}
                                onPress={removeFromReport}
                            />
                        )}
                    </>
                }
            />
            {CreateReportConfirmationModal}
        </>
    );
}
