import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import type {VectorAsset} from '@/styles';

/** By which recordings of a session know it. */
const MARK = {dataSet: {id: 'colored-avatar'}};

type ColoredLetterAvatarProps = {
    /** The drawing of the letter. */
    component: VectorAsset;
    backgroundColor: string;
    fillColor: string;
    size?: string;
};

/** A letter on a coloured square. What is round about it is the frame that it stands in. */
export function ColoredLetterAvatar({component: Letter, backgroundColor, fillColor, size = CONST.AVATAR_SIZE.MEDIUM}: ColoredLetterAvatarProps) {
    const StyleUtils = useStyleUtils();
    const side = StyleUtils.getAvatarSize(size);
    return (
        <View {...MARK} style={{width: side, height: side, backgroundColor}}>
            <Letter width={side} height={side} fill={fillColor} />
        </View>
    );
}
