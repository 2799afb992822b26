import {Path, Rect, Svg} from 'react-native-svg';
import type {VectorAsset} from '@/styles';

/** Bolder than the icon set's own lock, which is lost on a knob of this size. */
export const LockGlyph: VectorAsset = ({width = 12, height = 12, fill}) => (
    <Svg width={width} height={height} viewBox="0 0 12 12" fill="none">
        <Path d="M4 5.500V3.700a2 2 0 0 1 4 0v1.8" stroke={fill} strokeWidth={1.6} />
        <Rect x={2.2} y={5} width={7.6} height={5.6} rx={1.4} fill={fill} />
    </Svg>
);
