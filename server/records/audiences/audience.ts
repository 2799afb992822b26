import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, memberKey} from '@/korund/types';
import type {Domain} from '@/types';
import {idAfter, type RecordStore} from '../RecordStore';

const {COLLECTION} = KORUNDKEYS;

/** A workspace or a domain. Each has an account, under whose number its cards and settings lie. */
export type Place = {policyID?: string; accountID?: number};

/** Whom a kind of record concerns. */
export type Audience = {
    collection: CollectionKey<unknown>;
    /** Who is told when the record with this ID changes. */
    listPeople: (store: RecordStore, id: string) => number[];
    /** For what goes with a workspace or a domain: the IDs of its records. Whoever comes in is given them, and whoever leaves loses them. */
    listIDsOf?: (store: RecordStore, place: Place) => string[];
};

export function listDomainAdmins(domain: Domain | undefined): number[] {
    return Object.entries(domain ?? {}).flatMap(([field, accountID]) =>
        field.startsWith(COLLECTION.LEDGERRA_ADMIN_ACCESS_PREFIX) && accountID ? Number(accountID) : [],
    );
}

/** Records under a workspace's ID. */
export function ofWorkspace(collection: CollectionKey<unknown>, readers: 'admins' | 'members' = 'members'): Audience {
    return {
        collection,
        listPeople: (store, policyID) => (readers === 'admins' ? store.listPolicyAdmins(policyID) : store.listPolicyMembers(policyID)),
        listIDsOf: (_store, {policyID}) => (policyID ? [policyID] : []),
    };
}

/** Records for the admins of a workspace or domain, under the number of its account. The name of a card feed may follow, parted by "_". */
export function ofPlaceAccount(collection: CollectionKey<unknown>): Audience {
    return {
        collection,
        listPeople: (store, id) => {
            const accountID = Number(id.split('_')[0]);
            const policyID = store.findPolicyOfAccount(accountID);
            // Admins of a domain are named by their address. Who has only signed up with it may be somebody else.
            const listConfirmed = () =>
                listDomainAdmins(store.get(memberKey(COLLECTION.DOMAIN, accountID))).filter((adminID) => store.accounts.find(adminID)?.isValidated);
            return policyID ? store.listPolicyAdmins(policyID) : listConfirmed();
        },
        listIDsOf: (store, {accountID}) =>
            accountID ? [String(accountID), ...store.listKeys(`${collection}${accountID}_`).flatMap((key) => idAfter(key, collection) ?? [])] : [],
    };
}
