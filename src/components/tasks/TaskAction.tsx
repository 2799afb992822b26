/*
 * Shows one entry of a task's history as a muted line, either as rendered HTML or as plain text,
 * depending on what the message helper returns for the action.
 */
import {View} from 'react-native';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getTaskReportActionMessage} from '@/libs/model/TaskUtils';
import type {ReportAction} from '@/types';

/** A line of a task's history. */
export function TaskAction({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    // Both forms come from one call, so the branch below has only to choose. An empty html string
    // counts as no HTML and falls through to the plain text.
    const {text, html} = useComputed(() => getTaskReportActionMessage(action), [action]);
    return (
        <View style={[styles.w100, styles.flexRow, styles.alignItemsCenter]}>
            <View style={styles.flex1}>
                {html ? (
                    <RenderHTML html={`<comment><muted-text>${html}</muted-text></comment>`} />
                ) : (
                    <Text style={[styles.webViewStyles.baseFontStyle, styles.colorMuted]}>{text}</Text>
                )}
            </View>
        </View>
    );
}
