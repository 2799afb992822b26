/*
 * Shows the headline and body text of the hero, with the headline's font size following the screen
 * width. Custom texts replace the translated ones.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

export type SignInHeroCopyProps = {
    /**
     * The fallback uses ??, so an empty string counts as a custom text and leaves the headline
     * blank; only a missing value brings the translation back. The same goes for the body.
     */
    customHeadline?: string;
    customHeroBody?: string;
};

export function SignInHeroCopy({customHeadline, customHeroBody}: SignInHeroCopyProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isMediumScreenWidth, isLargeScreenWidth} = useResponsiveLayout();

    return (
        <View style={[styles.alignSelfCenter, styles.gap5]}>
            <Text
                style={[
                    styles.loginHeroHeader,
                    {fontSize: StyleVariables.fontSizeXXXLarge},
                    isMediumScreenWidth && {fontSize: StyleVariables.fontSizeSignInHeroMedium},
                    isLargeScreenWidth && {fontSize: StyleVariables.fontSizeSignInHeroLarge},
                ]}
            >
                {customHeadline ?? translate('login.hero.header')}
            </Text>
            <Text style={styles.loginHeroBody}>{customHeroBody ?? translate('login.hero.body')}</Text>
        </View>
    );
}
