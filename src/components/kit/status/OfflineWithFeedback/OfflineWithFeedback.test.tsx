/*
 * Checks how a pending change looks with and without a connection, how errors are dismissed, and
 * when the offline line shows. The table drives one helper, which sets the network state, renders
 * the content and sums up its look in a word or two. Each case starts from a cleaned page and a
 * newly started test app.
 */
import {cleanup, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {OfflineWithFeedback, type OfflineWithFeedbackProps} from '.';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

beforeEach(async () => {
    cleanup();
    await startTestApp();
});

/**
 * Answers 'gone', 'plain', or the looks that apply, joined by a space. Props may bring their own
 * children, but these must contain the text Taxi, or the answer is 'gone'.
 */
async function show(isOffline: boolean, props: OfflineWithFeedbackProps) {
    const {ONLINE, OFFLINE} = CONST.NETWORK.NETWORK_STATUS;
    // Written before the render, so the component sees the wanted connection from its first look
    // at the store.
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline, networkStatus: isOffline ? OFFLINE : ONLINE});
    await renderInApp(<OfflineWithFeedback {...props}>{props.children ?? <Text>Taxi</Text>}</OfflineWithFeedback>);
    const content = screen.queryByText('Taxi');
    if (!content) {
        return 'gone';
    }
    // Looks only at the direct parent, the wrapper whose opacity changes. In the nested case that
    // is the inner component's wrapper, which has no pending action and stays opaque, so the
    // result is 'struck' without 'faded'.
    const isFaded = Number(getComputedStyle(content.parentElement ?? content).opacity) < 1;
    const isStruck = content.outerHTML.includes('line-through');
    // Drops the false entries: two hits give 'faded struck', and none gives an empty string, which
    // turns into 'plain'.
    return [isFaded && 'faded', isStruck && 'struck'].filter(Boolean).join(' ') || 'plain';
}

test.each<[string, boolean, OfflineWithFeedbackProps, string]>([
    ['a new record', false, {pendingAction: ADD}, 'plain'],
    ['a new record without a connection', true, {pendingAction: ADD}, 'faded'],
    ['a deleted record', false, {pendingAction: DELETE}, 'gone'],
    ['a deleted record that stays in sight', false, {pendingAction: DELETE, shouldHideOnDelete: false}, 'plain'],
    ['a deleted record without a connection', true, {pendingAction: DELETE}, 'faded struck'],
    [
        'a part of a deleted record without a connection',
        true,
        {
            pendingAction: DELETE,
            children: (
                <OfflineWithFeedback>
                    <Text>Taxi</Text>
                </OfflineWithFeedback>
            ),
        },
        'struck',
    ],
    ['a deleted record with a look of its own', true, {pendingAction: DELETE, shouldDisableStrikeThrough: true, shouldDisableOpacity: true}, 'plain'],
    ['a deletion that was refused', false, {pendingAction: DELETE, errors: {1: 'No'}}, 'faded'],
])('%s', async (_name, isOffline, props, look) => {
    expect(await show(isOffline, props)).toBe(look);
});

test('errors can be dismissed, and those that were cleared are not shown', async () => {
    const onClose = jest.fn();
    // Key 1 stands for a cleared error, so the alert may hold the text of key 2 alone.
    await show(false, {errors: {1: null, 2: 'Too late'}, onClose});
    expect(screen.getByRole('alert').textContent).toBe('Too late');
    fireEvent.click(screen.getByRole('button', {name: 'Dismiss'}));
    expect(onClose).toHaveBeenCalledTimes(1);

    cleanup();
    // The handler is passed again, so a missing button can only come from there being no message
    // left.
    await show(false, {errors: {1: null}, onClose});
    expect(screen.queryByRole('alert')).toBeNull();
    expect(screen.queryByRole('button', {name: 'Dismiss'})).toBeNull();
});

test('the indicator is there only while the device is offline', async () => {
    await renderInApp(<OfflineIndicator addBottomSafeAreaPadding />);
    expect(screen.queryByRole('status')).toBeNull();
    cleanup();
    // Set after the first tree is taken down, so the second render starts out offline.
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true, networkStatus: CONST.NETWORK.NETWORK_STATUS.OFFLINE});
    await renderInApp(<OfflineIndicator />);
    expect(screen.getByRole('status').textContent).toBe('You appear to be offline.');
});
