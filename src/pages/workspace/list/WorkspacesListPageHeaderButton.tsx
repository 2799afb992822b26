/*
 * Offers the ways to start something new from the top bar, as a dropdown, a single button or
 * nothing. Two flags decide: whether the user may add a domain, and whether creating workspaces is
 * restricted for them. Each choice then navigates through interceptAnonymousUser.
 */
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsPaidPolicyAdmin} from '@/hooks/workspace/useIsPaidPolicyAdmin';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {startNewWorkspace} from './emptyStates';

const addDomain = () => interceptAnonymousUser(() => Navigation.navigate(ROUTES.WORKSPACES_ADD_DOMAIN));

/** Makes a workspace. Who administers a paid one can add a company's domain here too. */
export function WorkspacesListPageHeaderButton() {
    const {translate} = useLocalize();
    const {isRestrictedPolicyCreation} = usePreferredPolicy();
    const canAddDomain = useIsPaidPolicyAdmin();
    const newWorkspace = {value: 'workspace', text: translate('workspace.new.newWorkspace'), icon: 'Building', onSelected: startNewWorkspace} as const;
    const newDomain = {value: 'domain', text: translate('workspace.new.addDomain'), icon: 'Globe', onSelected: addDomain} as const;

    if (canAddDomain) {
        // The menu is used even when the restriction leaves the domain as its only option. The
        // choices carry their own onSelected, so the button's onPress has nothing to do.
        const options = isRestrictedPolicyCreation ? [newDomain] : [newWorkspace, newDomain];
        return (
            <ButtonWithDropdownMenu
                success
                isSplitButton={false}
                shouldAlwaysShowDropdownMenu
                customText={translate('common.new')}
                options={options.map((option) => ({...option, shouldCallAfterModalHide: true}))}
                onPress={() => {}}
            />
        );
    }
    // Without the right to add a domain, a restricted user has no choice left, and the button
    // disappears.
    return isRestrictedPolicyCreation ? null : <Button success text={newWorkspace.text} onPress={startNewWorkspace} />;
}
