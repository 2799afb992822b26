/*
 * Tests that a computed value follows the records, the language and the dependencies that it used,
 * and that the store complains about reads made while drawing. The first test counts draws, the
 * second looks at results, and the last one watches the console.
 */
import {act, renderHook} from '@testing-library/react';
import {enUS} from 'date-fns/locale/en-US';
import {useEffect} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {en} from '@/languages/en';
import {LANGUAGES} from '@/languages/languages';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {useComputed} from './useComputed';

const reportKey = (reportID: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID);

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
beforeEach(() => Korund.clear());

test('follows what it read and its dependencies; an equal result draws nothing and keeps its identity', async () => {
    await Korund.multiSet({[reportKey('1')]: {reportID: '1', reportName: 'Trip'}, [reportKey('2')]: {reportID: '2', reportName: 'Fair'}});
    // Gets one entry for each draw, so its length shows which changes drew the component.
    const drawn: unknown[] = [];
    const {rerender} = renderHook((reportID: string) => drawn.push(useComputed(() => [getReport(reportID)?.reportName], [reportID])), {initialProps: '1'});

    await act(() => Korund.merge(reportKey('1'), {isPinned: true}));
    await act(() => Korund.merge(reportKey('1'), {reportName: 'Fair'}));
    rerender('2');
    await act(() => Korund.merge(reportKey('1'), {reportName: 'Left behind'}));
    await act(() => Korund.merge(reportKey('2'), {reportName: 'Show'}));
    // Five changes follow the first draw, but only three add an entry. Pinning report 1 leaves the
    // name equal, and renaming it after the switch to report 2 touches a record no longer read.
    expect(drawn).toEqual([['Trip'], ['Fair'], ['Fair'], ['Show']]);
    // Both reports are called Fair at the switch, so the new computation hands on the old array.
    expect(drawn[2]).toBe(drawn[1]);
});

test('follows the language, and a person by a login in any case', async () => {
    await IntlStore.load('en');
    const {result} = renderHook(() => useComputed(() => `${getPersonalDetailByLogin('ANN@example.com')?.accountID} ${IntlStore.getCurrentLocale()}`, []));
    // This login fits as well, but the lookup prefers account 7, which isn't marked as optimistic.
    const madeUp = {accountID: 5, login: 'ann@example.com', isOptimisticPersonalDetail: true};
    await act(() => Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {5: madeUp, 7: {accountID: 7, login: 'Ann@example.com'}}));
    expect(result.current).toBe('7 en');
    // The table stays English, since only the locale's name is checked.
    LANGUAGES.de = async () => ({table: en, dates: enUS});
    await act(() => IntlStore.load('de'));
    expect(result.current).toBe('7 de');
});

test('a read while drawing is an error; one in an effect or of a setting is not', () => {
    // The complaint is logged, not thrown, so the test has to look for it here.
    const error = jest.spyOn(console, 'error').mockImplementation(() => {});
    renderHook(() => {
        // Effects run after drawing, when reading the store directly is allowed.
        useEffect(() => void getReport('1'), []);
        return formatPhoneNumber('+15005550006');
    });
    expect(error).not.toHaveBeenCalled();
    renderHook(() => getReport('1'));
    expect(String(error.mock.calls[0])).toContain('"report_1" was read while drawing');
});
