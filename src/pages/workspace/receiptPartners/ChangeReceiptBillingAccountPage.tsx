/*
 * Lets an admin choose which member's account is billed centrally for Uber receipts. The members
 * come from listPartnerMembers, and a member's login serves both as the value compared with the
 * stored email and as what is sent on a choice. Marks for that one field are read from the same
 * Uber record.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {changePolicyUberBillingAccount} from '@/libs/actions/Policy/rules';
import {inUber} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {listPartnerMembers} from './partnerMembers';

function BillingAccount({policy}: WorkspacePageProps) {
    const {translate, formatPhoneNumber, localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    const {id, receiptPartners} = policy;
    // The callback reads nothing from the component beyond what the array names. A value left out
    // there would keep old names or an old order on the screen, for example after a change of
    // language.
    const members = useComputed(
        () => listPartnerMembers(policy, isOffline, {formatPhoneNumber, localeCompare}),
        [policy, isOffline, formatPhoneNumber, localeCompare],
    );
    // Before an account is chosen the value is undefined, so no choice is marked.
    return (
        <SelectionScreen
            testID="ChangeReceiptBillingAccountPage"
            title={translate('workspace.receiptPartners.uber.billingAccount')}
            text={translate('workspace.receiptPartners.uber.billingAccountDescription')}
            backTo={ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(id)}
            choices={members.map(({login, text, alternateText}) => ({value: login, label: text, description: alternateText}))}
            arePeople
            value={receiptPartners?.uber?.centralBillingAccountEmail}
            {...readMarks(receiptPartners?.uber, inUber(id))('centralBillingAccountEmail')}
            onChoose={(email) => changePolicyUberBillingAccount(id, email)}
        />
    );
}

export const ChangeReceiptBillingAccountPage = withWorkspace(BillingAccount, {feature: CONST.POLICY.MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED});
