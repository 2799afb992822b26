import type {VectorAsset} from '../icons/types';
import {cardIllustrations} from './cards';
import {featureIllustrations} from './features';
import {momentIllustrations} from './moments';
import {sceneIllustrations} from './scenes';

const illustrations = {...featureIllustrations, ...momentIllustrations, ...cardIllustrations, ...sceneIllustrations};

export type IllustrationName = keyof typeof illustrations;

/** The illustration of that name, or nothing. Names also come from data, so any text may be asked for. */
export function getIllustration(name: string): VectorAsset | undefined {
    return Object.hasOwn(illustrations, name) ? illustrations[name as IllustrationName] : undefined;
}
