/*
 * Describes what a caller gives the wall, of which only onSuccessfulKYC and children are required.
 */
import type {ReactNode, Ref, RefObject} from 'react';
import type {PressableInstance} from 'react-native';
import type {CONST} from '@/CONST';
import type {KYCFlowParams, TriggerKYCFlow} from '@/hooks/expenses/KYCWallContext';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import type {Maybe, PaymentMethodType, Report, ValueOf} from '@/types';

export type KYCWallProps = {
    source?: ValueOf<typeof CONST.KYC_WALL_SOURCE>;
    chatReportID?: string;
    iouReport?: Maybe<Report>;
    /**
     * Counts as true when left out. With false, a missing payment method leads straight to a
     * personal bank account.
     */
    shouldIncludeDebitCard?: boolean;
    enablePaymentsRoute?: string;
    addBankAccountRoute?: string;
    addDebitCardRoute?: string;
    anchorAlignment?: AnchorAlignment;
    /**
     * Runs before the set-up opens, for a pick in the menu as well as for a verdict with a method.
     */
    onSelectPaymentMethod?: (paymentMethod: PaymentMethodType) => void;
    onSuccessfulKYC: (iouPaymentType: KYCFlowParams['iouPaymentType'], source: string | undefined) => void;
    /** For a menu whose entries are made outside the wall. */
    triggerRef?: Ref<TriggerKYCFlow>;
    children: (triggerKYCFlow: TriggerKYCFlow, anchorRef: RefObject<PressableInstance | null>) => ReactNode;
};
