/*
 * On the web, shows one translated text with no link in it.
 */
import {Text} from '@/components/Text';
import {useLocalize} from '@/hooks/useLocalize';

export function ErrorBodyText() {
    const {translate} = useLocalize();
    return <Text>{translate('genericErrorPage.body.helpTextBrowser')}</Text>;
}
