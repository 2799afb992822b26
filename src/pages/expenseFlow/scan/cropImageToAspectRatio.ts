import {CONST} from '@/CONST';
import type {PhotoOrientation} from '@/platform/camera';
import {cropOrRotateImage, getSize, type PictureSize} from '@/platform/pictures';
import type {FileObject} from '@/types';

export type ImageObject = {file: FileObject; filename: string; source: string};

type Shapes = {imageSize: PictureSize; aspectRatioWidth: number; aspectRatioHeight: number};

/** Brings a photo that lies across an upright preview, and the shape of that preview, into one orientation. */
export function getDeviceOrientationAwareImageSize({imageSize: {width, height, rotation}, aspectRatioWidth, aspectRatioHeight}: Shapes) {
    return rotation === 90 || rotation === 270
        ? {imageWidth: height, imageHeight: width, aspectRatioWidth, aspectRatioHeight}
        : {imageWidth: width, imageHeight: height, aspectRatioWidth: aspectRatioHeight, aspectRatioHeight: aspectRatioWidth};
}

/** The largest part of a picture that has the wanted shape. */
export function calculateCropRect(width: number, height: number, aspectRatioWidth: number, aspectRatioHeight: number, shouldAlignTop = false) {
    if (width / height > aspectRatioWidth / aspectRatioHeight) {
        const keptWidth = (height * aspectRatioWidth) / aspectRatioHeight;
        return {originX: (width - keptWidth) / 2, originY: 0, width: keptWidth, height};
    }
    const keptHeight = width * (aspectRatioHeight / aspectRatioWidth);
    return {originX: 0, originY: shouldAlignTop ? 0 : (height - keptHeight) / 2, width, height: keptHeight};
}

/** Cuts a photo to what the preview showed. Where that fails, the photo stays as it is. */
export async function cropImageToAspectRatio(
    image: ImageObject,
    previewWidth: number,
    previewHeight: number,
    shouldAlignTop: boolean,
    orientation: PhotoOrientation,
): Promise<ImageObject> {
    try {
        const preview = {aspectRatioWidth: previewWidth, aspectRatioHeight: previewHeight};
        const turned = getDeviceOrientationAwareImageSize({imageSize: await getSize(image.source), ...preview});
        // Turning the shape for a photo that stands as its preview does would cut away half of the receipt.
        const {imageWidth, imageHeight, aspectRatioWidth, aspectRatioHeight} = orientation === 'upright' ? {...turned, ...preview} : turned;
        if (!imageWidth || !imageHeight || !aspectRatioWidth || !aspectRatioHeight) {
            return image;
        }
        const crop = calculateCropRect(imageWidth, imageHeight, aspectRatioWidth, aspectRatioHeight, shouldAlignTop);
        const name = `receipt_cropped_${Date.now()}.jpeg`;
        const file = await cropOrRotateImage(image.source, [{crop}], {compress: 1, name, type: CONST.IMAGE_FILE_FORMAT.JPEG});
        return file.uri && file.name ? {file, filename: file.name, source: file.uri} : image;
    } catch {
        return image;
    }
}
