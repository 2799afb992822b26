/*
 * Checks the order and the search of card rows on four cards, two with a holder and two free.
 */
import type {CompanyCardRow} from './cardRows';
import {compareCompanyCards, isCompanyCardInSearch} from './cardRows';

const row = (cardName: string, displayName?: string, customCardName?: string): CompanyCardRow => ({
    keyForList: cardName,
    cardName,
    customCardName,
    isAssigned: displayName !== undefined,
    cardholder: displayName === undefined ? undefined : {accountID: 1, displayName, login: `${displayName.toLowerCase()}@example.com`},
});
/**
 * This order matches none of those expected below, so a comparison that changed nothing would
 * fail.
 */
const rows = [row('4X2', 'Ben', 'Fuel'), row('4X9'), row('4X1', 'Ada', 'Travel'), row('4X5')];
const sort = (columnKey: string, order: 'asc' | 'desc') =>
    [...rows]
        .sort((one, other) => compareCompanyCards(one, other, {columnKey, order}, (left, right) => left.localeCompare(right)))
        .map(({cardName}) => cardName);

// Free cards go by number each time. By name Fuel (4X2) comes before Travel (4X1), by member Ada
// (4X1) before Ben (4X2).
test.each([
    ['member', ['4X5', '4X9', '4X1', '4X2']],
    ['card', ['4X5', '4X9', '4X1', '4X2']],
    ['customCardName', ['4X5', '4X9', '4X2', '4X1']],
])('by %s the free cards stand together, and the other way round behind all others', (columnKey, cardNames) => {
    expect(sort(columnKey, 'asc')).toEqual(cardNames);
    expect(sort(columnKey, 'desc')).toEqual([...cardNames].reverse());
});

// Status words match from their start: 'ass' finds Assigned but not Unassigned. A card number also
// matches inside, as 'x5' does in 4X5.
test.each([
    ['x5', ['4X5']],
    ['FUEL', ['4X2']],
    ['ada@', ['4X1']],
    ['una', ['4X9', '4X5']],
    ['ass', ['4X2', '4X1']],
    ['signed', []],
])('"%s" finds %j', (text, cardNames) => {
    const words = {assigned: 'Assigned', unassigned: 'Unassigned'};
    expect(rows.filter((one) => isCompanyCardInSearch(one, text, words)).map(({cardName}) => cardName)).toEqual(cardNames);
});
