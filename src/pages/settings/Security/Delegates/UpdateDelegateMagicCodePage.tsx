/*
 * Asks for a magic code and, once it is submitted, sends the new role for the login in the route.
 * The role goes through readRole first, so a missing or unknown value in the address becomes
 * SUBMITTER and never ALL. The description names the account's primary login.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {updateDelegateRole} from '@/libs/actions/Delegate';
import {DelegateMagicCodeContent} from './DelegateMagicCodeContent';
import {type DelegatePageProps, readRole} from './types';

export function UpdateDelegateMagicCodePage({route}: DelegatePageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const {login, role} = route.params;
    return (
        <DelegateMagicCodeContent
            login={login}
            fieldName="updateDelegateRole"
            description={translate('delegate.enterMagicCodeUpdate', {contactMethod: formatPhoneNumber(account?.primaryLogin ?? '')})}
            onSubmit={(validateCode) => updateDelegateRole({email: login, role: readRole(role), validateCode, delegatedAccess: account?.delegatedAccess})}
        />
    );
}
