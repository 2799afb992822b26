/*
 * Wraps a control and hands it a trigger function and an anchor ref. Each trigger call is judged
 * by decide, and the verdict leads to onSuccessfulKYC, to a set-up, to a menu of payment methods
 * or to the page that enables payments. A pick in the menu goes through the same setUp step as a
 * verdict that names a method. The slot from KYCWallContext carries a payment over the detour: it
 * is emptied at each verdict and filled again just for a personal bank account.
 */
import {use, useImperativeHandle, useRef, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {type KYCFlowParams, KYCWallContext, type TriggerKYCFlow} from '@/hooks/expenses/KYCWallContext';
import {type AnchorAlignment, type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setKYCWallSource} from '@/libs/actions/Wallet';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {PaymentMethodType, Policy} from '@/types';
import {AddPaymentMethodMenu} from './AddPaymentMethodMenu';
import {choosePaymentMethod} from './choosePaymentMethod';
import {decide} from './decide';
import type {KYCWallProps} from './types';

/**
 * Kept outside the component so that the default is the same object on each render.
 */
const DEFAULT_ALIGNMENT: AnchorAlignment = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM};

/** Stands between a control that moves money and its action: lets it through, or leads to the set-up that is missing. */
export function KYCWall({children, triggerRef, ...wall}: KYCWallProps) {
    const {source, chatReportID, iouReport, addDebitCardRoute, enablePaymentsRoute = ROUTES.ENABLE_PAYMENTS, anchorAlignment = DEFAULT_ALIGNMENT} = wall;
    const slotRef = use(KYCWallContext);
    const anchorRef = useRef<PressableInstance>(null);
    const {calculatePopoverPosition} = usePopoverPosition();
    const [anchorPosition, setAnchorPosition] = useState<AnchorPosition>();
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    const [paymentType, setPaymentType] = useState<KYCFlowParams['iouPaymentType']>();

    const openMenu = async () => {
        // The position comes first, because the menu isn't mounted without one. From then on
        // isMenuVisible alone shows and hides it.
        setAnchorPosition(await calculatePopoverPosition(anchorRef, anchorAlignment));
        setIsMenuVisible(true);
    };

    /** Opens what is missing. A payment waits only for an account that its payer sets out to add now: whoever closes the menu has let it go. */
    const setUp = (iouPaymentType: KYCFlowParams['iouPaymentType'], paymentMethod?: PaymentMethodType, policy?: Policy) => {
        const isWaiting = paymentMethod === CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT;
        // The continuation keeps the payment type of the interrupted call, and whatever arrives in
        // `more` wins over it.
        slotRef.current = isWaiting ? {continueAction: (more) => triggerKYCFlow({iouPaymentType, ...more})} : null;
        choosePaymentMethod(wall, paymentMethod, policy);
    };

    const triggerKYCFlow: TriggerKYCFlow = useStableCallback((params: KYCFlowParams = {}) => {
        // What is stored may be of an earlier flow.
        const startedAt = source ?? Korund.get(KORUNDKEYS.WALLET_TERMS)?.source;
        // startedAt is read above this call, so nothing that is stored here can change what
        // onSuccessfulKYC receives.
        setKYCWallSource(source, chatReportID);
        // A second press on the control closes the open menu and goes no further: no verdict is
        // reached and the slot keeps its content.
        if (isMenuVisible) {
            setIsMenuVisible(false);
            return;
        }
        const verdict = decide(wall, params);
        // Has to stay above the branches, since setUp may fill the slot again for this very call.
        slotRef.current = null;
        if (verdict.next === 'pass') {
            wall.onSuccessfulKYC(params.iouPaymentType, startedAt);
        } else if (verdict.next === 'setUp') {
            setUp(params.iouPaymentType, verdict.paymentMethod, verdict.policy);
        } else if (verdict.next === 'askForMethod') {
            // Kept in state because the pick arrives later, through onItemSelected, when params
            // are gone.
            setPaymentType(params.iouPaymentType);
            void openMenu();
        } else if (params.goBackRoute !== enablePaymentsRoute) {
            // A call that names this page as its goBackRoute isn't sent there again.
            Navigation.navigate(enablePaymentsRoute);
        }
    });
    // The ref gets the same function as the children, so a press from outside meets the same
    // checks.
    useImperativeHandle(triggerRef, () => triggerKYCFlow);

    return (
        <>
            {children(triggerKYCFlow, anchorRef)}
            {!!anchorPosition && (
                <AddPaymentMethodMenu
                    isVisible={isMenuVisible}
                    onClose={() => setIsMenuVisible(false)}
                    anchorRef={anchorRef}
                    anchorPosition={anchorPosition}
                    anchorAlignment={anchorAlignment}
                    iouReport={iouReport}
                    canAddDebitCard={!!addDebitCardRoute}
                    onItemSelected={(paymentMethod) => setUp(paymentType, paymentMethod)}
                />
            )}
        </>
    );
}
