/*
 * Shows a modal with an illustration, some text and a confirm button, and reports the outcome to
 * its owner in two stages. Closing only turns `isVisible` off; going back and `onClose` wait until
 * the modal reports that it is hidden. The confirm button uses the same closing path unless it is
 * told to stay open, and calls `onConfirm` straight away, so on a closing confirm `onConfirm`
 * comes before `onClose`. The illustration depends on what is given, on the connection and on
 * whether the video failed, with the animation as the fallback.
 */
import {type ReactNode, useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {ImageSVG, type ImageSVGProps} from '@/components/kit/basics/ImageSVG';
import {Lottie} from '@/components/kit/basics/Lottie';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {Modal} from '@/components/kit/overlays/Modal';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setNameValuePair} from '@/libs/actions/User';
import {Log} from '@/libs/base/Log';
import {Navigation} from '@/libs/Navigation';
import {type LottieAnimation, LottieAnimations} from '@/styles';

const {BOTTOM_DOCKED, CONFIRM} = CONST.MODAL.MODAL_TYPE;

export type FeatureTrainingModalProps = {
    title?: string;
    description?: string;
    secondaryDescription?: string;
    confirmText: string;
    isConfirmLoading?: boolean;
    helpText?: string;
    onHelp?: () => void;
    /**
     * `willShowAgain` is false when the checkbox is ticked at the moment of the press. Without the
     * checkbox it stays true.
     */
    onConfirm?: (willShowAgain: boolean) => void;
    /** Is called once it has gone from the screen. */
    onClose?: () => void;
    /**
     * When false, a press on the button only calls `onConfirm`: the modal stays open, and a ticked
     * checkbox is not stored by that press.
     */
    shouldCloseOnConfirm?: boolean;
    /** The modal is a page of its own, which closing leaves. */
    shouldGoBack?: boolean;
    shouldShowDismissModalOption?: boolean;
    /** Plays by itself, over and over. Where it can't, the animation takes its place. */
    videoURL?: string;
    /** Null keeps the place of a picture that is on its way. Without any, the animation plays. */
    image?: ImageSVGProps['src'] | null;
    contentFitImage?: ImageSVGProps['contentFit'];
    imageWidth?: ImageSVGProps['width'];
    imageHeight?: ImageSVGProps['height'];
    animation?: LottieAnimation;
    animationStyle?: StyleProp<ViewStyle>;
    /**
     * Width divided by height. It shapes the box until the video has loaded, and afterwards too if
     * the video reports no usable size.
     */
    illustrationAspectRatio?: number;
    /**
     * Applies to the wide layout only; a missing width or 0 leaves the modal's own.
     * `modalInnerContainerStyle` is applied after it and can override it.
     */
    width?: number;
    modalInnerContainerStyle?: StyleProp<ViewStyle>;
    contentInnerContainerStyles?: StyleProp<ViewStyle>;
    illustrationInnerContainerStyle?: StyleProp<ViewStyle>;
    illustrationOuterContainerStyle?: StyleProp<ViewStyle>;
    children?: ReactNode;
};

/**
 * The import sits inside a function, so the player's code is not pulled in together with this
 * module.
 */
const videoPlayer = createLateModule(() => import('../video/VideoPlayer'));

const log = (message: string) => Log.info(`[FeatureTrainingModal] ${message}`);

/** Teaches one feature: a picture, a few sentences and a button. It is open from the moment it is drawn. */
export function FeatureTrainingModal({
    title,
    description,
    secondaryDescription,
    confirmText,
    isConfirmLoading = false,
    helpText,
    onHelp,
    onConfirm,
    onClose,
    shouldCloseOnConfirm = true,
    shouldGoBack = true,
    shouldShowDismissModalOption = false,
    videoURL,
    image,
    contentFitImage,
    imageWidth = '100%',
    imageHeight = '100%',
    animation = LottieAnimations.Hands,
    animationStyle,
    illustrationAspectRatio = CONST.ILLUSTRATION_ASPECT_RATIO,
    width,
    modalInnerContainerStyle,
    contentInnerContainerStyles,
    illustrationInnerContainerStyle,
    illustrationOuterContainerStyle,
    children,
}: FeatureTrainingModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Starts as true and is only ever set to false, so one mount is one showing. The handlers also
    // read it to ignore presses that arrive while the modal is on its way out.
    const [isVisible, setIsVisible] = useState(true);
    // The checkbox shows the opposite of this value. Ticking it changes only this state; storing
    // the choice is left to `closeModal`.
    const [willShowAgain, setWillShowAgain] = useState(true);
    const {isOffline} = useNetwork();
    // Undefined until the video has loaded, which makes it the sign that playback can outlast the
    // connection as well as the shape of the box.
    const [videoRatio, setVideoRatio] = useState<number>();
    // Nothing sets it back, so after one failure the fallback stays for as long as the component
    // is mounted.
    const [hasVideoFailed, setHasVideoFailed] = useState(false);
    // A video that has begun to play goes on without a connection.
    const isVideoShown = !!videoURL && !hasVideoFailed && (!isOffline || !!videoRatio);
    // The hook has to run on every render, so the condition is passed in as an argument. While the
    // module is undefined, the box is drawn without a player in it.
    const VideoPlayer = useLateModule(videoPlayer, isVideoShown)?.VideoPlayer;
    // Only undefined means that there is no picture. Null passes this test, so the box is drawn
    // and holds its space instead of flashing the animation first.
    const hasPicture = image !== undefined;

    // Runs from `onModalHide`, after the modal has gone. The step back comes before `onClose`, so
    // a callback that navigates does so after this page has been told to leave.
    const leave = () => {
        log(`Running after interactions - shouldGoBack: ${shouldGoBack}, hasOnClose: ${!!onClose}`);
        if (shouldGoBack) {
            log('Navigating back');
            Navigation.goBack();
        }
        log(onClose ? 'Calling onClose callback' : 'No onClose callback provided');
        onClose?.();
    };

    // Shared by the modal's own dismissal and by `confirm`. It does not call `leave` itself:
    // turning visibility off leads to `onModalHide`, which does.
    const closeModal = () => {
        if (!isVisible) {
            return;
        }
        log(`closeModal called - willShowAgain: ${willShowAgain}, shouldGoBack: ${shouldGoBack}, hasOnClose: ${!!onClose}`);
        // The choice is stored on closing, not on ticking, so a box that is ticked and then
        // unticked leaves nothing behind.
        if (!willShowAgain) {
            log('Dismissing track training modal');
            setNameValuePair(KORUNDKEYS.NVP_HAS_SEEN_TRACK_TRAINING, true, false);
        }
        log('Setting modal invisible');
        setIsVisible(false);
    };

    // With the defaults a press runs `closeModal`, then `onConfirm(true)`, and once the modal is
    // hidden `Navigation.goBack()` and `onClose`. The check at the top keeps a second press during
    // the closing from confirming twice.
    const confirm = () => {
        if (!isVisible) {
            return;
        }
        log(`Button pressed - shouldCloseOnConfirm: ${shouldCloseOnConfirm}, hasOnConfirm: ${!!onConfirm}, willShowAgain: ${willShowAgain}`);
        if (shouldCloseOnConfirm) {
            log('Calling closeModal');
            closeModal();
        }
        // Reached whether or not the modal closes. `willShowAgain` is the value from this render,
        // which `closeModal` has not altered.
        log(onConfirm ? 'Calling onConfirm callback' : 'No onConfirm callback provided');
        onConfirm?.(willShowAgain);
    };

    // Picture and video share one box, the video drawn after the picture, so both can be present.
    // A loaded video reshapes that box: 1920 by 1080 gives a ratio of about 1.78. A size that is
    // missing or has height 0 falls back to `illustrationAspectRatio`, which avoids a division by
    // zero and still marks the video as loaded. If the video fails and there is no picture, the
    // animation replaces the whole box.
    return (
        <Modal
            isVisible={isVisible}
            type={isSmallScreenWidth ? BOTTOM_DOCKED : CONFIRM}
            accessibilityLabel={title ?? confirmText}
            onClose={closeModal}
            onModalHide={leave}
            innerContainerStyle={[!isSmallScreenWidth && !!width && {width}, modalInnerContainerStyle]}
        >
            <ScrollView contentContainerStyle={[styles.p5, styles.gap5]}>
                <View style={illustrationOuterContainerStyle}>
                    {hasPicture || isVideoShown ? (
                        <View style={[styles.featureTrainingModalImage, {aspectRatio: videoRatio ?? illustrationAspectRatio}, illustrationInnerContainerStyle]}>
                            {hasPicture && <ImageSVG src={image ?? undefined} contentFit={contentFitImage} width={imageWidth} height={imageHeight} />}
                            {isVideoShown && !!VideoPlayer && (
                                <VideoPlayer
                                    url={videoURL}
                                    shouldPlay
                                    isLooping
                                    controlsStatus={CONST.VIDEO_PLAYER.CONTROLS_STATUS.HIDE}
                                    shouldUseControlsBottomMargin={false}
                                    onVideoFailed={() => setHasVideoFailed(true)}
                                    onVideoLoaded={(size) => setVideoRatio(size?.height ? size.width / size.height : illustrationAspectRatio)}
                                />
                            )}
                        </View>
                    ) : (
                        <Lottie source={animation} style={[styles.featureTrainingModalImage, illustrationInnerContainerStyle, animationStyle]} />
                    )}
                </View>
                <View style={[styles.gap3, contentInnerContainerStyles]}>
                    {!!title && (
                        <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadline, styles.textAlignCenter]}>
                            {title}
                        </Text>
                    )}
                    {!!description && <Text style={[styles.textSupporting, styles.textAlignCenter]}>{description}</Text>}
                    {!!secondaryDescription && <Text style={[styles.textSupporting, styles.textAlignCenter]}>{secondaryDescription}</Text>}
                    {children}
                </View>
                <View style={styles.gap3}>
                    {shouldShowDismissModalOption && (
                        <CheckboxWithLabel
                            label={translate('reportHeader.doNotShowAgain')}
                            value={!willShowAgain}
                            onInputChange={() => setWillShowAgain(!willShowAgain)}
                        />
                    )}
                    <Button large success text={confirmText} isLoading={isConfirmLoading} onPress={confirm} />
                    {!!helpText && <Button large text={helpText} onPress={onHelp} />}
                </View>
            </ScrollView>
        </Modal>
    );
}
