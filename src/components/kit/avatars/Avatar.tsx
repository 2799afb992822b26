import {useState} from 'react';
import {Image, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useNetwork} from '@/hooks/store/useNetwork';
import {type AvatarSource, getPresetAvatarDrawing} from '@/libs/model/UserAvatarUtils';
import {getLetterAvatar, getLetterAvatarColors, type ImageAsset, isVectorAsset, LedgerraIcons, webStyle} from '@/styles';

export type AvatarProps = {
    /** Address of a picture, or a drawing. */
    source?: AvatarSource;
    /** A value of `CONST.AVATAR_SIZE`. */
    size?: string;
    type?: string;
    avatarID?: number | string;
    name?: string;
    fill?: string;
    /** Drawn where there is no picture, or it cannot be loaded. */
    fallbackIcon?: ImageAsset;
    imageStyles?: StyleProp<ViewStyle>;
    containerStyles?: StyleProp<ViewStyle>;
    testID?: string;
};

/** High contrast would leave a light letter on no background. */
const OWN_COLORS = webStyle({forcedColorAdjust: 'none'});

/** A component of its own, so that only the avatars that failed listen to the network. */
function RetryOnReconnect({onRetry}: {onRetry: () => void}) {
    useNetwork({onReconnect: onRetry});
    return null;
}

/** The picture of a person (round) or of a workspace (with soft corners). The name stands beside it, so it is not read aloud. */
export function Avatar({
    source,
    size = CONST.AVATAR_SIZE.DEFAULT,
    type = CONST.ICON_TYPE_AVATAR,
    avatarID,
    name,
    fill,
    fallbackIcon,
    imageStyles,
    containerStyles,
    testID,
}: AvatarProps) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    // A picture that failed is tried again when the source changes or the connection returns.
    const [failedSource, setFailedSource] = useState<AvatarSource>();

    const side = StyleUtils.getAvatarSize(size);
    const isWorkspace = type === CONST.ICON_TYPE_WORKSPACE;
    const drawing = getPresetAvatarDrawing(source) ?? (typeof source === 'string' ? undefined : source);
    const box = [{width: side, height: side, backgroundColor: theme.highlightBG}, StyleUtils.getAvatarBorderStyle(size, type), imageStyles];

    const renderDrawing = (asset: ImageAsset, assetFill?: string) => {
        if (!isVectorAsset(asset)) {
            return <Image source={asset} style={{width: side, height: side}} />;
        }
        const Drawing = asset;
        return <Drawing width={side} height={side} fill={assetFill} />;
    };

    const renderContent = () => {
        if (typeof source === 'string' && source && !drawing && source !== failedSource) {
            return <Image source={{uri: source}} style={{width: side, height: side}} onError={() => setFailedSource(source)} />;
        }
        const letter = isWorkspace ? getLetterAvatar(name) : undefined;
        if (letter && (!drawing || drawing === letter || drawing === LedgerraIcons.FallbackWorkspaceAvatar)) {
            const {backgroundColor, fillColor} = getLetterAvatarColors(avatarID ?? name);
            return <View style={[OWN_COLORS, {backgroundColor}]}>{renderDrawing(letter, fillColor)}</View>;
        }
        if (drawing) {
            return renderDrawing(drawing, fill);
        }
        return renderDrawing(fallbackIcon || (isWorkspace ? LedgerraIcons.FallbackWorkspaceAvatar : LedgerraIcons.FallbackAvatar), fill ?? theme.icon);
    };

    return (
        <View aria-hidden style={containerStyles} testID={testID}>
            <View style={box}>{renderContent()}</View>
            {!!failedSource && <RetryOnReconnect onRetry={() => setFailedSource(undefined)} />}
        </View>
    );
}
