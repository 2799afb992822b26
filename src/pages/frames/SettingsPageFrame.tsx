import type {ComponentProps, ReactNode} from 'react';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

type SettingsPageFrameProps = Pick<ComponentProps<typeof HeaderWithBackButton>, 'icon' | 'onBackButtonPress' | 'title'> & {
    testID: string;
    children: ReactNode;
};

/** What stands around each page that the settings menu opens: the headline, the search, on a phone the way back, and room for its sections. */
export function SettingsPageFrame({testID, children, onBackButtonPress = () => Navigation.goBack(ROUTES.SETTINGS), ...header}: SettingsPageFrameProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                {...header}
                shouldUseHeadlineHeader
                shouldDisplaySearchRouter
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={onBackButtonPress}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.settingsPageContent}>
                {children}
            </ScrollView>
        </ScreenWrapper>
    );
}
