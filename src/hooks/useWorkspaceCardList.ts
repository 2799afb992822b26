import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [WorkspaceCardListProvider, , useWorkspaceCardList] = createKorundContext(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST);
