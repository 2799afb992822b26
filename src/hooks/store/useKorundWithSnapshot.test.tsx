import {act, renderHook} from '@testing-library/react';
import type {ReactNode} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund, memberKey} from '@/korund';
import type {Report} from '@/types';
import {SearchHashContext, SearchScopeContext} from './searchScope';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';

const {REPORT, SNAPSHOT, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const firstKey = memberKey(REPORT, '1');
const secondKey = memberKey(REPORT, '2');
const HASH = 42;

const aReport = (reportID: string, reportName: string): Report => ({reportID, reportName});

function onSearch(hash: number) {
    return ({children}: {children: ReactNode}) => (
        <SearchScopeContext value={true}>
            <SearchHashContext value={hash}>{children}</SearchHashContext>
        </SearchScopeContext>
    );
}

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
beforeEach(async () => {
    await Korund.clear();
    await Korund.multiSet({
        [firstKey]: aReport('1', 'stored'),
        [secondKey]: aReport('2', 'stored'),
        [memberKey(SNAPSHOT, HASH)]: {data: {[firstKey]: aReport('1', 'found')}},
    });
});

test('keeps a component up to date and draws it only for changes of what it selects', async () => {
    const options = {selector: (report: Report | undefined) => ({name: report?.reportName})};
    let draws = 0;
    const {result} = renderHook(() => {
        draws++;
        return useKorundWithSnapshot(firstKey, options);
    });
    expect(result.current).toEqual([{name: 'stored'}, {status: 'loaded'}]);
    const drawsBefore = draws;
    await act(() => Korund.merge(firstKey, {isPinned: true}));
    expect(draws).toBe(drawsBefore);
    await act(() => Korund.merge(firstKey, {reportName: 'renamed'}));
    expect(result.current[0]).toEqual({name: 'renamed'});
    await act(() => Korund.set(firstKey, null));
    expect(result.current[0]).toEqual({name: undefined});
});

test('follows a key that changes, and tells which members of a collection did', async () => {
    const {result, rerender} = renderHook(({key}) => useKorundWithSnapshot(key)[0], {initialProps: {key: firstKey}});
    rerender({key: secondKey});
    expect(result.current).toEqual(aReport('2', 'stored'));
    await act(() => Korund.merge(secondKey, {reportName: 'renamed'}));
    expect(result.current?.reportName).toBe('renamed');

    const collection = renderHook(() => useKorundWithSnapshot(REPORT));
    await act(() => Korund.merge(firstKey, {reportName: 'renamed'}));
    expect(Object.keys(collection.result.current[0] ?? {})).toEqual([firstKey, secondKey]);
    expect(collection.result.current[1].sourceValue).toEqual({[firstKey]: aReport('1', 'renamed')});
});

test('inside the search pages, records come from the results of the current search', async () => {
    const inSearch = {wrapper: onSearch(HASH)};
    expect(renderHook(() => useKorundWithSnapshot(firstKey)[0], inSearch).result.current?.reportName).toBe('found');
    expect(renderHook(() => useKorundWithSnapshot(secondKey)[0], inSearch).result.current).toBeUndefined();
    expect(renderHook(() => useKorundWithSnapshot(KORUNDKEYS.COLLECTION.POLICY)[0], inSearch).result.current).toBeUndefined();

    const all = renderHook(() => useKorundWithSnapshot(REPORT), inSearch);
    expect(all.result.current[0]).toEqual({[firstKey]: aReport('1', 'found')});
    const before = all.result.current;
    all.rerender();
    expect(all.result.current).toBe(before);

    const options = {selector: (reports: Collection<Report> | undefined) => Object.keys(reports ?? {})};
    expect(renderHook(() => useKorundWithSnapshot(REPORT, options)[0], inSearch).result.current).toEqual([firstKey]);
});

test('everything else comes from the store itself', async () => {
    await Korund.set(memberKey(POLICY_TAGS, '1'), {});
    const read = (hash: number) => renderHook(() => useKorundWithSnapshot(firstKey)[0], {wrapper: onSearch(hash)}).result.current?.reportName;
    expect(read(0)).toBe('stored');
    expect(read(-1)).toBeUndefined();
    const inSearch = {wrapper: onSearch(HASH)};
    expect(renderHook(() => useKorundWithSnapshot(memberKey(POLICY_TAGS, '1'))[0], inSearch).result.current).toEqual({});
    expect(renderHook(() => useKorundWithSnapshot(memberKey(SNAPSHOT, HASH))[0], inSearch).result.current).toHaveProperty('data');
});
