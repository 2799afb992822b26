/*
 * Draws the controls for a whole workspace: an invite button for admins and a dropdown with the
 * remaining actions. Each possible option is paired with a flag worked out from the policy and the
 * current user, and the options whose flag is false are dropped before the dropdown is drawn. A
 * chosen option then hands over to a hook or a route. Deleting and leaving both lead back to the
 * list of workspaces.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu, type DropdownOption} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useDeleteWorkspace} from '@/hooks/workspace/useDeleteWorkspace';
import {useLeaveWorkspace} from '@/hooks/workspace/useLeaveWorkspace';
import {isPolicyAdmin, isUserPolicyAdmin} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {startInvitation} from '../members/startInvitation';
import {useStartOwnerChange} from '../ownerChange/useStartOwnerChange';

type Option = DropdownOption<'delete' | 'leave' | 'share' | 'transferOwner'>;

/**
 * Shared by deletion and leaving, after which the overview of this workspace is no longer the
 * place to be.
 */
const goToList = () => Navigation.goBack(ROUTES.WORKSPACES_LIST.route);

/** What can be done with a workspace as a whole. */
export function OverviewMenu({policy}: {policy: Policy}) {
    const {translate} = useLocalize();
    // Both forms of identity are needed: the account ID is compared with the owner's, while the
    // admin checks take the login.
    const {accountID, login} = useComputed(() => ({accountID: getCurrentUserAccountID(), login: getCurrentUserEmail()}), []);
    const isUnlocked = useUnlockedAccess();
    const {askForDeletion, isBillFirst, billedPolicyID} = useDeleteWorkspace();
    const leave = useLeaveWorkspace();
    const startOwnerChange = useStartOwnerChange();
    const hasFullAccess = useFullAccess();
    const styles = useThemeStyles();
    const {isPageNarrow} = useResponsiveLayout();
    const {id, owner, ownerAccountID} = policy;
    const isOwner = ownerAccountID === accountID;
    const isEditable = isPolicyAdmin(policy, login);
    // True as soon as the hook holds the ID of a billed workspace; the delete option is then
    // disabled and shows a spinner.
    const isBillLoading = !!billedPolicyID;

    // Leaving has to succeed before the list opens. On a falsy result the user stays on the
    // overview.
    const leaveForList = async () => {
        if (await leave(id)) {
            goToList();
        }
    };
    // The order here is the order in the menu. An owner who is an admin is offered share and
    // delete; an admin who is not the owner gets share, transferOwner and leave; a plain member
    // gets leave alone.
    const options: ReadonlyArray<readonly [isOffered: boolean, option: Option]> = [
        [
            isEditable,
            {
                value: 'share',
                text: translate('common.share'),
                icon: 'QrCode',
                shouldCallAfterModalHide: true,
                // The check for a locked account runs when the option is chosen, not when it is
                // drawn, and a false result stops the navigation.
                onSelected: () => isUnlocked() && Navigation.navigate(ROUTES.WORKSPACE_OVERVIEW_SHARE.getRoute(id)),
            },
        ],
        [
            isEditable && isOwner,
            {
                value: 'delete',
                text: translate('common.delete'),
                icon: 'Trashcan',
                disabled: isBillLoading,
                shouldShowLoadingSpinnerIcon: isBillLoading,
                shouldCloseModalOnSelect: !isBillFirst,
                shouldCallAfterModalHide: !isBillFirst,
                // The two flags above flip together. If a bill comes first, the menu is told to
                // stay open, so this call must not wait for it to hide; otherwise it runs once the
                // menu is gone.
                onSelected: () => askForDeletion(id, goToList),
            },
        ],
        [
            isUserPolicyAdmin(policy, login) && owner !== login,
            {
                value: 'transferOwner',
                text: translate('workspace.people.transferOwner'),
                icon: 'Transfer',
                shouldCallAfterModalHide: true,
                onSelected: () => startOwnerChange(id),
            },
        ],
        [!isOwner, {value: 'leave', text: translate('common.leave'), icon: 'Exit', shouldCallAfterModalHide: true, onSelected: leaveForList}],
    ];
    // Unwraps the pairs as it filters, so the dropdown receives plain options without their flags.
    const offered = options.flatMap(([isOffered, option]) => (isOffered ? [option] : []));
    // Without the invite button beside it, the dropdown shrinks to an icon on a narrow page. Its
    // own press handler does nothing because the button is not split: the options act through
    // their own handlers.
    return (
        <View style={[styles.flexRow, styles.gap2]}>
            {isEditable && (
                <Button
                    success
                    text={translate('common.invite')}
                    icon="UserPlus"
                    onPress={() => hasFullAccess() && startInvitation(id, ROUTES.WORKSPACE_OVERVIEW.getRoute(id))}
                    style={isPageNarrow && styles.flexGrow1}
                />
            )}
            {offered.length > 0 && (
                <ButtonWithDropdownMenu
                    success={false}
                    isSplitButton={false}
                    shouldAlwaysShowDropdownMenu
                    customText={translate('common.more')}
                    options={offered}
                    onPress={() => {}}
                    isIconOnly={isPageNarrow && !isEditable}
                />
            )}
        </View>
    );
}
