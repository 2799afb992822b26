import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [CardListProvider, , useCardList] = createKorundContext(KORUNDKEYS.CARD_LIST);
