import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {createFileAddress} from '@/platform/localFiles';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {CameraPermissionStatus, CameraPreviewProps} from './types';

export type * from './types';

/** Unasked, a browser gives 640 pixels, in which no receipt can be read. */
const BACK_CAMERA: MediaStreamConstraints = {video: {facingMode: {ideal: 'environment'}, width: {ideal: 1920}, height: {ideal: 1440}}};
const STATUSES: Record<PermissionState, CameraPermissionStatus> = {granted: 'granted', prompt: 'denied', denied: 'blocked'};
const QUALITY = 0.95;
/** Until the camera has got used to its lamp. */
const LAMP_MS = 600;
const FILLING = {position: 'absolute', width: '100%', height: '100%', objectFit: 'cover'} as const;

/** What only some browsers let a page set. */
type Controls = MediaTrackConstraintSet & {torch?: boolean; pointsOfInterest?: Array<{x: number; y: number}>};

/** Some browsers say "ask" also after they have been told yes. */
let wasGranted = false;

/** The camera of a computer looks at its user. */
export const mayHaveCamera = (): boolean => canUseTouchScreen() && !!navigator.mediaDevices;

function stop(stream: MediaStream | undefined): void {
    for (const track of stream?.getTracks() ?? []) {
        track.stop();
    }
}

export const CameraPermission = {
    async getCameraPermissionStatus(): Promise<CameraPermissionStatus> {
        if (!(await navigator.mediaDevices.enumerateDevices()).some(({kind}) => kind === 'videoinput')) {
            return 'unavailable';
        }
        const answer = await navigator.permissions?.query({name: 'camera'}).catch(() => undefined);
        const status = STATUSES[answer?.state ?? 'prompt'];
        return status === 'denied' && wasGranted ? 'granted' : status;
    },

    /** A browser asks its user only when the picture is wanted. */
    async requestCameraPermission(): Promise<CameraPermissionStatus> {
        try {
            stop(await navigator.mediaDevices.getUserMedia(BACK_CAMERA));
            wasGranted = true;
            return 'granted';
        } catch (error) {
            wasGranted = false;
            return error instanceof DOMException && error.name === 'NotAllowedError' ? 'blocked' : 'unavailable';
        }
    },
};

function saveFrame(video: HTMLVideoElement): Promise<Blob> {
    const canvas = Object.assign(document.createElement('canvas'), {width: video.videoWidth, height: video.videoHeight});
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    return new Promise((resolve, reject) => {
        canvas.toBlob((file) => (file ? resolve(file) : reject(new Error('The camera gave no photo.'))), 'image/jpeg', QUALITY);
    });
}

/** A point of the preview as shares of the whole frame, which reaches beyond it. */
function toFramePoint({clientWidth, clientHeight, videoWidth, videoHeight}: HTMLVideoElement, {x, y}: {x: number; y: number}) {
    const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
    return {x: 0.5 + (x - clientWidth / 2) / (videoWidth * scale), y: 0.5 + (y - clientHeight / 2) / (videoHeight * scale)};
}

/** The live picture of the back camera. It fills its parent, and holds the camera for as long as it is drawn. */
export function CameraPreview({ref, flash, onReady, onError}: CameraPreviewProps) {
    const video = useRef<HTMLVideoElement>(null);
    const track = useRef<MediaStreamTrack>(undefined);
    const fail = useEffectEvent(onError);

    useEffect(() => {
        let isWanted = true;
        let running: MediaStream | undefined;
        const show = (stream: MediaStream) => {
            if (!isWanted || !video.current) {
                stop(stream);
                return;
            }
            running = stream;
            [track.current] = stream.getVideoTracks();
            track.current?.addEventListener('ended', () => fail(new Error('The camera was taken away.')));
            video.current.srcObject = stream;
        };
        navigator.mediaDevices.getUserMedia(BACK_CAMERA).then(show, (error: unknown) => isWanted && fail(error));
        return () => {
            isWanted = false;
            stop(running);
        };
    }, []);

    // What a camera can't do is no reason to take no photo.
    const control = (controls: Controls) => track.current?.applyConstraints({...track.current.getConstraints(), advanced: [controls]}).catch(() => {});

    useImperativeHandle(ref, () => ({
        async takePhoto() {
            if (flash === 'on') {
                await control({torch: true});
                await new Promise((resolve) => setTimeout(resolve, LAMP_MS));
            }
            const saving = video.current ? saveFrame(video.current) : Promise.reject(new Error('The camera has stopped.'));
            if (flash === 'on') {
                control({torch: false});
            }
            return {uri: createFileAddress(await saving), orientation: 'upright'};
        },
        focus: (point) => void (video.current && control({pointsOfInterest: [toFramePoint(video.current, point)]})),
    }));

    const tellReady = () => onReady({hasFlash: !!Reflect.get(track.current?.getCapabilities?.() ?? {}, 'torch')});
    return <video ref={video} autoPlay muted playsInline style={FILLING} onLoadedData={tellReady} />;
}
