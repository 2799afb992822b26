import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, type KorundUpdate, memberKey, setUpdate} from '@/korund/types';
import type {Policy} from '@/types';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {createPolicyID} from '../workspaces/workspace';

const {POLICY} = KORUNDKEYS.COLLECTION;

// Everybody has a workspace of their own, of which only they know. It says in which currency they spend where no company is concerned.
// It lies among the person's own records, so it has no members, chats or bills, and whatever goes through workspaces never meets it.

const listOwnWorkspaces = (store: RecordStore, accountID: number) =>
    store.listOwn(accountID).flatMap(({value}) => (isRecord(value) && value.type === CONST.POLICY.TYPE.PERSONAL ? [String(value.id)] : []));

/** Makes it where there is none yet. It begins in the currency of the person's country. */
export function provideOwnWorkspace(records: Records, accountID: number): void {
    if (listOwnWorkspaces(records.store, accountID).length > 0) {
        return;
    }
    const id = createPolicyID();
    const {localCurrencyCode = CONST.CURRENCY.USD} = records.store.getDetails(accountID);
    records.setOwn(
        memberKey(POLICY, id),
        {
            id,
            name: 'Personal',
            type: CONST.POLICY.TYPE.PERSONAL,
            role: CONST.POLICY.ROLE.ADMIN,
            owner: '',
            ownerAccountID: accountID,
            outputCurrency: localCurrencyCode,
        },
        accountID,
    );
}

/** Nothing for a company's workspace. */
export function findOwnWorkspace(store: RecordStore, accountID: number, policyID: string): KorundKey<Policy> | undefined {
    const key = memberKey(POLICY, policyID);
    return store.getOwn(accountID, key)?.type === CONST.POLICY.TYPE.PERSONAL ? key : undefined;
}

/** For a device that goes on as somebody else, who has one too. */
export const removeOwnWorkspace = (store: RecordStore, accountID: number): KorundUpdate[] =>
    listOwnWorkspaces(store, accountID).map((policyID) => setUpdate(memberKey(POLICY, policyID), null));
