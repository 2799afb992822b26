import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [WorkspaceCardListProvider, , useWorkspaceCardList] = createKorundContext(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST);
