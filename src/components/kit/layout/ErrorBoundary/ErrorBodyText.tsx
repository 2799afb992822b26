import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';

export function ErrorBodyText() {
    const {translate} = useLocalize();
    return (
        <Text>
            {`${translate('genericErrorPage.body.helpTextMobile')} `}
            <TextLink href={CONST.NEW_LEDGERRA_URL}>{translate('genericErrorPage.body.helpTextWeb')}</TextLink>
        </Text>
    );
}
