import type {RefObject} from 'react';
import type {GestureResponderEvent, PressableInstance} from 'react-native';
import type {MenuItemProps} from '@/components/kit/menus/MenuItem';
import type {Card} from '@/types';
import type {PaymentMethodRow} from '../formatPaymentMethods';

type RowIcon = Pick<MenuItemProps, 'icon' | 'iconHeight' | 'iconStyles' | 'iconWidth'> & {iconSize?: number};

type Pressed = {
    event?: GestureResponderEvent;
    icon: RowIcon;
    /** The row, for a menu that opens from it. */
    anchorRef: RefObject<PressableInstance | null>;
};

/** The row of a bank account or payment card that was pressed. */
export type PaymentMethodPress = Pressed & Pick<PaymentMethodRow, 'accountData' | 'accountType' | 'description' | 'isDefault' | 'methodID'>;

/** The row of a card that a workspace has given. */
export type AssignedCardPress = Pressed & {cardData: Card; cardID: number};
