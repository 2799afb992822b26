/*
 * Collects the families of the gallery into one flat list. Some modules export a single family,
 * while the folders account, cards, coding, frames, money, netsuiteAndSageIntacct,
 * quickbooksAndXero, rules and workspace each export a list that is spread in here. Importing a
 * module is not enough to include its family: it also has to be named in the array, or be part of
 * a list that is spread there.
 */
import type {Family} from '../types';
import {animations} from './Animations';
import {appStates} from './AppStates';
import {attachments} from './Attachments';
import {attachmentsOffline} from './AttachmentsOffline';
import {avatarPicker} from './AvatarPicker';
import {avatars} from './Avatars';
import {accountFamilies} from './account';
import {badges} from './Badges';
import {blockingViews} from './BlockingViews';
import {buttons} from './Buttons';
import {chatBeginnings} from './ChatBeginnings';
import {chatRows} from './ChatRows';
import {chatRowsOffline} from './ChatRowsOffline';
import {chatScreen} from './ChatScreen';
import {choices} from './Choices';
import {codes} from './Codes';
import {colorsFamily} from './Colors';
import {composer} from './Composer';
import {composerOffline} from './ComposerOffline';
import {cardFamilies} from './cards';
import {codingFamilies} from './coding';
import {datesAndTimes} from './DatesAndTimes';
import {emoji} from './Emoji';
import {expenseCards} from './ExpenseCards';
import {expenseRows} from './ExpenseRows';
import {expenseSteps} from './ExpenseSteps';
import {expenseViews} from './ExpenseViews';
import {feedback} from './Feedback';
import {forms} from './Forms';
import {frameFamilies} from './frames';
import {headers} from './Headers';
import {icons} from './Icons';
import {illustrations} from './Illustrations';
import {inboxRows} from './InboxRows';
import {languages} from './Languages';
import {layouts} from './Layouts';
import {longList} from './LongList';
import {maps} from './Maps';
import {markdownInputs} from './MarkdownInputs';
import {menuItems} from './MenuItems';
import {messages} from './Messages';
import {moneyFamilies} from './money';
import {netsuiteAndSageIntacctFamilies} from './netsuiteAndSageIntacct';
import {overlays} from './Overlays';
import {pickers} from './Pickers';
import {pressables} from './Pressables';
import {quickbooksAndXeroFamilies} from './quickbooksAndXero';
import {reportHeaderParts} from './ReportHeaderParts';
import {reportHeaders} from './ReportHeaders';
import {ruleFamilies} from './rules';
import {searchRows} from './SearchRows';
import {sections} from './Sections';
import {selectionLists} from './SelectionLists';
import {selectionListsOffline} from './SelectionListsOffline';
import {steps} from './Steps';
import {tables} from './Tables';
import {tabs} from './Tabs';
import {tasks} from './Tasks';
import {textInputs} from './TextInputs';
import {toggles} from './Toggles';
import {tripsAndSplits} from './TripsAndSplits';
import {typography} from './Typography';
import {workspaceChoices} from './WorkspaceChoices';
import {workspaceFamilies} from './workspace';

/**
 * The order is set by hand and differs from the alphabetical imports. Single families come first,
 * with an offline variant right after its counterpart, as with chatRows and chatRowsOffline; the
 * lists from folders follow. Spreading keeps the order inside each list, so cardFamilies adds
 * ledgerraCards and then cardRows. An empty list, such as netsuiteAndSageIntacctFamilies, adds
 * nothing and needs no special case. A list that was named without the three dots would put an
 * array where a Family is expected.
 */
export const families: readonly Family[] = [
    buttons,
    pressables,
    toggles,
    textInputs,
    markdownInputs,
    forms,
    headers,
    layouts,
    sections,
    feedback,
    blockingViews,
    badges,
    avatars,
    inboxRows,
    typography,
    colorsFamily,
    icons,
    illustrations,
    animations,
    selectionLists,
    selectionListsOffline,
    datesAndTimes,
    tabs,
    tables,
    avatarPicker,
    pickers,
    longList,
    menuItems,
    overlays,
    chatRows,
    chatRowsOffline,
    tasks,
    maps,
    tripsAndSplits,
    workspaceChoices,
    attachments,
    attachmentsOffline,
    expenseRows,
    searchRows,
    expenseCards,
    reportHeaders,
    reportHeaderParts,
    expenseSteps,
    expenseViews,
    chatBeginnings,
    chatScreen,
    composer,
    composerOffline,
    choices,
    codes,
    steps,
    messages,
    emoji,
    languages,
    appStates,
    ...frameFamilies,
    ...workspaceFamilies,
    ...codingFamilies,
    ...ruleFamilies,
    ...quickbooksAndXeroFamilies,
    ...netsuiteAndSageIntacctFamilies,
    ...cardFamilies,
    ...moneyFamilies,
    ...accountFamilies,
];
