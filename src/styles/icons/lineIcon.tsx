import type {LucideIcon} from 'lucide-react-native';
import type {VectorAsset} from './types';

const DEFAULT_SIZE = 20;
/** At the usual 20 px this draws lines of about 1.7 px: crisp, and as heavy as the text beside them. */
const STROKE_WIDTH = 2;

/** Draws an icon of the open set in the colour that the app passes as `fill`. Its module runs when it is first drawn. */
export function lineIcon(getGlyph: () => LucideIcon): VectorAsset {
    return ({fill, width = DEFAULT_SIZE, height = DEFAULT_SIZE, style, testID}) => {
        const Glyph = getGlyph();
        return <Glyph color={fill} width={width} height={height} strokeWidth={STROKE_WIDTH} style={style} testID={testID} />;
    };
}
