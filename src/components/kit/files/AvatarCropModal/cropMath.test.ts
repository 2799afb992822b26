/*
 * Checks the crop sums with small numbers, first what is seen in the window and then what is cut
 * from the file, which have to agree for the saved square to match the view.
 */
import {getCropSteps, getDisplayedImageSize, getMaxOffset, newScaleValue} from './cropMath';

const landscape = {width: 1200, height: 800};
const square = {width: 500, height: 500};
const middle = {x: 0, y: 0};

test('the shorter side fills the window, so only the longer one can be moved', () => {
    expect(getDisplayedImageSize(landscape, 200, 1)).toEqual({width: 300, height: 200});
    expect(getMaxOffset(landscape, 200, 1)).toEqual({x: 50, y: 0});
    expect(getMaxOffset({width: 800, height: 1200}, 200, 1)).toEqual({x: 0, y: 50});
    expect(getMaxOffset(square, 200, 1)).toEqual(middle);
    expect(getMaxOffset(square, 200, 2)).toEqual({x: 100, y: 100});
    expect([newScaleValue(0, 300), newScaleValue(300, 300)]).toEqual([1, 10]);
});

test('the crop is what the window shows', () => {
    // At scale 1 the 800 pixels of the shorter side fill 200 points, so one point is 4 pixels. At
    // scale 2 it is 2 pixels, and an offset of -150 shifts the crop by 300, from 400 to 700.
    const base = {image: landscape, containerSize: 200, scale: 1, offset: middle, rotation: 0};
    expect(getCropSteps(base)).toEqual([{rotate: 0}, {crop: {width: 800, height: 800, originX: 200, originY: 0}}]);
    // Moved all the way to the right, the picture's left end shows.
    expect(getCropSteps({...base, offset: {x: 50, y: 0}})[1]).toEqual({crop: {width: 800, height: 800, originX: 0, originY: 0}});
    expect(getCropSteps({...base, scale: 2, offset: {x: -150, y: 0}})[1]).toEqual({crop: {width: 400, height: 400, originX: 700, originY: 200}});
    expect(getCropSteps({...base, rotation: -450})[0]).toEqual({rotate: -90});
});
