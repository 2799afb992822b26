import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [PersonalDetailsProvider, PersonalDetailsContext, usePersonalDetails] = createKorundContext(KORUNDKEYS.PERSONAL_DETAILS_LIST);
