import type {ComponentType} from 'react';
import type {ImageSourcePropType} from 'react-native';
import type {VectorAssetProps} from '@/types';

export type {VectorAssetProps};

/** A drawing in code: it needs no file and takes any size and colour. */
export type VectorAsset = ComponentType<VectorAssetProps>;

/** What `Icon` and `ImageSVG` draw: a drawing, or a picture among the app's files. */
export type ImageAsset = VectorAsset | ImageSourcePropType;

/** Components are functions, or records of the framework where they are wrapped; pictures are numbers or addresses. */
export function isVectorAsset(asset: ImageAsset | null | undefined): asset is VectorAsset {
    return typeof asset === 'function' || (typeof asset === 'object' && asset !== null && '$$typeof' in asset);
}
