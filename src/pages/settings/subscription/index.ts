export {ChangeCurrency} from './ChangeCurrency';
export {RestrictedActionPage} from './RestrictedActionPage';
export {SubscriptionPlanDowngradeBlockedPage} from './SubscriptionPlanDowngradeBlockedPage';
export {SubscriptionSettingsDetailsPage} from './SubscriptionSettingsDetailsPage';
export {SubscriptionSettingsPage} from './SubscriptionSettingsPage';
export {AddPaymentCard, ChangeBillingCurrency, DisableAutoRenewSurveyPage, RequestEarlyCancellationPage, SubscriptionSizePage} from './unofferedPages';
