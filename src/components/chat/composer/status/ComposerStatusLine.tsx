/*
 * Draws the line of small text that belongs to a composer and chooses the one message it shows.
 * Typing people and the recipient are computed from the records of the report, while the agent's
 * label comes from the parent. Status returns at the first message that applies, or null when
 * there is none. The component around it draws the row in either case and puts its children behind
 * the message.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {canShowReportRecipientLocalTime, getDisplayNameForParticipant, getReportRecipientAccountIDs} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMember} from '@/libs/records/getMember';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {ParticipantLocalTime} from './ParticipantLocalTime';
import {TextWithEllipsis} from './TextWithEllipsis';

/** An unknown person has an empty name. */
function getTypingNames(reportID: string): string[] {
    // The record maps a person to a flag, and entries whose flag is off are dropped. A key can be
    // an account ID or a login: '123' becomes the number 123, while a login becomes NaN and is
    // looked up among the personal details. Without a record the list is empty.
    return Object.entries(getMember(KORUNDKEYS.COLLECTION.REPORT_USER_IS_TYPING, reportID) ?? {})
        .filter(([, isTyping]) => isTyping)
        .map(([who]) => getDisplayNameForParticipant({accountID: Number(who) || getPersonalDetailByLogin(who)?.accountID, shouldFallbackToHidden: false}));
}

/**
 * Gives the details of the first recipient, or undefined where the local time may not be shown or
 * the person has no details.
 */
function getRecipientWithLocalTime(reportID: string) {
    const report = getReport(reportID);
    const accountID = getCurrentUserAccountID();
    return canShowReportRecipientLocalTime(undefined, report, accountID) ? getPersonalDetail(getReportRecipientAccountIDs(report, accountID)[0]) : undefined;
}

/**
 * The hooks all stand before the first return, because React needs them to run in the same order
 * on each render.
 */
function Status({reportID, agentLabel}: {reportID: string; agentLabel?: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const typingNames = useComputed(() => getTypingNames(reportID), [reportID]);
    const recipient = useComputed(() => getRecipientWithLocalTime(reportID), [reportID]);

    // Being offline wins even if names of typing people are still in the record.
    if (isOffline) {
        return <OfflineIndicator containerStyles={styles.chatItemComposeOffline} />;
    }
    // With one person the name may be cut but the words behind it stay whole. The space belongs to
    // the trailing part, so it is not lost with the end of a long name. An empty name becomes the
    // word for someone.
    if (typingNames.length === 1) {
        return (
            <TextWithEllipsis
                leadingText={typingNames[0] || translate('composer.typing.someone')}
                trailingText={`\u00A0${translate('composer.typing.isTyping')}`}
                textStyle={styles.chatItemComposeSecondaryRowSubText}
            />
        );
    }
    // From two people on, no names are shown. The agent's label gets its turn only when nobody
    // types: two names beat it, and an empty list lets it through.
    const label = typingNames.length > 1 ? translate('composer.typing.several') : agentLabel;
    if (label) {
        return (
            <Text numberOfLines={1} style={styles.chatItemComposeSecondaryRowSubText}>
                {label}
            </Text>
        );
    }
    return recipient ? <ParticipantLocalTime participant={recipient} /> : null;
}

type ComposerStatusLineProps = {
    reportID: string;
    /** What the chat's agent is doing. */
    agentLabel?: string;
    /** Stands at the end of the line. */
    children?: ReactNode;
};

/** The line under the box, which always keeps its height: offline, else who types, else the agent's work, else the other person's time. */
export function ComposerStatusLine({reportID, agentLabel, children}: ComposerStatusLineProps) {
    // The message sits in a box that takes all the free width, so the children stay at the end of
    // the row even when there is no message.
    const styles = useThemeStyles();
    return (
        <View testID="ComposerStatusLine" style={[styles.chatItemComposeSecondaryRow, styles.flexRow, styles.alignItemsCenter, styles.ph3]}>
            <View style={[styles.flex1, styles.overflowHidden]}>
                <Status reportID={reportID} agentLabel={agentLabel} />
            </View>
            {children}
        </View>
    );
}
