/*
 * Renders the list with a fixed number of rows and compares the computed opacity of each with the
 * expected fade.
 */
import {cleanup, render} from '@testing-library/react';
import {View} from 'react-native';
import {ItemListSkeletonView} from '.';

afterEach(cleanup);

test.each([
    [4, [1, 2 / 3, 1 / 3, 0]],
    [1, [1]],
])('%i rows fade out evenly', (fixedNumItems, opacities) => {
    const {getAllByTestId} = render(
        <ItemListSkeletonView fixedNumItems={fixedNumItems} gradientOpacityEnabled shouldAnimate={false} renderSkeletonItem={() => <View testID="shape" />} />,
    );
    const rows = getAllByTestId('shape').map((shape) => shape.closest<HTMLElement>('[aria-hidden]'));
    rows.forEach((row, index) => {
        // A surplus row is compared with -1, which no opacity equals.
        expect(Number(row && getComputedStyle(row).opacity)).toBeCloseTo(opacities[index] ?? -1);
    });
    // The loop alone would pass if rows were lacking.
    expect(rows).toHaveLength(opacities.length);
});
