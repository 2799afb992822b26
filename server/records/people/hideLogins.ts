import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund/types';
import type {PersonalDetails, PersonalDetailsList} from '@/types';
import {isOnlyVisiting} from '../access';
import {mapTexts} from '../chats/mentions';
import type {RecordStore} from '../RecordStore';

/** As it stands in a mention, in the plain text of one, and by itself in a field, as with those who share a bill. */
const NAMED_LOGIN = /(?<=@)[^\s@<>"]+@[\w.-]+\w|^[^\s@<>"]+@[\w.-]+\w$/g;

function hideLogin({accountID, avatar, displayName, firstName, lastName, login = ''}: PersonalDetails): PersonalDetails {
    // Who has no name is called by their address or number.
    return {accountID, avatar, firstName, lastName, displayName: displayName === Str.removeSMSDomain(login) ? '' : displayName};
}

/** What visitors of a public room are told of its people: names and pictures, and neither an address nor a number, unless they know them. */
export function hideLogins(store: RecordStore, visitorID: number, updates: KorundUpdate[]): KorundUpdate[] {
    const nameStrangers = (text: string) =>
        text.replace(NAMED_LOGIN, (login) => {
            const accountID = store.accounts.findByLogin(login)?.accountID;
            const isStranger = accountID && !store.isAcquaintance(visitorID, accountID);
            return isStranger ? hideLogin(store.getDetails(accountID)).displayName || 'Hidden' : login;
        });
    return updates.map((update) => {
        if (update.key !== KORUNDKEYS.PERSONAL_DETAILS_LIST) {
            return {...update, value: mapTexts(update.value, nameStrangers)};
        }
        // The key says what the value is.
        const people = Object.entries((update.value ?? {}) as PersonalDetailsList);
        return {
            ...update,
            value: Object.fromEntries(
                people.map(([accountID, person]) => [accountID, person && !store.isAcquaintance(visitorID, Number(accountID)) ? hideLogin(person) : person]),
            ),
        };
    });
}

/** What is told of a report, to somebody who may read it for whatever reason. */
export const showPlaceTo = (store: RecordStore, accountID: number, reportID: string, updates: KorundUpdate[]): KorundUpdate[] =>
    isOnlyVisiting(store, accountID, reportID) ? hideLogins(store, accountID, updates) : updates;
