import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {DropdownButton} from '@/components/kit/buttons/DropdownButton';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {close} from '@/libs/actions/Modal';
import {setAdvancedFiltersFromQuery} from '@/libs/actions/Search';
import {buildFilterFormValuesFromQuery, buildSearchQueryJSON, FILTER_KEYS, isFilterSupported} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {webStyle} from '@/styles';
import type {SearchQueryJSON} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {buildChangedQuery} from '../form/query';
import type {FilterKey} from '../form/table';
import {openFilters, showResults} from '../navigation';
import {getBarItems} from './barItems';
import {FilterPopup, PopupContext} from './popups';

/** In a wide window longer values give way, so that more buttons stay in sight. Enough is left of each to tell it. */
const SHORT_VALUE_LENGTH = 14;
const LETTER_WIDTH = 7;
const PADDING_AND_CARET = 44;
const getShrinking = (label: string, widest: number) => ({
    flexShrink: 1,
    minWidth: Math.min(widest, (label.length + SHORT_VALUE_LENGTH) * LETTER_WIDTH + PADDING_AND_CARET),
});
/** Buttons that there is no room for fade away towards the end, where more can be scrolled into sight. What lies there otherwise is empty. */
const FADE_WIDTH = 24;
const FADING_END = webStyle({maskImage: `linear-gradient(to right, black calc(100% - ${FADE_WIDTH}px), transparent)`});

/** Each search has a bar of its own. In the next one, the button that led to it gets the keyboard back. */
let lastChange: {filterKey: FilterKey; hash: number | undefined} | undefined;

function noteChange(change: typeof lastChange): void {
    lastChange = change;
}

/** The filters that are changed most, each with its popup, and the way to all others. */
export function SearchFiltersBar({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isLargeScreenWidth} = useResponsiveLayout();
    const form = useComputed(() => buildFilterFormValuesFromQuery(queryJSON), [queryJSON]);
    const {items, hiddenCount} = useComputed(() => getBarItems(form, translate), [form, translate]);
    const [changedKey] = useState(() => (lastChange?.hash === queryJSON.hash ? lastChange.filterKey : undefined));
    useEffect(() => noteChange(undefined), []);

    // A popup that closes takes a step back in a phone's browser, and would take the new search along
    const change = (filterKey: FilterKey, fields: SearchAdvancedFiltersForm) =>
        close(() => {
            const query = buildChangedQuery(queryJSON, fields, translate);
            noteChange({filterKey, hash: buildSearchQueryJSON(query)?.hash});
            showResults(query);
        });
    const [end, setEnd] = useState(0);
    const [room, setRoom] = useState(0);
    const isCutOff = !shouldUseNarrowLayout && end > room + 1;
    const openColumns = () => {
        setAdvancedFiltersFromQuery(queryJSON);
        Navigation.navigate(ROUTES.SEARCH_COLUMNS);
    };

    const look = {small: true, innerStyles: styles.dropdownButton, textStyles: styles.labelStrong};
    const wayToAll = (
        <>
            <Button
                {...look}
                icon="Filters"
                text={hiddenCount > 0 ? translate('searchFilters.withCount', {number: hiddenCount}) : translate('search.filtersHeader')}
                onPress={() => openFilters(queryJSON)}
            />
            {/* In less room there are cards, which have no columns */}
            {isLargeScreenWidth && isFilterSupported(FILTER_KEYS.COLUMNS, queryJSON.type) && (
                <Button {...look} text={translate('searchFilters.columns')} onPress={openColumns} />
            )}
        </>
    );

    const row = [styles.flexRow, styles.alignItemsCenter, styles.gap2];
    return (
        <View testID="SearchFiltersBar" role="group" aria-label={translate('search.filtersHeader')} style={[styles.flexRow, styles.w100]}>
            <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                style={[styles.flexGrow0, styles.flexShrink1, isCutOff && FADING_END]}
                onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)}
                contentContainerStyle={[
                    row,
                    styles.pv1,
                    styles.pl5,
                    shouldUseNarrowLayout ? styles.pr5 : [{paddingRight: isCutOff ? FADE_WIDTH : 0}, styles.flexShrink1],
                ]}
            >
                {items.map(({filterKey, label, value}) => (
                    <PopupContext key={filterKey} value={{filterKey, label, form, onChange: (fields) => change(filterKey, fields)}}>
                        <View style={!shouldUseNarrowLayout && value.length > SHORT_VALUE_LENGTH && getShrinking(label, styles.dropdownButton.maxWidth)}>
                            <DropdownButton label={label} value={value} PopoverComponent={FilterPopup} autoFocus={filterKey === changedKey} />
                        </View>
                    </PopupContext>
                ))}
                {shouldUseNarrowLayout ? wayToAll : <View onLayout={({nativeEvent}) => setEnd(nativeEvent.layout.x)} />}
            </ScrollView>
            {/* A mouse scrolls sideways badly, so these stay in sight */}
            {!shouldUseNarrowLayout && <View style={[row, styles.pr5]}>{wayToAll}</View>}
        </View>
    );
}
