/*
 * Runs the tab navigator in a browser-like document, with the store behind it, and checks which
 * tab is chosen after opening, pressing and scrolling. The helper `open` removes what was rendered
 * before it renders again, while the store is cleared only between tests. So a second `open`
 * within one test stands for the next visit. The last tests call the helper functions directly,
 * without rendering a navigator.
 */
import {NavigationContainer} from '@react-navigation/native';
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {CONST} from '@/CONST';
import {getBackgroundColor, getIconTitleAndTestID, TabSelector} from '@/components/kit/layout/TabSelector';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {settle} from '../../../../../tests/setup/settle';
import {getTabNames, KorundTabNavigator, type KorundTabNavigatorProps, TopTab} from '.';

// The tests find tabs by role and test id, so they can do without icons.
jest.mock('@/hooks/look/useLazyAsset', () => ({useMemoizedLazyLedgerraIcons: () => ({})}));

const ID = 'newExpense';
const {MANUAL, SCAN, DISTANCE} = CONST.TAB_REQUEST;
const storedTabKey = memberKey(KORUNDKEYS.COLLECTION.SELECTED_TAB, ID);

/**
 * Resolves with the first value the store reports for this key.
 */
const readStoredTab = () =>
    new Promise((resolve) => {
        const connection = Korund.connect({
            key: storedTabKey,
            callback: (tab) => {
                resolve(tab);
                // The callback may run before `connect` has returned, when `connection` can't be
                // read yet. The timer puts the disconnecting off until it can.
                setTimeout(() => Korund.disconnect(connection), 0);
            },
        });
    });

async function open(props: Partial<KorundTabNavigatorProps> = {}) {
    cleanup();
    render(
        <NavigationContainer>
            <KorundTabNavigator id={ID} tabBar={TabSelector} {...props}>
                {[MANUAL, SCAN, DISTANCE].map((name) => (
                    <TopTab.Screen key={name} name={name}>
                        {() => <Text>{name}</Text>}
                    </TopTab.Screen>
                ))}
            </KorundTabNavigator>
        </NavigationContainer>,
    );
    await settle();
}
const getChosenTab = () => screen.getByRole('tab', {selected: true}).getAttribute('data-testid');

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
});
beforeEach(() => Korund.clear());

test('the tab that was chosen last opens the next time', async () => {
    await open();
    expect(getChosenTab()).toBe('manual');

    const onTabSelected = jest.fn();
    // Nothing was pressed after the first opening, so no tab is stored and the default decides.
    await open({defaultSelectedTab: SCAN, onTabSelected});
    expect(getChosenTab()).toBe('scan');
    fireEvent.click(screen.getByTestId('distance'));
    await settle();
    expect(getChosenTab()).toBe('distance');
    // Opening on scan is not reported as a selection, because the navigator starts counting from
    // the tab it opens on. Only the press is.
    expect(onTabSelected.mock.calls).toEqual([[DISTANCE]]);
    expect(await readStoredTab()).toBe(DISTANCE);

    // Now distance is stored, and it goes before the default.
    await open({defaultSelectedTab: SCAN});
    expect(getChosenTab()).toBe('distance');
});

test('a tab that the navigator does not have is not opened', async () => {
    // This name is not among the three tabs, so the search goes on to the default.
    await Korund.set(storedTabKey, 'gone');
    await open({defaultSelectedTab: SCAN});
    expect(getChosenTab()).toBe('scan');
});

test('a listener can keep the pages where they are', async () => {
    await open({screenListeners: {tabPress: (event: {preventDefault: () => void}) => event.preventDefault()}});
    fireEvent.click(screen.getByTestId('scan'));
    await settle();
    expect(getChosenTab()).toBe('manual');
});

test('pages that stand still on their way to a pressed tab do not lead back, and a finger may', async () => {
    // The test document has no layout of its own. With this width the pages begin at 0, 400 and
    // 800.
    jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 400, 600));
    await open();
    const pager = screen.getByTestId('TabPages');
    const rest = async (scrollLeft: number) => {
        pager.scrollLeft = scrollLeft;
        await act(async () => {
            fireEvent.scroll(pager);
            // Longer than the 120 ms after which the pager takes scrolling as ended, so its
            // decision has been made by then.
            await new Promise((resolve) => setTimeout(resolve, 400));
        });
    };
    fireEvent.click(screen.getByTestId('scan'));
    await settle();
    // The press aims at 400. At 12 that target still stands, so the pager scrolls on to it instead
    // of rounding 12 / 400 to page 0.
    await rest(12);
    expect(getChosenTab()).toBe('scan');
    // Reaching 400 drops the target. The next rest, at 0, is then free to choose page 0.
    await rest(400);
    await rest(0);
    expect(getChosenTab()).toBe('manual');
});

test('only pages with a name count', () => {
    expect(getTabNames(['text', null, <TopTab.Screen key="a" name="a" />, <Text key="b">b</Text>, <TopTab.Screen key="c" name="c" />])).toEqual(['a', 'c']);
});

test('a route without a tab is named in the error', () => {
    expect(() => getIconTitleAndTestID({}, 'nowhere', () => '')).toThrow('Route nowhere has no icon nor title set.');
});

test('without moving pages the looks change at once; a tab that is jumped over never lights up', () => {
    // The colours are plain words, so that a result shows which of the two was taken.
    const theme = {border: 'active', appBG: 'inactive'};
    const look = {routesLength: 3, tabIndex: 1, affectedTabs: [0, 1, 2], position: undefined, isActive: true, theme};
    expect([getBackgroundColor(look), getBackgroundColor({...look, isActive: false}), getBackgroundColor({...look, affectedTabs: [0, 2]})]).toEqual([
        'active',
        'inactive',
        'inactive',
    ]);
    // A tab that is alone gets the active colour even when it is not marked as active.
    expect(getBackgroundColor({...look, routesLength: 1, isActive: false})).toBe('active');
});
