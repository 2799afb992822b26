/*
 * Maps each reason for a missing composer to what is shown in its place. `FooterBanner` does the
 * choosing, and most reasons end in `Notice`, which gives the banners one look. The anonymous case
 * has its own row because it needs a button, and the archived case first looks up why the chat was
 * archived.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {Banner} from '@/components/kit/status/Banner';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {signOutAndRedirectToSignIn} from '@/libs/actions/Session';
import {getArchiveReason} from '@/libs/model/ReportActionsUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {ROUTES} from '@/ROUTES';
import type {FooterReason} from './footerReason';

/**
 * Pass `isHTML` for translations that carry markup; other text is left as plain text by default.
 */
function Notice({text, isHTML = false}: {text: string; isHTML?: boolean}) {
    const styles = useThemeStyles();
    return <Banner text={text} shouldRenderHTML={isHTML} shouldShowIcon containerStyles={styles.chatFooterBanner} />;
}

function AnonymousReportFooter() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.chatFooterBanner, styles.hoveredComponentBG, styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <Text style={styles.flex1}>{translate('composer.signInToWrite')}</Text>
            <Button success text={translate('common.signIn')} onPress={() => signOutAndRedirectToSignIn()} />
        </View>
    );
}

function ArchivedReportFooter({reportID}: {reportID: string}) {
    const {translate} = useLocalize();
    // Computed from the chat's actions, as the reason for archiving is read from them and not from
    // the report.
    const reason = useComputed(() => getArchiveReason(getAllReportActions(reportID)), [reportID]);
    // The reason becomes part of a translation key, so a value outside the constants, or none at
    // all, falls back to `DEFAULT` instead of asking for a key that may not exist.
    const known = Object.values(CONST.REPORT.ARCHIVE_REASON).find((candidate) => candidate === reason) ?? CONST.REPORT.ARCHIVE_REASON.DEFAULT;
    return <Notice text={translate(`composer.archived.${known}`)} />;
}

function BlockedReportFooter() {
    const {translate} = useLocalize();
    return <Notice text={translate('youHaveBeenBanned')} isHTML />;
}

function SystemChatReportFooterMessage() {
    const {translate} = useLocalize();
    // The link is filled into the translated text, which is why this notice is rendered as HTML.
    // The leading slash makes it a path from the root.
    return <Notice text={translate('composer.systemChat', {link: `/${ROUTES.DOVETTA}`})} isHTML />;
}

/** Stands in place of the box, and says why. */
export function FooterBanner({reportID, reason}: {reportID: string; reason: FooterReason}) {
    const {translate} = useLocalize();
    // Covers every member of `FooterReason`, so there is no default; a new reason needs its own
    // case here.
    switch (reason) {
        case 'anonymous':
            return <AnonymousReportFooter />;
        case 'archived':
            return <ArchivedReportFooter reportID={reportID} />;
        case 'blocked':
            return <BlockedReportFooter />;
        case 'systemChat':
            return <SystemChatReportFooterMessage />;
        case 'adminsOnly':
            return <Notice text={translate('composer.adminsOnly')} />;
        case 'readOnly':
            return <Notice text={translate('composer.readOnly')} />;
        // Draws nothing, yet `ReportFooter` still treats it as a reason and keeps the composer
        // away.
        case 'unavailable':
            return null;
    }
}
