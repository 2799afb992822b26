import type {ReactNode} from 'react';
import {Image, type ImageProps, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

type ImageBackgroundProps = Omit<ImageProps, 'style'> & {
    style?: StyleProp<ViewStyle>;
    imageStyle?: StyleProp<ImageStyle>;
    children?: ReactNode;
};

/**
 * Lays a picture behind its children.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function ImageBackground({style, imageStyle, children, ...props}: ImageBackgroundProps) {
    return (
        <View style={style}>
            <Image {...props} style={[StyleSheet.absoluteFill, imageStyle]} />
            {children}
        </View>
    );
}
