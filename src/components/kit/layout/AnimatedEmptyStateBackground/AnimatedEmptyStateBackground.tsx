import Animated from 'react-native-reanimated';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {useDriftStyle} from './useDriftStyle';

/** The landscape behind the beginning of a report. On a phone it drifts as the phone is tilted. */
export function AnimatedEmptyStateBackground() {
    const StyleUtils = useStyleUtils();
    const {EmptyStateBackgroundImage} = useThemeIllustrations();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const driftStyle = useDriftStyle(shouldUseNarrowLayout);

    return (
        <Animated.View aria-hidden style={[StyleUtils.getReportWelcomeBackgroundImageStyle(shouldUseNarrowLayout), driftStyle]}>
            <EmptyStateBackgroundImage width="100%" height="100%" />
        </Animated.View>
    );
}
