/*
 * Draws a header with a back button and, in the room below it, a loading indicator.
 */
import {FullScreenLoadingIndicator} from '@/components/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useThemeStyles} from '@/hooks/useThemeStyles';

export type LoadingPageProps = {
    title: string;
    /**
     * Handed to the header unchanged, also when it is `undefined`; the back button is shown in
     * both cases.
     */
    onBackButtonPress?: () => void;
};

/** A page whose content is on its way. */
export function LoadingPage({title, onBackButtonPress}: LoadingPageProps) {
    const styles = useThemeStyles();
    return (
        <ScreenWrapper testID="LoadingPage">
            <HeaderWithBackButton shouldShowBackButton title={title} onBackButtonPress={onBackButtonPress} />
            <FullScreenLoadingIndicator style={[styles.flex1, styles.pRelative]} />
        </ScreenWrapper>
    );
}
