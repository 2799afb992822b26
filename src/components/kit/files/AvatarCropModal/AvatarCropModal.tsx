/*
 * Shows a panel in which a picture is moved, zoomed and turned under a window, and saves the part
 * in the window as a new file. `useCropValues` holds the whole crop state, and the picture, the
 * slider and the rotate button all act on it. Layout events feed it the sizes it works with.
 * Saving reads the crop at that moment, turns it into steps and hands them to the platform's image
 * code.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {cropOrRotateImage, type SavedPicture} from '@/platform/pictures';
import {getCropSteps} from './cropMath';
import {ImageCropView} from './ImageCropView';
import {Slider} from './Slider';
import {useCropValues} from './useCropValues';

const BEST_QUALITY = 1;
/**
 * Matched as a part of the type, so 'image/svg+xml' counts as well.
 */
const VECTOR_TYPE = 'image/svg';
/**
 * A fixed corner radius for workspaces. Otherwise the radius is half the window, which makes a
 * circle: 150 for a window of 300.
 */
const WORKSPACE_RADIUS = 24;

export type AvatarCropModalProps = {
    isVisible: boolean;
    imageUri: string;
    imageName: string;
    /** MIME type */
    imageType: string;
    /** A workspace's picture has corners. */
    isWorkspace?: boolean;
    /**
     * Called when the panel is dismissed, and also after a successful save.
     */
    onClose: () => void;
    /**
     * Gets the cut file. It is called before `onClose`, which waits for the next animation frame.
     */
    onSave: (file: SavedPicture) => void;
};

/** Cuts a square out of a picture: it is moved with a finger, zoomed and turned under a window. */
export function AvatarCropModal({isVisible, imageUri, imageName, imageType, isWorkspace = false, onClose, onSave}: AvatarCropModalProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The hook gets the picture's address only while the panel is visible.
    const crop = useCropValues(isVisible ? imageUri : '');
    // A ref changes at once, while `isBusy` shows up only after a render. A second press in
    // between is stopped by the ref, and the state merely drives the button's loading look.
    const isCropping = useRef(false);
    const [isBusy, setIsBusy] = useState(false);
    // Zero until the first layout, so the crop area starts without height.
    const [width, setWidth] = useState(0);

    const save = async () => {
        if (isCropping.current) {
            return;
        }
        isCropping.current = true;
        setIsBusy(true);
        const isVector = imageType.includes(VECTOR_TYPE);
        // A vector picture comes out of the crop as pixels, so it is saved as a PNG under a fixed
        // name. Others keep their name and type.
        const options = isVector ? {name: 'fileName.png', type: CONST.IMAGE_FILE_FORMAT.PNG} : {name: imageName, type: imageType};
        try {
            const file = await cropOrRotateImage(imageUri, getCropSteps(crop.getCrop()), {compress: BEST_QUALITY, ...options});
            requestAnimationFrame(onClose);
            onSave(file);
        } catch {
            // The picture stays as it is, and the button can be pressed again.
        } finally {
            // Runs after success and failure alike, since a lock left set would block every later
            // save.
            isCropping.current = false;
            setIsBusy(false);
        }
    };

    // Gesture detectors need a `GestureHandlerRootView` above them, so the picture and the slider
    // have to stay inside it. `collapsable={false}` keeps the slider's View from being optimised
    // away, which would leave its detector nothing to attach to.
    return (
        <PanelModal title={translate('avatarCropModal.title')} isVisible={isVisible} onClose={onClose} testID="AvatarCropModal">
            <GestureHandlerRootView style={styles.flex1}>
                <View style={[styles.flex1, styles.ph5, styles.pb3, styles.gap5]}>
                    <Text style={styles.textSupporting}>{translate('avatarCropModal.description')}</Text>
                    <View
                        // In a low window the square gives way, so that the controls below it stay in reach.
                        style={[styles.w100, styles.flexShrink1, styles.alignItemsCenter, {height: width}]}
                        onLayout={({nativeEvent: {layout}}) => {
                            // The width sets the wanted height, so the area takes two layouts to
                            // settle. The first may report 400 by 0. The style then asks for a
                            // height of 400.
                            setWidth(layout.width);
                            // The smaller side wins: if only 300 of those 400 fit, the window
                            // becomes a square of 300.
                            crop.resizeContainer(Math.min(layout.width, layout.height));
                        }}
                    >
                        <ImageCropView
                            {...crop.values}
                            imageUri={imageUri}
                            containerSize={crop.imageContainerSize}
                            panGesture={crop.panGesture}
                            maskRadius={isWorkspace ? WORKSPACE_RADIUS : crop.imageContainerSize / 2}
                        />
                    </View>
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                        <Icon src="Zoom" fill={theme.icon} />
                        <GestureDetector gesture={crop.trackGesture}>
                            <View
                                collapsable={false}
                                style={[styles.flex1, styles.h10, styles.justifyContentCenter, styles.cursorPointer]}
                                onLayout={({nativeEvent}) => crop.resizeSlider(nativeEvent.layout.width)}
                            >
                                <View style={[styles.w100, {height: 8}]}>
                                    <Slider sliderValue={crop.translateSlider} gestureCallbacks={crop.gestureCallbacks} onStep={crop.stepSlider} />
                                </View>
                            </View>
                        </GestureDetector>
                        <Button
                            medium
                            icon="CircularArrowBackwards"
                            accessibilityLabel={translate('avatarCropModal.rotate')}
                            onPress={crop.rotate}
                            testID="avatar-crop-rotate"
                        />
                    </View>
                </View>
                <FixedFooter addBottomSafeAreaPadding>
                    <Button success large pressOnEnter text={translate('common.save')} onPress={save} isLoading={isBusy} isDisabled={!crop.isImageReady} />
                </FixedFooter>
            </GestureHandlerRootView>
        </PanelModal>
    );
}
