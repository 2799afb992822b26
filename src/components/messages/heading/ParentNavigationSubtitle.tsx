/*
 * Draws one line that names the parent report and, where it helps, the workspace it is in. The
 * names arrive ready-made, the words around them come from the translations, and a press on the
 * parent's name hands both IDs to `navigateToParentReport`.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {getGap, joinTexts} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ParentNavigationSubtitle as ParentNames} from '@/libs/model/ReportUtils';
import {navigateToParentReport} from './headerNavigation';

type ParentNavigationSubtitleProps = {
    parentNavigationSubtitleData: ParentNames;
    parentReportID: string | undefined;
    parentReportActionID: string | undefined;
    textStyles?: StyleProp<TextStyle>;
};

/** Says where a thread, a task or an expense comes from, and leads there. */
export function ParentNavigationSubtitle({parentNavigationSubtitleData, parentReportID, parentReportActionID, textStyles}: ParentNavigationSubtitleProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Tells the navigation whether the link is pressed in the panel, which decides if closing the
    // panel can be enough.
    const {isInNarrowPaneModal} = useResponsiveLayout();
    const {reportName, workspaceName, isUnseen} = parentNavigationSubtitleData;
    // `useReportHeading` passes `{}` for a report without a parent, so this case is an ordinary
    // one and draws nothing.
    if (!reportName) {
        return null;
    }
    // The gaps depend on the texts on both sides, so `getGap` is asked for each of them instead of
    // writing fixed spaces.
    const [from, within] = [translate('threads.from'), translate('threads.in')];
    // With `isUnseen` the name is plain text and can't be pressed. The workspace is left out when
    // it is missing or equals the report's name, so that the line doesn't say the same name twice.
    return (
        <Text numberOfLines={1} style={[styles.textLabelSupporting, textStyles]}>
            {from + getGap(from, reportName)}
            {isUnseen ? (
                reportName
            ) : (
                <TextLink
                    onPress={() => navigateToParentReport(parentReportID, parentReportActionID, isInNarrowPaneModal)}
                    style={[styles.textLabelSupporting, styles.link, textStyles]}
                >
                    {reportName}
                </TextLink>
            )}
            {!!workspaceName && workspaceName !== reportName && getGap(reportName, within) + joinTexts(within, workspaceName)}
        </Text>
    );
}
