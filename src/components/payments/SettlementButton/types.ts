/*
 * Holds the props of the settlement button and the callback through which a payment leaves it.
 * PaymentOptionsParams is the part that decides which ways are offered, and the button's props add
 * looks, menu events and anchors to it.
 */
import type {CONST} from '@/CONST';
import type {ButtonWithDropdownMenuProps, DropdownOption} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import type {Maybe, PaymentMethodType, Report, ValueOf} from '@/types';

/**
 * Only the payment type is certain. An invoice paid from an account also passes payer, method ID
 * and method type; one paid elsewhere stops after payAsBusiness.
 */
export type OnPay = (
    paymentType: ValueOf<typeof CONST.IOU.PAYMENT_TYPE>,
    payAsBusiness?: boolean,
    methodID?: number,
    paymentMethod?: PaymentMethodType,
    policyID?: string,
) => void;

/** An option's value is a payment type, "approve", or the ID of a workspace to pay through. */
export type PaymentOption = DropdownOption<string>;

export type PaymentOptionsParams = {
    /** None where money is sent that nobody has asked for. */
    iouReport?: Maybe<Report>;
    chatReportID?: string;
    /**
     * The button falls back to the report's own workspace.
     */
    policyID?: string;
    /**
     * Counts as USD when left out. An unsupported currency removes the wallet and the invoice's
     * accounts.
     */
    currency?: string;
    formattedAmount?: string;
    onPress: OnPay;
    /**
     * Takes effect only together with shouldShowApproveButton, and then wins over
     * onlyShowPayElsewhere.
     */
    shouldHidePaymentOptions?: boolean;
    shouldShowApproveButton?: boolean;
    shouldDisableApproveButton?: boolean;
    onlyShowPayElsewhere?: boolean;
};

export type SettlementButtonProps = PaymentOptionsParams &
    Pick<
        ButtonWithDropdownMenuProps<string>,
        | 'buttonSize'
        | 'customText'
        | 'disabledStyle'
        | 'enterKeyEventListenerPriority'
        | 'extraSmall'
        | 'isDisabled'
        | 'isLoading'
        | 'isSplitButton'
        | 'pressOnEnter'
        | 'secondLineText'
        | 'sentryLabel'
        | 'shouldStayNormalOnDisable'
        | 'shouldUseShortForm'
        | 'style'
        | 'useKeyboardShortcuts'
        | 'wrapperStyle'
    > & {
        /** Is called in place of approving at once. */
        confirmApproval?: () => void;
        enablePaymentsRoute?: string;
        onPaymentOptionsShow?: () => void;
        onPaymentOptionsHide?: () => void;
        kycWallAnchorAlignment?: AnchorAlignment;
        paymentMethodDropdownAnchorAlignment?: AnchorAlignment;
    };
