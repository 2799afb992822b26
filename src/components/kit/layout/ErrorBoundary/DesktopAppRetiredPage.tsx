/*
 * Fills the screen with a notice that the desktop app is retired and a button that leads to the
 * web app. BaseErrorBoundary picks it when the caught message equals
 * CONST.ERROR.DESKTOP_APP_RETIRED and no fallback was given.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openTextLink} from '@/libs/ui/linkOpener';
import {PICTURE_SIZE} from './pictureSize';

/**
 * There is no refresh button here, unlike on GenericErrorPage; opening the web address is the one
 * action offered. The title is a level 1 heading because the page has no header bar above it.
 */
export function DesktopAppRetiredPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    return (
        <View style={[styles.flex1, styles.appBG]} testID="DesktopAppRetiredPage">
            <BlockingView
                icon="Telescope"
                iconWidth={PICTURE_SIZE}
                iconHeight={PICTURE_SIZE}
                title={translate('desktopAppRetiredPage.title')}
                titleLevel={1}
                subtitle={translate('desktopAppRetiredPage.body')}
            >
                <Button
                    large
                    success
                    style={styles.mt5}
                    text={translate('desktopAppRetiredPage.goToWeb')}
                    onPress={() => openTextLink(CONST.NEW_LEDGERRA_URL)}
                />
            </BlockingView>
        </View>
    );
}
