import {createContext, type ReactNode, type RefObject, useRef} from 'react';
import type {GestureResponderEvent} from 'react-native';
import type {CONST} from '@/CONST';
import type {PaymentMethodType, Policy, ValueOf} from '@/types';

export type KYCFlowParams = {
    event?: GestureResponderEvent;
    iouPaymentType?: ValueOf<typeof CONST.IOU.PAYMENT_TYPE>;
    /** What the user has chosen in the host's own menu. */
    paymentMethod?: PaymentMethodType;
    policy?: Policy;
    /** Where the user comes from: they are not sent there again. */
    goBackRoute?: string;
};

export type TriggerKYCFlow = (params?: KYCFlowParams) => void;

/** Holds the wall that has sent the user to a set-up page, so that the page can let it go on. */
export const KYCWallContext = createContext<RefObject<{continueAction: TriggerKYCFlow} | null>>({current: null});

export function KYCWallContextProvider({children}: {children: ReactNode}) {
    const slot = useRef<{continueAction: TriggerKYCFlow}>(null);
    return <KYCWallContext value={slot}>{children}</KYCWallContext>;
}
