import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';

const {SMALL_SCREEN, WIDE_SCREEN, NAN_ASPECT_RATIO} = CONST.THUMBNAIL_IMAGE;

/** The sizes come from other people's messages. */
export const isLength = (length: number | undefined): length is number => length !== undefined && Number.isFinite(length) && length > 0;

/** The box of a thumbnail: its longer side is always the same. */
export function useThumbnailDimensions(width: number | undefined, height: number | undefined) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const size = shouldUseNarrowLayout ? SMALL_SCREEN.SIZE : WIDE_SCREEN.SIZE;
    const aspectRatio = isLength(width) && isLength(height) ? width / height : undefined;
    return useMemo(() => {
        if (aspectRatio === undefined) {
            return {thumbnailDimensionsStyles: {width: size, aspectRatio: NAN_ASPECT_RATIO}};
        }
        return {thumbnailDimensionsStyles: aspectRatio > 1 ? {width: size, aspectRatio} : {height: size, aspectRatio}};
    }, [size, aspectRatio]);
}
