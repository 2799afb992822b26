import {useState} from 'react';
import {Button} from '@/components/kit/buttons/Button';
import {CopyableTextField} from '@/components/kit/inputs/CopyableTextField';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useLockedAccount} from '@/hooks/account/useLockedAccount';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getScimToken, type ScimTokenResult, ScimTokenState} from '@/libs/actions/Domain';
import {FormHelpMessageRowWithRetryButton} from './rows';

/** Shows the token to whoever asks for it. It is held here alone, and is gone with the page. */
export function ScimTokenContent({domainName = ''}: {domainName?: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [result, setResult] = useState<ScimTokenResult>();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = useDelegateAccess();
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    const fetchToken = async () => {
        if (isDelegateAccessRestricted) {
            showDelegateNoAccessModal();
            return;
        }
        if (isAccountLocked) {
            showLockedAccountModal();
            return;
        }
        setResult({state: ScimTokenState.LOADING});
        setResult(await getScimToken(domainName));
    };
    if (result?.state === ScimTokenState.VALUE) {
        return <CopyableTextField value={result.value ?? ''} textStyle={styles.textLabel} />;
    }
    if (result?.state === ScimTokenState.ERROR) {
        return <FormHelpMessageRowWithRetryButton message={result.error ?? ''} isButtonSmall onRetry={() => void fetchToken()} />;
    }
    return (
        <Button
            text={translate('domain.samlConfigurationDetails.revealToken')}
            isLoading={result?.state === ScimTokenState.LOADING}
            isDisabled={isOffline}
            onPress={() => void fetchToken()}
            style={styles.alignSelfStart}
        />
    );
}
