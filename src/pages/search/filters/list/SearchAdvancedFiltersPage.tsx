/*
 * Frames the list of filters with a header that offers a reset. The link is there only while
 * hasFilters finds something to clear, so grouping or columns alone don't bring it up.
 */
import {TextLink} from '@/components/kit/basics/TextLink';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {clearAdvancedFilters} from '@/libs/actions/Search';
import {useFilterForm} from '../form/useFilterForm';
import {hasFilters} from '../form/values';
import {FilterScreen} from '../parts/FilterScreen';
import {AdvancedSearchFilters} from './AdvancedSearchFilters';

export function SearchAdvancedFiltersPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // AdvancedSearchFilters reads the same shared form by itself, so a reset reaches the list
    // without any props.
    const form = useFilterForm();
    return (
        <FilterScreen testID="SearchAdvancedFiltersPage">
            <HeaderWithBackButton title={translate('search.filtersHeader')}>
                {hasFilters(form) && (
                    <TextLink style={styles.mr2} onPress={clearAdvancedFilters}>
                        {translate('search.resetFilters')}
                    </TextLink>
                )}
            </HeaderWithBackButton>
            <AdvancedSearchFilters />
        </FilterScreen>
    );
}
