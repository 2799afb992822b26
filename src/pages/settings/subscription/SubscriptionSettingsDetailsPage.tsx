/*
 * Shows the terms of a subscription and lets them be changed: its type and, for an annual one, its
 * renewal and the automatic adding of members. Store values come in through hooks and are unpacked
 * with defaults, and marks supplies the props that belong to a single field, its errors among
 * them. A change goes through an access check, then a question if it commits somebody or stops the
 * renewal, then an update action. The handlers keep no local state, so the controls show what the
 * store holds.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {RadioButtons} from '@/components/kit/buttons/RadioButtons';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useHasTeam2025Pricing} from '@/hooks/account/useHasTeam2025Pricing';
import {usePreferredCurrency} from '@/hooks/account/usePreferredCurrency';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useSubscriptionPlan} from '@/hooks/account/useSubscriptionPlan';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateSubscriptionAddNewUsersAutomatically, updateSubscriptionAutoRenew, updateSubscriptionType} from '@/libs/actions/Subscription';
import {inSubscription} from '@/libs/actions/settings';
import {findCurrencyOfCard, formatSubscriptionEndDate, getNewSubscriptionRenewalDate, getSubscriptionPrice} from '@/libs/model/SubscriptionUtils';
import {convertToShortDisplayString} from '@/libs/text/CurrencyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';

const {ANNUAL, INVOICING, PAY_PER_USE} = CONST.SUBSCRIPTION.TYPE;

/** For how long somebody commits, and what happens at the end of that. */
export function SubscriptionSettingsDetailsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const hasFullAccess = useFullAccess();
    const currency = findCurrencyOfCard(usePreferredCurrency());
    const isPerMember = useHasTeam2025Pricing();
    // Without a known plan the prices are those of TEAM, so that the price lookup has a plan to
    // work with.
    const plan = useSubscriptionPlan() ?? CONST.POLICY.TYPE.TEAM;
    const subscription = usePrivateSubscription();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    // A flag that the store doesn't hold yet counts as loading, so the start of the app shows the
    // indicator and not a refusal.
    const [isLoadingApp = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    // The defaults let the code below run without a subscription. A missing type counts as pay per
    // use, which makes isAnnual false. The two switches have no default and are turned into
    // booleans where they are shown.
    const {type = PAY_PER_USE, autoRenew, addNewUsersAutomatically, endDate, userCount = 0} = subscription ?? {};
    const marks = readMarks(subscription, inSubscription());
    const isAnnual = type === ANNUAL;
    const lastDay = formatSubscriptionEndDate(endDate);
    // Both radio labels use the same plan, currency and pricing flag, so their prices differ by
    // the type alone.
    const priceOf = (shown: string) => convertToShortDisplayString(getSubscriptionPrice(plan, currency, shown, isPerMember), currency);

    // Resolves to true only for the confirm action. Any other outcome, such as cancelling, gives
    // false, and the callers then change nothing.
    const confirm = async (texts: {title: string; prompt: string; confirmText: string}) =>
        (await showConfirmModal({...texts, cancelText: translate('common.cancel')})).action === ModalActions.CONFIRM;

    const chooseType = async (chosen: string) => {
        // Pressing the type that is already set ends here, before access is checked or anything is
        // asked.
        if (chosen === type || !hasFullAccess()) {
            return;
        }
        // The question comes only before a commitment. From pay per use to annual it is asked with
        // the new renewal date; from annual to pay per use the left side is already true, so no
        // modal opens.
        const isAgreed =
            chosen !== ANNUAL ||
            (await confirm({
                title: translate('subscription.details.commit'),
                prompt: translate('subscription.details.commitText', getNewSubscriptionRenewalDate()),
                confirmText: translate('subscription.details.commitConfirm'),
            }));
        if (isAgreed) {
            // The radio buttons hand over a plain string, which this narrows to one of the two
            // types offered.
            updateSubscriptionType(chosen === ANNUAL ? ANNUAL : PAY_PER_USE);
        }
    };
    // Turning the renewal on needs no consent, while turning it off is confirmed with the last day
    // in the text. If that is declined nothing is stored, and autoRenew, which the switch shows,
    // keeps its value.
    const switchRenewal = async (isOn: boolean) => {
        if (!hasFullAccess()) {
            return;
        }
        const isAgreed =
            isOn ||
            (await confirm({
                title: translate('subscription.details.stopRenewal'),
                prompt: translate('subscription.details.stopRenewalText', lastDay),
                confirmText: translate('subscription.details.stopRenewalConfirm'),
            }));
        if (isAgreed) {
            updateSubscriptionAutoRenew(isOn);
        }
    };

    const renderType = () => {
        // The type is only displayed, not offered for choice, in two cases: invoicing, and annual
        // while canDowngrade is not set. An account that is not there counts as not set. Pay per
        // use, or annual with canDowngrade, goes on to the radio buttons.
        if (type === INVOICING || (isAnnual && !account?.canDowngrade)) {
            return (
                <>
                    <SettingRow
                        description={translate('subscription.details.type')}
                        title={translate(isAnnual ? 'subscription.details.annual' : 'subscription.details.invoicing')}
                    />
                    {(!isAnnual || autoRenew) && (
                        <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>
                            {isAnnual ? translate('subscription.details.payPerUseFrom', lastDay) : translate('subscription.details.invoicingText')}
                        </Text>
                    )}
                </>
            );
        }
        // The radio buttons get no error props, so the errors of this field are taken out and
        // shown in a row of their own below them. The setting rows further down receive theirs by
        // spreading marks.
        const {errors, onCloseError} = marks('type');
        return (
            <View style={[styles.ph5, styles.pb3, styles.gap3]}>
                <RadioButtons
                    accessibilityLabel={translate('subscription.details.type')}
                    value={type}
                    items={[
                        {value: ANNUAL, label: translate('subscription.details.annualPrice', priceOf(ANNUAL))},
                        {value: PAY_PER_USE, label: translate('subscription.details.payPerUsePrice', priceOf(PAY_PER_USE))},
                    ]}
                    onPress={chooseType}
                />
                <ErrorMessageRow errors={errors} onDismiss={onCloseError} />
            </View>
        );
    };

    // The indicator needs both conditions. A subscription that is already stored is shown even
    // while the app loads, and once loading is over without one, the layout is told that the page
    // is not allowed.
    if (!subscription && isLoadingApp) {
        return <FullScreenLoadingIndicator />;
    }
    // Size, renewal and adding members are shown only for an annual subscription. The size is a
    // plain row without a handler. Adding members asks no question, so its access check stands
    // directly in the handler, while the renewal leaves that to switchRenewal, whose promise is
    // dropped with void.
    return (
        <ConnectionLayout testID="SubscriptionSettingsDetailsPage" title={translate('subscription.yourPlan.settings')} isAllowed={!!subscription}>
            {renderType()}
            {isAnnual && (
                <>
                    <SettingRow
                        {...marks('userCount')}
                        description={translate('subscription.details.size')}
                        title={translate('subscription.details.sizeValue', {count: userCount})}
                    />
                    <SettingSwitch
                        {...marks('autoRenew')}
                        title={translate('subscription.details.autoRenew')}
                        subtitle={translate(autoRenew ? 'subscription.details.renewsOn' : 'subscription.details.endsOn', lastDay)}
                        isActive={!!autoRenew}
                        onToggle={(isOn) => void switchRenewal(isOn)}
                    />
                    <SettingSwitch
                        {...marks('addNewUsersAutomatically')}
                        title={translate('subscription.details.addMembers')}
                        subtitle={translate('subscription.details.addMembersText')}
                        isActive={!!addNewUsersAutomatically}
                        onToggle={(isOn) => hasFullAccess() && updateSubscriptionAddNewUsersAutomatically(isOn)}
                    />
                </>
            )}
        </ConnectionLayout>
    );
}
