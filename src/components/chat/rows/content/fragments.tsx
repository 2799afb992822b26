import {memo, useEffect} from 'react';
import {CONST} from '@/CONST';
import {convertToLTR} from '@/common/convertToLTR';
import {getProcessedText} from '@/components/kit/basics/getProcessedText';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {adjustLedgerraLinksForEnv, getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getHtmlWithAttachmentID, getOriginalMessageOfType, getTextFromHtml, isReportMessageAttachment, listFragments} from '@/libs/model/ReportActionsUtils';
import {Performance, TelemetrySpans, Timing} from '@/libs/services/telemetry';
import {containsOnlyEmojis, splitTextWithEmojis} from '@/libs/text/EmojiUtils';
import type {Message, ReportAction} from '@/types';
import {prepareCommentHtml, shouldRenderAsText, wrapComment} from './commentHtml';

const MARKUP = /[<&]/;
const BEYOND_ASCII = /[^\s!-~]/;

export function RenderCommentHTML({html, source, containsOnlyEmojis: isOnlyEmojis = false}: {html: string; source: string; containsOnlyEmojis?: boolean}) {
    return <RenderHTML html={wrapComment(html, source, isOnlyEmojis)} />;
}

function endSendMeasurements(): void {
    Performance.markEnd(CONST.TIMING.SEND_MESSAGE);
    Timing.end(CONST.TIMING.SEND_MESSAGE);
    TelemetrySpans.endSpan(CONST.TELEMETRY.SPAN_SEND_MESSAGE);
}

type FragmentProps = {
    fragment: Message;
    reportActionID: string;
    /** Where the comment came from; empty for the app. */
    source: string;
    styleAsDeleted?: boolean;
    styleAsMuted?: boolean;
};

export const TextCommentFragment = memo(function TextCommentFragment({
    fragment,
    reportActionID,
    source,
    styleAsDeleted = false,
    styleAsMuted = false,
}: FragmentProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const html = fragment.html ?? '';
    const isEdited = !!fragment.isEdited;

    const {text, runs, isOnlyEmojis, preparedHtml} = useComputed(() => {
        const words = MARKUP.test(html) ? getTextFromHtml(html) : html || (fragment.text ?? '');
        const emojiRuns = BEYOND_ASCII.test(words) ? splitTextWithEmojis(words) : [];
        const look = {hasEmojis: emojiRuns.length > 0, isOnlyEmojis: emojiRuns.length > 0 && containsOnlyEmojis(words), isEdited, styleAsDeleted, styleAsMuted};
        const isPlain = !html || shouldRenderAsText(html, words) || (look.isOnlyEmojis && styleAsDeleted);
        return {
            text: words,
            runs: emojiRuns,
            isOnlyEmojis: look.isOnlyEmojis,
            preparedHtml: isPlain
                ? undefined
                : adjustLedgerraLinksForEnv(getHtmlWithAttachmentID(prepareCommentHtml(html, look), reportActionID), getKnownEnvironmentURL()),
        };
    }, [html, fragment.text, isEdited, reportActionID, styleAsDeleted, styleAsMuted]);

    // biome-ignore lint/correctness/useExhaustiveDependencies: a sent message has arrived when its text shows
    useEffect(endSendMeasurements, [text]);

    if (preparedHtml !== undefined) {
        return <RenderCommentHTML html={preparedHtml} source={source} containsOnlyEmojis={isOnlyEmojis} />;
    }
    const struck = styleAsDeleted && styles.offlineFeedbackDeleted;
    return (
        <Text style={[styles.webViewStyles.baseFontStyle, styles.breakWord, isOnlyEmojis && styles.onlyEmojisText, styleAsMuted && styles.colorMuted, struck]}>
            {runs.length === 0 || isOnlyEmojis ? convertToLTR(text) : getProcessedText(runs, styles.emojisWithTextFontSize)}
            {isEdited && <Text style={[styles.editedLabelStyles, struck]}>{` ${translate('reportActionCompose.edited')}`}</Text>}
        </Text>
    );
});

export function AttachmentCommentFragment({fragment, reportActionID, source, styleAsDeleted = false}: FragmentProps) {
    const html = styleAsDeleted ? `<del>${fragment.html}</del>` : (fragment.html ?? '');
    return <RenderCommentHTML html={getHtmlWithAttachmentID(html, reportActionID)} source={source} />;
}

export function ReportActionItemFragment(props: FragmentProps) {
    return isReportMessageAttachment(props.fragment) ? <AttachmentCommentFragment {...props} /> : <TextCommentFragment {...props} />;
}

type ReportActionItemMessageBodyProps = {
    action: ReportAction;
    /** Shows what the message said before its deletion, struck through. */
    styleAsDeleted?: boolean;
};

/** What somebody wrote, piece by piece. */
export function ReportActionItemMessageBody({action, styleAsDeleted = false}: ReportActionItemMessageBodyProps) {
    const {reportActionID} = action;
    const source = getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT)?.source ?? '';
    return listFragments(styleAsDeleted ? action.previousMessage : action.message).map((fragment, index) => (
        <ReportActionItemFragment
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place
            key={`actionFragment-${reportActionID}-${index}`}
            fragment={fragment}
            reportActionID={reportActionID}
            source={source}
            styleAsDeleted={styleAsDeleted}
        />
    ));
}
