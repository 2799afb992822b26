/*
 * Joins two translations in one text: the first is plain and ends in a blank, the second is a link
 * to `CONST.NEW_LEDGERRA_URL`.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/Text';
import {TextLink} from '@/components/TextLink';
import {useLocalize} from '@/hooks/useLocalize';

export function ErrorBodyText() {
    const {translate} = useLocalize();
    return (
        <Text>
            {`${translate('genericErrorPage.body.helpTextMobile')} `}
            <TextLink href={CONST.NEW_LEDGERRA_URL}>{translate('genericErrorPage.body.helpTextWeb')}</TextLink>
        </Text>
    );
}
