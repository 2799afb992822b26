/*
 * Shows the current vacation delegate as one menu row, which leads to the page for choosing
 * another. The stored record supplies a login, and that login is looked up among the personal
 * details for a name to show. The record's pending action goes to the offline wrapper, and its
 * errors to the row's indicator.
 */
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {ROUTES} from '@/ROUTES';

/** Who approves while one is away. */
export function VacationDelegateRow() {
    const {translate, formatPhoneNumber} = useLocalize();
    const hasOwnerAccess = useOwnerAccess();
    // While no record is there, delegate is '' and both errors and pendingAction are undefined, so
    // the row carries no error mark.
    const [{delegate = '', errors, pendingAction} = {}] = useKorund(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    const person = useComputed(() => getPersonalDetailByLogin(delegate), [delegate]);
    // The title falls back to the formatted login when no display name is found. Access is asked
    // for at the press, not at render.
    return (
        <OfflineWithFeedback pendingAction={pendingAction}>
            <MenuItemWithTopDescription
                description={translate('statusPage.vacationDelegate')}
                title={person?.displayName || formatPhoneNumber(delegate)}
                helperText={translate('statusPage.vacationDelegateHint')}
                brickRoadIndicator={errors ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                shouldShowRightIcon
                onPress={() => hasOwnerAccess() && Navigation.navigate(ROUTES.SETTINGS_VACATION_DELEGATE)}
            />
        </OfflineWithFeedback>
    );
}
