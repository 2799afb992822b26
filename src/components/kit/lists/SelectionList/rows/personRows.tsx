import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ListItem, ListItemProps} from '../types';
import {PersonRow} from './PersonRow';

/** A person, chat or workspace in a plain list. */
export function UserListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <PersonRow {...props} shouldShowCaret={!!props.item.shouldShowRightCaret} />;
}

/** Somebody whom a setting can name, perhaps by an address alone. */
export function PersonChoiceListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <PersonRow {...props} hasAvatarByName shouldShowCaret={false} />;
}

/** The row of a person in a list with sections. */
export function SectionListUserListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <PersonRow {...props} shouldShowCaret={!!props.item.shouldShowRightIcon} />;
}

/** One of the people that a filter can choose from. */
export function UserSelectionListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <PersonRow {...props} canSelectMultiple shouldUseDefaultRightHandSideCheckmark hasAvatarByName shouldShowCaret={false} />;
}

/** Somebody to invite: the whole row ticks its circle. */
export function InviteMemberListItem<Item extends ListItem>({canSelectMultiple, ...props}: ListItemProps<Item>) {
    const styles = useThemeStyles();
    const {item} = props;
    return (
        <PersonRow
            {...props}
            hasAvatarByName
            shouldShowCaret={false}
            shouldHighlightSelectedItem={false}
            mark={canSelectMultiple && <SelectCircle isChecked={!!item.isSelected} selectCircleStyles={styles.ml3} />}
        />
    );
}

export function SectionListInviteMemberListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <InviteMemberListItem {...props} />;
}

/** A member or record in a table of a workspace; a press opens it. */
export function TableListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <PersonRow {...props} shouldShowCaret={!!(props.shouldShowRightCaret || props.item.shouldShowRightCaret)} />;
}
