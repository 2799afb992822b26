/*
 * Draws a strip at the bottom of the screen, as high as the bottom safe area padding, and only
 * where the insets point to soft keys.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useSafeAreaPaddings} from '@/hooks/layout/useSafeAreaPaddings';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Network} from '@/types';

/**
 * Kept outside the component so that each render passes the same selector. A missing network
 * record counts as online.
 */
const IS_OFFLINE = {selector: (network: Network | undefined) => !!network?.isOffline};

/** Paints what lies behind the soft keys of a phone. */
export function NavigationBar() {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {insets, paddingBottom} = useSafeAreaPaddings();
    const [isOffline] = useKorundWithSnapshot(KORUNDKEYS.NETWORK, IS_OFFLINE);

    if (StyleUtils.getNavigationBarType(insets) !== CONST.NAVIGATION_BAR_TYPE.SOFT_KEYS) {
        return null;
    }
    // Offline the strip takes the app's background, otherwise the translucent one.
    return <View style={[isOffline ? styles.appBG : styles.translucentNavigationBarBG, styles.stickToBottom, {height: paddingBottom}]} />;
}
