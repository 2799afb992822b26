/*
 * Runs the hooks of the selection mode against the real store, with only the layout and the
 * screen's focus mocked. A page hook writes the mode, and a second, independent hook reads it as
 * another component would. Store updates reach the hooks later, so each step settles before it is
 * checked.
 */
import {act, renderHook} from '@testing-library/react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {settle} from '../../../tests/setup/settle';
import {useAutoTurnSelectionModeOffWhenHasNoActiveOption} from './useAutoTurnSelectionModeOffWhenHasNoActiveOption';
import {useHandleSelectionMode} from './useHandleSelectionMode';
import {useMobileSelectionMode} from './useMobileSelectionMode';

jest.mock('@/hooks/layout/useResponsiveLayout');
jest.mock('@/hooks/navigation/useIsScreenFocused');

/**
 * Call it before a page is opened, since the hooks read these values while they render. The layout
 * holds only the one field that the page hook uses.
 */
const setLayout = (isSmallScreenWidth: boolean, isFocused = true) => {
    jest.mocked(useResponsiveLayout).mockReturnValue({isSmallScreenWidth} as ReturnType<typeof useResponsiveLayout>);
    jest.mocked(useIsScreenFocused).mockReturnValue(isFocused);
};

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
// The mode lives in the store; a value kept from an earlier test would look like a leftover to the
// next page.
beforeEach(() => Korund.clear());

/** A page with a list, and something else that shows whether the mode is on. */
async function openPage(selected: string[] = []) {
    const page = renderHook(({items}) => useHandleSelectionMode(items), {initialProps: {items: selected}});
    // Stays mounted when the page is left, so that the mode can still be read afterwards.
    const mode = renderHook(() => useMobileSelectionMode());
    await settle();
    return {
        select: async (...items: string[]) => {
            page.rerender({items});
            await settle();
        },
        leave: async () => {
            page.unmount();
            await settle();
        },
        isSelecting: () => mode.result.current,
    };
}

test('on a phone the first selection begins the mode, and only leaving the page ends it', async () => {
    setLayout(true);
    const page = await openPage();
    expect(page.isSelecting()).toBe(false);
    await page.select('a');
    expect(page.isSelecting()).toBe(true);
    // An empty selection doesn't end the mode, because the hook remembers that this page has had
    // one.
    await page.select();
    expect(page.isSelecting()).toBe(true);
    await page.leave();
    expect(page.isSelecting()).toBe(false);
});

test('on a wide screen the mode never begins and ends with the selection', async () => {
    setLayout(false);
    const page = await openPage(['a']);
    expect(page.isSelecting()).toBe(false);
    // Set while both hooks are mounted, so it counts as newly begun and not as left over. The
    // selected row keeps it on until the selection is emptied.
    await act(() => Korund.set(KORUNDKEYS.MOBILE_SELECTION_MODE, true));
    expect(page.isSelecting()).toBe(true);
    await page.select();
    expect(page.isSelecting()).toBe(false);
});

// The hook returns before it looks at the selection when a phone's page has no focus.
test('a page behind another one changes nothing', async () => {
    setLayout(true, false);
    const page = await openPage();
    await page.select('a');
    expect(page.isSelecting()).toBe(false);
});

test('the mode ends when the last option that could be selected is gone, not where there never was one', async () => {
    setLayout(true);
    // Rendered before the mode is turned on, or it would take the mode for a leftover and end it.
    // No page is opened either: without a selection it would end the mode itself.
    const mode = renderHook(() => useMobileSelectionMode());
    const turnOn = () => act(() => Korund.set(KORUNDKEYS.MOBILE_SELECTION_MODE, true));
    const list = renderHook(({isDisabled}) => useAutoTurnSelectionModeOffWhenHasNoActiveOption([{isDisabled}]), {initialProps: {isDisabled: true}});
    await turnOn();
    list.rerender({isDisabled: true});
    await settle();
    expect(mode.result.current).toBe(true);

    // One pass with an enabled option is what makes the next loss count.
    list.rerender({isDisabled: false});
    list.rerender({isDisabled: true});
    await settle();
    expect(mode.result.current).toBe(false);
});

test('a page that opens while the mode is on ends it, and can begin it again', async () => {
    setLayout(true);
    await Korund.set(KORUNDKEYS.MOBILE_SELECTION_MODE, true);
    const page = await openPage();
    // The hook alone would report false as soon as it renders, so the stored value is checked too:
    // the leftover must really be turned off. Once it is, the next selection counts as a new
    // beginning.
    expect([page.isSelecting(), Korund.get(KORUNDKEYS.MOBILE_SELECTION_MODE)]).toEqual([false, false]);
    await page.select('a');
    expect(page.isSelecting()).toBe(true);
});
