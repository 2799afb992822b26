/*
 * Lists the workspaces, chats and people that an expense can go to, and reports a press to the
 * page as participants. Flags worked out from the type, the action and the props tell
 * useOptionPicker which rows to offer, and it returns the sections, search field and messages for
 * the list. The ticks of a split are not kept here: a press sends the whole new selection up, and
 * the rows change only when the parent passes it back in participants. Where people can be chosen,
 * contacts can be imported as well.
 */
import type {ReactElement, Ref} from 'react';
import {CONST} from '@/CONST';
import {ContactPermissionModal} from '@/components/account/ContactPermissionModal';
import {ImportContactButton} from '@/components/account/ImportContactButton';
import {type SelectionListHandle, SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useContactImport} from '@/hooks/app/useContactImport';
import {useOptionPicker} from '@/hooks/chat/useOptionPicker';
import {useOptionsList} from '@/hooks/chat/useOptionsList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import type {IOUFlowAction, IOUType} from '@/libs/actions/IOU';
import {isMovingTransactionFromTrackExpense} from '@/libs/model/IOURequestUtils';
import {getParticipantsOption, getPolicyExpenseReportOption, isSameOption, type Option} from '@/libs/model/OptionsListUtils';
import {RESULTS} from '@/libs/services/ContactImport';
import type {TransactionParticipant} from '@/types';
import {toParticipant} from './chooseParticipants';

const {ACTION, TYPE} = CONST.IOU;

/**
 * Types that list the user's own workspace chats. An invoice is not among them and gets invoice
 * rooms instead.
 */
const WITH_WORKSPACES: readonly IOUType[] = [TYPE.SUBMIT, TYPE.CREATE, TYPE.SPLIT, TYPE.TRACK];
/** Nobody bills or pays themselves, or splits a bill alone. */
const BETWEEN_PEOPLE: readonly IOUType[] = [TYPE.INVOICE, TYPE.PAY, TYPE.SPLIT];

export type MoneyRequestParticipantsSelectorProps = {
    /** The people who are ticked for a split. */
    participants?: readonly TransactionParticipant[];
    iouType: IOUType;
    action: IOUFlowAction;
    /** Gets the row that was pressed, or for a split all that are ticked now. */
    onParticipantsAdded: (participants: TransactionParticipant[]) => void;
    /**
     * Either this or the corporate card flag takes people off the list, whatever the type.
     */
    isPerDiemRequest?: boolean;
    isCorporateCardTransaction?: boolean;
    /** Only the workspaces and the personal space are listed. */
    isWorkspacesOnly?: boolean;
    canShowProbewick?: boolean;
    footerContent?: ReactElement | null;
    ref?: Ref<SelectionListHandle>;
};

/**
 * A workspace chat and a person have different row builders. The account ID comes after the
 * spread, so the row carries the participant's own, whatever the builder set.
 */
function toRow(participant: TransactionParticipant): Option {
    return participant.isPolicyExpenseChat
        ? getPolicyExpenseReportOption(participant)
        : {...getParticipantsOption(participant), accountID: participant.accountID};
}

/** A bill is shared with people or with one workspace, never with both. */
function toggle(participants: readonly TransactionParticipant[], pressed: TransactionParticipant): TransactionParticipant[] {
    // Leaving out the pressed one first also tells whether it was ticked: if the list got shorter
    // it was, and the shorter list is the new selection.
    const others = participants.filter((participant) => !isSameOption(participant, pressed));
    if (others.length < participants.length) {
        return others;
    }
    // With Ben and Tom ticked, pressing a workspace leaves just the workspace. Pressing Ben after
    // that drops the workspace and leaves just Ben.
    return pressed.isPolicyExpenseChat ? [pressed] : [...others.filter(({isPolicyExpenseChat}) => !isPolicyExpenseChat), pressed];
}

/** The workspaces and people that an expense can go to. */
export function MoneyRequestParticipantsSelector({
    participants = CONST.EMPTY_ARRAY,
    iouType,
    action,
    onParticipantsAdded,
    isPerDiemRequest = false,
    isCorporateCardTransaction = false,
    isWorkspacesOnly = false,
    canShowProbewick = false,
    footerContent,
    ref,
}: MoneyRequestParticipantsSelectorProps) {
    const {translate} = useLocalize();
    const {isRestrictedToPreferredPolicy, preferredPolicyID} = usePreferredPolicy();
    const {contacts, contactPermissionState, importAndSaveContacts} = useContactImport();
    // While another screen covers this one, the options are not asked to initialize and the picker
    // is told so.
    const isCovered = !useIsScreenFocused();
    const {options, areOptionsInitialized} = useOptionsList({shouldInitialize: !isCovered});
    const isSplit = iouType === TYPE.SPLIT;
    const needsWorkspace = action === ACTION.CATEGORIZE || action === ACTION.SHARE;
    const includeP2P = !isPerDiemRequest && !isCorporateCardTransaction && !needsWorkspace;
    // Kept apart from includeP2P, which ignores isWorkspacesOnly. For a refund to a workspace the
    // picker can still get includeP2P as true, while people, server search and contact import are
    // off.
    const hasPeople = includeP2P && !isWorkspacesOnly;

    // Outside a split a press moves on at once, so receivers already in the draft are not shown as
    // ticked.
    const ticked = useComputed(() => (isSplit ? participants.map(toRow) : []), [isSplit, participants]);
    // The picker gets null until the options are initialized, so a list that is still loading is
    // not taken for an empty one. The personal space is left out when a tracked expense is being
    // moved and for types that are between people. With workspaces only, no recent reports are
    // shown.
    const {listProps, setSearchTerm} = useOptionPicker(areOptionsInitialized ? options : null, ticked, {
        isCovered,
        action,
        canShowProbewick,
        includeP2P,
        isPerDiemRequest,
        isRestrictedToPreferredPolicy,
        preferredPolicyID,
        contactOptions: contacts,
        excludeLogins: CONST.LEDGERRA_EMAILS_OBJECT,
        includeOwnedWorkspaceChats: WITH_WORKSPACES.includes(iouType),
        excludeNonAdminWorkspaces: action === ACTION.SHARE,
        includeInvoiceRooms: iouType === TYPE.INVOICE,
        includeSelfDM: !isMovingTransactionFromTrackExpense(action) && !BETWEEN_PEOPLE.includes(iouType),
        includePeople: hasPeople,
        shouldSeparateSelfDMChat: iouType !== TYPE.INVOICE,
        shouldSeparateWorkspaceChat: true,
        showRBR: false,
        preferPolicyExpenseChat: true,
        preferRecentExpenseReports: action === ACTION.CREATE,
        maxRecentReportsToShow: isWorkspacesOnly ? 0 : CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW,
        shouldSearchInServer: hasPeople,
    });

    // An empty list means that there is nobody only when the options are loaded and nothing is
    // typed. With a search text it just means no match, and the picker's own header message, which
    // goes first, is left to say so.
    const hasNobody = hasPeople && areOptionsInitialized && listProps.sections.length === 0 && !listProps.textInputValue;

    const selectRow = (option: Option) => {
        const pressed = toParticipant(option);
        onParticipantsAdded(isSplit ? toggle(participants, pressed) : [pressed]);
        // Clearing the search after a tick brings the full list back for the next person. Other
        // types leave the page, so their text can stay.
        if (isSplit) {
            setSearchTerm('');
        }
    };

    // Outside a split a press navigates, so selecting a row is limited to a single execution; a
    // split has to react to quick ticks one after another. The import button in the empty list
    // appears only after contact access was denied, and neither it nor the permission modal is
    // offered when people cannot be chosen.
    return (
        <>
            <SelectionListWithSections
                {...listProps}
                ref={ref}
                ListItem={UserListItem}
                textInputLabel={hasPeople ? listProps.textInputLabel : translate('common.search')}
                headerMessage={listProps.headerMessage || (hasNobody ? translate('expenseEntry.nobodyYet') : '')}
                onSelectRow={selectRow}
                canSelectMultiple={isSplit}
                shouldSingleExecuteRowSelect={!isSplit}
                listEmptyContent={
                    <ImportContactButton
                        showImportContacts={hasPeople && contactPermissionState === RESULTS.DENIED}
                        inputHelperText={listProps.headerMessage}
                    />
                }
                footerContent={footerContent}
            />
            {hasPeople && <ContactPermissionModal permission={contactPermissionState} onGrant={importAndSaveContacts} />}
        </>
    );
}
