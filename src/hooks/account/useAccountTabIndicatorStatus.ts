import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useTheme} from '@/hooks/look/useTheme';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {findWalletFault, hasLoginListError, hasLoginListInfo} from '@/libs/model/UserUtils';
import {useHasSubscription} from './useSubscriptionPlan';

const {INDICATOR_STATUS} = CONST;

const lateSubscription = createLateModule(() => import('@/libs/model/SubscriptionUtils'));

type AccountTabIndicatorStatus = {
    indicatorColor: string;
    /** Set when the account needs attention. */
    status: string | undefined;
};

function findProfileFault(): string | undefined {
    if (hasLoginListError(Korund.get(KORUNDKEYS.LOGIN_LIST))) {
        return INDICATOR_STATUS.HAS_LOGIN_LIST_ERROR;
    }
    if (Korund.get(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS)?.errorFields?.phoneNumber) {
        return INDICATOR_STATUS.HAS_PHONE_NUMBER_ERROR;
    }
    return isEmptyObject(Korund.get(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE)?.errors) ? undefined : INDICATOR_STATUS.HAS_VACATION_DELEGATE_ERROR;
}

const hasInfo = () => hasLoginListInfo(Korund.get(KORUNDKEYS.LOGIN_LIST), Korund.get(KORUNDKEYS.SESSION)?.email);

/** Whether a row of the settings menu has a dot. A fault comes before a login that waits for its confirmation. */
export function useAccountTabIndicatorStatus(): AccountTabIndicatorStatus {
    const theme = useTheme();
    const isOwner = useHasSubscription();
    const subscription = useLateModule(lateSubscription, isOwner);
    const fault = useComputed(
        () => findWalletFault() ?? (isOwner && subscription?.hasSubscriptionError() ? INDICATOR_STATUS.HAS_SUBSCRIPTION_ERRORS : findProfileFault()),
        [isOwner, subscription],
    );
    const isInfo = useComputed(hasInfo, []);
    if (fault) {
        return {status: fault, indicatorColor: theme.danger};
    }
    return {status: isInfo ? INDICATOR_STATUS.HAS_LOGIN_LIST_INFO : undefined, indicatorColor: theme.success};
}
