/*
 * Joins a mute button with an upright slider that is mounted only while it has attention or is
 * being dragged. Presses, drags and steps change the volume through the context, and the shared
 * value comes back as React state for the icon, the tooltip and the height of the fill. With no
 * current player the context ignores a change, so the display stays as it is.
 */
import {useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {CONST} from '@/CONST';
import {clamp, roundToTwoDecimalPlaces} from '@/common/NumberUtils';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useVolumeContext} from '../contexts';
import {DragArea} from './DragArea';
import {IconButton} from './IconButton';
import {useAttention} from './useAttention';

const ICONS = ['Mute', 'VolumeLow', 'VolumeHigh'] as const;
const STEP = 0.1;

/**
 * 0 gives Mute, 0.5 still gives VolumeLow and 0.51 gives VolumeHigh. The result is undefined as
 * long as that icon is not in the set.
 */
export function getVolumeIcon<Icon>(icons: Partial<Record<(typeof ICONS)[number], Icon>>, volume: number): Icon | undefined {
    if (volume === 0) {
        return icons.Mute;
    }
    return volume <= 0.5 ? icons.VolumeLow : icons.VolumeHigh;
}

/** Mutes and unmutes. A pointer or the keyboard also finds a slider above it; a phone has its own keys for that. */
export function VolumeButton({style, small = false}: {style?: StyleProp<ViewStyle>; small?: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {volume, updateVolume, toggleMute} = useVolumeContext();
    const {hasAttention, attentionProps} = useAttention();
    // Keeps the slider mounted when the pointer leaves it in the middle of a drag. Without it the
    // DragArea would vanish under the gesture.
    const [isSliderBeingUsed, setIsSliderBeingUsed] = useState(false);
    // A copy for drawing, since a shared value does not render by itself. It can be a moment
    // behind, so steps start from the shared value instead.
    const [shown, setShown] = useState(0);
    // The reaction runs on the UI thread, while a state setter belongs to the React Native one, so
    // the call is scheduled over there.
    useAnimatedReaction(
        () => volume.get(),
        (next) => scheduleOnRN(setShown, next),
    );
    // Rounding clears floating point remainders: 0.3 less 0.1 is 0.19999999999999998 and becomes
    // 0.2. It also turns a drag down to 0.004 into exactly 0, which is what updateVolume needs to
    // mute. A step up from 1 is clamped back to 1.
    const change = (next: number) => updateVolume(clamp(roundToTwoDecimalPlaces(next), 0, 1));

    return (
        <View {...attentionProps} style={[isSliderBeingUsed ? styles.cursorGrabbing : styles.cursorPointer, style]}>
            <IconButton
                src={getVolumeIcon(icons, shown)}
                small={small}
                shouldForceRenderingTooltipBelow
                sentryLabel={CONST.SENTRY_LABEL.VIDEO_PLAYER.MUTE_BUTTON}
                tooltipText={translate(shown === 0 ? 'videoPlayer.unmute' : 'videoPlayer.mute')}
                onPress={toggleMute}
            />
            {(hasAttention || isSliderBeingUsed) && (
                <View style={[styles.volumeSliderContainer, small && styles.volumeSliderContainerSmall]}>
                    <DragArea
                        isUpright
                        label={translate('videoPlayer.volume')}
                        percentage={shown * 100}
                        style={[styles.flex1, styles.ph2]}
                        onBegin={() => setIsSliderBeingUsed(true)}
                        onMove={change}
                        onEnd={() => setIsSliderBeingUsed(false)}
                        onStep={(direction) => change(volume.get() + direction * STEP)}
                    >
                        <View style={styles.volumeSliderOverlay}>
                            <View style={[styles.volumeSliderFill, {height: `${shown * 100}%`}]}>
                                <View style={styles.volumeSliderThumb} />
                            </View>
                        </View>
                    </DragArea>
                </View>
            )}
        </View>
    );
}
