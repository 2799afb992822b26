/*
 * Checks which members can be ticked, by handing the rows of `getParticipants` to
 * `toggleAllUsers`: with an empty selection it gives back just the accounts whose checkbox is
 * enabled. `signInWith` puts the workspace, the reports and the current user in place, and it has
 * to finish before the rows are built, because `getParticipants` reads these records while it
 * runs. The builders supply the same few people throughout, so an expectation is a short list of
 * their account IDs.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {canRemoveChatMembers} from '@/libs/model/ReportUtils';
import {ADA, aComment, aGroup, anExpenseChat, anInvoiceRoom, aRoom, aThread, aWorkspace, BEN, MAYA, signInWith, TOM} from '../../../../tests/builders';
import {getParticipants, toggleAllUsers} from './memberRows';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const LOCALE = {formatPhoneNumber: String, localeCompare: (a: string, b: string) => a.localeCompare(b)};

const IN_ROOM = Object.fromEntries([ADA, BEN, MAYA, TOM].map(({accountID}) => [accountID, {notificationPreference: 'always' as const}]));

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
});

test.each([
    ["a room's owner", aRoom({ownerAccountID: TOM.accountID}), MAYA, [ADA, BEN]],
    ['the owner and the admins of a chat for expenses', anExpenseChat(), BEN, []],
    ['those who send the invoices of a room, and their customer', anInvoiceRoom({participants: IN_ROOM}), MAYA, [BEN]],
    ["not a group's maker", aGroup(), TOM, [BEN, MAYA]],
])('besides the user, who cannot be ticked: %s', async (_who, report, user, selectable) => {
    await signInWith({workspaces: [aWorkspace()], reports: [report]}, user);
    // `toEqual` compares the order too, so the expected accounts are written in the order of the
    // rows, which are sorted by name.
    expect(toggleAllUsers(getParticipants(report, LOCALE), [])).toEqual(selectable.map(({accountID}) => accountID));
});

test('who looks after a room takes guests out of its threads, but nobody who reads these from the room', async () => {
    // Tom is left out of the room and put back into the thread alone. That makes him the one
    // participant whom `readsFromAbove` doesn't hold back.
    const {[TOM.accountID]: guest, ...participants} = IN_ROOM;
    const room = aRoom({ownerAccountID: MAYA.accountID, participants});
    const thread = aThread(room, aComment(), {participants: {...participants, [TOM.accountID]: guest}});
    const listRemovable = () => (canRemoveChatMembers(thread) ? toggleAllUsers(getParticipants(thread, LOCALE), []) : []);
    await signInWith({workspaces: [aWorkspace()], reports: [room, thread]}, MAYA);
    expect(listRemovable()).toEqual([TOM.accountID]);
    await signInWith({workspaces: [aWorkspace()], reports: [room, thread]}, BEN);
    expect(listRemovable()).toEqual([]);
});

test('the latest change of a member counts, and selecting all clears a partial selection', async () => {
    const room = aRoom();
    await signInWith({workspaces: [aWorkspace()], reports: [room]});
    // Ben comes twice. The later ADD replaces his DELETE, so he stays selectable, while Tom's only
    // entry disables his row.
    const pendingChatMembers = [
        {accountID: String(BEN.accountID), pendingAction: DELETE},
        {accountID: String(TOM.accountID), pendingAction: DELETE},
        {accountID: String(BEN.accountID), pendingAction: ADD},
    ];
    await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, room.reportID), {pendingChatMembers});
    const rows = getParticipants(room, LOCALE);
    expect(toggleAllUsers(rows, [])).toEqual([ADA.accountID, BEN.accountID]);
    expect(toggleAllUsers(rows, [BEN.accountID])).toEqual([]);
});
