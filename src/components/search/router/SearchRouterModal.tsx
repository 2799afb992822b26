// This much of the router is in the first script, so that it opens at once and takes keys while the rest is on its way.
import {useEffect, useRef, useState} from 'react';
import {TextInput, type TextInputInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {ErrorBoundary} from '@/components/kit/layout/ErrorBoundary';
import {Modal} from '@/components/kit/overlays/Modal';
import {OptionsListSkeletonView} from '@/components/kit/status/Skeletons';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useSearchRouterContext} from '@/hooks/search/useSearchRouterContext';
import {runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {loadPhoneNumbers} from '@/platform/phoneNumbers';
import {SearchInputFrame} from './SearchInputFrame';
import {SearchRouterLayout} from './SearchRouterLayout';
import {useFocusAfterNav} from './useFocusAfterNav';

const {CENTERED_SMALL, FULLSCREEN} = CONST.MODAL.MODAL_TYPE;
/**
 * `flexShrink` lets the box get lower than its content in a short window. With the padding of 72
 * below, it reaches at most 632 from the top.
 */
const BOX = {maxHeight: 560, maxWidth: 600, flexShrink: 1};
/**
 * Holds the box at the top, so that the field doesn't shift as rows come and go beneath it, as it
 * would in a box centred by its height.
 */
const NEAR_THE_TOP = {justifyContent: 'flex-start', paddingTop: 72} as const;

/**
 * Resolves to the router's module only when the phone numbers are loaded as well, so the router
 * isn't drawn before them. If either fails, the whole load does.
 */
const lateRouter = createLateModule(async () => {
    const [router] = await Promise.all([import('./SearchRouter'), loadPhoneNumbers()]);
    return router;
});

/**
 * A plain field without painting, arrows or rows. Its text lives in the parent, because this
 * component goes away when the router arrives. It asks for focus itself, and the router does the
 * same for its own field, so the keyboard passes from one to the other.
 */
function StandInField({text, onChangeText, onSubmit}: {text: string; onChangeText: (text: string) => void; onSubmit: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const input = useRef<TextInputInstance>(null);
    useFocusAfterNav(input);
    return (
        <SearchInputFrame isFocused>
            <TextInput
                ref={input}
                value={text}
                onChangeText={onChangeText}
                onSubmitEditing={onSubmit}
                autoCapitalize="none"
                autoCorrect={false}
                aria-label={translate('common.search')}
                placeholder={translate('search.searchPlaceholder')}
                placeholderTextColor={theme.textSupporting}
                style={styles.searchRouterTextInput}
            />
        </SearchInputFrame>
    );
}

function RouterOrStandIn({onClose}: {onClose: () => void}) {
    const styles = useThemeStyles();
    const router = useLateModule(lateRouter);
    const [typedAhead, setTypedAhead] = useState({text: '', isSubmitted: false});
    if (router) {
        return <router.SearchRouter typedAhead={typedAhead} onClose={onClose} />;
    }
    // Enter is only noted, and an edit after it takes it back: "lunch", Enter and then another
    // letter leaves `isSubmitted` false, so an unfinished text isn't sent.
    const field = (
        <StandInField
            text={typedAhead.text}
            onChangeText={(text) => setTypedAhead({text, isSubmitted: false})}
            onSubmit={() => setTypedAhead(({text}) => ({text, isSubmitted: true}))}
        />
    );
    return (
        <SearchRouterLayout input={field} onClose={onClose}>
            <View style={styles.searchRouterSkeleton}>
                <OptionsListSkeletonView />
            </View>
        </SearchRouterLayout>
    );
}

/** A box near the top of a wide window, the whole screen on a phone. */
export function SearchRouterModal() {
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isSearchRouterDisplayed, closeSearchRouter} = useSearchRouterContext();
    // The context may have no close function, hence the optional call.
    const onClose = () => closeSearchRouter?.();

    // Fetched ahead, so that it opens without a connection too
    useEffect(() => runAfterFirstScreen(lateRouter.load), []);
    // The next one who signs in must not find it open
    useEffect(() => closeSearchRouter, [closeSearchRouter]);

    // The boundary lies inside the modal, so a crash while drawing the router leaves the modal and
    // its `onClose` working.
    return (
        <Modal
            isVisible={isSearchRouterDisplayed}
            type={isSmallScreenWidth ? FULLSCREEN : CENTERED_SMALL}
            onClose={onClose}
            animationIn="fadeIn"
            animationOutTiming={0}
            outerStyle={!isSmallScreenWidth && NEAR_THE_TOP}
            innerContainerStyle={!isSmallScreenWidth && BOX}
            enableEdgeToEdgeBottomSafeAreaPadding
            accessibilityLabel={translate('common.search')}
            testID="SearchRouter"
        >
            <ErrorBoundary errorMessage="Search router crash caught by error boundary">
                <RouterOrStandIn onClose={onClose} />
            </ErrorBoundary>
        </Modal>
    );
}
