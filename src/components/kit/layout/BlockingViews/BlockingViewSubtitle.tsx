import type {StyleProp, TextStyle} from 'react-native';
import {AutoEmailLink} from '@/components/kit/basics/AutoEmailLink';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages';

export type BlockingViewSubtitleProps = {
    subtitle?: string;
    subtitleStyle?: StyleProp<TextStyle>;
    linkTranslationKey?: PlainTranslationKey;
    onLinkPress?: () => void;
};

/** An explanation, and below it where to go from here. */
export function BlockingViewSubtitle({subtitle, subtitleStyle, linkTranslationKey, onLinkPress = () => {}}: BlockingViewSubtitleProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <>
            {!!subtitle && <AutoEmailLink text={subtitle} style={[styles.textAlignCenter, subtitleStyle]} />}
            {!!linkTranslationKey && (
                <TextLink onPress={onLinkPress} style={[styles.link, styles.mt2]}>
                    {translate(linkTranslationKey)}
                </TextLink>
            )}
        </>
    );
}
