import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [CardListProvider, , useCardList] = createKorundContext(KORUNDKEYS.CARD_LIST);
