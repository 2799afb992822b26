import {CONST} from '@/CONST';
import {endSentence, getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** A sentence that ends with the link to the prices. In some languages the link stands after the whole sentence. */
export function PricingSentence({text, link}: {text: string; link: string}) {
    const styles = useThemeStyles();
    return (
        <Text style={styles.textSupportingNormal}>
            {text}
            {getGap(text, link)}
            <TextLink href={CONST.PRICING}>{endSentence(text) === text ? link : endSentence(link)}</TextLink>
        </Text>
    );
}
