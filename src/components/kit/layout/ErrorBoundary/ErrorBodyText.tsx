/*
 * Gives the advice on the generic error page as a text that ends in a link to the web app.
 */
import {CONST} from '@/CONST';
import {getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';

export function ErrorBodyText() {
    const {translate} = useLocalize();
    // Both parts are needed before drawing, as getGap works from the pair.
    const [advice, link] = [translate('genericErrorPage.body.helpTextMobile'), translate('genericErrorPage.body.helpTextWeb')];
    return (
        <Text>
            {advice + getGap(advice, link)}
            <TextLink href={CONST.NEW_LEDGERRA_URL}>{link}</TextLink>
        </Text>
    );
}
