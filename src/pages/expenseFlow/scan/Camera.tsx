import {useEffect, useState} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {addAppStateListener, getAppState} from '@/platform/appState';
import {CameraPreview, type CameraPreviewProps} from '@/platform/camera';

type CameraProps = CameraPreviewProps & {onStop: () => void};

function RunningCamera({onStop, ...preview}: CameraProps) {
    const stopped = useStableCallback(onStop);
    useEffect(() => stopped, [stopped]);
    return <CameraPreview {...preview} />;
}

/** The camera runs only while it can be seen. The step stays drawn beneath later steps and beside other tabs. */
export function Camera(props: CameraProps) {
    const isFocused = useIsScreenFocused();
    const [appState, setAppState] = useState(getAppState);
    useEffect(() => addAppStateListener(setAppState), []);
    return isFocused && appState !== 'background' ? <RunningCamera {...props} /> : null;
}
