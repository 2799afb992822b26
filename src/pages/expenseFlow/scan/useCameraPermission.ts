/*
 * Keeps the camera permission status in state for the screen that uses it. While the screen has
 * focus, a lookup runs at once and on each return of the app, and a request writes its answer to
 * the same state.
 */
import {useEffect, useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {showCameraPermissionsAlert} from '@/libs/ui/files';
import {addBecameActiveListener} from '@/platform/appState';
import {CameraPermission, type CameraPermissionStatus, mayHaveCamera} from '@/platform/camera';

const unavailable = (): CameraPermissionStatus => 'unavailable';

/** The status is missing until the system has told it. It is looked up again when the user comes back, perhaps from the settings. */
export function useCameraPermission() {
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    const [status, setStatus] = useState(() => (mayHaveCamera() ? undefined : unavailable()));

    useEffect(() => {
        if (!isFocused || !mayHaveCamera()) {
            return;
        }
        // A failed lookup counts as 'unavailable', so a rejection doesn't leave the status
        // missing.
        const lookUp = () => void CameraPermission.getCameraPermissionStatus().catch(unavailable).then(setStatus);
        lookUp();
        // The returned value is the effect's cleanup, so the listening ends when focus is lost.
        return addBecameActiveListener(lookUp);
    }, [isFocused]);

    const askForPermissions = async () => {
        const answer = await CameraPermission.requestCameraPermission().catch(unavailable);
        setStatus(answer);
        if (answer === 'blocked') {
            showCameraPermissionsAlert(translate);
        }
    };

    return {status, askForPermissions};
}
