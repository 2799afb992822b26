/*
 * Checks the finished industry tree and the two lookups filled from it when the module loads.
 */
import {ALL_NAICS, type IndustryGroup, NAICS, NAICS_MAPPING_WITH_ID} from '.';

const countAll = (groups: readonly IndustryGroup[]): number => groups.reduce((sum, {options}) => sum + 1 + countAll(options), 0);

test('every industry lies in its sector, also in sectors of several numbers', () => {
    expect(NAICS).toHaveLength(20);
    expect(countAll(NAICS)).toBe(2125);
    // Ranges are left out, because "311" does not start with "31-33"; the last check of this test
    // covers one.
    const misplaced = Object.entries(NAICS_MAPPING_WITH_ID).filter(([code, inner]) => !code.includes('-') && inner.some(({id}) => !id.startsWith(code)));
    expect(misplaced).toEqual([]);
    expect(NAICS_MAPPING_WITH_ID['31-33']?.map(({id}) => id)).toEqual(expect.arrayContaining(['311', '324', '339']));
});

test('a search by the first digits finds what holds others, and the last step is a trade', () => {
    expect(ALL_NAICS.filter(({id}) => id.startsWith('5415')).map(({id}) => id)).toEqual(['5415', '54151']);
    expect(NAICS_MAPPING_WITH_ID['54151']).toContainEqual({id: '541511', value: 'Custom Computer Programming Services'});
    // Only sectors and groups that hold others get a key, so a trade appears solely inside its
    // parent's list.
    expect(NAICS_MAPPING_WITH_ID).not.toHaveProperty('541511');
});
