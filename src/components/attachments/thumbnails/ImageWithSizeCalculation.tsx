import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {addEncryptedAuthTokenToURL} from '@/libs/actions/Link';
import {Log} from '@/libs/base/Log';

export type ImageSize = {width: number; height: number};

type ImageWithSizeCalculationProps = {
    url: string;
    isAuthTokenRequired?: boolean;
    /** Gets the picture's own size once it has loaded. */
    onMeasure?: (size: ImageSize) => void;
    onLoadFailure?: () => void;
    resizeMode?: 'cover' | 'contain';
};

/** A picture that fills its box, with a spinner until it is there. */
export function ImageWithSizeCalculation({url, isAuthTokenRequired = false, onMeasure, onLoadFailure, resizeMode = 'cover'}: ImageWithSizeCalculationProps) {
    const styles = useThemeStyles();
    const [isLoaded, setIsLoaded] = useState(false);
    const source = useComputed(() => ({uri: isAuthTokenRequired ? addEncryptedAuthTokenToURL(url) : url}), [url, isAuthTokenRequired]);

    // In a browser the picture is fetched again whenever one of these is another function.
    const measure = useStableCallback(({nativeEvent}: {nativeEvent: {source?: ImageSize}}) => {
        setIsLoaded(true);
        if (nativeEvent.source) {
            onMeasure?.({width: nativeEvent.source.width, height: nativeEvent.source.height});
        } else {
            // A browser doesn't tell the size here. The picture is in its cache now.
            Image.getSize(source.uri, (width, height) => onMeasure?.({width, height}));
        }
    });
    const fail = useStableCallback(() => {
        Log.hmmm('Unable to fetch image to calculate size', {url});
        onLoadFailure?.();
    });

    return (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.alignItemsCenter, styles.justifyContentCenter]}>
            {!isLoaded && <ActivityIndicator size="small" />}
            <Image source={source} resizeMode={resizeMode} style={StyleSheet.absoluteFill} onLoad={measure} onError={fail} />
        </View>
    );
}
