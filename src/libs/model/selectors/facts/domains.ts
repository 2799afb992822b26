import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Domain, DomainMember, Maybe, SamlMetadata} from '@/types';

const {LEDGERRA_ADMIN_ACCESS_PREFIX} = KORUNDKEYS.COLLECTION;

/** Somebody who is just being added stands there twice for a moment. */
export function adminAccountIDsSelector(domain: Maybe<Domain>): number[] {
    return Object.entries(domain ?? {}).flatMap(([field, value]) =>
        field.startsWith(LEDGERRA_ADMIN_ACCESS_PREFIX) && value !== null && value !== undefined ? [Number(value)] : [],
    );
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const domainEmailSelector = (domain: Maybe<Domain>): string | undefined => domain?.email;

export const domainNameSelector = (domain: Maybe<Domain>): string | undefined => (domain?.email ? Str.extractEmailDomain(domain.email) : undefined);

export function domainSamlSettingsStateSelector(domain: Maybe<Domain>) {
    if (!domain) {
        return undefined;
    }
    const {isSamlEnabledLoading, samlEnabledError, isSamlRequiredLoading, samlRequiredError} = domain;
    return {isSamlEnabledLoading, samlEnabledError, isSamlRequiredLoading, samlRequiredError};
}

export const domainMemberSamlSettingsSelector = (member: Maybe<DomainMember>): DomainMember['settings'] => member?.settings;

export function technicalContactSettingsSelector(member: Maybe<DomainMember>) {
    const {technicalContactEmail, useTechnicalContactBillingCard} = member?.settings ?? {};
    return {technicalContactEmail, useTechnicalContactBillingCard};
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const metaIdentitySelector = (metadata: Maybe<SamlMetadata>): string | undefined => metadata?.metaIdentity;
