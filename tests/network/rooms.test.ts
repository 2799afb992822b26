/*
 * Follows rooms, groups and report fields through several devices that share one server. A test
 * acts on one device, lets the world settle, and then compares what the devices hold with each
 * other or with the server's store. Actions return before the server has answered, so a check made
 * without settling first would see only what the device assumes.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {findDifferences, findErrors} from './compareRecords';
import {CUSTOMER_FIELD, loadRoomActions, makeRoom, openChatNamed, openReportWithField, type RoomDevice} from './roomActions';
import {setUpTestWorld} from './testWorld';

const world = setUpTestWorld(loadRoomActions);
const {REPORT, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {NOTIFICATION_PREFERENCE, ROLE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;
/**
 * Stands in for the account ID that a device invents for somebody it does not know. The server
 * gives the person another one, so this number must not outlive an accepted invitation.
 */
const MADE_UP_ID = 987_654_321;

/**
 * Gives 0 for a login the server does not know. Somebody new has an account only after the
 * invitation has been handled, so look them up after settling.
 */
const idOf = (login: string) => world.server.services.accounts.findByLogin(login)?.accountID ?? 0;
const readReport = (device: RoomDevice, reportID: string) => device.read(memberKey(REPORT, reportID));
/**
 * Changes of members that are under way are kept in the report's metadata, not in the report
 * itself. No metadata counts as none pending.
 */
const readPending = async (device: RoomDevice, reportID: string) => (await device.read(memberKey(REPORT_METADATA, reportID)))?.pendingChatMembers ?? [];

// Everything from making the room to the private note is done offline, so later writes concern a
// room that the server has not heard of yet.
test('a room that is made, filled and changed offline ends as the server has it, for everybody', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {policyID} = await openChatNamed(world, maya, '#design');
    await maya.goOffline();
    const reportID = makeRoom(maya, policyID, '#printing');
    const {actions} = maya;
    actions.inviteToRoomAction(reportID, {'priya@example.com': priya.accountID, 'new@example.com': MADE_UP_ID, '+14155552671': MADE_UP_ID + 1});
    actions.updatePolicyRoomName({reportID, reportName: '#printing'}, '#paper');
    actions.updateDescription(reportID, '', 'Only *heavy* paper');
    actions.updateRoomVisibility(reportID, VISIBILITY.PRIVATE, VISIBILITY.RESTRICTED);
    actions.updateWriteCapability({reportID}, WRITE_CAPABILITIES.ADMINS);
    actions.updatePrivateNotes(reportID, maya.accountID, 'Mine alone');
    // Restarting before going online means that the waiting writes must survive the restart; the
    // other way round they might already have been sent.
    await maya.restart();
    await maya.goOnline();
    await world.settle();
    await priya.openReport(reportID);

    const room = await readReport(priya, reportID);
    expect(room).toMatchObject({reportName: '#paper', description: 'Only <strong>heavy</strong> paper', visibility: 'restricted', writeCapability: 'admins'});
    // Priya is in the room and has it open, yet Maya's private note must not reach her device in
    // any record.
    expect(JSON.stringify(await priya.readRecords())).not.toContain('Mine alone');
    // Integer keys of an object are listed in ascending order. The comparison therefore also
    // expects the two new accounts to have higher IDs than Maya and Priya, in the order of their
    // invitation.
    expect(Object.keys((await readReport(maya, reportID))?.participants ?? {}).map(Number)).toEqual([
        maya.accountID,
        priya.accountID,
        idOf('new@example.com'),
        idOf(`+14155552671${CONST.SMS.DOMAIN}`),
    ]);
    expect(JSON.stringify(await maya.readRecords())).not.toContain(String(MADE_UP_ID));
    expect(await readPending(maya, reportID)).toEqual([]);
    expect(await maya.findDifferencesFromServer(reportID)).toEqual([]);
});

test('who is in a room learns who comes into it', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID} = await openChatNamed(world, maya, '#design');
    maya.actions.inviteToRoomAction(reportID, {'nora@example.com': MADE_UP_ID});
    await world.settle();
    // Maya invited Nora under a made-up ID, but both devices must end up with her details under
    // the real one.
    for (const device of [maya, priya]) {
        expect((await device.read(KORUNDKEYS.PERSONAL_DETAILS_LIST))?.[idOf('nora@example.com')]).toMatchObject({displayName: 'Nora Brandt'});
    }
});

test('of several changes of members each is settled by its own answer, and closing an error forgets only made-up people', async () => {
    const maya = await world.signIn('maya');
    const {reportID} = await openChatNamed(world, maya, '#design');
    const [leo, priya, tomas] = [idOf('leo@example.com'), idOf('priya@example.com'), idOf('tomas@example.com')];
    await maya.goOffline();
    // Only the writes made inside the callback are to be refused. Tomas is invited outside of it,
    // between two refused changes, to show that answers are not mixed up.
    await world.refuseWritesOf(maya, () => maya.actions.inviteToRoomAction(reportID, {'leo@example.com': leo, 'new@example.com': MADE_UP_ID}));
    maya.actions.inviteToRoomAction(reportID, {'tomas@example.com': tomas});
    await world.refuseWritesOf(maya, () => maya.actions.removeFromRoom(reportID, [priya]));
    // Four people are pending: Leo, the unknown person and Tomas as additions, and Priya as a
    // removal.
    expect(await readPending(maya, reportID)).toHaveLength(4);
    await maya.goOnline();
    await world.settle();

    const failed = {pendingAction: 'add', errors: expect.any(Object)};
    // Tomas has been accepted and is settled. Priya's refused removal leaves no mark either, so
    // just the two refused invitations remain, each with its error.
    expect(await readPending(maya, reportID)).toEqual([
        {accountID: String(leo), ...failed},
        {accountID: String(MADE_UP_ID), ...failed},
    ]);

    maya.actions.clearAddRoomMemberError(reportID, leo);
    maya.actions.clearAddRoomMemberError(reportID, MADE_UP_ID);
    const people = await maya.read(KORUNDKEYS.PERSONAL_DETAILS_LIST);
    // Leo is a real person whom others may refer to, so his details stay. The made-up entry stood
    // for nobody the server knows and goes with its error.
    expect([people?.[leo]?.login, people?.[MADE_UP_ID]]).toEqual(['leo@example.com', undefined]);
    expect(await readPending(maya, reportID)).toEqual([]);
    expect(await maya.findDifferencesFromServer(reportID)).toEqual([]);
});

test('only an admin of a group removes its members, and who is removed loses it', async () => {
    const [maya, priya, tomas] = [await world.signIn('maya'), await world.signIn('priya'), await world.signIn('tomas')];
    const {reportID} = await openChatNamed(world, maya, 'Studio lunch');
    const before = await readReport(maya, reportID);
    maya.actions.removeFromGroupChat(reportID, [tomas.accountID]);
    await world.settle();
    // Maya is not an admin yet, so her attempt must change nothing: the report equals the earlier
    // copy, and no removal is left pending.
    expect([await readReport(maya, reportID), await readPending(maya, reportID)]).toEqual([before, []]);

    priya.actions.updateGroupChatMemberRoles(reportID, [maya.accountID], ROLE.ADMIN);
    // Her new role has to arrive before she tries again, or the second attempt would fare like the
    // first.
    await world.settle();
    maya.actions.removeFromGroupChat(reportID, [tomas.accountID]);
    await world.settle();
    expect(await readReport(tomas, reportID)).toBeUndefined();
    expect(await maya.findDifferencesFromServer(reportID)).toEqual([]);
});

test("leaving keeps a workspace's room readable and open to join, only the name of a closed one, and nothing of a group", async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const room = await openChatNamed(world, priya, '#design');
    const {reportID} = room;
    // Reads Priya's entry from Maya's copy of the room, and so shows what the others learn of her
    // leaving and joining.
    const readPreference = async () => (await readReport(maya, reportID))?.participants?.[priya.accountID]?.notificationPreference;
    // Not being allowed to post keeps nobody in.
    maya.actions.updateWriteCapability(room, WRITE_CAPABILITIES.ADMINS);
    await world.settle();
    priya.actions.leaveChat(room);
    await world.settle();
    expect(await readPreference()).toBe(NOTIFICATION_PREFERENCE.HIDDEN);
    expect(await priya.findDifferencesFromServer(reportID)).toEqual([]);

    // Joining starts from Priya's own copy, read after she has left, which works only if leaving
    // has kept the room on her device.
    priya.actions.joinRoom(await readReport(priya, reportID));
    // Tomas opens the room without joining it. Once it turns private he must lose it, while Priya,
    // who has joined again, stays in.
    const reader = await world.signIn('tomas');
    await reader.openReport(reportID);
    await world.settle();
    maya.actions.updateRoomVisibility(reportID, room.visibility, VISIBILITY.PRIVATE);
    await world.settle();
    expect(await readReport(reader, reportID)).toBeUndefined();
    expect(await readPreference()).toBe(NOTIFICATION_PREFERENCE.DAILY);

    const group = await openChatNamed(world, priya, 'Studio lunch');
    // `room` was read before the visibility changed, so the new value is put in by hand. Leaving a
    // private room takes another course than leaving an open one.
    priya.actions.leaveChat({...room, visibility: VISIBILITY.PRIVATE});
    priya.actions.leaveChat(group);
    await world.settle();
    // Of the private room Priya keeps just the name, and of the group nothing. The last value is
    // undefined because Maya's copy no longer holds a preference for her.
    expect([await readReport(priya, reportID), await readReport(priya, group.reportID), await readPreference()]).toEqual([
        {reportName: '#design'},
        undefined,
        undefined,
    ]);
});

test('a name that is taken is refused, and closing the error of such a new room discards it', async () => {
    const maya = await world.signIn('maya');
    const room = await openChatNamed(world, maya, '#design');
    // Noted after the room is opened, so that what opening loads does not count as a difference
    // later.
    const before = await maya.readRecords();
    maya.actions.updatePolicyRoomName(room, '#open-studio');
    const reportID = makeRoom(maya, room.policyID, '#open-studio');
    await world.settle();
    const ofRenaming = `report_${room.reportID}.errorFields.reportName`;
    // The two refusals show in different places: renaming at the name of the existing room, making
    // at the new room as a whole. Both lists are sorted because the order of the report IDs is not
    // fixed.
    expect(findErrors(await maya.readRecords()).sort()).toEqual([ofRenaming, `report_${reportID}.errorFields.addWorkspaceRoom`].sort());

    maya.actions.clearCreateChatError(await readReport(maya, reportID));
    // Looks only at reports and their actions: `report_12` and `reportActions_12` match,
    // `reportMetadata_12` does not. The error of the renaming is left out because nobody has
    // closed it.
    const isElsewhere = (place: string) => /^report(Actions)?_/.test(place) && !place.startsWith(ofRenaming);
    expect(findDifferences(await maya.readRecords(), before).filter(isElsewhere)).toEqual([]);
});

test('a field of a report takes one of its values, and the title any', async () => {
    const maya = await world.signIn('maya');
    const {reportID} = await openReportWithField(world, maya);
    maya.actions.updateReportName(reportID, 'Lisbon');
    // Each value is settled before the next is set. "Nobody" is not among the field's values, so
    // the server keeps "Clinic" from the round before.
    for (const value of ['Tea', 'Clinic', 'Nobody']) {
        maya.actions.updateReportField(reportID, CUSTOMER_FIELD, value);
        await world.settle();
    }
    expect(world.server.services.store.getReport(reportID)).toMatchObject({reportName: 'Lisbon', fieldList: {customer: {value: 'Clinic'}}});
    // The latest comes first: after "Tea" the list is Tea, after "Clinic" it is Clinic, Tea. The
    // refused "Nobody" must not stay in it.
    expect(await maya.read(KORUNDKEYS.RECENTLY_USED_REPORT_FIELDS)).toEqual({customer: ['Clinic', 'Tea']});

    maya.actions.deleteReportField(reportID, CUSTOMER_FIELD);
    await world.settle();
    expect(await maya.findDifferencesFromServer(reportID)).toEqual([]);
});

test('whoever has looked for a private room before being invited finds it after that', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const {policyID} = await openChatNamed(world, maya, '#design');
    const reportID = makeRoom(maya, policyID, '#surprise');
    await world.settle();
    await tomas.openReport(reportID);
    expect((await readReport(tomas, reportID))?.errorFields?.notFound).toBeTruthy();

    maya.actions.inviteToRoomAction(reportID, {'tomas@example.com': tomas.accountID});
    await world.settle();
    // Tomas does not open the room a second time. The invitation alone has to bring him the room
    // and clear the mark that it was not found.
    const room = await readReport(tomas, reportID);
    expect([room?.reportName, room?.errorFields?.notFound]).toEqual(['#surprise', undefined]);
});
