import {useRef} from 'react';
import type {NativeScrollEvent} from 'react-native';
import {View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {BelowHeader} from '@/components/kit/layout/BelowHeader';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {Search} from '@/components/search/list/Search';
import {TopBar} from '@/components/shell/TopBar';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {SearchTypeMenuPopover} from '@/pages/search/sidebar/SearchTypeMenuPopover';
import {StyleVariables} from '@/styles';
import type {SearchQueryJSON} from '@/types';
import {SearchPageBar} from './SearchPageBar';
import {SearchPageFooter} from './SearchPageFooter';
import {SearchPageQueryInput} from './SearchPageQueryInput';
import {SearchQueryNote} from './SearchQueryNote';
import {getTopBarMove} from './topBarMove';
import {useIsSearching} from './useRouteQuery';
import type {SearchLayoutProps} from './useShownSearch';

const ANIMATION_DURATION_IN_MS = 300;
const {minimalTopBarOffset, searchHeaderDefaultOffset} = StyleVariables;
const HEADER_HEIGHT = searchHeaderDefaultOffset - minimalTopBarOffset;

function SelectionHeader({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const {translate} = useLocalize();
    const {clearSelectedTransactions} = useSearchActions();
    const endSelection = () => {
        clearSelectedTransactions();
        turnOffMobileSelectionMode();
    };
    useHandleBackButton(() => {
        endSelection();
        return true;
    });
    return (
        <>
            <HeaderWithBackButton title={translate('searchPage.selectMultiple')} onBackButtonPress={endSelection} />
            <SearchPageBar queryJSON={queryJSON} isSelectionModeEnabled />
        </>
    );
}

export function SearchPageNarrow({onScroll, ...props}: SearchLayoutProps) {
    const {queryJSON, shouldCalculateTotals, isSelectionModeEnabled, initialOffset = 0} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {windowHeight} = useWindowDimensions();
    const isSearching = useIsSearching(queryJSON.hash);
    const topBarOffset = useSharedValue<number>(searchHeaderDefaultOffset);
    const scrollOffset = useRef(initialOffset);
    const sliding = useAnimatedStyle(() => ({transform: [{translateY: topBarOffset.get()}]}));

    const followScroll = (event: NativeScrollEvent) => {
        onScroll(event);
        const {y} = event.contentOffset;
        const heights = {contentHeight: event.contentSize.height, visibleHeight: event.layoutMeasurement.height, windowHeight};
        const move = getTopBarMove(topBarOffset.get(), {y, previousY: scrollOffset.current, ...heights});
        scrollOffset.current = y;
        if (move) {
            topBarOffset.set(move.isAnimated ? withTiming(move.offset, {duration: ANIMATION_DURATION_IN_MS}) : move.offset);
        }
    };

    const header = isSelectionModeEnabled ? (
        <SelectionHeader queryJSON={queryJSON} />
    ) : (
        <TopBar breadcrumbLabel={translate('common.reports')} shouldDisplayHelpButton shouldShowLoadingBar={isSearching} />
    );

    return (
        <BelowHeader header={header}>
            <View style={[styles.flex1, styles.overflowHidden]}>
                {!isSelectionModeEnabled && (
                    <Animated.View style={[styles.stickToTop, styles.appBG, styles.searchTopBarZIndexStyle, {minHeight: HEADER_HEIGHT}, sliding]}>
                        <View style={[styles.flexRow, styles.alignItemsStart, styles.gap2, styles.ph5, styles.pv1, styles.searchTopBarZIndexStyle]}>
                            <SearchTypeMenuPopover queryJSON={queryJSON} />
                            <SearchPageQueryInput queryJSON={queryJSON} />
                        </View>
                        <SearchPageBar queryJSON={queryJSON} />
                    </Animated.View>
                )}
                <Search
                    {...props}
                    topInset={isSelectionModeEnabled ? 0 : HEADER_HEIGHT}
                    onScroll={followScroll}
                    // Only a scroll would bring back the field and the menu.
                    onEmpty={() => topBarOffset.set(searchHeaderDefaultOffset)}
                />
            </View>
            <SearchQueryNote queryJSON={queryJSON} />
            <SearchPageFooter hash={queryJSON.hash} shouldCalculateTotals={shouldCalculateTotals} />
        </BelowHeader>
    );
}
