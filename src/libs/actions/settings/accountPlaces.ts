/*
 * Tells the field-update builders where a person's, subscription's or domain's settings stand in
 * the store. Each function returns a `Place` or `RowPlace`, which turns a change and its marks
 * into merges. Mostly the marks lie beside the fields in the same record; `inDomain` spreads them
 * over several.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import type {Account, DomainMember, Login, PersonalDetails, PrivatePersonalDetails, Subscription} from '@/types';
import type {Place, RowPlace} from './buildFieldUpdates';

const {DOMAIN, DOMAIN_ERRORS, DOMAIN_PENDING_ACTIONS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;

export function inAccount(): Place<Pick<Account, 'isSubscribedToNewsletter'>> {
    return (change, marks) => [mergeUpdate(KORUNDKEYS.ACCOUNT, {...change, ...marks})];
}

/** What everybody sees of a person. */
export function inPersonalDetails(accountID: number): Place<PersonalDetails> {
    // Keyed by account, so that the merge reaches one person's entry in the shared list.
    return (change, marks) => [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {...change, ...marks}})];
}

/** What only the person and their payers see. */
export function inPrivatePersonalDetails(): Place<PrivatePersonalDetails> {
    return (change, marks) => [mergeUpdate(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {...change, ...marks})];
}

/**
 * A null change must stay null, as that is how a removal takes the row out. Spreading it would
 * give an object, and the row would stay.
 */
export function inContactMethod(login: string): RowPlace<Login> {
    return (change, marks) => [mergeUpdate(KORUNDKEYS.LOGIN_LIST, {[login]: change && {...change, ...marks}})];
}

export function inSubscription(): Place<Subscription> {
    return (change, marks) => [mergeUpdate(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {...change, ...marks})];
}

/**
 * `inDomain` maps the marks of these four by hand; another field would need lines of its own
 * there, or its marks would be dropped.
 */
type DomainSettings = Pick<NonNullable<DomainMember['settings']>, 'samlEnabled' | 'samlRequired' | 'technicalContactEmail' | 'useTechnicalContactBillingCard'>;

/**
 * Turns a pending action into a loading flag: an action gives true, null clears the flag, and
 * undefined leaves it untouched.
 */
const toFlag = (pendingAction: unknown) => (pendingAction === undefined ? undefined : !!pendingAction || null);

/** What a domain sets for its members. Its marks stand in other records, under names of their own. */
export function inDomain(domainAccountID: number): Place<DomainSettings> {
    return (settings, {pendingFields, errorFields} = {}) => {
        const updates = [
            mergeUpdate(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainAccountID), {settings}),
            mergeUpdate(memberKey(DOMAIN, domainAccountID), {
                isSamlEnabledLoading: toFlag(pendingFields?.samlEnabled),
                isSamlRequiredLoading: toFlag(pendingFields?.samlRequired),
                samlEnabledError: errorFields?.samlEnabled,
                samlRequiredError: errorFields?.samlRequired,
            }),
            mergeUpdate(memberKey(DOMAIN_PENDING_ACTIONS, domainAccountID), {
                technicalContactEmail: pendingFields?.technicalContactEmail,
                useTechnicalContactBillingCard: pendingFields?.useTechnicalContactBillingCard,
            }),
            mergeUpdate(memberKey(DOMAIN_ERRORS, domainAccountID), {
                technicalContactEmailErrors: errorFields?.technicalContactEmail,
                useTechnicalContactBillingCardErrors: errorFields?.useTechnicalContactBillingCard,
            }),
        ];
        // Drops merges in which no field has a value. For a change of `samlEnabled` alone, the
        // settings and the domain record remain; the pending actions and errors of the technical
        // contact go. Null counts as a value, since it clears a mark.
        return updates.filter(({value}) => Object.values(value ?? {}).some((field) => field !== undefined));
    };
}
