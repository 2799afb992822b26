/*
 * Shows a found message by handing it to the chat's own `ReportActionItem`, with the context menu
 * off and a press that opens the row. It does without `RowFrame`, so it has no checkbox and no
 * columns.
 */
import {View} from 'react-native';
import {ReportActionItem} from '@/components/chat/rows/ReportActionItem';
import {HighlightedBackground} from '@/components/kit/lists/SelectionList/rows/HighlightedBackground';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {ReportActionListItemType} from '@/types';
import type {SearchRowProps} from './types';

/** A message as its chat draws it, under the name of that chat. */
export function ChatListItem({item, isTabStop, newTransactionID, onSelectRow}: SearchRowProps<ReportActionListItemType>) {
    const styles = useThemeStyles();
    const open = useStableCallback(() => onSelectRow(item));
    // `!!` turns the ID into a boolean. A bare empty string would be a text child of the `View`,
    // which React Native doesn't accept.
    return (
        <View testID="SearchMessageRow" style={[styles.mh5, styles.mb2, styles.highlightBG, styles.borderRadiusComponentNormal, styles.overflowHidden]}>
            {!!newTransactionID && <HighlightedBackground />}
            <ReportActionItem reportID={item.reportID ?? ''} action={item} isOnSearch isTabStop={isTabStop} shouldDisplayContextMenu={false} onPress={open} />
        </View>
    );
}
