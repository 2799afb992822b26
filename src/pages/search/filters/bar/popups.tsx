import {createContext, use} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {SelectionListWithSections, UserSelectionListItem} from '@/components/kit/lists/SelectionList';
import {MultiSelectPopup, PopupFrame, SingleSelectPopup} from '@/components/kit/pickers/SelectPopups';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getCardFeedsForDisplay} from '@/libs/model/CardUtils';
import {isDateFilterKey} from '@/libs/model/SearchQueryUtils';
import type {SearchOption} from '@/libs/model/SearchUIUtils';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {DatePresetFilterBase} from '../editors/dates';
import {usePeopleChoice} from '../editors/people';
import {buildDateFields, useDateEditor} from '../editors/useDateEditor';
import {useWorkspaceChoices} from '../editors/workspaces';
import {buildChoiceFields, getChoices, getCurrencyChoices, isSingleChoice, readChoice} from '../form/choices';
import type {FilterKey} from '../form/table';
import {readList} from '../form/values';

const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

type Popup = {
    filterKey: FilterKey;
    label: string;
    /** The open search, as the form would hold it. */
    form: SearchAdvancedFiltersForm;
    onChange: (fields: SearchAdvancedFiltersForm) => void;
};

type PopupProps = Popup & {closeOverlay: () => void};

/** Rows of people are higher than those that the frame counts in, and a field stands above them. */
const PEOPLE_LIST = {flexShrink: 1, height: 380};
const POPUP_HEADER = {backgroundColor: 'transparent', height: 40};

function ChoicePopup({filterKey, label, form, onChange, closeOverlay, choices}: PopupProps & {choices: readonly SearchOption[]}) {
    // A typed value that is no choice here gets a row, to be unticked
    const chosen = readChoice(filterKey, form).map((value) => choices.find((choice) => choice.value === value) ?? {text: value, value});
    const isLong = choices.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    const items = [...new Set(isLong ? [...chosen, ...choices] : [...choices, ...chosen])];
    const change = (values: string[]) => onChange(buildChoiceFields(filterKey, values, form));
    return isSingleChoice(filterKey) ? (
        <SingleSelectPopup
            label={label}
            items={items}
            value={chosen[0] ?? null}
            closeOverlay={closeOverlay}
            onChange={(item) => change(item ? [item.value] : [])}
        />
    ) : (
        <MultiSelectPopup
            label={label}
            items={items}
            value={chosen}
            closeOverlay={closeOverlay}
            onChange={(picked) => change(picked.map(({value}) => value))}
        />
    );
}

function ListPopup(props: PopupProps) {
    const {translate} = useLocalize();
    const {filterKey, form} = props;
    const choices = useComputed(() => {
        if (filterKey === FILTER.FEED) {
            return Object.values(getCardFeedsForDisplay()).map(({id, name}) => ({text: name, value: id}));
        }
        return filterKey === FILTER.GROUP_CURRENCY ? getCurrencyChoices(readList(form, filterKey)) : getChoices(filterKey, form, translate);
    }, [filterKey, form, translate]);
    return <ChoicePopup {...props} choices={choices} />;
}

function WorkspacePopup(props: PopupProps) {
    return <ChoicePopup {...props} choices={useWorkspaceChoices(props.form)} />;
}

function DateSelectPopup({filterKey, label, form, onChange, closeOverlay}: PopupProps) {
    const {translate} = useLocalize();
    const editor = useDateEditor(filterKey, form);
    const modifier = editor.selectedModifier;
    const finish = (fields: SearchAdvancedFiltersForm) => {
        onChange(fields);
        closeOverlay();
    };
    return (
        <PopupFrame
            label={modifier ? undefined : label}
            onReset={modifier ? editor.clearDateValueOfSelectedDateModifier : () => finish(buildDateFields(filterKey))}
            onApply={modifier ? editor.setDateValueOfSelectedDateModifier : () => finish(buildDateFields(filterKey, editor.getDateValues()))}
        >
            {!!modifier && (
                <HeaderWithBackButton style={POPUP_HEADER} title={translate(`searchFilters.modifiers.${modifier}`)} onBackButtonPress={editor.leaveModifier} />
            )}
            <ScrollView>
                <DatePresetFilterBase editor={editor} />
            </ScrollView>
        </PopupFrame>
    );
}

function UserSelectPopup({filterKey, label, form, onChange, closeOverlay}: PopupProps) {
    const {accountIDs, listProps} = usePeopleChoice(readList(form, filterKey));
    const finish = (values: string[]) => {
        onChange({[filterKey]: values});
        closeOverlay();
    };
    return (
        <PopupFrame label={label} onReset={() => finish([])} onApply={() => finish(accountIDs)}>
            <View style={PEOPLE_LIST}>
                <SelectionListWithSections {...listProps} ListItem={UserSelectionListItem} />
            </View>
        </PopupFrame>
    );
}

/** A button takes its popup as a component. One made anew for each drawing would lose what has been ticked, so it learns of its filter here. */
export const PopupContext = createContext<Popup | undefined>(undefined);

export function FilterPopup({closeOverlay}: {closeOverlay: () => void}) {
    const popup = use(PopupContext);
    if (!popup) {
        return null;
    }
    const props = {...popup, closeOverlay};
    if (isDateFilterKey(popup.filterKey)) {
        return <DateSelectPopup {...props} />;
    }
    if (popup.filterKey === FILTER.FROM) {
        return <UserSelectPopup {...props} />;
    }
    return popup.filterKey === FILTER.POLICY_ID ? <WorkspacePopup {...props} /> : <ListPopup {...props} />;
}
