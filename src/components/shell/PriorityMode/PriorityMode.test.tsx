/*
 * Checks when `PriorityModeController` switches an account with many chats to focus mode by
 * itself. Each case sets the layout, the link at startup and the page, and only then releases the
 * store values that the controller waits for. The result is read from the stored priority mode and
 * from the notice on screen.
 */
import {act, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {InitialURLContext} from '@/hooks/navigation/useInitialURL';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {renderNavigation} from '@/libs/Navigation/testing/renderNavigation';
import {aGroup, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {PriorityModeController} from '.';

let mockIsNarrow = false;
// Jest lifts this call above the imports and lets its factory use outside variables only if their
// names start with `mock`. The variable is read at each call, so every case can set its own
// layout.
jest.mock('@/libs/ui/getIsNarrowLayout', () => ({getIsNarrowLayout: () => mockIsNarrow}));

const NO_URL = {initialURL: null, setInitialURL: () => {}, isAuthenticatedAtStartup: true, setIsAuthenticatedAtStartup: () => {}};

// The last value says whether the switch is expected. In the two narrow cases only the link
// differs: with one, the inbox doesn't count until a chat has been shown.
test.each<[string, {isNarrow?: boolean; link?: string; path: string; opened?: string}, boolean]>([
    ['beside the inbox', {path: '/r/1'}, true],
    ['on the page of a link', {path: '/r/1', link: 'https://example.com/r/1'}, false],
    ['in a chat that was opened', {path: '/r/1', opened: 'r/2'}, false],
    ['in the inbox of a phone', {path: '/home', isNarrow: true}, true],
    ['there, before the page of a link has come', {path: '/home', isNarrow: true, link: 'https://example.com/r/1'}, false],
])('focus mode comes to somebody with many chats: %s', async (_, {isNarrow = false, link = null, path, opened}, expected) => {
    mockIsNarrow = isNarrow;
    await startTestApp();
    // Exactly the limit, which is enough, as the controller refuses only a count below it.
    await signInWith({reports: Array.from({length: CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE}, (__, index) => aGroup({reportID: `${index + 1}`}))});
    const unmount = renderNavigation(path);
    await renderInApp(
        <InitialURLContext value={{...NO_URL, initialURL: link}}>
            <PriorityModeController />
        </InitialURLContext>,
    );
    // Navigating after the first render lets the controller note the first chat, so that the
    // second one counts as having gone on.
    act(() => {
        if (opened) {
            Navigation.navigate(opened);
        }
    });
    // Both must be exactly false, as undefined doesn't count. Setting them last means that the
    // place is settled before the controller decides.
    Korund.merge(KORUNDKEYS.NVP_TRY_FOCUS_MODE, false);
    Korund.merge(KORUNDKEYS.IS_LOADING_REPORT_DATA, false);
    await settle();
    expect(Korund.get(KORUNDKEYS.NVP_PRIORITY_MODE) === CONST.PRIORITY_MODE.GSD).toBe(expected);
    if (expected) {
        // The notice is set in an animation frame after the switch, so it has to be awaited.
        await screen.findByText('Welcome to focus mode');
    }
    unmount();
});
