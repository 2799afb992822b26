import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {addEncryptedAuthTokenToURL} from '@/libs/actions/Link';
import {Log} from '@/libs/base/Log';
import type {ValueOf} from '@/types';

export type ImageSize = {width: number; height: number};

type ImageWithSizeCalculationProps = {
    url: string;
    isAuthTokenRequired?: boolean;
    /** Gets the picture's own size once it has loaded. */
    onMeasure?: (size: ImageSize) => void;
    onLoadFailure?: () => void;
    resizeMode?: 'cover' | 'contain';
    /** What stays in sight of a picture that is too high for its box: its middle, or its top. */
    objectPosition?: ValueOf<typeof CONST.IMAGE_OBJECT_POSITION>;
};

const FROM_THE_TOP = {position: 'absolute', top: 0, width: '100%', minHeight: '100%'} as const;

/** A picture that fills its box, with a spinner until it is there. */
export function ImageWithSizeCalculation({
    url,
    isAuthTokenRequired = false,
    onMeasure,
    onLoadFailure,
    resizeMode = 'cover',
    objectPosition,
}: ImageWithSizeCalculationProps) {
    const styles = useThemeStyles();
    const [isLoaded, setIsLoaded] = useState(false);
    const [aspectRatio, setAspectRatio] = useState<number>();
    const source = useComputed(() => ({uri: isAuthTokenRequired ? addEncryptedAuthTokenToURL(url) : url}), [url, isAuthTokenRequired]);

    const takeSize = (width: number, height: number) => {
        setAspectRatio(width / height || 1);
        onMeasure?.({width, height});
    };
    // In a browser the picture is fetched again whenever one of these is another function.
    const measure = useStableCallback(({nativeEvent}: {nativeEvent: {source?: ImageSize}}) => {
        setIsLoaded(true);
        if (nativeEvent.source) {
            takeSize(nativeEvent.source.width, nativeEvent.source.height);
        } else {
            // A browser doesn't tell the size here. The picture is in its cache now.
            Image.getSize(source.uri, takeSize, () => setAspectRatio(1));
        }
    });
    const fail = useStableCallback(() => {
        Log.hmmm('Unable to fetch image to calculate size', {url});
        onLoadFailure?.();
    });

    // Unseen until it is known where it belongs, or it would jump.
    const topStyle = aspectRatio ? [FROM_THE_TOP, {aspectRatio}] : [StyleSheet.absoluteFill, styles.opacity0];
    const style = objectPosition === CONST.IMAGE_OBJECT_POSITION.TOP ? topStyle : StyleSheet.absoluteFill;
    return (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.alignItemsCenter, styles.justifyContentCenter]}>
            {!isLoaded && <ActivityIndicator size="small" />}
            <Image source={source} resizeMode={resizeMode} style={style} onLoad={measure} onError={fail} />
        </View>
    );
}
