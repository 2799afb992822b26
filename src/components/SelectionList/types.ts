import type {ComponentType, ReactElement, ReactNode, Ref} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {AvatarIcon} from '@/components/ReportActionAvatars';
import type {ScrollViewProps} from '@/components/ScrollView';
import type {TextInputProps, TextInputRef} from '@/components/TextInput';
import type {Errors, PendingAction} from '@/types';

/** What a list knows of a row. Callers add what their rows and handlers need. */
export type ListItem = {
    /** Unique in its list. */
    keyForList: string;
    text?: string;
    alternateText?: string | null;
    isSelected?: boolean;
    /** Some of what the row stands for is selected. */
    isIndeterminate?: boolean;
    isDisabled?: boolean;
    /** The row can be pressed, its checkbox cannot. */
    isDisabledCheckbox?: boolean;
    isBold?: boolean;
    /** False: the caret looks as if nothing happened on a press. */
    isInteractive?: boolean;
    leftElement?: ReactNode;
    rightElement?: ReactNode;
    shouldShowRightCaret?: boolean;
    shouldShowRightIcon?: boolean;
    /** Set by the list on a row that it points out. */
    shouldAnimateInHighlight?: boolean;
    icons?: readonly AvatarIcon[];
    reportID?: string;
    accountID?: number;
    login?: string | null;
    policyID?: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
};

/** More of a row at its right end: the same for all, or one made for each. */
export type RightHandSideComponent<Item extends ListItem> = ReactNode | ((item: Item, isFocused?: boolean) => ReactNode);

/** What the lists give to their rows. */
export type ListItemProps<Item extends ListItem> = {
    item: Item;
    keyForList?: string;
    /** The arrow keys or the keyboard's focus are on the row. */
    isFocused?: boolean;
    isDisabled?: boolean;
    showTooltip?: boolean;
    canSelectMultiple?: boolean;
    onSelectRow: (item: Item) => void;
    onCheckboxPress?: (item: Item) => void;
    onLongPressRow?: (item: Item) => void;
    onDismissError?: (item: Item) => void;
    onFocus?: () => void;
    /** The Tab key stops here; the arrow keys lead to the other rows. */
    isTabStop?: boolean;
    /** The browser's focus follows the arrow keys. */
    shouldSyncFocus?: boolean;
    shouldPreventEnterKeySubmit?: boolean;
    /** A press leaves the focus where it is, for example in the search field. */
    shouldPreventDefaultFocusOnSelectRow?: boolean;
    shouldUseDefaultRightHandSideCheckmark?: boolean;
    rightHandSideComponent?: RightHandSideComponent<Item>;
    isMultilineSupported?: boolean;
    isAlternateTextMultilineSupported?: boolean;
    alternateTextNumberOfLines?: number;
    shouldIgnoreFocus?: boolean;
    shouldHighlightSelectedItem?: boolean;
    shouldDisableHoverStyle?: boolean;
    shouldStopMouseLeavePropagation?: boolean;
    shouldShowRightCaret?: boolean;
    /** The list holds more than options, such as errors that can be dismissed, so its rows are buttons for a screen reader. */
    isInPlainList?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
    pressableStyle?: StyleProp<ViewStyle>;
    titleStyles?: StyleProp<TextStyle>;
    titleContainerStyles?: StyleProp<ViewStyle>;
    /** How recordings of a session treat the second line. */
    forwardedFSClass?: string;
};

export type ListItemComponent<Item extends ListItem> = ComponentType<ListItemProps<Item>>;

export type TextInputOptions = Pick<TextInputProps, 'autoCorrect' | 'iconLeft' | 'inputMode' | 'shouldInterceptSwipe'> & {
    label?: string;
    hint?: string;
    placeholder?: string;
    value?: string;
    /** Filtering is the caller's work. */
    onChangeText?: (text: string) => void;
    maxLength?: number;
    headerMessage?: string;
    headerMessageStyle?: StyleProp<ViewStyle>;
    errorText?: string;
    /** The field scrolls away with the rows. */
    shouldBeInsideList?: boolean;
};

export type Section<Item extends ListItem> = {
    title?: string;
    data?: readonly Item[];
    isDisabled?: boolean;
    /** False: the section is left out. */
    shouldShow?: boolean;
    /** Rows in the sections before. The list counts them itself. */
    indexOffset?: number;
    CustomSectionHeader?: ComponentType<{section: Section<Item>}>;
};

export type ConfirmButtonOptions = {
    showButton?: boolean;
    text?: string;
    onConfirm?: () => void;
    style?: StyleProp<ViewStyle>;
    isDisabled?: boolean;
};

export type SelectionListHandle = {
    scrollToIndex: (index: number, animated?: boolean) => void;
    focusTextInput: () => void;
    /** Empties the search field, as after a choice from the results. */
    clearInputAfterSelect?: () => void;
    /** Points rows out for a moment and scrolls to the first of them. */
    scrollAndHighlightItem?: (keys: readonly string[]) => void;
};

export type RowOptions<Item extends ListItem> = Pick<
    ListItemProps<Item>,
    | 'onDismissError'
    | 'rightHandSideComponent'
    | 'shouldDisableHoverStyle'
    | 'shouldHighlightSelectedItem'
    | 'shouldIgnoreFocus'
    | 'shouldPreventDefaultFocusOnSelectRow'
    | 'shouldUseDefaultRightHandSideCheckmark'
>;

export type SelectionListProps<Item extends ListItem> = RowOptions<Item> & {
    data: readonly Item[];
    /** The component that draws a row. */
    ListItem: ListItemComponent<Item>;
    onSelectRow: (item: Item) => void;
    canSelectMultiple?: boolean;
    isDisabled?: boolean;

    /** The search field. Without it the list has none. */
    textInputOptions?: TextInputOptions;
    shouldShowTextInput?: boolean;
    isLoadingNewOptions?: boolean;
    /** Rows are on their way. */
    showLoadingPlaceholder?: boolean;
    /** The placeholder has the round pictures of people. */
    shouldUseUserSkeletonView?: boolean;

    /** The row that has the focus when the list opens, in the middle of the screen. */
    initiallyFocusedItemKey?: string | null;
    /** A pressed row becomes the focused one. */
    shouldUpdateFocusedIndex?: boolean;
    shouldSingleExecuteRowSelect?: boolean;
    /** Keys that the list uses reach nothing else. */
    shouldStopPropagation?: boolean;
    disableKeyboardShortcuts?: boolean;
    /** The list stays where it is when its rows change. */
    disableMaintainingScrollPosition?: boolean;

    shouldShowTooltips?: boolean;
    isRowMultilineSupported?: boolean;
    alternateNumberOfSupportedLines?: number;
    showScrollIndicator?: boolean;
    style?: {listItemWrapperStyle?: StyleProp<ViewStyle>; listItemTitleStyles?: StyleProp<TextStyle>; listStyle?: StyleProp<ViewStyle>};

    /** Above the rows, scrolling with them. */
    listHeaderContent?: ReactNode;
    /** Below the last row, scrolling with them. */
    listFooterContent?: ReactNode;
    listEmptyContent?: ReactNode;
    showListEmptyContent?: boolean;
    /** Pinned below the list; takes the place of the confirm button. */
    footerContent?: ReactElement | null;
    confirmButtonOptions?: ConfirmButtonOptions;
    addBottomSafeAreaPadding?: boolean;
    onEndReached?: () => void;
    ref?: Ref<SelectionListHandle>;
};

export type SelectionListWithSectionsProps<Item extends ListItem> = RowOptions<Item> & {
    sections: readonly Section<Item>[];
    /** The component that draws a row. */
    ListItem: ListItemComponent<Item>;
    onSelectRow: (item: Item) => void;
    canSelectMultiple?: boolean;
    /** Offers a box that selects all rows, or none. */
    onSelectAll?: () => void;
    onCheckboxPress?: (item: Item) => void;
    onLongPressRow?: (item: Item) => void;
    /** For lists whose rows don't say themselves that they are selected. */
    isSelected?: (item: Item) => boolean;

    /** The search field. Without a label the list has none. */
    textInputLabel?: string;
    shouldShowTextInput?: boolean;
    textInputHint?: string;
    textInputValue?: string;
    textInputPlaceholder?: string;
    textInputMaxLength?: number;
    textInputIconLeft?: TextInputProps['iconLeft'];
    textInputStyle?: StyleProp<ViewStyle>;
    textInputRef?: Ref<TextInputRef>;
    inputMode?: TextInputProps['inputMode'];
    autoCorrect?: boolean;
    onChangeText?: (text: string) => void;
    errorText?: string;
    shouldTextInputInterceptSwipe?: boolean;
    headerMessage?: string;
    headerMessageStyle?: StyleProp<ViewStyle>;
    isLoadingNewOptions?: boolean;
    /** Rows are on their way. */
    showLoadingPlaceholder?: boolean;
    /** The placeholder has the round pictures of people. */
    shouldUseUserSkeletonView?: boolean;

    initiallyFocusedOptionKey?: string | null;
    shouldUpdateFocusedIndex?: boolean;
    shouldKeepFocusedItemAtTopOfViewableArea?: boolean;
    shouldSingleExecuteRowSelect?: boolean;
    shouldStopPropagation?: boolean;
    disableKeyboardShortcuts?: boolean;
    shouldHideKeyboardOnScroll?: boolean;

    shouldShowTooltips?: boolean;
    isAlternateTextMultilineSupported?: boolean;
    alternateTextNumberOfLines?: number;
    shouldShowRightCaret?: boolean;
    showScrollIndicator?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    sectionTitleStyles?: StyleProp<ViewStyle>;
    listItemWrapperStyle?: StyleProp<ViewStyle>;
    listItemTitleStyles?: StyleProp<TextStyle>;
    listItemTitleContainerStyles?: StyleProp<ViewStyle>;
    listHeaderWrapperStyle?: StyleProp<ViewStyle>;
    selectAllStyle?: StyleProp<TextStyle>;

    /** Titles of columns, beside the box that selects all. */
    customListHeader?: ReactNode;
    /** Above the rows. It takes the place of the titles of the sections. */
    listHeaderContent?: ReactNode;
    listFooterContent?: ReactNode;
    listEmptyContent?: ReactNode;
    shouldShowListEmptyContent?: boolean;
    /** Pinned below the list. */
    footerContent?: ReactElement | null;
    addBottomSafeAreaPadding?: boolean;
    onEndReached?: () => void;
    renderScrollComponent?: (props: ScrollViewProps) => ReactElement;
    ref?: Ref<SelectionListHandle>;
};
