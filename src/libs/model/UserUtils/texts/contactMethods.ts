import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Translate} from '@/languages';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Login, LoginList, Maybe, PendingAction} from '@/types';
import {type BrickRoad, hasLoginError} from '../facts/contactMethods';

export type ContactMethodRow = {
    partnerUserID: string;
    menuItemTitle: string;
    description: string;
    indicator?: BrickRoad;
    pendingAction?: PendingAction | null;
};

function describeLogin({errorFields, validatedDate}: Login, isDefault: boolean, translate: Translate): string {
    if (isDefault) {
        return translate('contacts.getInTouch');
    }
    if (errorFields?.addedLogin) {
        return translate('contacts.failedNewContact');
    }
    return validatedDate ? '' : translate('contacts.pleaseVerify');
}

/** The ways to reach the person, the default one first. */
export function getContactMethodsOptions(translate: Translate, loginList: Maybe<LoginList>, defaultLogin: string | undefined): ContactMethodRow[] {
    const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    const entries = Object.entries(loginList ?? {});
    const isDefault = ([, login]: [string, Login]) => !!login.partnerUserID && login.partnerUserID === defaultLogin;
    return [...entries.filter(isDefault), ...entries.filter((entry) => !isDefault(entry))].flatMap((entry) => {
        const [key, login] = entry;
        const pendingAction = login.pendingFields?.deletedLogin ?? login.pendingFields?.addedLogin;
        if (!login.partnerUserID && !pendingAction) {
            return [];
        }
        // Somebody with one login has nothing to choose, and is asked to confirm it where that matters.
        const isWaiting = !login.validatedDate && (!isDefault(entry) || entries.length > 1);
        const partnerUserID = login.partnerUserID || key;
        return {
            partnerUserID,
            menuItemTitle: Str.isSMSLogin(partnerUserID) ? formatPhoneNumber(partnerUserID) : partnerUserID,
            description: describeLogin(login, isDefault(entry), translate),
            indicator: hasLoginError(login) ? ERROR : isWaiting ? INFO : undefined,
            pendingAction,
        };
    });
}
