/*
 * Tests how changes to user dimensions survive being made offline and then accepted or refused.
 * Every test starts from the tags Grant, Region and Fund, and answerLater queues changes before
 * the server answers with a chosen code. The helpers then keep three things apart: the lists that
 * were sent, the names that are shown, and the names that carry a pending or error mark.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import type {OfflineFeedback, SageIntacctDimension} from '@/types';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {
    addSageIntacctUserDimensions as add,
    closeSageIntacctDimensionError as close,
    editSageIntacctUserDimensions as edit,
    getDimensionKey,
    getDimensions,
    removeSageIntacctUserDimensions as remove,
} from './sageIntacctDimensions';

const as = (mapping: SageIntacctDimension['mapping'], ...names: string[]) => names.map((dimension) => ({dimension, mapping}));

setUpTestApp();
// Set rather than merged, so that no refused dimension or mark from an earlier test stays in the
// workspace.
beforeEach(() =>
    Korund.set(
        memberKey(KORUNDKEYS.COLLECTION.POLICY, ID),
        aWorkspace({connections: {intacct: {config: {mappings: {dimensions: as('TAG', 'Grant', 'Region', 'Fund')}}}}}),
    ),
);

const readConfig = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID))?.connections?.intacct?.config;
const listNames = () => getDimensions(readConfig()).map(({dimension}) => dimension);
const listMarked = (marks: 'errorFields' | 'pendingFields') => {
    const {[marks]: fields = {}} = (readConfig() ?? {}) as OfflineFeedback;
    // The key for an empty name is the bare prefix, so cutting off its length leaves the
    // dimension's name.
    return Object.keys(fields ?? {}).map((key) => key.slice(getDimensionKey('').length));
};
/**
 * One inner list for each request received, so the outer length tells how many were sent.
 */
const listSent = () =>
    server
        .received(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION)
        .map(({parameters}) => (JSON.parse(parameters.dimensions ?? '') as SageIntacctDimension[]).map(({dimension}) => dimension));

/** Does something without a connection, and has the server answer it afterwards. */
async function answerLater(jsonCode: number, act: () => void): Promise<void> {
    server.answer(() => ({jsonCode}));
    setIsOffline(true);
    await read(KORUNDKEYS.NETWORK);
    // Runs offline, so everything act writes is still waiting when the connection returns and can
    // be joined into one request.
    act();
    await read(KORUNDKEYS.NETWORK);
    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
}

/**
 * Leads from Grant, Region, Fund to Funding, Fund, a/b, __proto__: Grant is renamed twice and
 * keeps its place, Region goes, and constructor becomes a/b before it was ever sent. The names
 * constructor and __proto__ also exist on plain objects, so a careless lookup by name would find
 * something that nobody added.
 */
const changeAll = () => {
    add(ID, 'constructor', 'TAG');
    edit(ID, 'Grant', 'Grants', 'REPORT_FIELD');
    edit(ID, 'constructor', 'a/b', 'TAG');
    remove(ID, 'Region');
    edit(ID, 'Grants', 'Funding', 'TAG');
    add(ID, '__proto__', 'TAG');
};

test('what was added, renamed and removed offline arrives as one list', async () => {
    await answerLater(200, changeAll);
    // Six changes, one inner list: later ones were folded into the request that was already
    // waiting.
    expect(listSent()).toEqual([['Funding', 'Fund', 'a/b', '__proto__']]);
    expect(listNames()).toEqual(['Funding', 'Fund', 'a/b', '__proto__']);
    expect([listMarked('pendingFields'), listMarked('errorFields')]).toEqual([[], []]);
});

test('refused, the old ones are back, the new ones stay to be corrected, and each says so', async () => {
    await answerLater(403, changeAll);
    expect(getDimensions(readConfig())).toEqual(as('TAG', 'Grant', 'Region', 'Fund', 'a/b', '__proto__'));
    // The error for Funding stands under Grant, the name the server knows. The intermediate names
    // Grants and constructor leave no trace.
    expect(listMarked('errorFields').sort()).toEqual(['Grant', 'Region', '__proto__', 'a/b']);
    expect(listMarked('pendingFields').sort()).toEqual(['__proto__', 'a/b']);
});

test('a refused one is not sent again with the next, until it is corrected', async () => {
    await answerLater(403, () => add(ID, 'Taken', 'TAG'));
    await answerLater(200, () => add(ID, 'Second', 'TAG'));
    // Taken was refused before, so it is missing from what is sent, though the next line still
    // finds it shown, after the stored ones.
    expect(listSent().at(-1)).toEqual(['Grant', 'Region', 'Fund', 'Second']);
    expect(listNames()).toEqual(['Grant', 'Region', 'Fund', 'Second', 'Taken']);
    expect(listMarked('errorFields')).toEqual(['Taken']);

    // Correcting a refused addition moves its entry and error to the new name, even when that is
    // refused too.
    await answerLater(403, () => edit(ID, 'Taken', 'Taken too', 'TAG'));
    expect(listNames()).toEqual(['Grant', 'Region', 'Fund', 'Second', 'Taken too']);
    expect(listMarked('errorFields')).toEqual(['Taken too']);
    await answerLater(200, () => edit(ID, 'Taken too', 'Third', 'TAG'));
    expect(listSent().at(-1)).toEqual(['Grant', 'Region', 'Fund', 'Second', 'Third']);
    expect([listMarked('pendingFields'), listMarked('errorFields')]).toEqual([[], []]);
});

test('closing an error lets a refused one go and keeps those that the server has', async () => {
    await answerLater(403, () => {
        add(ID, 'Taken', 'TAG');
        remove(ID, 'Fund');
    });
    // True means gone. Taken existed just as a refused addition, while Fund is back in the stored
    // list after its removal was refused.
    expect([close(ID, 'Taken'), close(ID, 'Fund')]).toEqual([true, false]);
    expect(listNames()).toEqual(['Grant', 'Region', 'Fund']);
    expect([listMarked('pendingFields'), listMarked('errorFields')]).toEqual([[], []]);
    // The single request is the refused one; closing errors sends nothing.
    expect(listSent()).toHaveLength(1);
});

test('a refused one that goes while another change waits doesn’t come back with the answer', async () => {
    await answerLater(403, () => add(ID, 'Taken', 'TAG'));
    await answerLater(200, () => {
        remove(ID, 'Grant');
        // Closed while the removal of Grant waits with its answers already prepared. Those must
        // not write Taken back.
        close(ID, 'Taken');
    });
    expect(listNames()).toEqual(['Region', 'Fund']);
    expect([listMarked('pendingFields'), listMarked('errorFields')]).toEqual([[], []]);
});

test('a refused one outlives the server’s own list, which comes with each visit', async () => {
    await answerLater(403, () => add(ID, 'Taken', 'REPORT_FIELD'));
    // Plays the part of a fresh list from the server, which replaces the stored array, so Region
    // and Fund go.
    await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID), {connections: {intacct: {config: {mappings: {dimensions: as('TAG', 'Grant')}}}}});
    // Taken keeps the mapping it was typed with, as its whole entry is held outside the server's
    // list.
    expect(getDimensions(readConfig())).toEqual([...as('TAG', 'Grant'), ...as('REPORT_FIELD', 'Taken')]);
});
