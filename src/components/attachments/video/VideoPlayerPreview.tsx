import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFocus} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageSize} from '../thumbnails/ImageWithSizeCalculation';
import {ThumbnailImage} from '../thumbnails/ThumbnailImage';
import {isLength} from '../thumbnails/useThumbnailDimensions';

const ICONS = ['Play'] as const;
const MIN_SIZE = {width: CONST.VIDEO_PLAYER.MIN_WIDTH, height: CONST.VIDEO_PLAYER.MIN_HEIGHT};

type VideoPlayerPreviewProps = {
    fileName: string;
    thumbnailUrl: string | undefined;
    isAuthTokenRequired: boolean;
    videoDimensions: ImageSize;
    /** In seconds. */
    videoDuration: number;
    isDeleted: boolean;
    onShowModalPress: (() => void) | undefined;
    onLongPress: (event?: GestureResponderEvent) => void;
};

/** 0:07, 12:30 or 1:02:03. */
function formatDuration(duration: number): string {
    const seconds = Math.round(duration);
    const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
    const [first, ...rest] = [...(hours > 0 ? [hours] : []), minutes, seconds % 60];
    return [first, ...rest.map((part) => String(part).padStart(2, '0'))].join(':');
}

/** A video in a message: its poster, which leads to the full view. */
export function VideoPlayerPreview({
    fileName,
    thumbnailUrl,
    isAuthTokenRequired,
    videoDimensions,
    videoDuration,
    isDeleted,
    onShowModalPress,
    onLongPress,
}: VideoPlayerPreviewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const name = fileName || translate('common.attachment');
    const open = isDeleted ? undefined : onShowModalPress;

    return (
        <PressableWithoutFocus
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={open && `${translate('accessibilityHints.viewAttachment')}: ${name}`}
            interactive={!!open}
            style={styles.webViewStyles.media}
            onPress={open}
            onLongPress={onLongPress}
            shouldUseHapticsOnLongPress
        >
            <ThumbnailImage
                previewSourceURL={thumbnailUrl}
                altText={name}
                isAuthTokenRequired={isAuthTokenRequired}
                imageWidth={videoDimensions.width}
                imageHeight={videoDimensions.height}
                isDeleted={isDeleted}
                minSize={MIN_SIZE}
            >
                <View style={[StyleSheet.absoluteFill, styles.alignItemsCenter, styles.justifyContentCenter]}>
                    {!isDeleted && (
                        <View style={styles.videoThumbnailPlayButton}>
                            <Icon src={icons.Play} fill={theme.textLight} medium />
                        </View>
                    )}
                    {isLength(videoDuration) && <Text style={[styles.textMicroBold, styles.videoThumbnailDuration]}>{formatDuration(videoDuration)}</Text>}
                </View>
            </ThumbnailImage>
        </PressableWithoutFocus>
    );
}
