/*
 * Applies a change to a record, merges or sets what `buildFailureData` returns, and expects the
 * record from before. Each run makes a store of its own, so no row sees the record of another. The
 * last test puts a foreign write between the change and its way back.
 */
import {createKorund, type KorundKey, mergeUpdate} from '@/korund';
import {buildFailureData} from './buildFailureData';

type Room = {
    name?: string;
    isPinned?: boolean;
    tags?: string[];
    errors?: Record<string, string>;
    members?: Record<string, {role?: string; nick?: string}>;
};

const key = 'room' as KorundKey<Room>;

// Each row has the record before and the change. For the fields deep inside, the way back is
// `{members: {1: {role: 'admin', nick: null}, 2: null}}`: null removes what the change has added.
test.each<[string, Room | undefined, Parameters<typeof mergeUpdate<Room>>[1]]>([
    ['a field that was not there', {name: 'a'}, {isPinned: true}],
    ['a field that had another value', {name: 'a', isPinned: false}, {isPinned: true, name: 'b'}],
    ['a field that was removed', {name: 'a', members: {1: {role: 'admin'}}}, {members: null, name: null}],
    ['fields deep inside', {members: {1: {role: 'admin'}}}, {members: {1: {role: 'user', nick: 'x'}, 2: {role: 'user'}}}],
    ['a list', {tags: ['a', 'b']}, {tags: []}],
    ['a record that is new', undefined, {name: 'a', members: {1: {role: 'admin'}}}],
    ['a record that was removed', {name: 'a', tags: ['a']}, null],
    ['a field that is left alone', {name: 'a'}, {name: undefined, isPinned: true}],
])('restores %s', async (_name, before, change) => {
    const store = createKorund();
    store.init();
    let stored: Room | undefined;
    store.connect({key, callback: (room) => (stored = room)});

    await store.set(key, before);
    await store.update([mergeUpdate(key, change)]);
    // This may follow the write, since `before` is handed in and not read from a store.
    await store.update(buildFailureData(key, before, change));

    expect(stored).toEqual(before);
});

test('what has changed meanwhile stays', async () => {
    const store = createKorund();
    store.init();
    let stored: Room | undefined;
    store.connect({key, callback: (room) => (stored = room)});
    const before: Room = {name: 'a'};
    const change = {isPinned: true};

    await store.set(key, before);
    await store.update([mergeUpdate(key, change)]);
    await store.merge(key, {name: 'renamed by somebody else'});
    // The way back is just `{isPinned: null}`, so the new name isn't touched.
    await store.update(buildFailureData(key, before, change));

    expect(stored).toEqual({name: 'renamed by somebody else'});
});
