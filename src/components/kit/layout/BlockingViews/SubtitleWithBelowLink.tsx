import {getGap} from '@/common/joinTexts';
import {AutoEmailLink} from '@/components/kit/basics/AutoEmailLink';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages';
import type {BlockingViewSubtitleProps} from './BlockingViewSubtitle';

export type SubtitleWithBelowLinkProps = BlockingViewSubtitleProps & {
    /** A second paragraph. */
    subtitleKeyBelowLink?: PlainTranslationKey;
};

/** An explanation with a link at its end, and perhaps another paragraph. */
export function SubtitleWithBelowLink({subtitle, subtitleStyle, linkTranslationKey, onLinkPress = () => {}, subtitleKeyBelowLink}: SubtitleWithBelowLinkProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <>
            <Text style={styles.textAlignCenter}>
                {!!subtitle && <AutoEmailLink text={subtitle} style={[styles.textAlignCenter, subtitleStyle]} />}
                {!!linkTranslationKey && (
                    <TextLink onPress={onLinkPress} style={[styles.link, styles.mt2, styles.textAlignCenter]}>
                        {getGap(subtitle ?? '', translate(linkTranslationKey)) + translate(linkTranslationKey)}
                    </TextLink>
                )}
            </Text>
            {!!subtitleKeyBelowLink && <AutoEmailLink text={translate(subtitleKeyBelowLink)} style={[styles.textAlignCenter, subtitleStyle, styles.mt4]} />}
        </>
    );
}
