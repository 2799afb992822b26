import {Str} from '@/common/Str';
import type {PersonalDetails, PersonalDetailsList} from '@/types';
import {mapTexts} from '../chats/mentions';
import type {RecordStore} from '../RecordStore';

// What visitors of a public room are told of its people: names and pictures, and neither an address nor a number, unless they know them.

/** As it stands in a mention, in the plain text of one, and by itself in a field, as with those who share a bill. */
const NAMED_LOGIN = /(?<=@)[^\s@<>"]+@[\w.-]+\w|^[^\s@<>"]+@[\w.-]+\w$/g;

function hideLogin({accountID, avatar, displayName, firstName, lastName, login = ''}: PersonalDetails): PersonalDetails {
    // Who has no name is called by their address or number.
    return {accountID, avatar, firstName, lastName, displayName: displayName === Str.removeSMSDomain(login) ? '' : displayName};
}

export function hideStrangers(store: RecordStore, visitorID: number, people: PersonalDetailsList): PersonalDetailsList {
    const shown = Object.entries(people).map(([accountID, person]) => {
        const isStranger = !!person && !store.isAcquaintance(visitorID, Number(accountID));
        return [accountID, isStranger ? hideLogin(person) : person];
    });
    return Object.fromEntries(shown);
}

/** Lays their names over their logins in whatever is written in a record. */
export function nameStrangers(store: RecordStore, visitorID: number, record: unknown): unknown {
    const nameStranger = (login: string) => {
        const accountID = store.accounts.findByLogin(login)?.accountID;
        const isStranger = accountID && !store.isAcquaintance(visitorID, accountID);
        return isStranger ? hideLogin(store.getDetails(accountID)).displayName || 'Hidden' : login;
    };
    return mapTexts(record, (text) => text.replace(NAMED_LOGIN, nameStranger));
}
