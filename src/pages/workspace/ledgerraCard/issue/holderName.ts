import {Str} from '@/common/Str';
import {getCardDefaultName} from '@/libs/actions/Card/issuing';
import {getDisplayNameOrDefault, getPersonalDetailByEmail, getUserNameByEmail} from '@/libs/model/PersonalDetailsUtils';

/** Whom a card is for. */
export const getHolderName = (login = ''): string => getDisplayNameOrDefault(getPersonalDetailByEmail(login), login);

/** What a card of somebody is called until an administrator names it otherwise. */
export const getNameForHolder = (login: string | undefined): string =>
    login ? getCardDefaultName(getUserNameByEmail(login, 'firstName') || Str.removeSMSDomain(login)) : '';
