/*
 * Shows the role choices for the login in the route and hands the login and the chosen role to the
 * confirm page, again through the route. Nothing is saved here. A role that is already in the
 * route is shown as selected.
 */
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {DelegateRoleList} from './DelegateRoleList';
import type {DelegatePageProps} from './types';

/** Second step of adding a copilot. */
export function DelegateRolePage({route}: DelegatePageProps) {
    const {translate} = useLocalize();
    const {login, role} = route.params;
    return (
        <ScreenWrapper testID="DelegateRolePage">
            <HeaderWithBackButton title={translate('delegate.accessLevel')} />
            <DelegateRoleList selectedRole={role} onSelect={(chosen) => Navigation.navigate(ROUTES.SETTINGS_DELEGATE_CONFIRM.getRoute(login, chosen))} />
        </ScreenWrapper>
    );
}
