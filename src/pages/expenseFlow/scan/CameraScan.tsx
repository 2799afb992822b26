/*
 * Runs the camera step of a scan: the live picture with focus and flash, the shutter with its side
 * buttons, and the strip of scanned receipts. The camera reports its abilities when it is ready
 * and they are cleared when it stops, which decides what can be touched meanwhile. A press on the
 * shutter passes the permission and camera checks, claims the `capture` ref and takes the photo.
 * With multi-scan on, the photo joins the drafts and the shutter is freed; otherwise it goes to
 * `onPhoto`. A photo whose claim has been cleared or replaced is dropped.
 */
import {useEffect, useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {addScannedReceipts} from '@/libs/actions/IOU';
import {Log} from '@/libs/base/Log';
import type {CameraHandle, CameraPermissionStatus} from '@/platform/camera';
import type {FileObject} from '@/types';
import {Camera} from './Camera';
import {CameraNotice} from './CameraNotice';
import {ReceiptPreviews} from './ReceiptPreviews';
import {takeReceiptPhoto} from './takeReceiptPhoto';
import {useMultiScan} from './useMultiScan';
import {useViewfinderEffects} from './useViewfinderEffects';

const ICON_SIDE = 32;

type CameraScanProps = {
    reportID: string;
    /**
     * Undefined counts as neither refused nor granted: the viewfinder is drawn without a camera in
     * it, and the shutter stays disabled.
     */
    status: Exclude<CameraPermissionStatus, 'unavailable'> | undefined;
    canUseMultiScan: boolean;
    askForPermissions: () => void;
    onPick: () => void;
    /** A single photo. The step is left with it. */
    onPhoto: (file: FileObject) => void;
    /** Several have been taken, and lie on their drafts. */
    onSubmit: () => void;
};

/** The scan step where there is a camera. */
export function CameraScan({reportID, status, canUseMultiScan, askForPermissions, onPick, onPhoto, onSubmit}: CameraScanProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {receipts, isMultiScanEnabled, toggleMultiScan} = useMultiScan(canUseMultiScan);
    const {blink, showFocusRing, effects} = useViewfinderEffects();
    const camera = useRef<CameraHandle>(null);
    // Measured by the layout of the viewfinder and handed to `takeReceiptPhoto` with each photo.
    // It is zero by zero until the first layout.
    const [previewSize, setPreviewSize] = useState({width: 0, height: 0});
    /** Missing while the camera doesn't run. */
    const [abilities, setAbilities] = useState<{hasFlash: boolean}>();
    const [hasFailed, setHasFailed] = useState(false);
    // This is the user's wish, and it outlives a stop of the camera. The flash is switched on only
    // if the running camera also reports that it has one.
    const [isFlashOn, setIsFlashOn] = useState(false);
    const [isCapturing, setIsCapturing] = useState(false);
    /** The photo that is being taken. Two presses can come before the step is drawn again. */
    const capture = useRef<object>(undefined);
    // Ref and state have to change together. The ref is what the next press and a late photo
    // compare with at once; the state redraws the step, dims the shutter and disables the gallery,
    // multi-scan and submit buttons.
    const setCapture = (current: object | undefined) => {
        capture.current = current;
        setIsCapturing(!!current);
    };

    // A photo that comes after the user has gone elsewhere is dropped, and who comes back finds the shutter free.
    const isFocused = useIsScreenFocused();
    useEffect(() => {
        if (!isFocused) {
            return;
        }
        // Runs when focus is lost and when the step unmounts. After a single photo this is also
        // what gives the shutter free, since that path keeps its claim.
        return () => {
            capture.current = undefined;
            setIsCapturing(false);
        };
    }, [isFocused]);

    const showCameraAlert = () =>
        showConfirmModal({
            title: translate('receipt.cameraErrorTitle'),
            prompt: translate('receipt.cameraErrorMessage'),
            confirmText: translate('common.close'),
            shouldShowCancelButton: false,
        });

    const capturePhoto = () => {
        // The permission comes before the camera ref, because a refused camera isn't mounted and
        // its ref is empty. The other way round, the user would get the error alert instead of the
        // question for access.
        if (status === 'denied' || status === 'blocked') {
            askForPermissions();
            return;
        }
        if (!camera.current) {
            showCameraAlert();
            return;
        }
        if (capture.current) {
            return;
        }
        // A new object equals nothing but itself, so it marks this one press. Say a photo is
        // pending, the user leaves, comes back and presses again: the first photo then finds the
        // second press's object in the ref and is dropped.
        const own = {};
        setCapture(own);
        if (isMultiScanEnabled) {
            blink();
        }
        const keep = (file: FileObject) => {
            if (capture.current !== own) {
                return;
            }
            if (isMultiScanEnabled) {
                addScannedReceipts([file], reportID, true);
                // Freed after the receipt has been added, so that the next photo of the row can be
                // taken without leaving the step.
                setCapture(undefined);
            } else {
                onPhoto(file);
            }
        };
        // Passing both handlers to one `then` keeps them apart: an error thrown inside `keep`
        // isn't reported as a failed photo.
        takeReceiptPhoto(camera.current, previewSize).then(keep, (error: unknown) => {
            Log.warn('Error taking photo', {error});
            // The failure is logged in either case, but the alert is kept from a user who has left
            // the step in the meantime.
            if (capture.current === own) {
                setCapture(undefined);
                showCameraAlert();
            }
        });
    };

    // The touched layer fills the viewfinder, so the coordinates are relative to the preview and
    // serve both the ring and the camera. The layer takes touches only while there are abilities,
    // that is, while the camera is ready.
    const focusCamera = ({nativeEvent: {locationX: x, locationY: y}}: GestureResponderEvent) => {
        showFocusRing({x, y});
        camera.current?.focus({x, y});
    };

    // The flag swaps the viewfinder for the notice, which unmounts the camera. The button of the
    // notice clears the flag, and the camera is mounted afresh.
    const fail = (error: unknown) => {
        Log.warn('The camera could not be started', {error});
        setHasFailed(true);
    };

    const isRefused = status === 'denied' || status === 'blocked';
    // True again after each stop, since that clears the abilities. A refusal or a failure makes it
    // false, so the shutter can then be pressed and answers with the question for access or with
    // the alert.
    const isStarting = !isRefused && !hasFailed && !abilities;
    // The order of the children matters: the focus layer lies over the picture, and the flash
    // button comes after it so that its presses don't end up as focus touches.
    const viewfinder = (
        <View style={styles.cameraView} onLayout={({nativeEvent}) => setPreviewSize(nativeEvent.layout)}>
            {isStarting && isFocused && <ActivityIndicator size="large" />}
            {status === 'granted' && (
                <Camera
                    ref={camera}
                    flash={abilities?.hasFlash && isFlashOn ? 'on' : 'off'}
                    onReady={setAbilities}
                    onStop={() => setAbilities(undefined)}
                    onError={fail}
                />
            )}
            <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => !!abilities} onResponderRelease={focusCamera} />
            {effects}
            {!!abilities?.hasFlash && (
                <PressableWithFeedback
                    role="switch"
                    aria-checked={isFlashOn}
                    accessibilityLabel={translate('receipt.flash')}
                    onPress={() => setIsFlashOn(!isFlashOn)}
                    wrapperStyle={styles.cameraFlashCorner}
                    style={styles.cameraFlashButton}
                >
                    <Icon src={isFlashOn ? 'Bolt' : 'BoltSlash'} fill={theme.textLight} />
                </PressableWithFeedback>
            )}
        </View>
    );

    // A refusal takes precedence over an earlier failure. The controls are drawn in each case, so
    // files can still be picked without a camera while multi-scan is off. Under a refusal
    // multi-scan can be switched off but not on, because its button is then drawn only if it is
    // enabled.
    return (
        <View style={styles.flex1}>
            {isRefused && <CameraNotice reason={status} onPress={askForPermissions} />}
            {!isRefused && (hasFailed ? <CameraNotice reason="failed" onPress={() => setHasFailed(false)} /> : viewfinder)}
            <View style={styles.cameraControls}>
                <View style={styles.cameraSideButton}>
                    {!isMultiScanEnabled && (
                        <PressableWithFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={translate('receipt.gallery')}
                            disabled={isCapturing}
                            onPress={onPick}
                            style={styles.cameraSideButton}
                        >
                            <Icon src="Gallery" width={ICON_SIDE} height={ICON_SIDE} fill={theme.textSupporting} />
                        </PressableWithFeedback>
                    )}
                </View>
                <PressableWithFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('receipt.shutter')}
                    disabled={isStarting}
                    onPress={capturePhoto}
                    style={styles.cameraShutter}
                >
                    <View style={[styles.cameraShutterCore, (isCapturing || !abilities) && styles.cameraShutterResting]} />
                </PressableWithFeedback>
                <View style={styles.cameraSideButton}>
                    {canUseMultiScan && (isMultiScanEnabled || !isRefused) && (
                        <PressableWithFeedback
                            role="switch"
                            aria-checked={isMultiScanEnabled}
                            accessibilityLabel={translate('receipt.multiScan')}
                            disabled={isCapturing}
                            onPress={toggleMultiScan}
                            style={[styles.cameraSideButton, isMultiScanEnabled && styles.cameraSideButtonOn]}
                        >
                            <Icon src="ReceiptStack" width={ICON_SIDE} height={ICON_SIDE} fill={isMultiScanEnabled ? theme.text : theme.textSupporting} />
                        </PressableWithFeedback>
                    )}
                </View>
            </View>
            {canUseMultiScan && <ReceiptPreviews receipts={receipts} isVisible={isMultiScanEnabled} isCapturing={isCapturing} onSubmit={onSubmit} />}
        </View>
    );
}
