import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {inDomain} from '@/libs/actions/settings/accountPlaces';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {makeRequestWithSideEffects, read, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {SamlMetadata, ValueOf} from '@/types';

const {DOMAIN, SAML_METADATA} = KORUNDKEYS.COLLECTION;

const inMetadata = (domainAccountID: number, change: MergeInput<SamlMetadata>) => [mergeUpdate(memberKey(SAML_METADATA, domainAccountID), change)];

export function getSamlSettings(domainAccountID: number, domainName: string): void {
    read(
        READ_COMMANDS.GET_SAML_SETTINGS,
        {domainName},
        {
            optimisticData: inMetadata(domainAccountID, {isLoading: true, samlMetadataError: null, errors: null}),
            successData: inMetadata(domainAccountID, {isLoading: null}),
            failureData: inMetadata(domainAccountID, {
                isLoading: null,
                errors: getMicroSecondKorundErrorWithTranslationKey('domain.samlConfigurationDetails.fetchError'),
            }),
        },
    );
}

/** Lets the people of a domain sign in on their company's own page. */
export function setSamlEnabled({enabled, accountID, domainName}: {enabled: boolean; accountID: number; domainName: string}): void {
    const lists = buildFieldUpdates(inDomain(accountID), {samlEnabled: enabled}, {error: 'domain.samlLogin.enableError'});
    write(WRITE_COMMANDS.UPDATE_SAML_ENABLED, {enabled, domainName}, lists);
}

type Requirement = {required: boolean; accountID: number; domainName: string; metaIdentity: string | undefined};

/** Leaves them no other way. Without an identity provider that would be none at all. */
export function setSamlRequired({required, accountID, domainName, metaIdentity}: Requirement): void {
    if (required && !metaIdentity) {
        Korund.merge(memberKey(DOMAIN, accountID), {
            samlRequiredError: getMicroSecondKorundErrorWithTranslationKey('domain.samlLogin.requireWithEmptyMetadataError'),
        });
        return;
    }
    const lists = buildFieldUpdates(inDomain(accountID), {samlRequired: required}, {error: 'domain.samlLogin.enableError'});
    write(WRITE_COMMANDS.UPDATE_SAML_REQUIRED, {enabled: required, domainName}, lists);
}

/** What is refused was never the domain's. The page keeps it in the field, so that it can be mended. */
export function setSamlIdentity(domainAccountID: number, domainName: string, metaIdentity: string): void {
    const former = Korund.get(memberKey(SAML_METADATA, domainAccountID))?.metaIdentity ?? null;
    write(
        WRITE_COMMANDS.SET_SAML_IDENTITY,
        {domainName, metaIdentity},
        {
            optimisticData: [
                ...inMetadata(domainAccountID, {samlMetadataError: null, metaIdentity}),
                mergeUpdate(memberKey(DOMAIN, domainAccountID), {samlRequiredError: null}),
            ],
            failureData: inMetadata(domainAccountID, {
                metaIdentity: former,
                samlMetadataError: getMicroSecondKorundErrorWithTranslationKey('domain.samlConfigurationDetails.setMetadataGenericError'),
            }),
        },
    );
}

export function resetSamlEnabledError(domainAccountID: number): void {
    Korund.merge(memberKey(DOMAIN, domainAccountID), {samlEnabledError: null});
}

export function resetSamlRequiredError(domainAccountID: number): void {
    Korund.merge(memberKey(DOMAIN, domainAccountID), {samlRequiredError: null});
}

export const ScimTokenState = {VALUE: 'value', LOADING: 'loading', ERROR: 'error'} as const;

export type ScimTokenResult = {state: ValueOf<typeof ScimTokenState>; value?: string; error?: string};

const NO_TOKEN = "Couldn't fetch SCIM token";

/** The token goes to whoever asked, and never into the store. */
export async function getScimToken(domainName: string): Promise<ScimTokenResult> {
    try {
        const {jsonCode, message, SCIMToken} = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GET_SCIM_TOKEN, {domain: domainName});
        return jsonCode === CONST.JSON_CODE.SUCCESS && typeof SCIMToken === 'string'
            ? {state: ScimTokenState.VALUE, value: SCIMToken}
            : {state: ScimTokenState.ERROR, error: message || NO_TOKEN};
    } catch {
        return {state: ScimTokenState.ERROR, error: NO_TOKEN};
    }
}
