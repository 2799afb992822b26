/*
 * Checks that sharing leaves the JSON of the records as it was, while equal small parts become one
 * frozen object.
 */
import {SharedParts} from './sharedParts';

const MEMBER = {role: 'member', notificationPreference: 'always'};

test('equal parts of several records become one, and nothing else changes', () => {
    const records: unknown[] = [
        {members: {7: MEMBER, 8: MEMBER}, lines: [{text: 'Created this'}], tags: [], time: '2025-03-01 10:00:00.000', note: JSON.stringify(MEMBER)},
        {members: {7: MEMBER, 9: {...MEMBER, role: 'admin'}}, lines: [{text: 'Created this'}, null], tags: [], time: null, note: [null]},
        {...MEMBER},
        'A text by itself',
        ['__proto__', {['__proto__']: MEMBER}],
    ];
    // Parsing this text gives each record its own copies, so parts found identical below can only
    // have become so by sharing.
    const text = JSON.stringify(records);
    const parts = new SharedParts();
    const shared = (JSON.parse(text) as unknown[]).map((record) => parts.share(record));
    expect(JSON.stringify(shared)).toBe(text);

    const [first, second, member] = shared as Array<Record<string, Record<string, unknown>>>;
    expect(first?.members?.[7]).toBe(member);
    expect(second?.members?.[7]).toBe(member);
    expect(first?.tags).toBe(second?.tags);
    // One list has one item and the other two, so the lists stay apart. The record in them has one
    // field, within the limit of three, and is shared.
    expect(first?.lines?.[0]).toBe(second?.lines?.[0]);
    // Whoever breaks the rule never to change a value is told, and does not change all other records.
    expect(() => Object.assign(member ?? {}, {role: 'admin'})).toThrow(TypeError);
});
