import {KORUNDKEYS} from '@/KORUNDKEYS';
import {idAfter, type RecordStore} from '../RecordStore';
import {ACCOUNTING_AUDIENCES} from './accounting';
import type {Audience, Place} from './audience';
import {CARD_AUDIENCES} from './cards';
import {CHAT_AUDIENCES} from './chat';
import {DOMAIN_AUDIENCES} from './domains';
import {EXPENSE_AUDIENCES} from './expenses';
import {WORKSPACE_AUDIENCES} from './workspace';

const {COLLECTION} = KORUNDKEYS;

/** Every kind of record that several people share, from a file for each area. */
const AUDIENCES: readonly Audience[] = [
    ...CHAT_AUDIENCES,
    ...EXPENSE_AUDIENCES,
    ...WORKSPACE_AUDIENCES,
    ...ACCOUNTING_AUDIENCES,
    ...CARD_AUDIENCES,
    ...DOMAIN_AUDIENCES,
];

const findAudience = (key: string) => AUDIENCES.find(({collection}) => key.startsWith(collection));

/** Whether devices can have a record. Others are notes of the server. */
export const hasAudience = (key: string): boolean => !!findAudience(key);

/** Who is told when a record changes. */
export function listPeopleOf(store: RecordStore, key: string): number[] {
    const audience = findAudience(key);
    if (!audience) {
        throw new Error(`Nobody has said whom "${key}" concerns. Add its collection to a file of records/audiences, or change it with mergeOwn.`);
    }
    return audience.listPeople(store, key.slice(audience.collection.length));
}

/** The workspace or domain about which a record says who belongs to it. */
function findPlace(store: RecordStore, key: string): Place | undefined {
    const policyID = idAfter(key, COLLECTION.POLICY);
    const domainID = idAfter(key, COLLECTION.DOMAIN);
    if (policyID) {
        return {policyID, accountID: store.getPolicy(policyID)?.workspaceAccountID};
    }
    return domainID ? {accountID: Number(domainID)} : undefined;
}

/** All that goes with a workspace or a domain, which is named by its own key: the keys of the records, and who has them. */
export function listReadersIn(store: RecordStore, placeKey: string): Map<string, number[]> {
    const place = findPlace(store, placeKey);
    if (!place) {
        return new Map();
    }
    const keys = AUDIENCES.flatMap(({collection, listIDsOf}) => (listIDsOf?.(store, place) ?? []).map((id) => `${collection}${id}`));
    return new Map(store.listExisting(keys).map((key) => [key, listPeopleOf(store, key)]));
}
