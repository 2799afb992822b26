/*
 * Renders the hook inside fixed insets and a screen that asks for indicator room, then compares
 * the resulting style. The table covers how the inset of 34 joins a style's own length; the last
 * test adds the offline state and checks that an unchanged padding gives back the same object.
 */
import {cleanup, renderHook} from '@testing-library/react';
import type {ReactNode} from 'react';
import type {ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {startTestApp} from '../../../tests/setup/renderInApp';
import {type BottomPaddingOptions, useBottomSafeSafeAreaPaddingStyle} from './useBottomSafeSafeAreaPaddingStyle';
import {ScreenPaddingContext} from './useScreenPadding';

const INSETS = {top: 0, bottom: 34, left: 0, right: 0};
const STYLE: ViewStyle = {paddingBottom: 10};
const {OFFLINE_INDICATOR_HEIGHT} = CONST;

/** A screen on a phone whose bottom edge belongs to the system, with the offline indicator over its content. */
function Screen({children}: {children: ReactNode}) {
    return (
        <SafeAreaInsetsContext value={INSETS}>
            <ScreenPaddingContext value={{addSafeAreaPadding: true}}>{children}</ScreenPaddingContext>
        </SafeAreaInsetsContext>
    );
}

// The previous test's tree is unmounted first, so that no old hook is still mounted while the app
// starts again.
beforeEach(async () => {
    cleanup();
    await startTestApp();
});

const use = (options: BottomPaddingOptions) =>
    renderHook((props: BottomPaddingOptions) => useBottomSafeSafeAreaPaddingStyle(props), {wrapper: Screen, initialProps: options});

// With nothing to add the style itself comes back. A numeric padding is summed, 34 + 10 = 44, and
// goes after the original style so that it wins. A percentage can't be summed here and becomes a
// calc().
test.each<[string, BottomPaddingOptions, unknown]>([
    ['nothing to add', {style: STYLE}, STYLE],
    ['no style', {addBottomSafeAreaPadding: true}, {paddingBottom: 34}],
    ['another side of the box', {addBottomSafeAreaPadding: true, styleProperty: 'bottom'}, {bottom: 34}],
    ['a padding of its own', {addBottomSafeAreaPadding: true, style: STYLE}, [STYLE, {paddingBottom: 44}]],
    ['a padding in per cent', {addBottomSafeAreaPadding: true, style: {paddingBottom: '5%'}}, [{paddingBottom: '5%'}, {paddingBottom: 'calc(34px + 5%)'}]],
    ['more room', {additionalPaddingBottom: 20}, {paddingBottom: 20}],
])('%s', (_name, options, expected) => {
    expect(use(options).result.current).toEqual(expected);
});

test('the offline indicator gets room only while it shows, and the result keeps its identity', async () => {
    // Set before the first render, so that the first result has the indicator's height in it
    // already.
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true, networkStatus: CONST.NETWORK.NETWORK_STATUS.OFFLINE});
    const {result, rerender} = use({addBottomSafeAreaPadding: true, style: STYLE});
    const first = result.current;
    expect(first).toEqual([STYLE, {paddingBottom: 44 + OFFLINE_INDICATOR_HEIGHT}]);
    // The options are a new object, but the padding and the STYLE reference are the same, so the
    // memo holds. A style written inline here would break the identity.
    rerender({addBottomSafeAreaPadding: true, style: STYLE});
    expect(result.current).toBe(first);
    // An explicit false overrides the default, which follows addBottomSafeAreaPadding; 34 + 10
    // remain.
    rerender({addBottomSafeAreaPadding: true, addOfflineIndicatorBottomSafeAreaPadding: false, style: STYLE});
    expect(result.current).toEqual([STYLE, {paddingBottom: 44}]);
});
