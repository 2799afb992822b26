/*
 * Checks how people are named, mentioned and looked up. The tables feed single records to the
 * naming functions, while the last test runs an invitation through the store: logins become
 * account IDs, unknown ones become provisional people, and those are taken out again. That test
 * relies on account 1, which is put into the store beforehand.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {generateAccountID} from '@/libs/model/UserUtils';
import type {PersonalDetails} from '@/types';
import {startModel} from '../../../../tests/setup/startModel';
import * as People from '.';

const PHONE = '+15005550006';
const PHONE_LOGIN = PHONE + CONST.SMS.DOMAIN;

startModel();

beforeAll(async () => {
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {1: {accountID: 1, login: 'maya@acme.test', displayName: 'Maya'}});
});

// A display name that equals the login loses its SMS domain like the login does. With no display
// name the default text goes before the login, and the fixed account ID beats whatever name is
// stored.
test.each<[Partial<PersonalDetails> | undefined, string, string]>([
    [{displayName: 'Maya', login: 'maya@acme.test'}, 'Default', 'Maya'],
    [{displayName: 'MERGED_0@maya@acme.test'}, '', 'maya@acme.test'],
    [{displayName: PHONE_LOGIN, login: PHONE_LOGIN}, '', PHONE],
    [{login: PHONE_LOGIN}, 'Default', 'Default'],
    [{login: PHONE_LOGIN}, '', PHONE],
    [{accountID: CONST.ACCOUNT_ID.DOVETTA, displayName: 'Other'}, '', CONST.DOVETTA_DISPLAY_NAME],
    [undefined, '', 'Hidden'],
])('%j with the default "%s" is called %s', (person, defaultText, name) => {
    expect(People.getDisplayNameOrDefault(person, defaultText)).toBe(name);
});

// One stored name is enough to ignore the display name, so "A B" isn't split. Of three words the
// middle one is dropped.
test.each([
    [{lastName: 'Lee', displayName: 'A B'}, '', 'Lee'],
    [{displayName: 'Anna Maria Lee'}, 'Anna', 'Lee'],
    [{displayName: 'Anna'}, 'Anna', ''],
    [{displayName: PHONE, login: PHONE_LOGIN}, '', ''],
])('the names of %j', (person, firstName, lastName) => {
    expect(People.extractFirstAndLastNameFromAvailableDetails(person)).toEqual({firstName, lastName});
});

test.each([
    ['maya@acme.test', 'leo@acme.test', 'leo'],
    ['maya@acme.test', 'leo@other.test', 'leo@other.test'],
    ['maya@gmail.com', 'leo@gmail.com', 'leo@gmail.com'],
])('%s mentions %s as %s', (ownLogin, login, mention) => {
    // The login is also passed as the display text, because with an account ID any other text
    // would come back uncut.
    expect(People.getShortMentionIfFound(login, '2', {login: ownLogin}, login)).toBe(mention);
});

test('somebody who is invited by login is known until the server has answered', async () => {
    // The capital M must still find account 1, so only the second login counts as new.
    const logins = ['Maya@acme.test', 'new@acme.test'];
    const accountIDs = People.getAccountIDsByLogins(logins);
    expect(accountIDs).toEqual([1, generateAccountID('new@acme.test')]);
    const {newLogins, newAccountIDs} = People.getNewAccountIDsAndLogins(logins, accountIDs);
    const {optimisticData, finallyData} = People.getPersonalDetailsKorundDataForOptimisticUsers(newLogins, newAccountIDs, (login) => login);
    const listNames = () =>
        People.getPersonalDetailsByIDs({accountIDs, currentUserAccountID: 1, shouldChangeUserDisplayName: true}).map(({displayName}) => displayName);
    await Korund.update(optimisticData);
    expect(listNames()).toEqual(['You', 'new@acme.test']);
    await Korund.update(finallyData);
    // The removed person is skipped by this list, whereas the list of logins below keeps an empty
    // place for an unknown ID.
    expect(listNames()).toEqual(['You']);
    expect(People.getLoginsByAccountIDs([99, 1])).toEqual(['', 'maya@acme.test']);
});
