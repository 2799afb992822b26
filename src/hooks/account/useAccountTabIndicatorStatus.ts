import {CONST} from '@/CONST';
import {useTheme} from '@/hooks/look/useTheme';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {hasLoginListError, hasLoginListInfo} from '@/libs/model/UserUtils';

type AccountTabIndicatorStatus = {
    indicatorColor: string;
    /** Set when the account needs attention. */
    status: string | undefined;
};

/** Whether something in the account settings needs the user: a fault comes before a login that waits for its confirmation. */
export function useAccountTabIndicatorStatus(): AccountTabIndicatorStatus {
    const theme = useTheme();
    const [loginList] = useKorundWithSnapshot(KORUNDKEYS.LOGIN_LIST);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const [privateDetails] = useKorundWithSnapshot(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);

    if (hasLoginListError(loginList)) {
        return {status: CONST.INDICATOR_STATUS.HAS_LOGIN_LIST_ERROR, indicatorColor: theme.danger};
    }
    if (privateDetails?.errorFields?.phoneNumber) {
        return {status: CONST.INDICATOR_STATUS.HAS_PHONE_NUMBER_ERROR, indicatorColor: theme.danger};
    }
    return {status: hasLoginListInfo(loginList, session?.email) ? CONST.INDICATOR_STATUS.HAS_LOGIN_LIST_INFO : undefined, indicatorColor: theme.success};
}
