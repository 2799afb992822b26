/*
 * Checks what refused writes leave in the store once their chain has ended: the values the server
 * last stood for, and errors only where their place still exists. Most tests go the whole way,
 * from a write with its optimistic, success and failure data through the answer of a test server
 * to `settle`, and then read the store. The last table skips the queue and hands notes to
 * `buildRepair` directly. They share report 1, which is set anew before each test.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {readCollectionOnce} from '@/libs/records/readOnce';
import type {ChainNote} from '@/types';
import {renaming} from '../../../../tests/network/parameters';
import {server, settle, setUpTestApp, tryRefused} from '../../../../tests/network/testApp';
import {resetSync} from '..';
import {write, writeWithNoDuplicatesConflictAction} from '../API';
import {buildRepair} from './buildRepair';
import {noteRefusal} from './ChainNotes';

const {UPDATE_POLICY_ROOM_NAME: RENAME} = WRITE_COMMANDS;
const key = memberKey(KORUNDKEYS.COLLECTION.REPORT, '1');
const actionsKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, '1');

setUpTestApp();
beforeEach(() => Korund.set(key, {reportID: '1', reportName: 'First'}));

/**
 * The failure data are built before `send` is called, so they hold the name from before this
 * write. A second renaming made at once therefore brings back "Second", not "First". The error is
 * keyed by the refused name, so that two refusals leave two entries and a test can tell them
 * apart.
 */
function rename(reportName: string, send = write): void {
    const optimisticData = [mergeUpdate(key, {reportName, pendingFields: {reportName: 'update'}})];
    send(RENAME, renaming('1', reportName), {
        optimisticData,
        successData: [mergeUpdate(key, {pendingFields: {reportName: null}, errorFields: {reportName: null}})],
        failureData: [...buildFailureUpdates(optimisticData), mergeUpdate(key, {errorFields: {reportName: {[reportName]: 'Refused'}}})],
    });
}

// With both refused, the failure data run newest first: the third name gives way to "Second", then
// that to "First". In the last case the success data of "Third" clear `errorFields.reportName`,
// which takes the error of "Second" along.
test.each<[string, string[], string, string[]]>([
    ['both refused', [], 'First', ['Second', 'Third']],
    ['the first accepted', ['Second'], 'Second', ['Third']],
    ['the second accepted, which clears the error', ['Third'], 'Third', []],
])('two renamings, %s', async (_name, accepted, reportName, errors) => {
    server.answer(({parameters: {policyRoomName = ''}}) =>
        accepted.includes(policyRoomName) ? {jsonCode: 200, korundData: [mergeUpdate(key, {reportName: policyRoomName})]} : {jsonCode: 403},
    );
    rename('Second');
    rename('Third');
    await settle();
    const report = Korund.get(key);
    expect(report?.reportName).toBe(reportName);
    expect(report?.pendingFields?.reportName).toBeUndefined();
    expect(Object.keys(report?.errorFields?.reportName ?? {}).sort()).toEqual(errors);
    // The update that repairs the store also empties the list of notes. Any left over would count
    // as refusals in the next chain.
    expect(await readCollectionOnce(KORUNDKEYS.COLLECTION.CHAIN_NOTE)).toEqual({});
});

test('a write that has replaced its duplicates takes them back too', async () => {
    const outcome = await tryRefused(() => {
        for (const name of ['Second', 'Third', 'Fourth']) {
            rename(name, (command, parameters, korundData) => writeWithNoDuplicatesConflictAction(command, parameters, korundData));
        }
    });
    // Had all three been sent, three separate refusals would be undone, and the merging of failure
    // data into the one remaining write would go untested.
    expect(server.received(RENAME)).toHaveLength(1);
    expect(outcome).toEqual({differences: [], errors: ['report_1.errorFields.reportName']});
});

const member = {notificationPreference: 'always', role: 'member'} as const;

// `told` is what the answer says of member 2, whether it accepts or refuses: null removes the
// entry, an empty object changes nothing.
test.each<[string, number, object | null, object]>([
    ['a member whose new role is accepted too late stays gone', 200, null, {}],
    ['a member whose new role is refused too late stays gone', 403, null, {}],
    ['a member who is still there has the new role', 200, {}, {2: {...member, role: 'admin', pendingFields: {}}}],
    ['a member who is still there has the old role back', 403, {}, {2: {...member, pendingFields: {}}}],
])('%s', async (_name, jsonCode, told, participants) => {
    // Has to come before the failure data are built, as the old role can only be read from the
    // store.
    await Korund.merge(key, {participants: {2: member}});
    const change = (mark: 'update' | null) => mergeUpdate(key, {participants: {2: {role: 'admin', pendingFields: {role: mark}}}});
    server.answer(() => ({jsonCode, korundData: [mergeUpdate(key, {participants: {2: told}})]}));
    const optimisticData = [change('update')];
    write(RENAME, renaming(), {optimisticData, successData: [change(null)], failureData: buildFailureUpdates(optimisticData)});
    await settle();
    expect(Korund.get(key)?.participants).toEqual(participants);
});

test('what was noted for one person is gone for the next', async () => {
    noteRefusal([mergeUpdate(key, {reportName: 'Of the last person'})]);
    resetSync();
    // This write carries no updates of its own. It only starts and ends a chain, at which a
    // leftover note would rename the report.
    write(RENAME, renaming());
    await settle();
    expect(Korund.get(key)?.reportName).toBe('First');
});

const refused = (...updates: KorundUpdate[]): ChainNote => ({kind: 'refused', updates});
const told = (...updates: KorundUpdate[]): ChainNote => ({kind: 'told', updates});
const errors = {1: 'Refused'};
const report = {reportID: '1'};

// Each case gives the notes from oldest to newest, then the record before and after the repair. In
// the first, undoing newest first lets the older set cover the error, so the marks must be merged
// in once more at the end.
test.each<[string, ChainNote[], unknown, unknown]>([
    ['outlives older failure data that set the record', [refused(setUpdate(key, report)), refused(mergeUpdate(key, {errors}))], report, {...report, errors}],
    ['outlives the whole record from the server', [refused(mergeUpdate(key, {errors})), told(setUpdate(key, report))], report, {...report, errors}],
    ['goes with a record that the server has removed', [refused(mergeUpdate(key, {errors})), told(setUpdate(key, null))], report, undefined],
    ['goes with a record that never came to be', [refused(setUpdate(key, null)), refused(mergeUpdate(key, {errors}))], {errors}, undefined],
    ['does not bring back a message that has been dismissed', [refused(mergeUpdate(actionsKey, {5: {errors, pendingAction: null}}))], {}, {}],
])('an error %s', async (_name, notes, before, after) => {
    // Works because the notes of a case all concern one record.
    const changedKey = notes[0]?.updates[0]?.key === actionsKey ? actionsKey : key;
    await Korund.multiSet({[changedKey]: before});
    await Korund.update(buildRepair(notes, () => before));
    expect(Korund.get<unknown>(changedKey)).toEqual(after);
});
