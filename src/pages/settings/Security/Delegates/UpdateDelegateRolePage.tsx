/*
 * Offers the roles for an existing copilot, with the one from the route selected. Choosing that
 * same role just closes the modal, as there is nothing to change. Another role leads to the magic
 * code page with the login and the new role in its route, and the update is sent from there.
 */
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {DelegateRoleList} from './DelegateRoleList';
import type {DelegatePageProps} from './types';

/** Changes what a copilot may do. */
export function UpdateDelegateRolePage({route}: DelegatePageProps) {
    const {translate} = useLocalize();
    const {login, role} = route.params;
    return (
        <ScreenWrapper testID="UpdateDelegateRolePage">
            <HeaderWithBackButton title={translate('delegate.accessLevel')} />
            <DelegateRoleList
                selectedRole={role}
                onSelect={(chosen) =>
                    chosen === role
                        ? Navigation.dismissModal()
                        : Navigation.navigate(ROUTES.SETTINGS_UPDATE_DELEGATE_ROLE_CONFIRM_MAGIC_CODE.getRoute(login, chosen))
                }
            />
        </ScreenWrapper>
    );
}
