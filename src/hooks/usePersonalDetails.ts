import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [PersonalDetailsProvider, PersonalDetailsContext, usePersonalDetails] = createKorundContext(KORUNDKEYS.PERSONAL_DETAILS_LIST);
