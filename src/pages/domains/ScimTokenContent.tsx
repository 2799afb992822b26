/*
 * Reveals the SCIM token on request, passing from a button through loading to either the token or
 * an error with a retry. The result lives in the state of this component, so unmounting forgets it
 * and the button must be pressed again.
 */
import {useState} from 'react';
import {Button} from '@/components/kit/buttons/Button';
import {CopyableTextField} from '@/components/kit/inputs/CopyableTextField';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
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
    // Both hooks return functions, which are called at the press and not while rendering.
    const hasOwnerAccess = useOwnerAccess();
    const isUnlocked = useUnlockedAccess();
    const fetchToken = async () => {
        // A retry comes through here too, so access is checked again before each request. The
        // second check is not called when the first one fails.
        if (!hasOwnerAccess() || !isUnlocked()) {
            return;
        }
        // Set before waiting, so that the button shows progress at once. On a retry it also
        // replaces the error, which brings the button back in its loading form.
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
