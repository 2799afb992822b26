import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Login, LoginList, Maybe, OfflineFeedback, PrivatePersonalDetails, ValueOf} from '@/types';

export type BrickRoad = ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

const isFilled = (errors: unknown) => typeof errors === 'object' && errors !== null && Object.keys(errors).length > 0;

export const hasLoginError = (login: Login): boolean => Object.values(login.errorFields ?? {}).some(isFilled);

export function hasLoginListError(loginList: Maybe<LoginList>): boolean {
    return Object.values(loginList ?? {}).some(hasLoginError);
}

/** Whether a login besides the default one waits for its confirmation. */
export function hasLoginListInfo(loginList: Maybe<LoginList>, defaultLogin: string | undefined): boolean {
    return Object.values(loginList ?? {}).some(({partnerUserID, validatedDate}) => !!partnerUserID && partnerUserID !== defaultLogin && !validatedDate);
}

export function getLoginListBrickRoadIndicator(loginList: Maybe<LoginList>, defaultLogin: string | undefined): BrickRoad | undefined {
    if (hasLoginListError(loginList)) {
        return ERROR;
    }
    return hasLoginListInfo(loginList, defaultLogin) ? INFO : undefined;
}

export function getProfilePageBrickRoadIndicator(
    loginList: Maybe<LoginList>,
    privateDetails: Maybe<PrivatePersonalDetails>,
    vacationDelegate: Maybe<OfflineFeedback>,
    defaultLogin: string | undefined,
): BrickRoad | undefined {
    return privateDetails?.errorFields?.phoneNumber || isFilled(vacationDelegate?.errors) ? ERROR : getLoginListBrickRoadIndicator(loginList, defaultLogin);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getSecondaryPhoneLogin(loginList: Maybe<LoginList>): string | undefined {
    return Object.keys(loginList ?? {})
        .map((login) => Str.removeSMSDomain(login))
        .find((login) => Str.isValidE164Phone(login));
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function isCurrentUserValidated(loginList: Maybe<LoginList>, login: string | undefined): boolean {
    return !!login && !!loginList?.[login]?.validatedDate;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const getContactMethod = (preferredLogin?: string, fallback?: string): string => preferredLogin || fallback || '';
