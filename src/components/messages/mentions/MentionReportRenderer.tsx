/*
 * Draws a mention of a room as a link, as a tinted word or as plain text. The room is looked up in
 * the store against the chat that is being read, and the result decides which of the three it
 * becomes. Without an ID and without text nothing is drawn.
 */
import {use} from 'react';
import {CONST} from '@/CONST';
import {findAncestor, getNodeText, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {MentionReportContext} from '@/hooks/chat/MentionReportContext';
import {useCurrentReportID} from '@/hooks/chat/useCurrentReportID';
import {useComputed} from '@/hooks/store/useComputed';
import {openReportFromMessage} from '@/libs/actions/Report';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import {getReportMentionDetails} from './getReportMentionDetails';
import {Mention} from './Mention';

export function MentionReportRenderer({node, style}: RendererProps) {
    const {currentReportID: ownReportID, exactlyMatch = false} = use(MentionReportContext);
    const topmostReportID = useCurrentReportID()?.currentReportID;
    // An empty ID in the context also gives way to the topmost report, which ?? would not do.
    const currentReportID = ownReportID || topmostReportID;

    const mention = useComputed(() => {
        const currentReport = getReport(currentReportID);
        const details = getReportMentionDetails(node.attributes.reportid, currentReport, getNodeText(node));
        return details && {...details, isInWorkspace: !!currentReport?.policyID && currentReport.policyID !== CONST.POLICY.ID_FAKE};
    }, [node, currentReportID]);
    if (!mention) {
        return null;
    }

    const {reportID, mentionDisplayText, isInWorkspace} = mention;
    const text = `#${mentionDisplayText}`;
    // Outside a workspace even a room with a known ID stays plain text. Inside one, a name without
    // a room, such as "#nowhere", keeps the tint unless exactlyMatch is set.
    if (!isInWorkspace || (exactlyMatch && !reportID)) {
        return <Text style={style}>{text}</Text>;
    }
    // Inside a link the mention gets no press of its own.
    const link =
        reportID && !findAncestor(node, 'a') ? {route: ROUTES.REPORT_WITH_ID.getRoute(reportID), onPress: () => openReportFromMessage(reportID)} : undefined;
    return (
        <Mention {...link} isHighlighted={reportID === currentReportID} style={style}>
            {text}
        </Mention>
    );
}
