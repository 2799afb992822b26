export {BaseListItem} from './BaseListItem';
export {MultiSelectListItem, SearchMultiSelectListItem, SearchSingleSelectListItem, SingleSelectListItem} from './checkRows';
export {
    InviteMemberListItem,
    PersonChoiceListItem,
    SectionListInviteMemberListItem,
    SectionListUserListItem,
    TableListItem,
    UserListItem,
    UserSelectionListItem,
} from './personRows';
export {RadioListItem, SectionedRadioListItem} from './RadioListItem';
export {getMemberRoleKey, ListItemRightCaretWithLabel, MemberRightIcon} from './rightElements';
export {SelectableListItem} from './SelectableListItem';
