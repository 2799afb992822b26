/*
 * Builds the dropdown for the ticked members of a chat, with removal and, where roles can be
 * changed, the two role changes. It holds no state: the menu follows from the ticked rows, and the
 * work is done by the caller's callbacks.
 */
import {CONST} from '@/CONST';
import {ButtonWithDropdownMenu, type DropdownOption} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ChatRole} from '@/libs/actions/Report';
import type {MemberRow} from './memberRows';

const {MAKE_ADMIN, MAKE_MEMBER, REMOVE} = CONST.POLICY.MEMBERS_BULK_ACTION_TYPES;
const {ADMIN, MEMBER} = CONST.REPORT.ROLE;
const ICONS = ['MakeAdmin', 'RemoveMembers', 'User'] as const;

type BulkMenuProps = {selected: readonly MemberRow[]; onRemove: () => void; onChangeRole?: (role: ChatRole) => void};

/** What can be done with the ticked members. */
export function BulkMenu({selected, onRemove, onChangeRole}: BulkMenuProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const count = selected.length;

    // Removal is offered without a check here, so the caller must tick only members who can be
    // removed. It also asks for confirmation, hence the flag that delays it until the menu is
    // hidden.
    const options: Array<DropdownOption<string>> = [
        {
            value: REMOVE,
            text: translate('workspace.people.removeMembersTitle', {count}),
            icon: icons.RemoveMembers,
            onSelected: onRemove,
            shouldCallAfterModalHide: true,
        },
    ];
    // Each role change is offered if it would alter at least one ticked member. With 3 ticked and
    // 1 of them an admin, both appear, and both texts get the count 3. Leaving out those who have
    // the role already is up to onChangeRole. Without that callback neither appears.
    if (onChangeRole && selected.some(({isAdmin}) => isAdmin)) {
        options.push({value: MAKE_MEMBER, text: translate('workspace.people.makeMember', {count}), icon: icons.User, onSelected: () => onChangeRole(MEMBER)});
    }
    if (onChangeRole && selected.some(({isAdmin}) => !isAdmin)) {
        options.push({value: MAKE_ADMIN, text: translate('workspace.people.makeAdmin', {count}), icon: icons.MakeAdmin, onSelected: () => onChangeRole(ADMIN)});
    }
    // The button isn't split, so a press opens the menu and onPress has nothing to do. With nobody
    // ticked it is disabled but still shown.
    return (
        <ButtonWithDropdownMenu
            options={options}
            onPress={() => {}}
            customText={translate('workspace.common.selected', {count})}
            isDisabled={count === 0}
            isSplitButton={false}
            shouldAlwaysShowDropdownMenu
            wrapperStyle={styles.w100}
        />
    );
}
