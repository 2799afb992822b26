import type {KorundKey} from '@/korund/types';
import type {Account} from '../../accounts/Accounts';
import type {RecordStore} from '../RecordStore';

// Who has given up an address is still named by it in what a device has kept for the server. The address may be somebody else's by then.

/** No device has a record under this key. */
const keyOf = (login: string) => `formerLogin_${login}` as KorundKey<{accountID: number}>;

export const noteFormerLogin = (store: RecordStore, login: string, accountID: number): void => store.set(keyOf(login), {accountID});

/** Whom a login means among people of whom a list has been shown, which may be an old one. */
export function findAmong(store: RecordStore, login: string, isAmong: (accountID: number) => boolean): Account | undefined {
    const owner = store.accounts.findByLogin(login);
    const ids = [owner?.accountID, store.get(keyOf(login))?.accountID];
    const accountID = ids.find((one) => one !== undefined && isAmong(one));
    return accountID === undefined ? undefined : store.accounts.find(accountID);
}
