/*
 * Lets a person report a message by picking one of six severities, which are grouped into three
 * levels. The message is looked up first, then the report that holds it, and from both follows
 * whether flagging is allowed. A press files the flag against that holder, closes the modal and
 * shows a confirmation. The wrapper at the end supplies the report and the parent action that the
 * lookup starts from.
 */
import {Fragment} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {flagComment} from '@/libs/actions/Report';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {canFlagReportAction, getOriginalReportID, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {Growl} from '@/libs/ui/Growl';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WithParentActionProps, withReportAndParentActionOrNotFound} from '@/pages/guards';
import type {SCREENS} from '@/SCREENS';

/**
 * Taken out once, since the levels below name six of its severities.
 */
const {MODERATION} = CONST;
/**
 * Stays the same array between renders, and its literal type allows the icon to be read by name.
 */
const ICONS = ['Flag'] as const;

/** From mild to grave. Each level has its own consequence for the message. */
const LEVELS = [
    {level: 'warns', color: 'icon', severities: [MODERATION.FLAG_SEVERITY_SPAM, MODERATION.FLAG_SEVERITY_INCONSIDERATE]},
    {level: 'hides', color: 'text', severities: [MODERATION.FLAG_SEVERITY_INTIMIDATION, MODERATION.FLAG_SEVERITY_BULLYING]},
    {level: 'removes', color: 'danger', severities: [MODERATION.FLAG_SEVERITY_HARASSMENT, MODERATION.FLAG_SEVERITY_ASSAULT]},
] as const;

type FlagRoute = {route: ScreenRoute<typeof SCREENS.FLAG_COMMENT.ROOT>};

/**
 * The route names the message, while the report and the parent action come from the wrapper around
 * this component.
 */
function FlagComment({route, report, parentReportAction}: FlagRoute & WithParentActionProps) {
    const theme = useTheme();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The ID may belong to a message of this report or to the parent action; the lookup below
    // settles which.
    const {reportActionID, backTo} = route.params;
    // Read whole: the message may be an old one of a chat that isn't open.
    const [actions, {status}] = useKorund(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, report.reportID));
    // The report's own actions come first. The parent action stands in only if its ID is the one
    // asked for; otherwise a thread's page would flag the parent in place of a message that isn't
    // found.
    const action = actions?.[reportActionID] ?? (parentReportAction?.reportActionID === reportActionID ? parentReportAction : undefined);
    // The holder can differ from the report in the route, as with a parent action, which is kept
    // in another chat. Both the permission check and the flag itself need the holder.
    const holderID = useComputed(() => getOriginalReportID(report.reportID, action), [report.reportID, action]);
    // Both conditions are asked of the holder, so an archived holder rules out flagging even where
    // the message itself would allow it.
    const canFlag = useComputed(() => canFlagReportAction(action, holderID) && !isReportIDArchived(holderID), [action, holderID]);
    // While the actions are being read, a missing message proves nothing, so the page stays
    // allowed. The rows are disabled until the message is found, so nothing can be flagged in
    // between.
    const isAllowed = canFlag || status === 'loading';

    const flag = (severity: string) => {
        // The holder's report is read at the moment of the press and not at render.
        flagComment(action, severity, getReport(holderID));
        Navigation.dismissModal();
        Growl.success(translate('moderation.flagged'));
    };

    return (
        <PanelPage testID="FlagCommentPage" title={translate('moderation.flagTitle')} isAllowed={isAllowed} onBackButtonPress={() => Navigation.goBack(backTo)}>
            <ScrollView contentContainerStyle={styles.pb5}>
                <Text style={[styles.textSupporting, styles.ph5]}>{translate('moderation.flagDescription')}</Text>
                {LEVELS.map(({level, color, severities}) => (
                    <Fragment key={level}>
                        <Text role="heading" style={[styles.textLabelSupporting, styles.ph5, styles.mt5, styles.mb1]}>
                            {translate(`moderation.levels.${level}`)}
                        </Text>
                        {severities.map((severity) => (
                            <MenuItem
                                key={severity}
                                icon={icons.Flag}
                                iconFill={theme[color]}
                                title={translate(`moderation.severities.${severity}`)}
                                description={translate(`moderation.severityDescriptions.${severity}`)}
                                disabled={!action}
                                onPress={callFunctionIfActionIsAllowed(() => flag(severity))}
                            />
                        ))}
                    </Fragment>
                ))}
            </ScrollView>
        </PanelPage>
    );
}

/**
 * Other code gets the wrapped form only, because the component relies on a report being there.
 */
export const FlagCommentPage = withReportAndParentActionOrNotFound<FlagRoute>(FlagComment);
