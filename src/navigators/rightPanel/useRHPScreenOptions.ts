import {CardStyleInterpolators} from '@react-navigation/stack';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {InternalPlatformAnimations, type PlatformStackScreenOptions} from '../platformStack';

/** How the panel's own screens are shown: narrower ones leave the wider one beneath them in sight. */
export function useRHPScreenOptions(): PlatformStackScreenOptions {
    const {isSmallScreenWidth} = useResponsiveLayout();
    return {
        headerShown: false,
        animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT,
        isTransparent: !isSmallScreenWidth,
        web: {cardStyle: {backgroundColor: 'transparent', height: '100%'}, cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS},
    };
}
