import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.CARD_LIST);

export const [CardListProvider] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useCardList = context[2];
