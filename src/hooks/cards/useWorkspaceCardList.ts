import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST);

export const [WorkspaceCardListProvider] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useWorkspaceCardList = context[2];
