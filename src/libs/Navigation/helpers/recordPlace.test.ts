/*
 * Turns paths into states through linkingConfig, hands them to recordPlace and reads the outcome
 * through the getters of the place records, so writing and reading are tested together.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getCurrentPath, getCurrentSearchQuery, getFocusedReportID, getReportURLForCurrentContext, getTopmostReportID} from '@/libs/records/place';
import {linkingConfig} from '../linkingConfig';
import {recordPlace} from './recordPlace';

beforeAll(() => Korund.init({keys: KORUNDKEYS}));

const open = (path: string) => recordPlace(linkingConfig.getStateFromPath(path), path);

// A search without a query gives '' and a page outside search gives undefined. In the expected
// link the colon is escaped twice: %3A within the path, then %253A once that path becomes the
// value of backTo.
test.each([
    {path: '/r/5', topmost: '5', focused: '5', query: undefined, link: '/r/9'},
    {path: '/search?q=type%3Aexpense', topmost: undefined, focused: undefined, query: 'type:expense', link: '/search/r/9?backTo=search%3Fq%3Dtype%253Aexpense'},
    {path: '/search', topmost: undefined, focused: undefined, query: '', link: '/search/r/9?backTo=search'},
    {path: '/settings/profile', topmost: undefined, focused: undefined, query: undefined, link: '/r/9'},
])('at $path the rules know where the user is', ({path, topmost, focused, query, link}) => {
    open(path);
    expect([getCurrentPath(), getTopmostReportID(), getFocusedReportID(), getCurrentSearchQuery()]).toEqual([path, topmost, focused, query]);
    expect(getReportURLForCurrentContext('9').replace(/^https?:\/\/[^/]*/, '')).toBe(link);
});

test('the code of a sign-in link does not get into the store', () => {
    open('/v/12/987654');
    // The whole record is searched, so no field may hold the code.
    expect(JSON.stringify(Korund.get(KORUNDKEYS.PLACE))).not.toContain('987654');
});
