import type {PictureSize} from '@/platform/pictures';

type VideoSize = Pick<PictureSize, 'width' | 'height'>;

/** On a phone the picker tells the size of a video along with it. */
export const getVideoSize = async (_uri: string): Promise<VideoSize | undefined> => undefined;
