import {CONST} from '@/CONST';
import type {PictureStep} from '@/platform/pictures';

const {MIN_SCALE, MAX_SCALE} = CONST.AVATAR_CROP_MODAL;

/** The sums of the crop window. Most run on the thread that draws, while a finger moves. */

export type Size = {width: number; height: number};
export type Offset = {x: number; y: number};

/** The track maps onto the zoom range. */
export function newScaleValue(sliderPosition: number, trackLength: number): number {
    'worklet';
    return (sliderPosition / trackLength) * (MAX_SCALE - MIN_SCALE) + MIN_SCALE;
}

/** The shorter side always fills the crop window. */
export function getDisplayedImageSize(image: Size, containerSize: number, scale: number): Size {
    'worklet';
    const side = containerSize * scale;
    const ratio = Math.max(image.width, image.height) / Math.min(image.width, image.height);
    return image.width > image.height ? {width: side * ratio, height: side} : {width: side, height: image.height > image.width ? side * ratio : side};
}

/** How far the picture can be moved without showing what is behind it. */
export function getMaxOffset(image: Size, containerSize: number, scale: number): Offset {
    'worklet';
    const {width, height} = getDisplayedImageSize(image, containerSize, scale);
    return {x: (width - containerSize) / 2, y: (height - containerSize) / 2};
}

/** Keeps an offset in its place when the window takes another size. */
export function rescaleOffset(offset: number, previousMax: number, nextMax: number): number {
    return previousMax === 0 ? offset : (offset / previousMax) * nextMax;
}

type CropInput = {image: Size; containerSize: number; scale: number; offset: Offset; rotation: number};

/** What the window shows, as steps for the file. `image` is the size of the picture as it is turned now. */
export function getCropSteps({image, containerSize, scale, offset, rotation}: CropInput): PictureStep[] {
    const shorterSide = Math.min(image.width, image.height);
    const side = shorterSide / scale;
    const pixels = (distance: number) => (distance / containerSize / scale) * shorterSide;
    return [
        {rotate: rotation % 360},
        {
            crop: {
                height: side,
                width: side,
                originX: image.width / 2 - side / 2 - pixels(offset.x),
                originY: image.height / 2 - side / 2 - pixels(offset.y),
            },
        },
    ];
}
