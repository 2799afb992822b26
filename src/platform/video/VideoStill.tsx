/** A phone would have to start one of its few players for the first picture of each video, so it draws none. */
export function VideoStill(_props: {url: string}) {
    return null;
}
