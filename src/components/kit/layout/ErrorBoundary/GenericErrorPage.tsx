/*
 * Shows the page for failures that have no page of their own: advice, an address to write to, and
 * the ways out. Refresh calls what usePageRefresh returns, which makes the surrounding boundary
 * try its children again. Going back is offered beside it when the navigation has somewhere to go.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {usePageRefresh} from '@/hooks/app/usePageRefresh';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {ErrorBodyText} from './ErrorBodyText';
import {PICTURE_SIZE} from './pictureSize';

/**
 * A failure can come before the navigation container is mounted, so isReady() is asked before
 * canGoBack(). Until it is ready the back button is left out and refresh is the one button.
 */
export function GenericErrorPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const refresh = usePageRefresh();
    // Where one page has failed, the pages before it are still there.
    const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();

    // Held in a variable because it is used twice, as the text itself and as the first half of the
    // pair getGap looks at.
    const writeTo = translate('genericErrorPage.body.helpTextDovetta');

    return (
        <View style={[styles.flex1, styles.appBG]} testID="GenericErrorPage">
            <BlockingView icon="Puzzle" iconWidth={PICTURE_SIZE} iconHeight={PICTURE_SIZE} title={translate('genericErrorPage.title')}>
                <View style={[styles.alignItemsCenter, styles.gap2, styles.mt2]}>
                    <ErrorBodyText />
                    <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                        {writeTo + getGap(writeTo, CONST.EMAIL.DOVETTA)}
                        <TextLink href={`mailto:${CONST.EMAIL.DOVETTA}`}>{CONST.EMAIL.DOVETTA}</TextLink>
                    </Text>
                </View>
                <View style={[styles.flexRow, styles.gap3, styles.mt5]}>
                    {canGoBack && <Button large text={translate('common.goBack')} onPress={() => Navigation.goBack()} />}
                    <Button large success text={translate('genericErrorPage.refresh')} onPress={refresh} />
                </View>
            </BlockingView>
        </View>
    );
}
