import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';

export function EmptyWorkspaceView() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const footerStyle = useBottomSafeSafeAreaPaddingStyle({addBottomSafeAreaPadding: true, style: [styles.ph5, styles.pb5]});
    return (
        <>
            <BlockingView
                icon="Telescope"
                iconWidth={StyleVariables.emptyListIconWidth}
                iconHeight={StyleVariables.emptyListIconHeight}
                title={translate('workspace.emptyWorkspace.notFound')}
                subtitle={translate('workspace.emptyWorkspace.description')}
            />
            <View style={footerStyle}>
                <Button
                    success
                    large
                    text={translate('footer.learnMore')}
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACES_LIST.getRoute(Navigation.getActiveRoute()))}
                />
            </View>
        </>
    );
}
