/*
 * Builds the words at the top of a chat: a hero line, then a description as markup or as plain
 * text. The component derives everything in one computed read: it lists what can be done with
 * expenses, gathers the participants, and hands both to getWelcomeMessage. The hero line depends
 * on the report alone and is exported, so that the row around it can use the same words as its
 * label.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {joinByCommas, joinTexts} from '@/common/joinTexts';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {
    getParticipantsAccountIDsForDisplay,
    getPolicyName,
    isChatRoom,
    isInvoiceRoom,
    isPolicyExpenseChat,
    isReportIDArchived,
    isSelfDM,
    isSystemChat,
    temporary_getMoneyRequestOptions,
} from '@/libs/model/ReportUtils';
import {getWelcomeMessage} from '@/libs/model/SidebarUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';

/**
 * Labels exist for these four types alone; listExpenseDeeds drops other types.
 */
const {PAY, SPLIT, SUBMIT, TRACK} = CONST.IOU.TYPE;

/** The line that greets whoever comes to a new chat. */
export function getHeroText(report: Report): string {
    // The first matching kind decides, so the order of these checks matters. An invoice room is
    // kept out of this branch and goes on to the later ones.
    if (isChatRoom(report) && !isInvoiceRoom(report)) {
        return translateLocal('reportActionsView.welcomeToRoom', {roomName: report.reportName ?? ''});
    }
    if (isSelfDM(report)) {
        return translateLocal('reportActionsView.yourSpace');
    }
    if (isSystemChat(report)) {
        return report.reportName ?? '';
    }
    // A workspace chat is welcomed by the name of its policy, not by its reportName as a room is.
    // What matched nothing gets the general greeting.
    return isPolicyExpenseChat(report)
        ? translateLocal('reportActionsView.welcomeToRoom', {roomName: getPolicyName({report})})
        : translateLocal('reportActionsView.sayHello');
}

/** What the plus button does with expenses in this chat, such as "create, split, or pay". Empty where it does nothing with them. */
function listExpenseDeeds(report: Report, isRestrictedToPreferredPolicy: boolean): string {
    const people = getParticipantsAccountIDsForDisplay(report, false, true, true, getReportMetadata(report.reportID));
    // The same options, with the same archive and preferred policy limits, decide which words
    // appear, so the text names no deed that this list lacks.
    const types = temporary_getMoneyRequestOptions(
        report,
        getPolicy(report.policyID),
        people,
        isReportIDArchived(report.reportID),
        isRestrictedToPreferredPolicy,
    );
    // Returning an empty array makes flatMap leave the type out, so no gap is left between the
    // commas. SUBMIT has its own wording and is therefore handled apart from the iouTypes texts.
    const labels = types.flatMap((type) => {
        if (type === SUBMIT) {
            return translateLocal('reportActionsView.create');
        }
        return type === PAY || type === SPLIT || type === TRACK ? translateLocal(`reportActionsView.iouTypes.${type}`) : [];
    });
    // The word for "or" is put before the last label, and only if another precedes it. With three
    // labels, index 2 gets it; a single label has index 0 and stays as it is.
    return joinByCommas(labels.map((label, index) => (index > 0 && index === labels.length - 1 ? joinTexts(translateLocal('common.or'), label) : label)));
}

/** The hero line of a chat, and what the chat is for. */
export function ReportWelcomeText({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const {isRestrictedToPreferredPolicy} = usePreferredPolicy();

    const welcome = useComputed(() => {
        const report = getReport(reportID);
        if (!report) {
            return undefined;
        }
        const additionalText = listExpenseDeeds(report, isRestrictedToPreferredPolicy);
        // An account without personal details is kept as a bare accountID, so the person isn't
        // lost from the list.
        const people = getParticipantsAccountIDsForDisplay(report, false, false, true).map((accountID) => getPersonalDetail(accountID) ?? {accountID});
        const detailsLink = `${getKnownEnvironmentURL()}/${ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID)}`;
        const {messageHtml, messageText = ''} = getWelcomeMessage(
            report,
            getPolicy(report.policyID),
            people,
            translate,
            localeCompare,
            isReportIDArchived(reportID),
            detailsLink,
            !!additionalText,
            additionalText,
        );
        // The self chat gets its hint about the plus button here, and only if there is at least
        // one deed to name.
        const hint = isSelfDM(report) && additionalText ? translate('reportActionsView.usePlusButton', {additionalText}) : '';
        // At most one of html and text is set, so the description is never drawn twice. The self
        // chat and the system chat use the plain message, and others use the markup.
        const isPlain = isSelfDM(report) || isSystemChat(report);
        return {hero: getHeroText(report), html: isPlain ? undefined : messageHtml, text: isPlain ? messageText + hint : undefined};
    }, [reportID, isRestrictedToPreferredPolicy, translate, localeCompare]);

    // This return has to stay below the hooks, which React needs in the same order at each render.
    if (!welcome) {
        return null;
    }
    return (
        <View style={styles.gap2}>
            {!!welcome.hero && (
                <Text role="heading" aria-level={2} style={[styles.textHero, styles.breakWord]}>
                    {welcome.hero}
                </Text>
            )}
            {!!welcome.html && <RenderHTML html={welcome.html} />}
            {!!welcome.text && <Text style={styles.webViewStyles.baseFontStyle}>{welcome.text}</Text>}
        </View>
    );
}
