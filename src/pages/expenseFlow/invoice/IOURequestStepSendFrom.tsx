/*
 * Lists the workspaces from which the user can send an invoice and stores the chosen one as the
 * sender. The sender is kept among the participants of the transaction, as an entry with
 * `isSender` and a `policyID`. The rows are computed from the stored workspaces and the present
 * sender; a choice replaces that entry and leaves the step.
 */
import {CONST} from '@/CONST';
import {SelectionList, UserListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {setMoneyRequestParticipants} from '@/libs/actions/IOU';
import {canSendInvoiceFromWorkspace, getActiveAdminWorkspaces, sortWorkspacesBySelected} from '@/libs/model/PolicyUtils';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {LedgerraIcons} from '@/styles';
import {leaveStep, type StepProps, StepScreen, withStep} from '../frame';

/** The workspace from which an invoice is sent. */
function SendFromStep({step}: StepProps) {
    const {translate, localeCompare} = useLocalize();
    const participants = step.transaction?.participants ?? [];
    // Undefined as long as no sender is set. Then no row is selected and the sort gets an empty
    // selection.
    const senderID = participants.find(({isSender}) => isSender)?.policyID;
    // Sorting comes before the rows are built, because the comparison works on `policyID` and
    // `name`. It sorts the new array made by `map`, so the stored workspaces keep their order.
    const rows = useComputed(
        () =>
            getActiveAdminWorkspaces(getAllPolicies(), getCurrentUserEmail())
                .filter(({id}) => canSendInvoiceFromWorkspace(id))
                .map(({id, name, avatarURL}) => ({policyID: id, name, source: avatarURL || getDefaultWorkspaceAvatar(name)}))
                .sort((first, second) => sortWorkspacesBySelected(first, second, senderID ? [senderID] : [], localeCompare))
                .map(({policyID, name, source}) => ({
                    text: name,
                    value: policyID,
                    keyForList: policyID,
                    icons: [{id: policyID, source, name, fallbackIcon: LedgerraIcons.FallbackWorkspaceAvatar, type: CONST.ICON_TYPE_WORKSPACE}],
                    isSelected: policyID === senderID,
                })),
        [senderID, localeCompare],
    );

    // Only participants with an `accountID` are kept, which drops the former sender entry. From
    // `[{accountID: 7}, {policyID: 'A', isSender: true}]`, choosing B leaves account 7 and adds B
    // as the sender, so two senders never stand side by side.
    const choose = ({value: policyID}: {value: string}) => {
        setMoneyRequestParticipants(step.transactionID, [...participants.filter(({accountID}) => accountID), {policyID, isSender: true, selected: false}]);
        leaveStep(step);
    };

    // `shouldSingleExecuteRowSelect` is set because a choice also navigates back, and a second
    // press would do that again.
    return (
        <StepScreen step={step} headerTitle={translate('workspace.invoices.sendFrom')} testID="IOURequestStepSendFrom" includeSafeAreaPaddingBottom>
            <SelectionList data={rows} ListItem={UserListItem} onSelectRow={choose} shouldSingleExecuteRowSelect initiallyFocusedItemKey={senderID} />
        </StepScreen>
    );
}

export const IOURequestStepSendFrom = withStep(SendFromStep);
