const FILL = {position: 'absolute', width: '100%', height: '100%', objectFit: 'cover', pointerEvents: 'none'} as const;

/** The first picture of a video. Safari draws none unless a time is named. */
export function VideoStill({url}: {url: string}) {
    return <video aria-hidden tabIndex={-1} muted playsInline preload="metadata" src={`${url}#t=0.001`} style={FILL} />;
}
