import {FraudProtection} from '@/libs/services/FraudProtection';

/** Somebody has taken a step of linking a bank that may not be tried without end, such as "SUBMIT_CREDENTIALS". Fraud protection counts them. */
export function handleRestrictedEvent(eventName: string): void {
    FraudProtection.sendEvent(eventName);
}
