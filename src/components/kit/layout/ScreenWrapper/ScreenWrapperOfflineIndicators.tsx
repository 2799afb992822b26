import {type StyleProp, View, type ViewStyle} from 'react-native';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** The rows behind it may shimmer through, but not mix with its text. */
const TRANSLUCENT_OPACITY = 0.92;

type ScreenWrapperOfflineIndicatorsProps = {
    style?: StyleProp<ViewStyle>;
    isOverContent: boolean;
    isTranslucent: boolean;
    addBottomSafeAreaPadding: boolean;
};

/** The offline indicator at the end of a screen: below its content, or over it where that reaches the edge. */
export function ScreenWrapperOfflineIndicators({style, isOverContent, isTranslucent, addBottomSafeAreaPadding}: ScreenWrapperOfflineIndicatorsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {isSmallScreenWidth} = useResponsiveLayout();

    if (!isOverContent) {
        return <OfflineIndicator style={[!isSmallScreenWidth && styles.pb2, style]} addBottomSafeAreaPadding={addBottomSafeAreaPadding} />;
    }
    return (
        <View style={[styles.stickToBottom, styles.pointerEventsNone]}>
            <OfflineIndicator
                style={[isTranslucent ? StyleUtils.getBackgroundColorWithOpacityStyle(theme.appBG, TRANSLUCENT_OPACITY) : styles.appBG, style]}
                addBottomSafeAreaPadding={addBottomSafeAreaPadding}
            />
        </View>
    );
}
