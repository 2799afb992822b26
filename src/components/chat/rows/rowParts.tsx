import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useAnimatedHighlightStyle} from '@/hooks/look/useAnimatedHighlightStyle';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getChatListItemReportName} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {LedgerraIcons} from '@/styles';
import type {ReportAction} from '@/types';
import {getWhisperNotice} from './rowTexts';

/** Lights up the row that a link has led to. It lies behind the content, so that no other row pays for the animation. */
export function RowHighlight() {
    const styles = useThemeStyles();
    const light = useAnimatedHighlightStyle({shouldHighlight: true});
    return <Animated.View testID="RowHighlight" style={[StyleSheet.absoluteFill, styles.pointerEventsNone, light]} />;
}

export function WhisperHeader({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const notice = useComputed(() => getWhisperNotice(action), [action]);
    return (
        <View style={styles.chatItemWhisperHeader}>
            <View style={styles.chatItemWhisperIcon}>
                <Icon small src={LedgerraIcons.Eye} />
            </View>
            <Text style={[styles.textMicroSupporting, styles.flexShrink1]} numberOfLines={1}>
                {notice}
            </Text>
        </View>
    );
}

type SearchHeaderProps = {action: ReportAction; reportID: string; onPress?: () => void; children: ReactNode};

/** Says above a message that was found where it was written. */
export function SearchHeader({action, reportID, onPress = () => {}, children}: SearchHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const name = useComputed(() => getChatListItemReportName(action, getReport(reportID)), [action, reportID]);
    return (
        <View style={[styles.p4, styles.gap3]}>
            <Text style={styles.chatItemMessageHeaderPolicy} numberOfLines={1}>
                {`${translate('common.in')}\u00A0`}
                <TextLink onPress={onPress}>{name}</TextLink>
            </Text>
            <View>{children}</View>
        </View>
    );
}
