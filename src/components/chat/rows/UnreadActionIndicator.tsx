import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type UnreadActionIndicatorProps = {
    reportActionID: string;
    /** The message has no sender above it, and its text would touch the label at the right. The place of the picture is free instead. */
    isAboveText?: boolean;
};

/** The line above the first unread message. It takes no room, so nothing moves when it comes or goes. */
export function UnreadActionIndicator({reportActionID, isAboveText = false}: UnreadActionIndicatorProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const marks = {dataSet: {actionId: reportActionID, [CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}};
    return (
        <View
            {...marks}
            accessible
            role="separator"
            accessibilityLabel={translate('accessibilityHints.newMessageLineIndicator')}
            style={[styles.unreadIndicatorContainer, isAboveText && styles.alignItemsStart, styles.pointerEventsNone]}
        >
            <View style={styles.unreadIndicatorLine} />
            <Text style={[styles.unreadIndicatorText, styles.userSelectNone]}>{translate('common.new')}</Text>
        </View>
    );
}
