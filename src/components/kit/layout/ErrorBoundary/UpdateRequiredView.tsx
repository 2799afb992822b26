/*
 * Fills the screen with a request to update and a button that calls openAppUpdate.
 * BaseErrorBoundary picks it when the caught message equals CONST.ERROR.UPDATE_REQUIRED and no
 * fallback was given.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openAppUpdate} from '@/platform/appUpdate';
import {PICTURE_SIZE} from './pictureSize';

/** Covers the app once the server no longer speaks with its version. */
export function UpdateRequiredView() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    // Offers neither a way back nor a refresh, so updating is the one action on the page.
    return (
        <View style={[styles.flex1, styles.appBG]} testID="UpdateRequiredView">
            <BlockingView
                icon="UpdateScene"
                iconWidth={PICTURE_SIZE}
                iconHeight={PICTURE_SIZE}
                title={translate('updateRequiredView.title')}
                subtitle={translate('updateRequiredView.body')}
            >
                <Button large success style={styles.mt5} text={translate('updateRequiredView.update')} onPress={openAppUpdate} />
            </BlockingView>
        </View>
    );
}
