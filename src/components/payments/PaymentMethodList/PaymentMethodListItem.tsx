/*
 * Draws one bank account or payment card as a menu row and handles the closing of its error. The
 * isCard flag tells the two kinds apart throughout: it decides which ID, which stored list and
 * which state checks apply. The badge is the caller's text or else one derived from the state of
 * the account. The set-up test and the dismissal of errors are exported and work on a row alone,
 * without the component. A press passes on the row's data together with the look of its icon.
 */
import {useRef} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PlainTranslationKey} from '@/languages';
import {clearAddPaymentMethodError, clearDeletePaymentMethodError} from '@/libs/actions/PaymentMethods';
import {Log} from '@/libs/base/Log';
import {isBankAccountPartiallySetup} from '@/libs/model/BankAccountUtils';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import type {PendingAction} from '@/types';
import type {PaymentMethodRow} from '../formatPaymentMethods';
import type {PaymentMethodPress} from './types';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * Cards are ruled out first, since the state that is tested belongs to a bank account. The order
 * also lets the type of accountData narrow.
 */
export const isAccountInSetupState = (row: PaymentMethodRow): boolean => !row.isCard && isBankAccountPartiallySetup(row.accountData?.state);

/** One that was to be added has never been there, and one that was to be deleted stays. */
export function dismissError(row: PaymentMethodRow): void {
    // The ID in the record comes first, and methodID steps in when that is null or undefined. A
    // zero isn't replaced here but counts as missing in the next check.
    const id = (row.isCard ? row.accountData?.fundID : row.accountData?.bankAccountID) ?? row.methodID;
    // Without an ID there is no record to address, so the error stays and a log entry is all that
    // happens.
    if (!id) {
        Log.info('Unable to clear payment method error: ', false, {accountType: row.accountType, pendingAction: row.pendingAction});
        return;
    }
    // An unchanged record was refused something else, such as its deletion: it stays too.
    const clear = row.pendingAction === ADD ? clearAddPaymentMethodError : clearDeletePaymentMethodError;
    // The ID has a meaning only within its own list: a fund ID goes with FUND_LIST and a bank
    // account ID with BANK_ACCOUNT_LIST.
    if (row.isCard) {
        clear(KORUNDKEYS.FUND_LIST, id);
    } else {
        clear(KORUNDKEYS.BANK_ACCOUNT_LIST, id);
    }
}

/**
 * The first match wins: in review, then unfinished, then default. A default account that is still
 * unfinished is therefore shown as unfinished, and undefined means no badge.
 */
function findState(row: PaymentMethodRow): PlainTranslationKey | undefined {
    if (!row.isCard && row.accountData?.state === CONST.BANK_ACCOUNT.STATE.VERIFYING) {
        return 'workflowsPage.bankAccountInReview';
    }
    return isAccountInSetupState(row) ? 'paymentMethodList.unfinished' : row.isDefault ? 'paymentMethodList.defaultPaymentMethod' : undefined;
}

export type PaymentMethodListItemProps = {
    row: PaymentMethodRow;
    isMethodActive?: boolean;
    /**
     * Takes the place of the text that findState would give.
     */
    badgeText?: string;
    /** Of what the list is for, where the record itself hasn't changed. */
    pendingAction?: PendingAction | null;
    /**
     * Its presence makes the row interactive and, unless shouldShowRightIcon says otherwise, shows
     * the right icon.
     */
    onPress?: (press: PaymentMethodPress) => void;
    /**
     * The three-dots menu appears as soon as there is one entry. An empty list hides it.
     */
    threeDotsMenuItems?: readonly PopoverMenuItem[];
    rightIcon?: ImageAsset;
    shouldShowRightIcon?: boolean;
    listItemStyle?: StyleProp<ViewStyle>;
};

/** A bank account or payment card of the person's own. */
export function PaymentMethodListItem({
    row,
    isMethodActive = false,
    badgeText,
    pendingAction = row.pendingAction,
    onPress,
    threeDotsMenuItems = [],
    rightIcon = LedgerraIcons.ThreeDots,
    shouldShowRightIcon = !!onPress,
    listItemStyle,
}: PaymentMethodListItemProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const anchorRef = useRef<PressableInstance>(null);
    const {accountData, accountType, description, errors, icon, iconHeight, iconSize, iconStyles, iconWidth, methodID, title = ''} = row;
    // Cards get undefined here, so a card with a masked title goes on to the address name.
    const bankName = row.isCard ? undefined : row.accountData?.additionalData?.bankName;
    // A masked number doesn't serve as a name. For a bank account with such a title the bank's
    // name is shown, and if that is missing too, the addressName of the record.
    const name = title.includes(CONST.MASKED_PAN_PREFIX) ? bankName : title;
    const state = findState(row);
    // The row is disabled by the pending action of the record, not by the one passed in. A mark
    // that the caller sets can therefore show something as pending without locking the row, while
    // a record that is being deleted can't be pressed.
    return (
        <OfflineWithFeedback pendingAction={pendingAction} errors={errors} onClose={() => dismissError(row)} errorRowStyles={styles.ph5}>
            <MenuItem
                ref={anchorRef}
                title={name || accountData?.addressName}
                numberOfLinesTitle={2}
                description={description}
                icon={icon}
                iconWidth={iconWidth ?? iconSize}
                iconHeight={iconHeight ?? iconSize}
                iconStyles={iconStyles}
                badgeText={badgeText ?? (state && translate(state))}
                disabled={row.pendingAction === DELETE}
                focused={isMethodActive}
                interactive={!!onPress}
                iconRight={rightIcon}
                shouldShowRightIcon={shouldShowRightIcon}
                shouldShowRightComponent={threeDotsMenuItems.length > 0}
                rightComponent={
                    <View style={styles.mrn3}>
                        <ThreeDotsMenu shouldSelfPosition menuItems={threeDotsMenuItems} />
                    </View>
                }
                wrapperStyle={listItemStyle ?? styles.sectionMenuItemTopDescription}
                onPress={(event) => {
                    // Gathers the icon's parts under one name, so the receiver of the press can
                    // show the same picture. The sizes are passed as the row has them, without the
                    // fallback to iconSize that is used for drawing.
                    const look = {icon, iconHeight, iconSize, iconStyles, iconWidth};
                    onPress?.({event, anchorRef, accountData, accountType, description, isDefault: row.isDefault, methodID, icon: look});
                }}
            />
        </OfflineWithFeedback>
    );
}
