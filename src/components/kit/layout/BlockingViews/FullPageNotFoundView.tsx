import type {ReactNode} from 'react';
import {View} from 'react-native';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {useAbsentPageSpan} from '@/hooks/app/useAbsentPageSpan';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import {BlockingView} from './BlockingView';
import {ForceFullScreenView} from './ForceFullScreenView';

export type FullPageNotFoundViewProps = {
    shouldShow?: boolean;
    children?: ReactNode;
    onBackButtonPress?: () => void;
    shouldShowBackButton?: boolean;
    /** Covers the whole screen, also what a page has drawn around this view. */
    shouldForceFullScreen?: boolean;
    titleKey?: PlainTranslationKey;
    subtitleKey?: PlainTranslationKey;
    shouldShowLink?: boolean;
    linkTranslationKey?: PlainTranslationKey;
    onLinkPress?: () => void;
};

/** The page's children, or in their place the message that there is nothing to see here. */
export function FullPageNotFoundView({
    shouldShow = false,
    children,
    onBackButtonPress = () => Navigation.goBack(),
    shouldShowBackButton = true,
    shouldForceFullScreen = false,
    titleKey = 'notFound.title',
    subtitleKey = 'notFound.subtitle',
    shouldShowLink = true,
    linkTranslationKey = 'notFound.goHome',
    onLinkPress = () => Navigation.navigate(ROUTES.HOME),
}: FullPageNotFoundViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    useAbsentPageSpan(shouldShow);
    if (!shouldShow) {
        return children;
    }
    return (
        <ForceFullScreenView shouldForceFullScreen={shouldForceFullScreen}>
            <View style={[styles.flex1, styles.appBG]} testID="FullPageNotFoundView">
                <HeaderWithBackButton shouldShowBackButton={shouldShowBackButton} onBackButtonPress={onBackButtonPress} />
                <BlockingView
                    icon="BrokenMagnifyingGlass"
                    iconWidth={StyleVariables.emptyListIconWidth}
                    iconHeight={StyleVariables.emptyListIconHeight}
                    title={translate(titleKey)}
                    titleLevel={1}
                    subtitle={translate(subtitleKey)}
                    linkTranslationKey={shouldShowLink ? linkTranslationKey : undefined}
                    onLinkPress={onLinkPress}
                />
            </View>
        </ForceFullScreenView>
    );
}
