import type {Ref} from 'react';

/** denied: not given, but it may be asked for. blocked: only the settings can give it. unavailable: there is no camera to scan with. */
export type CameraPermissionStatus = 'blocked' | 'denied' | 'granted' | 'unavailable';

/** sideways: the device was held across its screen, which did not turn with it. */
export type PhotoOrientation = 'sideways' | 'upright';

/** A JPEG of all that the sensor sees, which is more than the preview shows. */
export type Photo = {uri: string; orientation: PhotoOrientation};

export type CameraHandle = {
    takePhoto: (options: {hasShutterSound: boolean}) => Promise<Photo>;
    /** The point is one of the preview. */
    focus: (point: {x: number; y: number}) => void;
};

export type CameraPreviewProps = {
    ref: Ref<CameraHandle>;
    flash: 'off' | 'on';
    /** From now on photos can be taken. */
    onReady: (abilities: {hasFlash: boolean}) => void;
    onError: (error: unknown) => void;
};
