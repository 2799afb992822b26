import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {NewGroupChatDraft} from '@/types';

/** Changes the group that is being put together. What isn't named stays. */
export function setGroupDraft(changes: Partial<NewGroupChatDraft>): void {
    Korund.merge(KORUNDKEYS.NEW_GROUP_CHAT_DRAFT, changes);
}

export function clearGroupDraft(): void {
    Korund.set(KORUNDKEYS.NEW_GROUP_CHAT_DRAFT, null);
}
