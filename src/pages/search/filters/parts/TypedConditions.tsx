import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {updateAdvancedFilters} from '@/libs/actions/Search';
import type {FilterKey} from '../form/table';
import {getFilterTitle} from '../form/titles';
import {useFilterForm} from '../form/useFilterForm';
import {getRowKeyOfField, listSetFields} from '../form/values';

const {NOT_MODIFIER, REST_MODIFIER, REPORT_FIELD, SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

const isTyped = (field: string) => field.endsWith(NOT_MODIFIER) || field.endsWith(REST_MODIFIER) || field.startsWith(REPORT_FIELD.NOT_PREFIX);

/** What was typed for a filter and its page has no control for, such as an exclusion. It can only be taken away. */
export function TypedConditions({filterKey}: {filterKey: FilterKey}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const form = useFilterForm();
    const keys: readonly string[] = filterKey === FILTER.CARD_ID ? [filterKey, FILTER.FEED] : [filterKey];
    const typed = listSetFields(form).filter((field) => isTyped(field) && keys.includes(getRowKeyOfField(field)));
    const text = useComputed(
        () => getFilterTitle(filterKey, {...Object.fromEntries(Object.entries(form).filter(([field]) => isTyped(field))), type: form.type}, translate),
        [filterKey, form, translate],
    );
    if (!text) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pb3]}>
            <Text style={styles.flex1}>{text}</Text>
            <TextLink
                accessibilityLabel={translate('searchFilters.removeTyped', {value: text})}
                onPress={() => updateAdvancedFilters(Object.fromEntries(typed.map((field) => [field, null])))}
            >
                {translate('common.remove')}
            </TextLink>
        </View>
    );
}
