/*
 * Shows selection lists with several kinds of rows, and supplies LiveList for examples elsewhere.
 * LiveList, LiveSections and SelectionMode each keep the chosen keys in state of their own: a
 * press goes through toggle into that state and comes back to the list as its selection. Search
 * text, where there is any, is kept beside the choice and narrows only what is drawn. Choices are
 * matched by keyForList, so keys must be unique within a list.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {
    CustomListHeader,
    InviteMemberListItem,
    type ListItem,
    type ListItemComponent,
    ListItemRightCaretWithLabel,
    MemberRightIcon,
    MultiSelectListItem,
    RadioListItem,
    SectionListUserListItem,
    SelectionList,
    type SelectionListProps,
    SelectionListWithSections,
    SingleSelectListItem,
    TableListItem,
    UserListItem,
} from '@/components/kit/lists/SelectionList';
import {SelectionListWithModal} from '@/components/kit/lists/SelectionListWithModal';
import {useHandleSelectionMode} from '@/hooks/lists/useHandleSelectionMode';
import {useMobileSelectionMode} from '@/hooks/lists/useMobileSelectionMode';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import type {Family} from '../types';

const nothing = () => {};

const CATEGORIES = ['Advertising', 'Benefits', 'Car', 'Equipment', 'Fees', 'Home office', 'Insurance', 'Meals', 'Professional services', 'Travel'];
/**
 * The text doubles as the key, so no category may be listed twice.
 */
const categories: ListItem[] = CATEGORIES.map((text) => ({keyForList: text, text}));

const PEOPLE = [
    ['Amara Okafor', 'amara@orchardlane.test'],
    ['Jonas Lindqvist', 'jonas@orchardlane.test'],
    ['Mei Tanaka', '+15005550006@sms.ledgerra.com'],
    ['Priya Raman', 'priya@orchardlane.test'],
    ['Tomás Herrera', 'tomas@orchardlane.test'],
] as const;
/**
 * The login or phone number is the key, since two people may share a name. Ids start at 1, so
 * Amara is 1 and Tomás is 5, and the icon and its picture use the same number.
 */
const people: ListItem[] = PEOPLE.map(([text, alternateText], index) => ({
    keyForList: alternateText,
    text,
    alternateText,
    icons: [{type: CONST.ICON_TYPE_AVATAR, id: index + 1, name: text, source: getAvatar({accountID: index + 1})}],
}));

/** A list whose choice can be tried out. */
export function LiveList({
    data: startData,
    height = 320,
    isMultiple = false,
    ...props
}: Omit<SelectionListProps<ListItem>, 'onSelectRow'> & {height?: number; isMultiple?: boolean}) {
    // The isSelected flags of the data are read once, when the list mounts: the states below give
    // ['selected']. After that the choice lives here, and new flags from the caller have no
    // effect.
    const [chosen, setChosen] = useState(() => startData.filter(({isSelected}) => isSelected).map(({keyForList}) => keyForList));
    const [text, setText] = useState('');
    // An empty search keeps every item that has a text, as each string includes ''; an item
    // without one is dropped. With the categories, 'in' leaves Advertising and Insurance. The
    // choice is applied after the filter and overrides the item's own flag, so a chosen row that
    // was filtered out is still chosen when it returns.
    const data = startData
        .filter((item) => item.text?.toLowerCase().includes(text.toLowerCase()))
        .map((item) => ({...item, isSelected: chosen.includes(item.keyForList)}));
    // With a single choice the new key replaces the old one, and pressing the chosen row again
    // leaves it chosen.
    const toggle = ({keyForList}: ListItem) => {
        if (!isMultiple) {
            setChosen([keyForList]);
        } else {
            // With 'Car' and 'Fees' chosen, pressing 'Fees' leaves 'Car', while pressing 'Meals'
            // appends it. Both branches build a new array, which React needs to notice the change.
            setChosen(chosen.includes(keyForList) ? chosen.filter((key) => key !== keyForList) : [...chosen, keyForList]);
        }
    };
    // The caller's props are spread first, so they can't replace the live data or the press
    // handler. For textInputOptions it is the other way round: the caller's options come last and
    // win over the defaults. Without textInputOptions the expression is undefined and the list
    // gets none.
    return (
        <Frame height={height}>
            <SelectionList
                {...props}
                data={data}
                canSelectMultiple={isMultiple}
                onSelectRow={toggle}
                textInputOptions={
                    props.textInputOptions && {
                        shouldAutoFocus: false,
                        value: text,
                        onChangeText: setText,
                        headerMessage: data.length ? '' : 'No results found',
                        ...props.textInputOptions,
                    }
                }
            />
        </Frame>
    );
}

/**
 * The negative margins pull the list out by 20 at the sides and 8 above and below. LiveList may
 * use this constant before its declaration because its body runs only when rendered, after the
 * module has loaded.
 */
const Frame = ({height, children}: {height: number; children: ReactNode}) => (
    <View style={{height, marginHorizontal: -20, marginVertical: -8}}>{children}</View>
);

function LiveSections({isMultiple = false}: {isMultiple?: boolean}) {
    const [chosen, setChosen] = useState<readonly string[]>([]);
    const [text, setText] = useState('');
    const toggle = ({keyForList}: ListItem) => {
        if (!isMultiple) {
            setChosen([keyForList]);
        } else {
            setChosen(chosen.includes(keyForList) ? chosen.filter((key) => key !== keyForList) : [...chosen, keyForList]);
        }
    };
    // Each section is filtered after the split, so nobody moves between them. Typing 'an' empties
    // Recents and leaves Mei Tanaka and Priya Raman in Contacts. Logins and numbers are not
    // searched.
    const find = (rows: readonly ListItem[]) => rows.filter((row) => row.text?.toLowerCase().includes(text.toLowerCase()));
    const sections = [
        {title: 'Recents', data: find(people.slice(0, 2))},
        {title: 'Contacts', data: find(people.slice(2))},
    ];
    // Selection is answered by isSelected here, not by a flag on each item as in LiveList. The box
    // for all clears the choice if anything is chosen, even one row; otherwise it takes all five
    // people, whatever the search text.
    return (
        <Frame height={440}>
            <SelectionListWithSections
                sections={sections}
                ListItem={isMultiple ? TableListItem : SectionListUserListItem}
                canSelectMultiple={isMultiple}
                isSelected={({keyForList}) => chosen.includes(keyForList)}
                onSelectAll={isMultiple ? () => setChosen(chosen.length ? [] : people.map(({keyForList}) => keyForList)) : undefined}
                customListHeader={isMultiple && <CustomListHeader canSelectMultiple leftHeaderText="Member" rightHeaderText="Role" shouldShowRightCaret />}
                shouldShowRightCaret={isMultiple}
                onCheckboxPress={toggle}
                onSelectRow={toggle}
                textInputLabel={isMultiple ? undefined : 'Name, email, or phone number'}
                textInputAutoFocus={false}
                textInputValue={text}
                onChangeText={setText}
            />
        </Frame>
    );
}

/** On a phone a long press on a row offers to select several. */
function SelectionMode() {
    const [chosen, setChosen] = useState<readonly string[]>([]);
    const isSelecting = useMobileSelectionMode();
    useHandleSelectionMode(chosen);
    // The item is optional, and a call without one leaves the choice as it is.
    const toggle = (item?: ListItem) => {
        const key = item?.keyForList;
        if (key) {
            setChosen(chosen.includes(key) ? chosen.filter((chosenKey) => chosenKey !== key) : [...chosen, key]);
        }
    };
    // A long press calls toggle through onTurnOnSelectionMode, so the row that was held becomes
    // chosen. An ordinary press toggles only while isSelecting is true and does nothing before
    // that.
    return (
        <Frame height={360}>
            <SelectionListWithModal
                sections={[{data: people}]}
                ListItem={TableListItem}
                canSelectMultiple={isSelecting}
                selectedItems={chosen}
                turnOnSelectionModeOnLongPress
                onTurnOnSelectionMode={toggle}
                onCheckboxPress={toggle}
                onSelectRow={(item) => isSelecting && toggle(item)}
            />
        </Frame>
    );
}

const states: ListItem[] = [
    {keyForList: 'plain', text: 'Plain'},
    {keyForList: 'selected', text: 'Selected', isSelected: true},
    {keyForList: 'disabled', text: 'Disabled', isDisabled: true},
    {keyForList: 'two', text: 'Two lines', alternateText: 'Said a little more quietly'},
    {keyForList: 'waiting', text: 'Waits for the connection', pendingAction: 'add'},
    {keyForList: 'error', text: 'Refused by the server', pendingAction: 'update', errors: {1: 'This name is taken. Choose another one.'}},
    {keyForList: 'long', text: 'A title that is a good deal longer than the place that it has been given in this row'},
];

/**
 * Takes a row component and returns a render function, not an element. The rows and the height
 * stay the same, so the kinds of rows can be compared.
 */
const showStates =
    (Row: ListItemComponent<ListItem>, isMultiple = false) =>
    () => <LiveList height={440} data={states} ListItem={Row} isMultiple={isMultiple} onDismissError={nothing} />;

export const selectionLists: Family = {
    name: 'SelectionLists',
    examples: [
        {name: 'Radio rows', render: showStates(RadioListItem)},
        {name: 'Single selection', render: showStates(SingleSelectListItem)},
        {name: 'Several choices', render: showStates(MultiSelectListItem, true)},
        {
            name: 'With a search field and a button',
            render: () => (
                <LiveList
                    height={440}
                    data={categories}
                    ListItem={RadioListItem}
                    textInputOptions={{label: 'Find a category'}}
                    confirmButtonOptions={{showButton: true, text: 'Save', onConfirm: nothing}}
                />
            ),
        },
        {
            name: 'Nothing found',
            // The fixed value wins over LiveList's own text, so the field keeps showing 'zebra'
            // whatever is typed.
            render: () => (
                <LiveList
                    height={440}
                    data={[]}
                    ListItem={RadioListItem}
                    textInputOptions={{label: 'Find a category', value: 'zebra', headerMessage: 'No results found'}}
                />
            ),
        },
        {
            name: 'Loading',
            render: () => (
                <LiveList
                    height={440}
                    data={[]}
                    ListItem={UserListItem}
                    showLoadingPlaceholder
                    shouldUseUserSkeletonView
                    isLoadingNewOptions
                    textInputOptions={{label: 'Name, email, or phone number'}}
                />
            ),
        },
        {
            name: 'People',
            render: () => (
                <LiveList
                    height={360}
                    data={people.map((person, index) => ({...person, isSelected: index === 1, shouldShowRightCaret: true}))}
                    ListItem={UserListItem}
                />
            ),
        },
        {
            name: 'Members with roles',
            // Amara's checkbox is disabled and Mei starts chosen. The owner is Amara's login, so
            // in the first row owner and login are equal. The roles cover indexes 0 to 2; the last
            // two people get undefined.
            render: () => (
                <LiveList
                    isMultiple
                    height={360}
                    ListItem={UserListItem}
                    data={people.map((person, index) => ({
                        ...person,
                        isSelected: index === 2,
                        isDisabledCheckbox: index === 0,
                        rightElement: <MemberRightIcon owner={PEOPLE[0][1]} login={PEOPLE[index]?.[1]} role={['', 'admin', 'auditor'][index]} />,
                    }))}
                />
            ),
        },
        {
            name: 'Inviting people',
            render: () => (
                <LiveList isMultiple height={360} ListItem={InviteMemberListItem} data={people.map((person, index) => ({...person, isSelected: index < 2}))} />
            ),
        },
        {name: 'Sections', render: () => <LiveSections />},
        {name: 'Sections with a box for all', render: () => <LiveSections isMultiple />},
        {name: 'A long press selects several', render: () => <SelectionMode />},
        {
            name: 'Labels and carets',
            // The labels count 2, 5, 8, 11, 14 and 17 tags, so their widths differ.
            render: () => (
                <LiveList
                    height={360}
                    ListItem={RadioListItem}
                    data={categories.slice(0, 6).map((category, index) => ({
                        ...category,
                        rightElement: <ListItemRightCaretWithLabel labelText={`${index * 3 + 2} tags`} shouldShowCaret />,
                    }))}
                />
            ),
        },
    ],
};
