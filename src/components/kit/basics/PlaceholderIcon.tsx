import {Svg} from 'react-native-svg';
import type {VectorAssetProps} from '@/styles';

/**
 * Keeps the place of an icon.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function PlaceholderIcon({width = 24, height = 24, fill, style, testID}: VectorAssetProps) {
    return <Svg width={width} height={height} viewBox="0 0 24 24" fill={fill} style={style} testID={testID} />;
}
