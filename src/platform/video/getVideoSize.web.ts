import type {PictureSize} from '@/platform/pictures';

type VideoSize = Pick<PictureSize, 'width' | 'height'>;

/** A file on the device tells its size at once, or it is in a format that the browser doesn't know. */
const PATIENCE_MS = 2000;

/** The size in which a video is shown. Nothing for one that this browser can't play: it can be sent all the same. */
export function getVideoSize(uri: string): Promise<VideoSize | undefined> {
    const video = document.createElement('video');
    return new Promise<VideoSize | undefined>((resolve) => {
        video.preload = 'metadata';
        video.muted = true;
        video.onloadedmetadata = () => resolve(video.videoWidth ? {width: video.videoWidth, height: video.videoHeight} : undefined);
        video.onerror = () => resolve(undefined);
        setTimeout(() => resolve(undefined), PATIENCE_MS);
        video.src = uri;
    }).finally(() => {
        video.onerror = null;
        video.removeAttribute('src');
        video.load();
    });
}
