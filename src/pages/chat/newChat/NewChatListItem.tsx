import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {type ListItemProps, UserListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Option} from '@/libs/model/OptionsListUtils';

/** One can write to the app's own accounts, but only the support assistant joins groups. */
export function canJoinGroup({isSelfDM, login}: Option): boolean {
    return !isSelfDM && !!login && (login === CONST.EMAIL.DOVETTA || !CONST.LEDGERRA_EMAILS.some((excluded) => excluded === login));
}

/** A press opens the chat. The button at its end adds the person to a group; for keys and screen readers the space bar and a long press do. */
export function NewChatListItem(props: ListItemProps<Option>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    const rowRightElement = (item: Option, isFocused?: boolean, isHovered?: boolean) => {
        if (!canJoinGroup(item)) {
            return null;
        }
        if (item.isSelected) {
            return <SelectCircle isChecked selectCircleStyles={styles.ml3} />;
        }
        return (
            <Button
                small
                text={translate('newChatPage.addToGroup')}
                onPress={() => props.onCheckboxPress?.(item)}
                style={styles.ml3}
                innerStyles={(isHovered || isFocused) && styles.buttonDefaultHovered}
                isNested
                tabIndex={-1}
                accessibilityRole="none"
                aria-hidden
            />
        );
    };
    return <UserListItem {...props} canSelectMultiple={false} shouldHighlightSelectedItem={false} rightHandSideComponent={rowRightElement} />;
}
