/*
 * Turns a report action into the content of its row. RowContent first deals with flagged messages,
 * which stay hidden until the reader reveals them, and then ContentOfKind picks the component by
 * the kind that getRowKind returns. Events and questions take their words from
 * describeReportAction, while comments, tasks, expenses, reports and trips have components of
 * their own. Words that are not to be shown are replaced by a Notice with an icon.
 */
import {memo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {TaskAction} from '@/components/tasks/TaskAction';
import {TaskPreview} from '@/components/tasks/TaskPreview';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {hasBeenFlagged, isReversedTransaction} from '@/libs/model/ReportActionsUtils';
import {describeReportAction} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {ReportAction} from '@/types';
import {getRowKind} from '../rowKinds';
import {ActionableItemButtons} from './ActionableItemButtons';
import {giveAnswer, listAnswers} from './answers';
import {ReportActionItemMessageBody} from './fragments';
import {getOutOfOfficeEvents, LateOutOfOfficeEvents} from './lateEvents';
import {LateTripCard} from './lateTrips';
import {LateExpenseCard, LateReportCard} from './moneyCards';
import {ReportActionItemBasicMessage} from './ReportActionItemBasicMessage';

/**
 * The pair that the components here pass down: the action itself, and the ID by which its report
 * is looked up when needed.
 */
type Subject = {
    action: ReportAction;
    /** The report that holds the action. */
    reportID: string;
};

/**
 * The report is fetched inside the computed function and not passed in, so the hook's dependencies
 * are just the action and the ID.
 */
const useActionHtml = ({action, reportID}: Subject) => useComputed(() => describeReportAction(action, {report: getReport(reportID)}).html, [action, reportID]);

function EventMessage(subject: Subject) {
    const html = useActionHtml(subject);
    // Any "<" means that there is markup to render. Text without tags goes the plain way, and an
    // encoded "&lt;" counts as such, because ReportActionItemBasicMessage decodes it.
    return html.includes('<') ? <RenderHTML html={`<comment><muted-text>${html}</muted-text></comment>`} /> : <ReportActionItemBasicMessage message={html} />;
}

function Question({action, reportID}: Subject) {
    const html = useActionHtml({action, reportID});
    const answers = useComputed(() => listAnswers(action, reportID), [action, reportID]);
    // The value of an answer serves as the button's key and is what giveAnswer gets back, so
    // values must differ within one question. Each press passes through interceptAnonymousUser
    // before the answer is given.
    const items = answers.map(({value, ...look}) => ({...look, key: value, onPress: () => interceptAnonymousUser(() => giveAnswer(action, reportID, value))}));
    return (
        <>
            <RenderHTML html={`<comment>${html}</comment>`} />
            {items.length > 0 && <ActionableItemButtons items={items} layout="horizontal" />}
        </>
    );
}

/** Stands in for words that are not shown. */
function Notice({icon, text}: {icon: ImageAsset; text: string}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
            <Icon small src={icon} />
            <Text style={[styles.webViewStyles.baseFontStyle, styles.colorMuted, styles.flexShrink1]}>{text}</Text>
        </View>
    );
}

function Comment({action, reportID}: Subject) {
    // The events are an addition: the body of the message is drawn whether or not there are any.
    const events = getOutOfOfficeEvents(action);
    return (
        <>
            <ReportActionItemMessageBody action={action} />
            {!!events && <LateOutOfOfficeEvents reportID={reportID} reportActionID={action.reportActionID} events={events} />}
        </>
    );
}

/**
 * Chooses the component for an action that may be shown. It is called for unflagged actions and
 * for flagged ones that are revealed, so the flag needs no check here.
 */
function ContentOfKind({action, reportID, isOffline}: Subject & {isOffline: boolean}) {
    const {translate} = useLocalize();
    switch (getRowKind(action)) {
        case 'comment':
            return <Comment action={action} reportID={reportID} />;
        case 'deleted':
            // The old words stay, styled as deleted, only while offline with the deletion still
            // pending and previousMessage present. If one of the three is lacking, the notice
            // takes their place.
            return isOffline && action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && action.previousMessage ? (
                <ReportActionItemMessageBody action={action} styleAsDeleted />
            ) : (
                <Notice icon={LedgerraIcons.Trashcan} text={translate('parentReportAction.deletedMessage')} />
            );
        case 'removed':
            return <Notice icon={LedgerraIcons.EyeDisabled} text={translate('parentReportAction.hiddenMessage')} />;
        case 'question':
            return <Question action={action} reportID={reportID} />;
        case 'task':
            return <TaskPreview action={action} chatReportID={reportID} />;
        case 'taskEvent':
            return <TaskAction action={action} />;
        case 'expense':
            return <LateExpenseCard action={action} reportID={reportID} />;
        case 'deletedExpense':
            return (
                <Notice
                    icon={LedgerraIcons.Trashcan}
                    text={translate(isReversedTransaction(action) ? 'expenseView.reversedTransaction' : 'expenseView.deletedExpense')}
                />
            );
        case 'report':
            return <LateReportCard action={action} />;
        case 'trip':
            return <LateTripCard action={action} reportID={reportID} />;
        // Kinds without a case of their own are drawn as an event, from their description.
        default:
            return <EventMessage action={action} reportID={reportID} />;
    }
}

type RowContentProps = Subject & {
    isOffline: boolean;
    /** The reader has asked to see a flagged message. */
    isRevealed: boolean;
    /**
     * The caller holds the state. Because memo compares props shallowly, a new function at each
     * render of the caller would make the content draw again.
     */
    setIsRevealed: (isRevealed: boolean) => void;
};

/** What an action says, without the frame of its row. The pointer's coming and going doesn't draw it again. */
export const RowContent = memo(function RowContent({isRevealed, setIsRevealed, ...props}: RowContentProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Without a flag isRevealed has no effect, and there is no button.
    if (!hasBeenFlagged(props.action)) {
        return <ContentOfKind {...props} />;
    }
    return (
        <>
            {isRevealed ? <ContentOfKind {...props} /> : <Notice icon={LedgerraIcons.EyeDisabled} text={translate('moderation.flaggedContent')} />}
            <Button
                small
                text={translate(isRevealed ? 'moderation.hideMessage' : 'moderation.revealMessage')}
                style={[styles.mt2, styles.alignSelfStart]}
                onPress={() => setIsRevealed(!isRevealed)}
            />
        </>
    );
});
