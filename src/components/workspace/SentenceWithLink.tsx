import {endSentence, getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink, type TextLinkProps} from '@/components/kit/basics/TextLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type SentenceWithLinkProps = Pick<TextLinkProps, 'href' | 'onPress'> & {text: string; link: string};

/** A sentence that ends with a link. In some languages the link stands after the whole sentence. */
export function SentenceWithLink({text, link, ...target}: SentenceWithLinkProps) {
    const styles = useThemeStyles();
    const ended = endSentence(text);
    return (
        <Text style={styles.textSupportingNormal}>
            {text}
            {getGap(text, link)}
            <TextLink {...target}>{link}</TextLink>
            {/* A product's name is the same in every script, so the words before it tell which full stop follows */}
            {ended !== text && ended.slice(-1)}
        </Text>
    );
}
