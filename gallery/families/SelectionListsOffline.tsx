/*
 * Shows, in a family marked isOffline, how rows look while an addition, a change or a deletion is
 * pending, with LiveList supplying the selection.
 */
import {type ListItem, RadioListItem} from '@/components/kit/lists/SelectionList';
import type {Family} from '../types';
import {LiveList} from './SelectionLists';

const nothing = () => {};

/**
 * 'settled' has no pendingAction, for comparison; 'refused' has both a pending update and an
 * error.
 */
const waiting: ListItem[] = [
    {keyForList: 'settled', text: 'Known to the server'},
    {keyForList: 'added', text: 'Added', pendingAction: 'add'},
    {keyForList: 'renamed', text: 'Renamed', pendingAction: 'update', isSelected: true},
    {keyForList: 'deleted', text: 'Deleted', pendingAction: 'delete'},
    {keyForList: 'refused', text: 'Refused', pendingAction: 'update', errors: {1: 'This name is taken. Choose another one.'}},
];

export const selectionListsOffline: Family = {
    name: 'SelectionListsOffline',
    isOffline: true,
    examples: [{name: 'Changes that wait', render: () => <LiveList height={360} data={waiting} ListItem={RadioListItem} onDismissError={nothing} />}],
};
