/*
 * Shows the draft of a new task for confirmation and creates the task from it. The draft comes
 * from `useTaskDraft`; this page works out what to display, and its rows open other pages instead
 * of editing in place. Title and share destination are required, and a single check of both
 * decides whether the button creates the task or brings up a message. The page's own state is just
 * whether the person has already tried to submit.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {AvatarGroup, ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {TaskField} from '@/components/tasks/TaskField';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import type {PlainTranslationKey} from '@/languages';
import {getDisplayNameForParticipant, getParsedComment, getParsedTaskTitle} from '@/libs/model/ReportUtils';
import {getShareDestination, getShareDestinationReport} from '@/libs/model/TaskUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {useTaskDraft} from './useTaskDraft';

/**
 * Picks one message for the two required fields. With neither there it is the general
 * `confirmError`; with one there it names the other; with both there it is undefined, which lets
 * the task be created.
 */
function findMissing(hasTitle: boolean, hasDestination: boolean): PlainTranslationKey | undefined {
    if (!hasTitle) {
        return hasDestination ? 'newTaskPage.pleaseEnterTaskName' : 'newTaskPage.confirmError';
    }
    return hasDestination ? undefined : 'newTaskPage.pleaseEnterTaskDestination';
}

/**
 * Lays out an avatar beside a name, for the assignee and the share destination alike. The second
 * line is dropped when it is empty or repeats the name: a person known just by a phone number,
 * with that number as both name and subtitle, gets one line.
 */
function Named({avatar, name, subtitle}: {avatar: ReactNode; name: string; subtitle?: string}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            {avatar}
            <View style={styles.flex1}>
                <Text numberOfLines={1} style={styles.textStrong}>
                    {name}
                </Text>
                {!!subtitle && subtitle !== name && (
                    <Text numberOfLines={1} style={styles.textLabelSupporting}>
                        {subtitle}
                    </Text>
                )}
            </View>
        </View>
    );
}

/** The last look at a new task. Each row leads to the page that changes it. */
export function NewTaskPage({route}: {route: ScreenRoute<typeof SCREENS.NEW_TASK.ROOT>}) {
    const styles = useThemeStyles();
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const {draft, create} = useTaskDraft();
    // Holds the message back until the first press of the button, so that a fresh draft doesn't
    // open with an error.
    const [hasTried, setHasTried] = useState(false);
    // Title and description fall back to '', so the parsers and the fields get a text even from an
    // empty draft.
    const {title = '', description = '', assignee, assigneeAccountID, shareDestination, parentReportID} = draft;
    const {backTo} = route.params;
    // Gathers what is derived from the draft. Without an assignee the name is '', and a
    // destination whose report can't be found stays falsy, so the share row is drawn empty.
    // `localeCompare` is among the dependencies because the destination is worked out with it; a
    // value newly used in this function has to be added to the list too.
    const {titleHtml, descriptionHtml, assigneeName, destination} = useComputed(
        () => ({
            titleHtml: getParsedTaskTitle(title),
            descriptionHtml: getParsedComment(description),
            assigneeName: assigneeAccountID ? getDisplayNameForParticipant({accountID: assigneeAccountID}) : '',
            destination: getShareDestinationReport(shareDestination) && getShareDestination(shareDestination, localeCompare),
        }),
        [title, description, assigneeAccountID, shareDestination, localeCompare],
    );
    // Looks at the destination that was found, not at the ID in the draft. A draft that has a
    // `shareDestination` but no report for it still counts as incomplete.
    const missing = findMissing(!!title, !!destination);
    // Returns a handler, so that navigation waits for the press. Were it to navigate directly,
    // calling it in the markup below would change pages during the render.
    const open = (page: string) => () => Navigation.navigate(page);

    // The share row can't be pressed when the draft has a `parentReportID` and its destination was
    // found; if the destination wasn't found, the row opens the picker after all. In the footer, a
    // press with something missing merely sets `hasTried`. The message then follows the draft:
    // with both fields empty it is the general one, after a title is added it asks for the
    // destination, and once that is there it disappears and the next press calls `create`.
    return (
        <PanelPage
            testID="NewTaskPage"
            title={translate('newTaskPage.confirmTask')}
            onBackButtonPress={() => Navigation.goBack(ROUTES.NEW_TASK_DETAILS.getRoute(backTo))}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph2, styles.pb5]}>
                <TaskField
                    label={translate('task.title')}
                    value={title}
                    hint={translate('common.required')}
                    onPress={open(ROUTES.NEW_TASK_TITLE.getRoute(backTo))}
                >
                    {!!title && <RenderHTML html={titleHtml} />}
                </TaskField>
                <TaskField label={translate('task.description')} value={description} onPress={open(ROUTES.NEW_TASK_DESCRIPTION.getRoute(backTo))}>
                    {!!description && <RenderHTML html={`<comment>${descriptionHtml}</comment>`} />}
                </TaskField>
                <TaskField label={translate('task.assignee')} value={assigneeName} onPress={open(ROUTES.NEW_TASK_ASSIGNEE.getRoute(backTo))}>
                    {!!assigneeAccountID && (
                        <Named
                            avatar={<ReportActionAvatars accountIDs={[assigneeAccountID]} isInReportAction />}
                            name={assigneeName}
                            subtitle={formatPhoneNumber(assignee ?? '')}
                        />
                    )}
                </TaskField>
                <TaskField
                    label={translate('common.share')}
                    value={destination?.displayName ?? ''}
                    hint={translate('common.required')}
                    onPress={parentReportID && destination ? undefined : open(ROUTES.NEW_TASK_SHARE_DESTINATION)}
                >
                    {!!destination && (
                        <Named avatar={<AvatarGroup icons={destination.icons} />} name={destination.displayName} subtitle={destination.subtitle} />
                    )}
                </TaskField>
            </ScrollView>
            <FixedFooter>
                <FormAlertWithSubmitButton
                    buttonText={translate('newTaskPage.confirmTask')}
                    isAlertVisible={hasTried && !!missing}
                    message={hasTried && missing ? translate(missing) : undefined}
                    onSubmit={() => (missing ? setHasTried(true) : create(draft))}
                    enabledWhenOffline
                />
            </FixedFooter>
        </PanelPage>
    );
}
