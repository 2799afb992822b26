/*
 * Lists the members of a chat, with search, ticking, bulk changes and the way to inviting.
 * useMembers supplies the rows and the rights; the search narrows what is shown, while the
 * selection is kept by account ID over all members. On a small screen ticking needs the selection
 * mode, on a larger one the checkboxes are there whenever removal is allowed. Ending a selection
 * must both clear the ticks and turn that mode off, so all ways out go through one function.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {joinTexts} from '@/common/joinTexts';
import {Badge} from '@/components/kit/basics/Badge';
import {Button} from '@/components/kit/buttons/Button';
import {TableListItem} from '@/components/kit/lists/SelectionList';
import {SelectionListWithModal} from '@/components/kit/lists/SelectionListWithModal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useFilteredSelection} from '@/hooks/lists/useFilteredSelection';
import {useHandleSelectionMode} from '@/hooks/lists/useHandleSelectionMode';
import {useMobileSelectionMode} from '@/hooks/lists/useMobileSelectionMode';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchBackPress} from '@/hooks/search/useSearchBackPress';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {type ChatRole, clearAddRoomMemberError, updateGroupChatMemberRoles, updateUserSearchPhrase} from '@/libs/actions/Report';
import {isSearchStringMatchUserDetails} from '@/libs/model/OptionsListUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import {type ChatPageProps, withChat} from '../withChat';
import {BulkMenu} from './BulkMenu';
import {type MemberRow, toggleAllUsers} from './memberRows';
import {useMembers} from './useMembers';

/**
 * The search goes on when the page is opened again, until somebody has been removed or invited. The field has its own text, so that typing never
 * waits for the store. It is emptied when the stored phrase is.
 */
function useSearchPhrase(): [string, (text: string) => void] {
    const [stored = ''] = useKorund(KORUNDKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE);
    // Holds the field's text together with the stored phrase last seen, so that a change in the
    // store can be told from a change by typing.
    const [{text, seen}, setState] = useState({text: stored, seen: stored});
    // Setting state during render makes React start this component again before it draws the
    // children, so no outdated text is shown. It can't loop, because seen is set to the stored
    // value and the condition is false the next time.
    if (stored !== seen) {
        // An empty stored phrase empties the field; any other leaves the text alone. If the field
        // already says 'anna' when the store arrives at 'ann', the field keeps 'anna'. When the
        // store is cleared, '' && text gives ''.
        setState({text: stored && text, seen: stored});
    }
    const change = (typed: string) => {
        // Leaves seen as it is: the store's answer to this typing is noticed by the comparison
        // above.
        setState((state) => ({...state, text: typed}));
        updateUserSearchPhrase(typed);
    };
    return [text, change];
}

function Members({report, route}: ChatPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // The hook is called before the screen size is tested, so it runs on every render. On a larger
    // screen the mode has no effect even if it is on.
    const isSelectionModeOn = useMobileSelectionMode() && isSmallScreenWidth;
    const {reportID} = report;
    const {backTo} = route.params;
    const {kind, routes, members, canInvite, canRemove, canChangeRoles, askAndRemove} = useMembers(report);
    const [searchText, setSearchText] = useSearchPhrase();
    // A search of blanks counts as none and gives back the members array itself. The trimming is
    // for this test only, and the matching gets the text as typed.
    const found = useComputed(
        () => (searchText.trim() ? members.filter(({person}) => isSearchStringMatchUserDetails(person, searchText)) : members),
        [members, searchText],
    );

    const isParticipantSelectable = (member: MemberRow | undefined) => canRemove && !!member && !member.isDisabledCheckbox;
    // Built from all members, not just those found, so that a tick isn't lost when the search
    // hides its row.
    const [selection, setSelection] = useFilteredSelection<number, MemberRow>(
        Object.fromEntries(members.map((member) => [member.accountID, member])),
        isParticipantSelectable,
    );
    // Also contains ticked members whom the search hides: with 3 ticked and 1 visible, the bulk
    // menu counts and removes 3.
    const selected = members.filter(({accountID}) => selection.includes(accountID));
    useHandleSelectionMode(selected);
    const canSelectMultiple = canRemove && (isSelectionModeOn || !isSmallScreenWidth);

    // Clears the ticks and the mode together. Clearing just one would leave the page in selection
    // mode with nothing ticked, or with ticks but without checkboxes.
    const endSelection = () => {
        setSelection([]);
        turnOffMobileSelectionMode();
    };
    const goBack = () => Navigation.goBack(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID, backTo));
    useSearchBackPress({onClearSelection: endSelection, onNavigationCallBack: goBack});

    // Serves the checkbox, the long press and, in selection mode, the press on a row. A member who
    // can't be selected is passed over here, whatever the list lets through. The update works on
    // the latest ticks, so quick presses don't overwrite one another.
    const toggle = (member: MemberRow | undefined) => {
        if (member && isParticipantSelectable(member)) {
            setSelection((ticked) => (ticked.includes(member.accountID) ? ticked.filter((id) => id !== member.accountID) : [...ticked, member.accountID]));
        }
    };
    // If the question is declined, both ticks and search stay for another try. After a removal the
    // search is emptied through the setter, which clears the stored phrase as well.
    const removeUsers = async () => {
        if (await askAndRemove(selected)) {
            setSearchText('');
            endSelection();
        }
    };
    // Members who already have the role are left out. With 3 ticked and 1 an admin, making admins
    // sends 2 IDs. The role is read from the report's participants, and somebody missing there
    // counts as different and is sent.
    const changeUserRole = (role: ChatRole) => {
        updateGroupChatMemberRoles(
            reportID,
            selection.filter((accountID) => report.participants?.[accountID]?.role !== role),
            role,
        );
        endSelection();
    };

    // A tick shows only while selecting is possible, so a leftover selection doesn't mark rows
    // that have no checkbox.
    const rows = found.map((member) => ({
        ...member,
        isSelected: canSelectMultiple && selection.includes(member.accountID),
        rightElement: member.isAdmin ? <Badge text={translate('common.admin')} /> : undefined,
        rightLabel: member.isAdmin ? translate('common.admin') : undefined,
    }));
    // The hint about the invite button is added only for those who can invite, as others don't
    // have that button.
    const notFoundText = joinTexts(translate('roomMembersPage.memberNotFound'), canInvite && translate('roomMembersPage.useInviteButton'));
    // In selection mode the menu shows even with nobody ticked, though disabled. On a larger
    // screen it takes the place of the invite button from the first tick on.
    const showsBulkMenu = isSelectionModeOn || selected.length > 0;

    // In selection mode the back button ends the selection first and leaves the page only on the
    // next press. Ticking all works on the rows found, not on all members. The invite page gets
    // the active route as its way back, while a member's details get this page's own backTo. The
    // not-found text needs a search, so an empty chat doesn't show it.
    return (
        <PanelPage
            testID={kind === 'room' ? 'RoomMembersPage' : 'ReportParticipantsPage'}
            title={translate(isSelectionModeOn ? 'roomMembersPage.selectMembers' : 'common.members')}
            onBackButtonPress={isSelectionModeOn ? endSelection : goBack}
        >
            {(showsBulkMenu || canInvite) && (
                <View style={[styles.ph5, styles.pb3]}>
                    {showsBulkMenu ? (
                        <BulkMenu selected={selected} onRemove={removeUsers} onChangeRole={canChangeRoles ? changeUserRole : undefined} />
                    ) : (
                        <Button
                            success
                            icon={LedgerraIcons.Plus}
                            text={translate('roomMembersPage.inviteMembers')}
                            onPress={() => Navigation.navigate(routes.invite.getRoute(reportID, Navigation.getActiveRoute()))}
                        />
                    )}
                </View>
            )}
            <SelectionListWithModal
                sections={[{data: rows}]}
                ListItem={TableListItem}
                canSelectMultiple={canSelectMultiple}
                turnOnSelectionModeOnLongPress={canRemove}
                onTurnOnSelectionMode={toggle}
                onCheckboxPress={toggle}
                onSelectAll={canSelectMultiple ? () => setSelection(toggleAllUsers(found, selection)) : undefined}
                onSelectRow={(member) =>
                    isSelectionModeOn ? toggle(member) : Navigation.navigate(routes.details.getRoute(reportID, member.accountID, backTo))
                }
                onDismissError={({accountID}) => clearAddRoomMemberError(reportID, accountID)}
                textInputLabel={translate('workspace.people.findMember')}
                textInputValue={searchText}
                onChangeText={setSearchText}
                headerMessage={rows.length === 0 && searchText.trim() ? notFoundText : undefined}
                shouldShowRightCaret={!isSelectionModeOn}
            />
        </PanelPage>
    );
}

export const MembersPage = withChat(Members);
