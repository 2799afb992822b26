/*
 * Connects the list of chats to the store: it reads the loading flag, the priority mode and the
 * ordered report IDs, and passes them to SidebarLinks as plain props. As SidebarLinks is memoized,
 * it can skip a render when none of these has changed. The layout of the surrounding view ends the
 * span for navigating to the inbox.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {withProfiler} from '@/components/kit/wrappers/withRenderTrace';
import {useSidebarOrderedReports} from '@/hooks/chat/useSidebarOrderedReports';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {TelemetrySpans} from '@/libs/services/telemetry';
import {SidebarLinks} from './SidebarLinks';

export const SidebarLinksData = withProfiler(function SidebarLinksData() {
    const styles = useThemeStyles();
    // A missing flag counts as loading, so an empty list at the start shows the skeleton and not
    // the empty state.
    const [isLoadingApp = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const [priorityMode] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIORITY_MODE);
    const {orderedReportIDs, currentReportID, isReadingReports} = useSidebarOrderedReports('SidebarLinksData');
    return (
        <View style={[styles.flex1, styles.overflowHidden]} onLayout={() => TelemetrySpans.endSpan(CONST.TELEMETRY.SPAN_NAVIGATE_TO_INBOX_TAB)}>
            <SidebarLinks
                optionListItems={orderedReportIDs}
                isLoading={isLoadingApp || isReadingReports}
                priorityMode={priorityMode}
                currentReportID={currentReportID}
            />
        </View>
    );
});
