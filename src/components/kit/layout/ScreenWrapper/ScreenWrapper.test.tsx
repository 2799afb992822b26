import {act, cleanup, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {softKeyboard} from '@/platform/softKeyboard';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {ScreenWrapper} from '.';

type ScreenEvent = {data?: {closing?: boolean}};

/** The navigation object of a screen, whose events the test sends. */
function createNavigation() {
    // Holds one listener for each type; a second one of the same type would replace the first.
    const listeners = new Map<string, (event: ScreenEvent) => void>();
    return {
        addListener: (type: string, listener: (event: ScreenEvent) => void) => {
            listeners.set(type, listener);
            return () => listeners.delete(type);
        },
        // `act` lets React finish its updates before the next check. An event that nobody listens
        // to does nothing.
        send: (type: string, event: ScreenEvent = {}) => act(() => listeners.get(type)?.(event)),
        countListeners: () => listeners.size,
    };
}

beforeEach(async () => {
    cleanup();
    jest.restoreAllMocks();
    await startTestApp();
    // The app starts on real timers, and the fake ones come after. They also move along with real
    // time, so that waiting inside the helpers can end, and the three functions named here stay
    // real.
    jest.useFakeTimers({advanceTimers: true, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
});
afterEach(() => {
    jest.useRealTimers();
});

test('a screen learns that it has opened, from the transition or after a while', async () => {
    const onEntryTransitionEnd = jest.fn();
    const navigation = createNavigation();
    const {unmount} = await renderInApp(
        <ScreenWrapper testID="Page" navigation={navigation} onEntryTransitionEnd={onEntryTransitionEnd}>
            {({didScreenTransitionEnd}) => <Text>{didScreenTransitionEnd ? 'open' : 'opening'}</Text>}
        </ScreenWrapper>,
    );
    // A closing transition does not mean that the screen has opened.
    navigation.send('transitionEnd', {data: {closing: true}});
    expect(screen.getByText('opening')).toBeTruthy();
    navigation.send('transitionEnd');
    expect(screen.getByText('open')).toBeTruthy();
    // The waiting time runs out after the transition has already been reported, and must not lead
    // to a second call.
    act(() => jest.advanceTimersByTime(CONST.SCREEN_TRANSITION_END_TIMEOUT));
    expect(onEntryTransitionEnd).toHaveBeenCalledTimes(1);
    unmount();
    // Unmounting has to take back each listener the screen added.
    expect(navigation.countListeners()).toBe(0);

    // This navigation object can't send events, which leaves the waiting time as the only way to
    // learn of the opening.
    await renderInApp(
        <ScreenWrapper testID="Page" navigation={{}}>
            {({didScreenTransitionEnd}) => <Text>{didScreenTransitionEnd ? 'open' : 'opening'}</Text>}
        </ScreenWrapper>,
    );
    expect(screen.getByText('opening')).toBeTruthy();
    act(() => jest.advanceTimersByTime(CONST.SCREEN_TRANSITION_END_TIMEOUT));
    expect(screen.getByText('open')).toBeTruthy();
});

// The last number in each row is how often the keyboard is dismissed: once if the screen asks for
// it and the keyboard is open, otherwise not at all.
test.each([
    [true, true, 1],
    [true, false, 0],
    [false, true, 0],
])('a screen that goes (closes the keyboard: %s, keyboard open: %s)', async (shouldDismissKeyboardBeforeClose, isKeyboardOpen, dismissals) => {
    jest.spyOn(softKeyboard, 'isVisible').mockReturnValue(isKeyboardOpen);
    // The empty replacement only counts the calls, so no real keyboard is needed.
    const dismiss = jest.spyOn(softKeyboard, 'dismiss').mockImplementation(() => {});
    const navigation = createNavigation();
    await renderInApp(
        <ScreenWrapper testID="Page" navigation={navigation} shouldDismissKeyboardBeforeClose={shouldDismissKeyboardBeforeClose}>
            <Text>Page</Text>
        </ScreenWrapper>,
    );
    navigation.send('beforeRemove');
    expect(dismiss).toHaveBeenCalledTimes(dismissals);
});
