import {useState} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {createTaskAndNavigate} from '@/libs/actions/Task';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {getShareDestinationReport} from '@/libs/model/TaskUtils';
import type {TaskDraft} from '@/types';

/** The task that is being made. Once it is sent the store forgets it, while the page keeps showing it until it has slid out. */
export function useTaskDraft() {
    const [stored, metadata] = useKorund(KORUNDKEYS.TASK);
    const [sent, setSent] = useState<TaskDraft>();

    const create = (draft: TaskDraft, policyID?: string) => {
        if (sent) {
            return;
        }
        setSent(draft);
        const {title = '', description, assignee: assigneeEmail, assigneeAccountID, assigneeChatReport, shareDestination} = draft;
        const parentReport = getShareDestinationReport(shareDestination);
        createTaskAndNavigate({parentReport, title, description, assigneeEmail, assigneeAccountID, assigneeChatReport, policyID});
    };

    return {draft: sent ?? stored ?? {}, isLoading: isLoadingKorundValue(metadata), create};
}
