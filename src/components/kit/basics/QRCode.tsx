/*
 * Encodes a text as a QR code and draws its dark modules as a single SVG path, with an optional
 * logo laid over the middle. One module is one unit of the view box and the drawing stretches to
 * `size`, so the path does not depend on pixels. It is memoized on the text and on whether there
 * is a logo, so a new size or colour does not encode again.
 */
import {type ComponentRef, type Ref, useMemo} from 'react';
import {Image, type ImageSourcePropType, View} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {encode} from 'uqr';
import {CONST} from '@/CONST';
import {useTheme} from '@/hooks/look/useTheme';
import {colors, type VectorAsset} from '@/styles';

export type QRCodeProps = {
    /** What a camera reads. */
    url: string;
    size?: number;
    color?: string;
    backgroundColor?: string;
    /** Stands in the middle. A picture wins over a drawing. */
    logo?: ImageSourcePropType;
    svgLogo?: VectorAsset;
    svgLogoFillColor?: string;
    logoBackgroundColor?: string;
    /** Parts of `size`. */
    logoRatio?: number;
    logoMarginRatio?: number;
    accessibilityLabel: string;
    /**
     * Points at the `Svg` alone: the background and the logo are views outside it.
     */
    getRef?: Ref<ComponentRef<typeof Svg>>;
};

/** Many cameras read nothing else, whatever the theme is. */
export const DARK_ON_WHITE = {color: colors.green800, backgroundColor: colors.white, logoBackgroundColor: colors.white};

/** Cameras want an empty edge around the code. */
const MARGIN = 2;

export function QRCode({url, size = 120, logo, svgLogo: SVGLogo, svgLogoFillColor, accessibilityLabel, getRef, ...look}: QRCodeProps) {
    const theme = useTheme();
    const {color = theme.text, backgroundColor = theme.appBG, logoBackgroundColor = theme.appBG} = look;
    const {logoRatio = CONST.QR.DEFAULT_LOGO_SIZE_RATIO, logoMarginRatio = CONST.QR.DEFAULT_LOGO_MARGIN_RATIO} = look;
    const hasLogo = !!logo || !!SVGLogo;
    const {path, width} = useMemo(() => {
        // What a logo hides is made up for by the rest.
        const modules = encode(url, {ecc: hasLogo ? 'H' : 'M', border: 0}).data;
        // Column 0 of row 3, if dark, starts at `M2 5`, as the margin shifts both axes. The side
        // of 1.02 makes neighbours overlap a little, so that no hairlines show between them.
        const squares = modules.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? [`M${x + MARGIN} ${y + MARGIN}h1.02v1.02h-1.02z`] : [])));
        // The margin counts on both sides: 25 modules give a width of 25 + 2 * 2 = 29.
        return {path: squares.join(''), width: modules.length + 2 * MARGIN};
    }, [url, hasLogo]);
    // At a `size` of 120, a `logoRatio` of 0.2 gives 24. The padding comes on top of this on each
    // side, so a larger `logoMarginRatio` hides more modules too.
    const logoBox = {width: size * logoRatio, height: size * logoRatio};

    return (
        <View
            accessible
            role="img"
            accessibilityLabel={accessibilityLabel}
            style={{width: size, height: size, borderRadius: 12, overflow: 'hidden', alignItems: 'center', justifyContent: 'center', backgroundColor}}
        >
            <Svg ref={getRef} width="100%" height="100%" viewBox={`0 0 ${width} ${width}`}>
                <Path d={path} fill={color} />
            </Svg>
            {hasLogo && (
                <View aria-hidden style={{position: 'absolute', padding: size * logoMarginRatio, borderRadius: size, backgroundColor: logoBackgroundColor}}>
                    <View style={[logoBox, {borderRadius: size, overflow: 'hidden'}]}>
                        {logo ? <Image source={logo} style={logoBox} /> : SVGLogo && <SVGLogo {...logoBox} fill={svgLogoFillColor} />}
                    </View>
                </View>
            )}
        </View>
    );
}
