import {StringUtils} from '@/common/StringUtils';
import type {Card, Maybe, PersonalDetailsList} from '@/types';

const prepare = (text: Maybe<string>) => StringUtils.normalize((text ?? '').toLowerCase());

/** Whether a text stands in the name of a card, its last digits, or what its holder is called. */
export function filterCardsByPersonalDetails(card: Card, searchText: string, people: Maybe<PersonalDetailsList>): boolean {
    const {displayName, login} = people?.[card.accountID ?? 0] ?? {};
    const wanted = prepare(searchText);
    return [card.nameValuePairs?.cardTitle, card.lastFourPAN, login, displayName].some((text) => prepare(text).includes(wanted));
}
