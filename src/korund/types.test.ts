/*
 * Checks that a member key is the collection key followed by the ID.
 */
import {memberKey} from '@/korund/types';

test('x', () => {
    expect(memberKey('a_' as never, 3)).toBe('a_3');
});
