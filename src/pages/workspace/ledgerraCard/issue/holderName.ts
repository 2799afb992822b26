import {Str} from '@/common/Str';
import {getCardDefaultName} from '@/libs/actions/Card/issuing';
import {getUserNameByEmail} from '@/libs/model/PersonalDetailsUtils';

/** What a card of somebody is called until an administrator names it otherwise. */
export const getNameForHolder = (login: string | undefined): string =>
    login ? getCardDefaultName(getUserNameByEmail(login, 'firstName') || Str.removeSMSDomain(login)) : '';
