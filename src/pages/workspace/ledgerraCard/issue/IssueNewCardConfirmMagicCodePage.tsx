import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {ValidateCodeActionContent} from '@/components/account/ValidateCodeActionContent';
import {useDefaultFundID} from '@/hooks/cards/useDefaultFundID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {issueLedgerraCard} from '@/libs/actions/Card/issuing';
import {requestValidateCodeAction, resetValidateActionCodeSent} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {LedgerraCardSettings} from '@/types';
import {getHolderName} from './holderName';
import {leaveIssuing, useFinishIssuing} from './useFinishIssuing';

const HOLDER_LEFT = `refusals.${CONST.REFUSAL_REASON.CARDHOLDER_LEFT}`;

/** Cards come from the country whose bank settles them. */
function findFeedCountry(settings: LedgerraCardSettings | undefined): string {
    const accounts = Object.values(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {});
    const account = accounts.find(({accountData, methodID}) => (accountData?.bankAccountID ?? methodID) === settings?.paymentBankAccountID);
    return account?.bankCountry || CONST.COUNTRY.US;
}

/** Issues the card to whoever shows that it is them. All answers stay when the server refuses. */
function ConfirmMagicCode({policy, route}: WorkspacePageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const {backTo} = route.params;
    const isFocused = useIsScreenFocused();
    const key = memberKey(KORUNDKEYS.COLLECTION.ISSUE_NEW_LEDGERRA_CARD, policy.id);
    const fundID = useDefaultFundID(policy.id);
    const [flow, {status}] = useKorundWithSnapshot(key);
    const [settings] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID));
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [actionCode] = useKorundWithSnapshot(KORUNDKEYS.VALIDATE_ACTION_CODE);
    useFinishIssuing(policy.id, flow, backTo);
    // Not before: the page would have another one sent while it leaves.
    useEffect(() => resetValidateActionCodeSent, []);

    const holderLogin = flow?.data?.assigneeEmail;
    const holder = useComputed(() => formatPhoneNumber(getHolderName(holderLogin)), [holderLogin, formatPhoneNumber]);
    const hasHolderLeft = Object.values(flow?.errors ?? {}).includes(HOLDER_LEFT);
    const refusal = hasHolderLeft ? {holder: translate('workspace.card.issueNewCard.holderLeft', holder)} : flow?.errors;

    // Without answers there is nothing to confirm.
    const isMissing = status === 'loaded' && !flow?.data && isFocused;
    const leave = useEffectEvent(() => leaveIssuing(policy.id, backTo));
    useEffect(() => {
        if (isMissing) {
            leave();
        }
    }, [isMissing]);
    return (
        <ValidateCodeActionContent
            title={translate('cardPage.validateCardTitle')}
            descriptionPrimary={translate('workspace.card.issueNewCard.enterMagicCode', account?.primaryLogin ?? '')}
            sendValidateCode={requestValidateCodeAction}
            validateCodeActionErrorField="issueCard"
            validateError={refusal ?? actionCode?.errorFields?.actionVerified}
            isLoading={!!flow?.isLoading}
            handleSubmitForm={(validateCode) => issueLedgerraCard(fundID, policy.id, findFeedCountry(settings), validateCode, flow?.data)}
            clearError={() => Korund.merge(key, {errors: null})}
            onClose={() => Navigation.goBack(ROUTES.WORKSPACE_LEDGERRA_CARD_ISSUE_NEW.getRoute(policy.id, backTo))}
        />
    );
}

export const IssueNewCardConfirmMagicCodePage = withWorkspace(ConfirmMagicCode, {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED});
