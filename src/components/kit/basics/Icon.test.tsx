/*
 * Renders icons by name, directly and through two controls that take one, and looks for a drawn
 * `svg` in each, first right after rendering and then with waiting.
 */
import {screen, waitFor} from '@testing-library/react';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {renderInApp} from '../../../../tests/setup/renderInApp';
import {Icon} from './Icon';

test('an icon is drawn by its name: at once when it is needed for the first screen, else when its file has come', async () => {
    await renderInApp(
        <>
            <Icon src="Close" testID="early" />
            <Icon src="Wallet" testID="late" />
            <BlockingView icon="Telescope" title="Nothing here" testID="view" />
            <MenuItem icon="Wallet" title="Wallet" pressableTestID="row" />
            <MenuItem icon="constructor" title="No icon" />
        </>,
    );
    const hasDrawing = (testID: string) => !!screen.getByTestId(testID).querySelector('svg');
    expect(hasDrawing('early')).toBe(true);
    // Filtering down to the test IDs that still lack a drawing lets a failure name them, where a
    // plain boolean would not.
    await waitFor(() => expect(['late', 'view', 'row'].filter((testID) => !hasDrawing(testID))).toEqual([]));
});
