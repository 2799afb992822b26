/*
 * Draws two lists from stored records and draws them again when those records change. Bank
 * accounts and funds are first brought into one row shape and filtered by the caller, who may also
 * add marks and menu entries to each row. Assigned cards skip that shape and go to a row component
 * of their own once the inactive ones are filtered out. Neither list keeps state: the parent says
 * which row is active and what a press does.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openPersonalBankAccountSetupView} from '@/libs/actions/BankAccounts';
import {filterInactiveCards, listCards} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {type ImageAsset, StyleVariables} from '@/styles';
import {formatPaymentMethods, type PaymentMethodRow} from '../formatPaymentMethods';
import {AssignedCardRow} from './AssignedCardRow';
import {PaymentMethodListItem, type PaymentMethodListItemProps} from './PaymentMethodListItem';
import type {AssignedCardPress, PaymentMethodPress} from './types';

type PaymentMethodListProps = {
    /** Leaves out what the list isn't for. */
    isShown?: (row: PaymentMethodRow) => boolean;
    /**
     * Without it the rows can't be pressed, and by default they show no right icon.
     */
    onPress?: (press: PaymentMethodPress) => void;
    /** What can be done with a row beside its name, for lists whose rows aren't pressed. */
    threeDotsMenuItems?: (row: PaymentMethodRow) => readonly PopoverMenuItem[];
    /**
     * Spread onto the row last. A badge given here replaces the text for the account's state, and
     * a pending action replaces that of the record. An undefined value leaves the row's own in
     * place, whereas a null pending action overrides it.
     */
    getMarks?: (row: PaymentMethodRow) => Pick<PaymentMethodListItemProps, 'badgeText' | 'pendingAction'>;
    /** The method whose menu is open. */
    activeMethodID?: number | '';
    itemIconRight?: ImageAsset;
    /**
     * Left out, it follows from whether onPress is given.
     */
    shouldShowRightIcon?: boolean;
    /** Ends with a row that adds an account. */
    shouldShowAddBankAccount?: boolean;
    addBankAccountText?: string;
    /**
     * Isn't called for an account that is known to be unvalidated, who is led to another page
     * instead.
     */
    onAddBankAccount?: () => void;
    /** The workspace for which an account is added. */
    policyID?: string;
    style?: StyleProp<ViewStyle>;
    /**
     * Takes the place of the default wrapper style, for the rows and for the one that adds an
     * account. It isn't merged with it.
     */
    listItemStyle?: StyleProp<ViewStyle>;
};

/** The person's own bank accounts and payment cards. */
export function PaymentMethodList({
    isShown = () => true,
    onPress,
    threeDotsMenuItems,
    getMarks,
    activeMethodID,
    itemIconRight,
    shouldShowRightIcon,
    shouldShowAddBankAccount = true,
    addBankAccountText,
    onAddBankAccount,
    policyID,
    style,
    listItemStyle,
}: PaymentMethodListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [bankAccounts] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const [funds] = useKorund(KORUNDKEYS.FUND_LIST);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);

    const addBankAccount = () => {
        // Just an explicit false holds the person back. While the account hasn't loaded,
        // `validated` is undefined and the callback runs.
        if (account?.validated !== false) {
            onAddBankAccount?.();
        } else if (policyID && Navigation.getActiveRoute().includes(ROUTES.WORKSPACES_LIST.route)) {
            // Needs both a policy and an active route under the list of workspaces. Anywhere else
            // the personal set-up opens and is told that the person isn't validated.
            Navigation.navigate(ROUTES.WORKSPACE_INVOICES_VERIFY_ACCOUNT.getRoute(policyID));
        } else {
            openPersonalBankAccountSetupView({isUserValidated: false});
        }
    };
    // Filtered before anything is drawn, so the length used for the plus icon counts shown rows
    // only.
    const rows = formatPaymentMethods(bankAccounts, funds, styles, translate).filter(isShown);
    // The keys join type and ID, because accounts and cards come from separate lists and a bank
    // account 7 could meet a card 7. A row without an ID is never active, even when activeMethodID
    // is undefined too.
    return (
        <View style={style}>
            {rows.map((row) => (
                <PaymentMethodListItem
                    key={`${row.accountType}-${row.methodID}`}
                    row={row}
                    isMethodActive={!!row.methodID && row.methodID === activeMethodID}
                    onPress={onPress}
                    threeDotsMenuItems={threeDotsMenuItems?.(row)}
                    rightIcon={itemIconRight}
                    shouldShowRightIcon={shouldShowRightIcon}
                    listItemStyle={listItemStyle}
                    {...getMarks?.(row)}
                />
            ))}
            {shouldShowAddBankAccount && (
                <MenuItem
                    icon="Plus"
                    // In line with the pictures of the banks
                    iconStyles={rows.length > 0 && {width: StyleVariables.iconSizeExtraLarge}}
                    title={addBankAccountText ?? translate('bankAccount.addBankAccount')}
                    wrapperStyle={listItemStyle ?? styles.sectionMenuItemTopDescription}
                    onPress={addBankAccount}
                />
            )}
        </View>
    );
}

/**
 * Unlike in the other list, the press handler is required, so each of these rows can be pressed.
 */
type AssignedCardListProps = {onPress: (press: AssignedCardPress) => void; activeMethodID?: number | ''};

/** The cards that workspaces have given the person. */
export function AssignedCardList({onPress, activeMethodID}: AssignedCardListProps) {
    const [cards] = useKorund(KORUNDKEYS.CARD_LIST);
    // Read once here and handed to the rows, which need it for their status marks.
    const [details] = useKorund(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    // Returns the bare rows without a container, so their layout is up to the parent.
    return listCards(filterInactiveCards(cards)).map((card) => (
        <AssignedCardRow key={card.cardID} card={card} details={details} isMethodActive={card.cardID === activeMethodID} onPress={onPress} />
    ));
}
