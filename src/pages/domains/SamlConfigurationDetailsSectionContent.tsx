/*
 * Edits the identity provider metadata of a domain and offers the SCIM token beneath it. The text
 * in the field comes from the local draft if there is one, else from the store. Saving hands the
 * draft to the action and drops it, but remembers what was sent, so that a refusal arriving
 * through the store can bring it back for mending. The settings are asked for on mounting, on
 * reconnecting and on a retry after a failed fetch.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {getSamlSettings, setSamlIdentity} from '@/libs/actions/Domain';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {FormHelpMessageRowWithRetryButton} from './rows';
import {ScimTokenContent} from './ScimTokenContent';

const MAX_HEIGHT = 240;

/**
 * Both properties go into every request here, and a change of either one loads the settings anew.
 */
export function SamlConfigurationDetailsSectionContent({domainAccountID, domainName}: {domainAccountID: number; domainName: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [metadata] = useKorund(memberKey(KORUNDKEYS.COLLECTION.SAML_METADATA, domainAccountID));
    // `undefined` means that nothing has been edited, and the stored text shows. An empty string
    // is an edit: clearing a stored `<xml>` leaves the field empty and the button enabled.
    const [typed, setTyped] = useState<string>();
    // What the last save sent, kept in case it is refused.
    const [sent, setSent] = useState<string>();
    const stored = metadata?.metaIdentity ?? '';
    const load = () => getSamlSettings(domainAccountID, domainName);
    const fetchError = getLatestErrorMessage(metadata);

    // Calls the action directly and not through `load`, which is a new function at each render and
    // would make the effect run every time if it were a dependency.
    useEffect(() => getSamlSettings(domainAccountID, domainName), [domainAccountID, domainName]);
    useNetwork({onReconnect: load});

    // A refusal puts the former text back into the store, and what was sent into the field, so that it can be mended.
    if (sent !== undefined && !isEmptyObject(metadata?.samlMetadataError)) {
        // Text typed since the save wins: with `<a>` sent and `<b>` typed meanwhile, the field
        // keeps `<b>`; with nothing typed it gets `<a>` back.
        setTyped((newer) => newer ?? sent);
        // This makes the condition false for the render that React starts right after. Without it
        // the state would be set during rendering again and again.
        setSent(undefined);
    }
    const save = () => {
        // Trimmed as in the check of the button, so ` <xml> ` over a stored `<xml>` counts as no
        // change.
        const text = (typed ?? stored).trim();
        setSamlIdentity(domainAccountID, domainName, text);
        setSent(text);
        setTyped(undefined);
    };
    return (
        <>
            {!!fetchError && <FormHelpMessageRowWithRetryButton message={fetchError} onRetry={load} />}
            <View style={styles.gap3}>
                <TextInput
                    label={translate('domain.samlConfigurationDetails.metadata')}
                    hint={translate('domain.samlConfigurationDetails.metadataHint')}
                    value={typed ?? stored}
                    onChangeText={setTyped}
                    multiline
                    autoGrowHeight
                    maxAutoGrowHeight={MAX_HEIGHT}
                    autoCapitalize="none"
                    autoCorrect={false}
                    spellCheck={false}
                />
                <ErrorMessageRow errors={metadata?.samlMetadataError} />
                <Button
                    text={translate('common.save')}
                    isDisabled={typed === undefined || typed.trim() === stored}
                    onPress={save}
                    style={styles.alignSelfStart}
                />
            </View>
            <View style={styles.gap3}>
                <View style={styles.gap1}>
                    <Text style={styles.textStrong}>{translate('domain.samlConfigurationDetails.scimToken')}</Text>
                    <Text style={styles.textLabelSupporting}>{translate('domain.samlConfigurationDetails.scimTokenPrompt')}</Text>
                </View>
                <ScimTokenContent domainName={domainName} />
            </View>
        </>
    );
}
