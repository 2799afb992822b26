/*
 * Shows a header with a back button and a loading indicator under it, inside the usual screen
 * frame. The title and the back handler go straight to the header.
 */
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type LoadingPageProps = {
    title?: string;
    onBackButtonPress?: () => void;
};

/** A page whose content is on its way. */
export function LoadingPage({title, onBackButtonPress}: LoadingPageProps) {
    const styles = useThemeStyles();
    // The frame shows its offline indicator on small screens by default; wide screens have to ask
    // for it, as here.
    return (
        <ScreenWrapper testID="LoadingPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton shouldShowBackButton title={title} onBackButtonPress={onBackButtonPress} />
            <FullScreenLoadingIndicator style={[styles.flex1, styles.pRelative]} />
        </ScreenWrapper>
    );
}
