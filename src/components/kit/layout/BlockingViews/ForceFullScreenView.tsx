import {type ReactNode, useEffect, useId} from 'react';
import {StyleSheet, View} from 'react-native';
import {CLOSED_IN, FocusTrapForScreen} from '@/components/kit/wrappers/FocusTrap';
import {Portal} from '@/components/kit/wrappers/Portal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useFullScreenBlockingView} from '@/hooks/overlays/useFullScreenBlockingView';

function FullScreen({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const key = useId();
    const isScreenFocused = useIsScreenFocused();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {addRouteKey, removeRouteKey} = useFullScreenBlockingView();

    useEffect(() => {
        addRouteKey(key);
        return () => removeRouteKey(key);
    }, [key, addRouteKey, removeRouteKey]);

    const cover = (
        <View role="status" style={[StyleSheet.absoluteFill, styles.appBG, styles.pointerEventsAuto]}>
            {children}
        </View>
    );
    // In a wide window a page is only one column. One that lies behind another must not cover that.
    return isScreenFocused && !isSmallScreenWidth ? (
        <Portal>
            <FocusTrapForScreen settings={CLOSED_IN}>{cover}</FocusTrapForScreen>
        </Portal>
    ) : (
        cover
    );
}

/** Lets a message take the whole window when what stands beside its page is of no use either. */
export function ForceFullScreenView({shouldForceFullScreen = false, children}: {shouldForceFullScreen?: boolean; children: ReactNode}) {
    return shouldForceFullScreen ? <FullScreen>{children}</FullScreen> : children;
}
