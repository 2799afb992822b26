import type {StyleProp, ViewStyle} from 'react-native';
import {Image, View} from 'react-native';
import {type ImageAsset, isVectorAsset} from '@/styles';

export type ImageSVGProps = {
    /** Absent while it is loading: its place is kept. */
    src: ImageAsset | undefined;
    width?: number | `${number}%`;
    height?: number | `${number}%`;
    fill?: string;
    contentFit?: 'cover' | 'contain';
    style?: StyleProp<ViewStyle>;
    testID?: string;
};

/** Draws an illustration or a picture of the app's own. It is decoration: what it says stands beside it as text. */
export function ImageSVG({src, width, height, fill, contentFit = 'contain', style, testID}: ImageSVGProps) {
    const size = {width, height};

    if (!src) {
        return <View style={[size, style]} testID={testID} />;
    }
    if (isVectorAsset(src)) {
        const Drawing = src;
        return (
            <View aria-hidden style={[size, contentFit === 'cover' && {overflow: 'hidden'}, style]} testID={testID}>
                <Drawing width={width === undefined ? undefined : '100%'} height={height === undefined ? undefined : '100%'} fill={fill} />
            </View>
        );
    }
    return <Image source={src} aria-hidden resizeMode={contentFit} style={{...size}} testID={testID} />;
}
