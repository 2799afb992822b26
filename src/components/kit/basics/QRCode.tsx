import {useMemo} from 'react';
import {View} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {encode} from 'uqr';
import {colors} from '@/styles';

export type QRCodeProps = {
    /** What a camera reads. */
    url: string;
    size?: number;
    accessibilityLabel: string;
};

/** Cameras want a bright edge around the code. */
const MARGIN = 2;

/** Dark on white in every theme: many cameras read nothing else. */
export function QRCode({url, size = 180, accessibilityLabel}: QRCodeProps) {
    const {path, width} = useMemo(() => {
        const modules = encode(url, {ecc: 'M', border: 0}).data;
        const squares = modules.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? [`M${x + MARGIN} ${y + MARGIN}h1.02v1.02h-1.02z`] : [])));
        return {path: squares.join(''), width: modules.length + 2 * MARGIN};
    }, [url]);

    return (
        <View
            role="img"
            accessibilityLabel={accessibilityLabel}
            style={{width: size, height: size, borderRadius: 12, overflow: 'hidden', backgroundColor: colors.white}}
        >
            <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${width}`}>
                <Path d={path} fill={colors.green800} />
            </Svg>
        </View>
    );
}
