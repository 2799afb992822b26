import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {View} from 'react-native';
import {BlockingView, ForceFullScreenView} from '@/components/kit/layout/BlockingViews';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

type FullPageErrorViewProps = {
    shouldShow?: boolean;
    title?: string;
    subtitle?: string;
    subtitleStyle?: StyleProp<TextStyle>;
    shouldForceFullScreen?: boolean;
    onRetry?: () => void;
    testID?: string;
    children?: ReactNode;
};

export function FullPageErrorView({
    shouldShow = false,
    title = '',
    subtitle = '',
    subtitleStyle,
    shouldForceFullScreen,
    onRetry,
    testID,
    children = null,
}: FullPageErrorViewProps) {
    const styles = useThemeStyles();
    if (!shouldShow) {
        return children;
    }
    return (
        <ForceFullScreenView shouldForceFullScreen={shouldForceFullScreen}>
            <View testID={testID} role="alert" style={styles.flex1}>
                <BlockingView
                    icon="BrokenMagnifyingGlass"
                    iconWidth={StyleVariables.errorPageIconWidth}
                    iconHeight={StyleVariables.errorPageIconHeight}
                    title={title}
                    subtitle={subtitle}
                    subtitleStyle={subtitleStyle}
                    linkTranslationKey={onRetry && 'searchPage.tryAgain'}
                    onLinkPress={onRetry}
                />
            </View>
        </ForceFullScreenView>
    );
}
