/*
 * Gives browsers their own advice, one translated text with no link.
 */
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';

export function ErrorBodyText() {
    const {translate} = useLocalize();
    return <Text>{translate('genericErrorPage.body.helpTextBrowser')}</Text>;
}
