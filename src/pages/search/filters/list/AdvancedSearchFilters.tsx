/*
 * Shows the filters that suit the chosen type, grouped in sections, with buttons to save the
 * search or view its results. The shared form is the single source: the rows with their titles and
 * the query are both derived from it, so a value saved on a filter's page shows up here without
 * being passed along. Saving names the search after its rows and then goes on to the results just
 * as viewing does.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {saveSearch} from '@/libs/actions/Search';
import {buildSearchQueryJSON, getCurrentSearchQueryJSON, getUserFriendlyKey} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {Growl} from '@/libs/ui/Growl';
import {ROUTES} from '@/ROUTES';
import {SearchFilterAvailability} from '../form/availability';
import {buildQueryOfForm} from '../form/query';
import {nameSearch} from '../form/searchName';
import {FILTER_NAMES, type FilterKey, getFilterSections} from '../form/table';
import {getFilterTitle} from '../form/titles';
import {useFilterForm} from '../form/useFilterForm';
import {hasFilters, readType} from '../form/values';
import {showResults} from '../navigation';
import {FilterRows} from '../parts/FilterRows';

/**
 * The route carries the user-friendly form of the key, not the key itself, so whatever reads the
 * route has to translate it back.
 */
const openFilter = (key: FilterKey) => Navigation.navigate(ROUTES.SEARCH_ADVANCED_FILTERS.getRoute(getUserFriendlyKey(key)));

/** Every filter of the chosen type with its value, and what can be done with them all. */
export function AdvancedSearchFilters() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const form = useFilterForm();
    // Availability is applied to the sections of the type, so a change of type in the form can
    // change which rows exist as well as their titles.
    const sections = useComputed(
        () =>
            SearchFilterAvailability(getFilterSections(readType(form)), form).map(({titleKey, keys}) => ({
                title: translate(titleKey),
                rows: keys.map((key) => ({key, description: translate(FILTER_NAMES[key]), title: getFilterTitle(key, form, translate)})),
            })),
        [form, translate],
    );
    const query = useComputed(() => buildQueryOfForm(form, getCurrentSearchQueryJSON(), translate), [form, translate]);
    // If the query can't be parsed there is no hash to look up, and the button for saving is not
    // shown.
    const queryJSON = buildSearchQueryJSON(query);
    const [savedSearches] = useKorund(KORUNDKEYS.SAVED_SEARCHES);
    // Saved searches are stored under the hash of their query, so a search counts as saved
    // whatever its name is.
    const saved = queryJSON && savedSearches?.[queryJSON.hash];
    // One that is waiting for deletion counts as not saved, so the same search can be saved again.
    // The button also appears for grouping alone, which hasFilters leaves out and the form's
    // groupBy adds back.
    const isSaved = !!saved && saved.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    // The results are opened from the callback of dismissModal, not beside it, so that the two
    // navigations don't compete. showResults does nothing if the open search has the same hash.
    const viewResults = () => Navigation.dismissModal({callback: () => showResults(query)});

    return (
        <>
            <ScrollView contentContainerStyle={styles.pb3}>
                {sections.map(({title, rows}, index) => (
                    <View key={title} style={index > 0 && [styles.borderTop, styles.mt3, styles.pt3]}>
                        {sections.length > 1 && (
                            <Text role="heading" aria-level={2} style={[styles.textStrong, styles.ph5, styles.pv2]}>
                                {title}
                            </Text>
                        )}
                        <FilterRows rows={rows} onPress={openFilter} />
                    </View>
                ))}
            </ScrollView>
            <FixedFooter style={[styles.gap3, styles.pt3]}>
                {!!queryJSON && !isSaved && (hasFilters(form) || !!form.groupBy) && (
                    <Button
                        large
                        text={translate('searchFilters.saveSearch')}
                        onPress={() => {
                            // Rows whose title is the word for All say nothing about the search,
                            // so they are kept out of its name.
                            const newName = nameSearch(sections.flatMap(({rows}) => rows.filter(({title}) => title !== translate('common.all'))));
                            saveSearch({queryJSON, newName});
                            Growl.success(translate('searchFilters.saved', {name: newName}));
                            viewResults();
                        }}
                    />
                )}
                <Button large success pressOnEnter text={translate('searchFilters.viewResults')} onPress={viewResults} />
            </FixedFooter>
        </>
    );
}
