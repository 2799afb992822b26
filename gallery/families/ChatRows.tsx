/*
 * Shows chat messages by kind and state, picking sample rows by name from the shared chat
 * examples. A row that needs special props is written as Row; the others go through rowsOf.
 */
import {ReportActionContextMenuPopover} from '@/components/chat/contextMenu/ReportActionContextMenuPopover';
import {beginningOf, example, Row, rowsOf, THREAD} from '../chatExamples';
import type {Family} from '../types';

/**
 * The context menu popover is mounted once, next to the comments. The row found by a search turns
 * its own context menu off.
 */
export const chatRows: Family = {
    name: 'ChatRows',
    examples: [
        example(
            'Comments',
            <>
                <Row name="plain" isTabStop />
                <Row name="grouped" displayAsGroup />
                <Row name="formatted" shouldDisplayNewMarker />
                {rowsOf('emoji', 'file', 'delegated', 'reacted')}
                <ReportActionContextMenuPopover />
            </>,
        ),
        example('Events', rowsOf('renamed', 'invited', 'completed')),
        example('Cards', rowsOf('report', 'expense', 'task')),
        example('Questions', rowsOf('whisper', 'options')),
        example('Hidden, deleted and refused', rowsOf('flagged', 'removed', 'deleted', 'refused')),
        example('Being edited', rowsOf('edited')),
        example('Found by a search', <Row name="reacted" isOnSearch shouldDisplayContextMenu={false} />),
        example('Top of a thread', beginningOf(THREAD)),
    ],
};
