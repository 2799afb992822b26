/*
 * Draws the magnifying glass button that opens the search, with a tooltip and a translated label.
 * A press first passes the session's check, and only then does `open` run: it drops the focus,
 * starts the measurements and calls the router from the context. Where the context offers no such
 * function, nothing is drawn.
 */
import {useRef} from 'react';
import type {PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchRouterContext} from '@/hooks/search/useSearchRouterContext';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {Performance, TelemetrySpans, Timing} from '@/libs/services/telemetry';
import {LedgerraIcons} from '@/styles';

const {OPEN_SEARCH} = CONST.TIMING;
const {SPAN_OPEN_SEARCH_ROUTER: SPAN} = CONST.TELEMETRY;

export type SearchButtonProps = {
    style?: StyleProp<ViewStyle>;
    /**
     * Off by default, unlike the other buttons of this kit that always ask for the larger touch
     * area.
     */
    shouldUseAutoHitSlop?: boolean;
};

/** Opens the search from anywhere. */
export function SearchButton({style, shouldUseAutoHitSlop = false}: SearchButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {openSearchRouter} = useSearchRouterContext();
    // Held only so that `open` can take the focus off the button.
    const button = useRef<PressableInstance>(null);

    // Has to stay below the hooks, because React needs the same hooks in the same order on every
    // render.
    if (!openSearchRouter) {
        return null;
    }
    // The three measurements start before `openSearchRouter`, so that the work of opening counts
    // in them. They are only started here, and nothing in this component ends them. The blur comes
    // first, so the button no longer holds the focus when the search opens.
    const open = () => {
        button.current?.blur();
        Timing.start(OPEN_SEARCH);
        Performance.markStart(OPEN_SEARCH);
        TelemetrySpans.startSpan(SPAN, {name: SPAN, op: SPAN});
        openSearchRouter();
    };
    return (
        <Tooltip text={translate('common.search')}>
            <PressableWithoutFeedback
                ref={button}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.search')}
                shouldUseAutoHitSlop={shouldUseAutoHitSlop}
                hoverStyle={styles.buttonHoveredBG}
                focusStyle={styles.focusRingInset}
                onPress={() => callFunctionIfActionIsAllowed(open)()}
                style={[styles.headerIconButton, style]}
                sentryLabel={CONST.SENTRY_LABEL.SEARCH.SEARCH_BUTTON}
                testID="searchButton"
            >
                <Icon src={LedgerraIcons.MagnifyingGlass} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
