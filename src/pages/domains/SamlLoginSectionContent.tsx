/*
 * Shows the switch that enables SAML login and, once that is on, the one that requires it. Whether
 * they are on comes from the member settings, while progress and errors come from the domain
 * record, so a change is followed in two places of the store. Toggling calls an action and keeps
 * nothing locally; the switches move when the store does.
 */
import {CONST} from '@/CONST';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {resetSamlEnabledError, resetSamlRequiredError, setSamlEnabled, setSamlRequired} from '@/libs/actions/Domain';
import {domainMemberSamlSettingsSelector, domainSamlSettingsStateSelector} from '@/libs/model/selectors';
import {getLatestError} from '@/libs/text/ErrorUtils';

const {DOMAIN, SAML_METADATA, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
/**
 * This and `STATE` are made once, so the store hook meets the same options and selector at each
 * render.
 */
const SETTINGS = {selector: domainMemberSamlSettingsSelector};
const STATE = {selector: domainSamlSettingsStateSelector};

/**
 * A finished or absent loading flag gives `undefined`, which leaves the row without a pending
 * mark.
 */
const toPendingAction = (isLoading: boolean | undefined) => (isLoading ? CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE : undefined);

export function SamlLoginSectionContent({domainAccountID: accountID, domainName}: {domainAccountID: number; domainName: string}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [settings] = useKorund(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID), SETTINGS);
    const [state] = useKorund(memberKey(DOMAIN, accountID), STATE);
    // Needed for the second switch alone: it tells whether to wait, and its `metaIdentity` goes
    // along with the request to require SAML. Online, while loading and with no identity yet, the
    // switch is disabled; offline it is not, as loading could not end there. Loading again over a
    // known identity does not block it either.
    const [metadata] = useKorund(memberKey(SAML_METADATA, accountID));
    return (
        <>
            <ToggleSettingOptionRow
                title={translate('domain.samlLogin.enable')}
                isActive={!!settings?.samlEnabled}
                pendingAction={toPendingAction(state?.isSamlEnabledLoading)}
                errors={getLatestError(state?.samlEnabledError ?? undefined)}
                onCloseError={() => resetSamlEnabledError(accountID)}
                onToggle={(enabled) => setSamlEnabled({enabled, accountID, domainName})}
            />
            {!!settings?.samlEnabled && (
                <ToggleSettingOptionRow
                    title={translate('domain.samlLogin.require')}
                    subtitle={translate('domain.samlLogin.requirePrompt')}
                    isActive={!!settings.samlRequired}
                    // Before the metadata has come nobody knows whether there is any
                    disabled={!isOffline && !!metadata?.isLoading && !metadata.metaIdentity}
                    pendingAction={toPendingAction(state?.isSamlRequiredLoading)}
                    errors={getLatestError(state?.samlRequiredError ?? undefined)}
                    onCloseError={() => resetSamlRequiredError(accountID)}
                    onToggle={(required) => setSamlRequired({required, accountID, domainName, metaIdentity: metadata?.metaIdentity})}
                />
            )}
        </>
    );
}
