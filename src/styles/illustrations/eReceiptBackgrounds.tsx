/*
 * Makes the coloured backdrops for eReceipts: one drawing of circles and waves, repeated in six
 * pairs of colours.
 */
import {Circle, Path, Rect, Svg} from 'react-native-svg';
import {colors} from '../colors';
import type {VectorAsset} from '../icons/types';
import {StyleVariables} from '../StyleVariables';

const WIDTH = StyleVariables.eReceiptBGHWidth;
const HEIGHT = StyleVariables.eReceiptBGHeight;

function background(base: string, wave: string): VectorAsset {
    // With `slice` the drawing covers the whole area and the overflow is cut off: at double width
    // and normal height it is scaled by 2 and loses a quarter at the top and at the bottom. The
    // waves end at x 335 and y 540 in fixed numbers, so they do not follow a change of `WIDTH` or
    // `HEIGHT`.
    return ({width = WIDTH, height = HEIGHT, style, testID}) => (
        <Svg width={width} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="xMidYMid slice" fill="none" style={style} testID={testID}>
            <Rect width={WIDTH} height={HEIGHT} fill={base} />
            <Circle cx={292} cy={72} r={150} fill={wave} opacity={0.12} />
            <Circle cx={292} cy={72} r={92} fill={wave} opacity={0.14} />
            <Path d="M0 420c70-44 130-44 190-12s104 30 145 4v128H0V420Z" fill={wave} opacity={0.18} />
            <Path d="M0 468c60-34 120-30 176-6s112 22 159-6v84H0v-72Z" fill={wave} opacity={0.22} />
        </Svg>
    );
}

export const eReceiptBackgrounds = {
    EReceiptBG_Yellow: background(colors.yellow800, colors.yellow400),
    EReceiptBG_Ice: background(colors.ice800, colors.ice400),
    EReceiptBG_Blue: background(colors.blue800, colors.blue400),
    EReceiptBG_Green: background(colors.green800, colors.green400),
    EReceiptBG_Tangerine: background(colors.tangerine800, colors.tangerine400),
    EReceiptBG_Pink: background(colors.pink800, colors.pink400),
} as const;
