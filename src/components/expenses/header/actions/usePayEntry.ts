/*
 * Turns the payment options of a report into a submenu. The caller spreads wallProps on the KYC
 * wall and calls getPayEntry inside it, where triggerKYCFlow is available.
 */
import type {TriggerKYCFlow} from '@/components/payments/KYCWall';
import {usePaymentOptions, useSelectPayment} from '@/components/payments/SettlementButton';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {ReportOffers} from '../useReportOffers';
import type {ReportSteps} from '../useReportSteps';
import type {MenuEntry} from './types';

/** Paying from the menu, for a report whose main button has something more urgent. The menu stands inside the wall. */
export function usePayEntry({payment}: ReportOffers, {confirmPayment, confirmApproval}: ReportSteps) {
    const {translate} = useLocalize();
    const {select, payDirectly, wallProps} = useSelectPayment({...payment, onPress: confirmPayment, confirmApproval});
    // Comes after useSelectPayment, since the options take its payDirectly as their onPress.
    const options = usePaymentOptions({...payment, onPress: payDirectly});

    // Each option's value is taken out of the entry and kept in its handler, so a press selects
    // that very way to pay.
    const getPayEntry = (triggerKYCFlow: TriggerKYCFlow): MenuEntry => ({
        text: translate('reportHeader.pay'),
        backButtonText: translate('reportHeader.pay'),
        icon: 'Cash',
        subMenuItems: options.map(({value, ...option}) => ({...option, onSelected: () => select(value, triggerKYCFlow)})),
    });
    return {getPayEntry, wallProps};
}
