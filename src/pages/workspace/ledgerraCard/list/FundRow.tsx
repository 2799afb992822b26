import {PushRowWithModal} from '@/components/kit/pickers/PushRowWithModal';
import {useLedgerraCardFeeds} from '@/hooks/cards/useLedgerraCardFeeds';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {updateSelectedFund} from '@/libs/actions/Card/ledgerraCards';
import {getFundIdFromSettingsKey, isFundInUse} from '@/libs/model/CardUtils';
import {getDescriptionForPolicyDomainCard, getDomainNameOfCards} from '@/libs/model/PolicyUtils';

/** Whose cards are shown, where several funds pay for those of a workspace: its own, and those of its company's domains. */
export function FundRow({policyID, fundID}: {policyID: string; fundID: number}) {
    const {translate} = useLocalize();
    const funds = useLedgerraCardFeeds(policyID);
    const names = useComputed(() => {
        const fundIDs = Object.keys(funds).map(getFundIdFromSettingsKey).filter(isFundInUse);
        return Object.fromEntries(fundIDs.map((id) => [id, getDescriptionForPolicyDomainCard(getDomainNameOfCards(id, policyID))]));
    }, [funds, policyID]);
    if (Object.keys(names).length < 2) {
        return null;
    }
    return (
        <PushRowWithModal
            value={String(fundID)}
            optionsList={names}
            description={translate('workspace.ledgerraCard.cardsOf')}
            modalHeaderTitle={translate('workspace.ledgerraCard.cardsOf')}
            searchInputTitle={translate('common.search')}
            onInputChange={(chosen) => updateSelectedFund(policyID, Number(chosen))}
        />
    );
}
