/*
 * Shows a search icon button that opens the search router supplied by context. Where the context
 * offers no such function, nothing is drawn. The button drops its own focus before it opens the
 * router.
 */
import {useRef} from 'react';
import type {PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/Icon';
import {PressableWithoutFeedback} from '@/components/Pressable';
import {Tooltip} from '@/components/Tooltip';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useSearchRouterContext} from '@/hooks/useSearchRouterContext';
import {useTheme} from '@/hooks/useTheme';
import {useThemeStyles} from '@/hooks/useThemeStyles';

/**
 * Defined once so that the hook gets the same array on each render; as const keeps the icon name a
 * literal type instead of a plain string.
 */
const ICONS = ['MagnifyingGlass'] as const;

export type SearchButtonProps = {
    style?: StyleProp<ViewStyle>;
    shouldUseAutoHitSlop?: boolean;
};

/** Opens the search from anywhere. */
export function SearchButton({style, shouldUseAutoHitSlop = false}: SearchButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {openSearchRouter} = useSearchRouterContext();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const button = useRef<PressableInstance>(null);

    // This return has to stay below the hooks, because React needs them to run in the same order
    // on each render, also when the context gains or loses the function.
    if (!openSearchRouter) {
        return null;
    }
    return (
        <Tooltip text={translate('common.search')}>
            <PressableWithoutFeedback
                ref={button}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.search')}
                shouldUseAutoHitSlop={shouldUseAutoHitSlop}
                hoverStyle={styles.buttonHoveredBG}
                focusStyle={styles.focusRingInset}
                onPress={() => {
                    // Blurring first keeps the focus ring from staying on the button behind the
                    // search. The optional call covers a ref that is not attached.
                    button.current?.blur();
                    openSearchRouter();
                }}
                style={[styles.headerIconButton, style]}
                sentryLabel={CONST.SENTRY_LABEL.SEARCH.SEARCH_BUTTON}
                testID="searchButton"
            >
                <Icon src={icons.MagnifyingGlass} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
