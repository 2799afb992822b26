/*
 * Draws the bar above an open report, with its avatars, title, place in the hierarchy and buttons.
 * The texts come from `useReportHeading`, while one computed block decides which actions the user
 * may take. The layout then places the same pieces differently: a narrow screen gains a back
 * button and moves the wide text button to a line of its own. Avatars and title share one press
 * handler and are disabled together when the report has no details page.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {getGap} from '@/common/joinTexts';
import {StringUtils} from '@/common/StringUtils';
import {DisplayNames} from '@/components/kit/avatars/DisplayNames';
import {ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {Text} from '@/components/kit/basics/Text';
import {BackButton} from '@/components/kit/buttons/BackButton';
import {Button} from '@/components/kit/buttons/Button';
import {SearchButton} from '@/components/kit/buttons/SearchButton';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {ParentNavigationSubtitle} from '@/components/messages/heading/ParentNavigationSubtitle';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {TaskHeaderActionButton} from '@/components/tasks/TaskHeaderActionButton';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {useComputed} from '@/hooks/store/useComputed';
import {joinRoom, navigateToDetailsPage} from '@/libs/actions/Report';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {canJoinChat, canUserPerformWriteAction, isReportIDArchived, isTaskReport, shouldDisableDetailPage} from '@/libs/model/ReportUtils';
import {canActionTask} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Report, ReportAction} from '@/types';
import {PinButton} from './PinButton';

/**
 * `parentReportAction` may be undefined, for a chat that hangs from no message or one whose parent
 * isn't known. It feeds the join and task checks, so passing the wrong one changes which buttons
 * appear.
 */
type HeaderViewProps = {
    report: Report;
    parentReportAction: ReportAction | undefined;
    onBackButtonPress: () => void;
    /** Further buttons, at the very end. */
    children?: ReactNode;
};

/** The top of a chat, a thread or a task: what it is, where it belongs, and what can be done with it as a whole. */
export function HeaderView({report, parentReportAction, onBackButtonPress, children}: HeaderViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isInNarrowPaneModal} = useResponsiveLayout();
    const {title, subtitle, description, parent, policyName} = useReportHeading(report);
    // The title of the page follows the same computed title that the header shows, so the two
    // can't differ.
    usePageTitle(title);
    // The policy and the parent report are read from the store inside the callback and are not
    // among the dependencies, which name just the two props.
    const {canJoin, hasTaskButton, hasDetails} = useComputed(() => {
        // Looked up once and shared, so joining and the task button judge the report by the same
        // archived state.
        const isArchived = isReportIDArchived(report.reportID);
        return {
            canJoin: canJoinChat(report, parentReportAction, getPolicy(report.policyID), getReport(report.parentReportID), isArchived),
            hasTaskButton: isTaskReport(report) && canUserPerformWriteAction(report, isArchived) && canActionTask(report, parentReportAction),
            hasDetails: !shouldDisableDetailPage(report),
        };
    }, [report, parentReportAction]);

    // An empty route becomes `undefined`, so the details page is given either a real route or
    // none.
    const openDetails = () => navigateToDetailsPage(report, Navigation.getReportRHPActiveRoute() || undefined);
    // Empty parts are dropped before joining, so the separator appears only between two texts.
    // Subtitle 'Team' with description 'one\ntwo' gives 'Team', the separator, then 'one two';
    // without a subtitle it is just 'one two'. Line breaks must go because this text has a single
    // line.
    const secondLine = [subtitle, StringUtils.lineBreaksToSpaces(description)].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `);
    const within = translate('threads.in');
    // Passed as a function for `DisplayNames` to render along with the title. Each gap is worked
    // out from the two texts it stands between, since the word for "in" differs by language.
    // Without a policy name it yields false, which renders nothing.
    const caption = () =>
        !!policyName && (
            <>
                <Text style={styles.textLabelSupporting}>{getGap(title, within) + within + getGap(within, policyName)}</Text>
                <Text style={[styles.textLabelSupporting, styles.textStrong]}>{policyName}</Text>
            </>
        );

    // `canJoin` false makes this false rather than an element, which is why the layout tests
    // `!!textButton` before wrapping it. The press is wrapped so that joining runs only if the
    // session allows the action.
    const joinButton = canJoin && <Button success text={translate('common.join')} onPress={callFunctionIfActionIsAllowed(() => joinRoom(report))} />;
    // There is room for one text button, and the task's goes before joining.
    const textButton = hasTaskButton ? <TaskHeaderActionButton report={report} /> : joinButton;

    // The avatars are hidden from assistive technology and from the tab order because the title
    // beside them does the same thing and would otherwise be announced twice. The second line
    // gives way when the parent has a name, as the parent link beneath then says where the chat
    // belongs. The text button is rendered in one of two places, chosen by
    // `shouldUseNarrowLayout`: inside the bar before the pin, or under the bar. Both conditions
    // must stay opposite, or it shows twice or not at all.
    return (
        <View testID="HeaderView" style={[styles.appBG, styles.borderBottom]}>
            <View style={[styles.headerBar, styles.pv2, !shouldUseNarrowLayout && [styles.pl5, styles.pr3]]}>
                {shouldUseNarrowLayout && <BackButton onPress={onBackButtonPress} />}
                <PressableWithoutFeedback accessible={false} tabIndex={-1} aria-hidden disabled={!hasDetails} onPress={openDetails}>
                    <ReportActionAvatars reportID={report.reportID} subscriptAvatarBorderColor={theme.appBG} />
                </PressableWithoutFeedback>
                <View style={[styles.flex1, styles.mr2]}>
                    <View role={CONST.ROLE.HEADER} aria-level={1}>
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityHint={translate('common.details')}
                            disabled={!hasDetails}
                            onPress={openDetails}
                            testID="ReportHeaderTitle"
                        >
                            <DisplayNames
                                fullTitle={title}
                                shouldParseFullTitle={false}
                                numberOfLines={2}
                                textStyles={styles.headerText}
                                renderAdditionalText={caption}
                            />
                            {!parent.reportName && !!secondLine && (
                                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                    {secondLine}
                                </Text>
                            )}
                        </PressableWithoutFeedback>
                    </View>
                    <ParentNavigationSubtitle
                        parentNavigationSubtitleData={parent}
                        parentReportID={report.parentReportID}
                        parentReportActionID={report.parentReportActionID}
                    />
                </View>
                {!shouldUseNarrowLayout && !!textButton && <View style={styles.mr2}>{textButton}</View>}
                <PinButton report={report} />
                {!isInNarrowPaneModal && <SearchButton />}
                {children}
            </View>
            {shouldUseNarrowLayout && !!textButton && <View style={[styles.ph5, styles.pb3]}>{textButton}</View>}
        </View>
    );
}
