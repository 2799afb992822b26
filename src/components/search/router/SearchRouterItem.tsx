/*
 * Draws one row in one of two shapes: a search query gets a compact line with an icon, while a
 * chat or a person gets the usual `UserListItem`. Both take the same shared props, which show the
 * mark as focus although the real focus stays in the field. A press goes back to the owner with
 * the row itself.
 */
import {View} from 'react-native';
import {Str} from '@/common/Str';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {BaseListItem, type ListItemProps, UserListItem} from '@/components/kit/lists/SelectionList';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isSearchQueryItem, type SearchRouterRow} from '@/libs/model/SearchAutocompleteUtils';
import {getReport} from '@/libs/records/reports';
import {FS} from '@/libs/services/SessionRecording';
import type {SearchQueryItem} from '@/types';

/**
 * Stands outside the component so that the hook gets the same array at each render. A row's
 * `singleIcon` is looked up among these names.
 */
const ICONS = ['MagnifyingGlass', 'History'] as const;

function SearchQueryListItem(props: ListItemProps<SearchQueryItem>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {singleIcon, text, alternateText} = props.item;
    // Both texts are cut to one line. The first shrinks when space is short, and the second, if
    // there is one, takes the width that is left.
    return (
        <BaseListItem {...props} wrapperStyle={[styles.gap3, styles.searchQueryRow]}>
            {!!singleIcon && (
                <View style={styles.flexShrink0}>
                    <Icon src={icons[singleIcon]} fill={theme.icon} />
                </View>
            )}
            <Text numberOfLines={1} style={styles.flexShrink1}>
                {text}
            </Text>
            {!!alternateText && (
                <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flex1]}>
                    {Str.removeSMSDomain(alternateText)}
                </Text>
            )}
        </BaseListItem>
    );
}

type SearchRouterItemProps = {row: SearchRouterRow; nativeID: string; isMarked: boolean; onSelectRow: (row: SearchRouterRow) => void};

/** A row under a search field. The field keeps the keyboard, also when the row is pressed. */
export function SearchRouterItem({row, nativeID, isMarked, onSelectRow}: SearchRouterItemProps) {
    // A query belongs to no chat. The lookup below still runs for it, with undefined, because
    // hooks must be called in the same order whichever shape is returned.
    const reportID = isSearchQueryItem(row) ? undefined : row.reportID;
    const fsClass = useComputed(() => FS.getChatFSClass(getReport(reportID)), [reportID]);
    // Tab passes over the rows, since the arrows reach them from the field. The handler closes
    // over the original `row`, not over the copy made for drawing.
    const props = {nativeID, isFocused: isMarked, isTabStop: false, shouldPreventDefaultFocusOnSelectRow: true, onSelectRow: () => onSelectRow(row)};
    const marked = {...row, isSelected: isMarked};
    if (isSearchQueryItem(marked)) {
        return <SearchQueryListItem {...props} item={marked} />;
    }
    // What went wrong in a chat is told there, and the row that the keyboard has reached isn't chosen yet.
    return <UserListItem {...props} item={{...marked, errors: undefined}} rightHandSideComponent={null} showTooltip forwardedFSClass={fsClass} />;
}
