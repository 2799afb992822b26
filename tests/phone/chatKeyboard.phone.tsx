/*
 * Checks how the message list scrolls while the keyboard moves, without a real keyboard. The
 * mocked hook collects the handlers of what is drawn, move() plays keyboard events to them, and
 * the mocked scrollTo records the positions asked for. Each chat must be drawn before events are
 * played, as the handlers register themselves in an effect.
 */
import {useEffect as mockUseEffect} from 'react';
import {View} from 'react-native';
import {renderKeyboardAwareScroller} from '@/components/chat/list/KeyboardAwareScroller';
import {KeyboardDismissibleFlatListContextProvider} from '@/components/providers/KeyboardDismissibleFlatListContextProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Phone} from './Phone';

type KeyboardEvents = Record<'onStart' | 'onInteractive' | 'onMove' | 'onEnd', (event: {height: number; progress: number}) => void>;

const mockHandlers = new Set<KeyboardEvents>();
const mockScrollTo = jest.fn();

jest.mock('react-native-reanimated', () => ({
    __esModule: true,
    ...jest.requireActual('react-native-reanimated'),
    // Keeps the vertical target only. Nothing really scrolls, so the list's offset stays where
    // openChat put it.
    scrollTo: (_view: unknown, _x: number, y: number) => mockScrollTo(y),
}));
jest.mock('react-native-keyboard-controller', () => ({
    ...jest.requireActual('react-native-keyboard-controller/jest'),
    // Without a dependency list the effect runs after each render and swaps the old handlers for
    // the new. React runs the effects of children before those of their parents, hence the
    // reversed order in move().
    useKeyboardHandler: (handlers: KeyboardEvents) =>
        mockUseEffect(() => {
            mockHandlers.add(handlers);
            return () => void mockHandlers.delete(handlers);
        }),
}));

const phone = new Phone();

/** The phone tells of its keyboard, and gets to know where the messages belong. */
function move(...events: ReadonlyArray<readonly [name: keyof KeyboardEvents, height: number]>): number[] {
    mockScrollTo.mockClear();
    for (const [name, height] of events) {
        // The provider stands around the list, and hears of it first
        for (const handlers of [...mockHandlers].reverse()) {
            // Progress is the share of 300, the full height in these tests.
            handlers[name]({height, progress: height / 300});
        }
    }
    return mockScrollTo.mock.calls.flat();
}
const OPENING = [
    ['onStart', 300],
    ['onMove', 100],
    ['onMove', 300],
    ['onEnd', 300],
] as const;
const CLOSING = [
    ['onStart', 0],
    ['onMove', 200],
    ['onMove', 0],
    ['onEnd', 0],
] as const;

/**
 * A new key makes React mount everything afresh, so the new offset counts and no keyboard state is
 * carried over.
 */
const openChat = (y: number) =>
    phone.draw(
        <KeyboardDismissibleFlatListContextProvider key={y}>
            {renderKeyboardAwareScroller({testID: 'list', contentOffset: {x: 0, y}, children: <View />})}
        </KeyboardDismissibleFlatListContextProvider>,
    );

beforeAll(() => void Korund.init({keys: KORUNDKEYS}));
afterAll(() => phone.stop());

test('the messages of a chat move as one with the keyboard, and a finger takes it along', async () => {
    await openChat(400);
    expect(phone.findDrawn('list')[0]?.props.keyboardDismissMode).toBe('interactive');
    // From an offset of 400, heights of 100 and 300 ask for 500 and 700.
    expect(move(...OPENING)).toEqual([500, 700]);
    // Counted from 400 again: the keyboard sinks by 100, then by 300, which gives 300 and 100.
    expect(move(...CLOSING)).toEqual([300, 100]);

    // The finger moves the messages itself, and the push that it gives them goes on
    move(...OPENING);
    expect(move(['onInteractive', 200], ['onInteractive', 100], ...CLOSING)).toEqual([]);
    // The drag leaves no mark behind: the next opening scrolls as usual.
    expect(move(...OPENING)).toEqual([500, 700]);
});

test('the messages stay where they are at the top of the list and under a sheet', async () => {
    await openChat(0);
    expect(move(...OPENING)).toEqual([]);
    await openChat(400);
    await phone.during(() => Korund.set(KORUNDKEYS.MODAL, {isVisible: true}));
    expect(move(...OPENING, ...CLOSING)).toEqual([]);
});
