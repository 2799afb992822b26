/*
 * Drives the rename page through its form and reads which save command goes out and where the app
 * goes next. The network module is mocked, so the written name can be compared directly.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {write} from '@/libs/network/API';
import {SCREENS} from '@/SCREENS';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {SavedSearchRenamePage} from './SavedSearchRenamePage';

jest.mock('@/libs/network/API');

const query = 'type:expense date<last-month amount>500';

// An undefined third value leaves the field untouched, so its default is saved. A single blank
// trims to nothing, and the query becomes the name.
test.each([
    ['the filters that it was called by', 'date<last-month amount>5', undefined, 'date<last-month amount>5'],
    ['a name, without its blanks', 'Old', ' Taxis ', 'Taxis'],
    ['its query again, when the name is emptied', 'Old', ' ', query],
])('a search gets %s', async (_what, name, typed, saved) => {
    const {steps} = watchNavigation();
    await startTestApp();
    await renderInApp(<SavedSearchRenamePage route={{key: 'rename', name: SCREENS.SEARCH.SAVED_SEARCH_RENAME_RHP, params: {q: query, name}}} />);
    if (typed !== undefined) {
        fireEvent.change(screen.getByRole('textbox'), {target: {value: typed}});
    }
    fireEvent.click(screen.getByText('Save'));
    await settle();
    expect(write).toHaveBeenLastCalledWith(WRITE_COMMANDS.SAVE_SEARCH, {jsonQuery: JSON.stringify(readSearchQuery(query)), newName: saved}, expect.anything());
    // The order counts: the panel closes first, then the search opens.
    expect(steps).toEqual(['dismiss', expect.stringContaining('search?q=')]);
});

test('a name that another device has given it meanwhile stays', async () => {
    watchNavigation();
    await startTestApp();
    await renderInApp(<SavedSearchRenamePage route={{key: 'rename', name: SCREENS.SEARCH.SAVED_SEARCH_RENAME_RHP, params: {q: query, name: 'Old'}}} />);
    // Forgets calls from starting and rendering, so the last check covers only what follows.
    jest.mocked(write).mockClear();
    // Keyed by the query's hash, as the page looks it up. Save stays quiet only if the untouched
    // field has taken over the new name, since the two are compared.
    await act(() => Korund.set(KORUNDKEYS.SAVED_SEARCHES, {[readSearchQuery(query).hash]: {name: 'Taxis', query}}));
    fireEvent.click(screen.getByText('Save'));
    await settle();
    expect(write).not.toHaveBeenCalled();
});
