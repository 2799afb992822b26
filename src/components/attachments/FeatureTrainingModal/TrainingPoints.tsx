/*
 * Draws a row for each point, with an illustration beside a translated text and an optional
 * description. The illustrations are requested together by name, and each row then looks its own
 * up in the result.
 */
import {useMemo} from 'react';
import {View} from 'react-native';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages';
import {type IllustrationName, StyleVariables} from '@/styles';

/**
 * `textKey` also serves as the React key of the row, so it must not occur twice in one list.
 */
export type TrainingPoint = {
    illustration: IllustrationName;
    /** Parts of it may be emphasised. */
    textKey: PlainTranslationKey;
    descriptionKey?: PlainTranslationKey;
};

/** What there is to know, each point with a picture. */
export function TrainingPoints({points}: {points: readonly TrainingPoint[]}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The list of names keeps its identity as long as `points` is the same array, so callers do
    // best to pass a constant.
    const pictures = useMemoizedLazyIllustrations(useMemo(() => points.map(({illustration}) => illustration), [points]));
    // A translation that contains "<" is rendered as HTML, anything else as strong text.
    return points.map(({illustration, textKey, descriptionKey}) => (
        <View key={textKey} style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
            <ImageSVG src={pictures[illustration]} width={StyleVariables.menuIconSize} height={StyleVariables.menuIconSize} />
            <View style={[styles.flex1, styles.gap1]}>
                {translate(textKey).includes('<') ? <RenderHTML html={translate(textKey)} /> : <Text style={styles.textStrong}>{translate(textKey)}</Text>}
                {!!descriptionKey && <Text style={styles.textLabelSupporting}>{translate(descriptionKey)}</Text>}
            </View>
        </View>
    ));
}
