import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD} from '@/korund/types';
import type {PersonalDetailsList, Transaction} from '@/types';
import {remember} from '../remember';
import {listRecords} from '../updates/UpdateLog';
import {isOnlyVisiting} from './access';
import {hideStrangers, nameStrangers} from './people/strangers';
import {COLLECTIONS_OF_REPORT, getPlaceOf, idAfter, type RecordStore} from './RecordStore';
import {showPolicyTo} from './workspaces/memberView';

const {COLLECTION, PERSONAL_DETAILS_LIST} = KORUNDKEYS;
const UNDER_REPORT_ID = [...COLLECTIONS_OF_REPORT, COLLECTION.REPORT_ACTIONS];

/** The report where a record is to be read. */
function findPlace(key: string, value: unknown): string | undefined {
    if (!isRecord(value)) {
        return undefined;
    }
    // The key says what the value is.
    return key.startsWith(COLLECTION.TRANSACTION)
        ? getPlaceOf(value as Transaction)
        : UNDER_REPORT_ID.flatMap((collection) => idAfter(key, collection) ?? [])[0];
}

/** Of the places that some updates are about, those where somebody has nothing to do with the people. */
function findVisited(store: RecordStore, accountID: number, updates: readonly KorundUpdate[]): ReadonlySet<string | undefined> {
    const places = new Set(updates.flatMap(listRecords).flatMap(([key, value]) => findPlace(key, value) ?? []));
    return new Set(store.listUnjoined(accountID, [...places]).filter((reportID) => isOnlyVisiting(store, accountID, reportID)));
}

/** Lays a function over every record in an update, also over those that a search has found. */
function mapRecords<Update extends KorundUpdate>(update: Update, change: (key: string, value: unknown) => unknown): Update {
    const {korundMethod, key, value} = update;
    const mapEach = (records: object) => Object.fromEntries(Object.entries(records).map(([one, record]) => [one, change(one, record)]));
    if (korundMethod === METHOD.MERGE_COLLECTION) {
        return {...update, value: mapEach(value ?? {})};
    }
    if (key.startsWith(COLLECTION.SNAPSHOT) && isRecord(value) && isRecord(value.data)) {
        return {...update, value: {...value, data: mapEach(value.data)}};
    }
    return {...update, value: change(key, value)};
}

/**
 * All that somebody is told passes here on its way out, whether it answers them or others have changed it. Parts of records that are not for them stay
 * behind, so no command has to see to that.
 */
export function createGate(store: RecordStore) {
    // Many people can be told of one workspace.
    const findEmployees = remember((policyID: string) => store.getPolicy(policyID)?.employeeList ?? {});

    return <Update extends KorundUpdate>(accountID: number, updates: readonly Update[]): Update[] => {
        const visited = findVisited(store, accountID, updates);
        const show = (key: string, value: unknown) => {
            const policyID = idAfter(key, COLLECTION.POLICY);
            if (policyID && isRecord(value)) {
                return showPolicyTo(store, accountID, policyID, findEmployees(policyID), value);
            }
            // People don't say where they were met. Strangers who come along with a visited place are taken to be from there.
            if (key === PERSONAL_DETAILS_LIST && visited.size > 0) {
                return hideStrangers(store, accountID, (value ?? {}) as PersonalDetailsList);
            }
            return visited.has(findPlace(key, value)) ? nameStrangers(store, accountID, value) : value;
        };
        return updates.map((update) => mapRecords(update, show));
    };
}
