import type {ReactNode, RefObject} from 'react';
import type {PressableInstance} from 'react-native';
import type {CONST} from '@/CONST';
import type {KYCFlowParams, TriggerKYCFlow} from '@/hooks/expenses/KYCWallContext';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import type {Maybe, PaymentMethodType, Report, ValueOf} from '@/types';

export type KYCWallProps = {
    source?: ValueOf<typeof CONST.KYC_WALL_SOURCE>;
    chatReportID?: string;
    iouReport?: Maybe<Report>;
    shouldIncludeDebitCard?: boolean;
    enablePaymentsRoute?: string;
    addBankAccountRoute?: string;
    addDebitCardRoute?: string;
    anchorAlignment?: AnchorAlignment;
    onSelectPaymentMethod?: (paymentMethod: PaymentMethodType) => void;
    onSuccessfulKYC: (iouPaymentType: KYCFlowParams['iouPaymentType'], source: string | undefined) => void;
    children: (triggerKYCFlow: TriggerKYCFlow, anchorRef: RefObject<PressableInstance | null>) => ReactNode;
};
