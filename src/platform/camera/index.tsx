import {Camera, CameraView} from 'expo-camera';
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Dimensions, StyleSheet} from 'react-native';
import type {CameraPermissionStatus, CameraPreviewProps} from './types';

export type * from './types';

const FOCUS_MS = 500;

function toStatus({granted, canAskAgain}: {granted: boolean; canAskAgain: boolean}): CameraPermissionStatus {
    if (granted) {
        return 'granted';
    }
    return canAskAgain ? 'denied' : 'blocked';
}

export const CameraPermission = {
    getCameraPermissionStatus: async () => toStatus(await Camera.getCameraPermissionsAsync()),
    requestCameraPermission: async () => toStatus(await Camera.requestCameraPermissionsAsync()),
};

export const mayHaveCamera = (): boolean => true;

const isWide = ({width, height}: {width: number; height: number}) => width > height;

/** The live picture of the back camera. It fills its parent, and holds the camera for as long as it is drawn. */
export function CameraPreview({ref, flash, onReady, onError}: CameraPreviewProps) {
    const view = useRef<CameraView>(null);
    const [isFocusing, setIsFocusing] = useState(false);

    useEffect(() => {
        const timer = isFocusing ? setTimeout(() => setIsFocusing(false), FOCUS_MS) : undefined;
        return () => clearTimeout(timer);
    }, [isFocusing]);

    useImperativeHandle(ref, () => ({
        async takePhoto({hasShutterSound}) {
            const photo = await view.current?.takePictureAsync({shutterSound: hasShutterSound});
            if (!photo) {
                throw new Error('The camera gave no photo.');
            }
            return {uri: photo.uri, orientation: isWide(photo) === isWide(Dimensions.get('window')) ? 'upright' : 'sideways'};
        },
        // The library takes no point: it can only be made to seek the focus anew.
        focus: () => setIsFocusing(true),
    }));

    return (
        <CameraView
            ref={view}
            style={StyleSheet.absoluteFill}
            facing="back"
            flash={flash}
            autofocus={isFocusing ? 'on' : 'off'}
            animateShutter={false}
            // Nor does it tell whether there is a flash. A camera without one takes no notice of it.
            onCameraReady={() => onReady({hasFlash: true})}
            onMountError={onError}
        />
    );
}
