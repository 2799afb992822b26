import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {addDelegate} from '@/libs/actions/Delegate';
import {DelegateMagicCodeContent} from './DelegateMagicCodeContent';
import {type DelegatePageProps, readRole} from './types';

export function ConfirmDelegateMagicCodePage({route}: DelegatePageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const {login, role} = route.params;
    return (
        <DelegateMagicCodeContent
            login={login}
            fieldName="addDelegate"
            description={translate('delegate.enterMagicCode', {contactMethod: formatPhoneNumber(account?.primaryLogin ?? '')})}
            onSubmit={(validateCode) => addDelegate({email: login, role: readRole(role), validateCode, delegatedAccess: account?.delegatedAccess})}
        />
    );
}
