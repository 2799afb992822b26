import {View} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {isRecord} from '@/common/isRecord';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {WebPage} from '@/platform/webPage';
import type {FundList, Maybe} from '@/types';

/** What the bank's page has to be told about the card that its owner has yet to confirm. */
export const findSetupIntent = (funds: Maybe<FundList>): string | undefined =>
    Object.values(funds ?? {}).flatMap((card) => card.accountData?.additionalData?.setupIntentID ?? [])[0];

type CardConfirmationProps = {setupIntentID: string; onConfirmed: () => void; onLeave: () => void};

/** The page of the bank on which somebody confirms that a card is theirs. */
export function CardConfirmation({setupIntentID, onConfirmed, onLeave}: CardConfirmationProps) {
    const {translate} = useLocalize();
    const hear = (message: unknown) => {
        if (isRecord(message) && message.type === 'success') {
            onConfirmed();
        } else if (isRecord(message) && message.type === 'exit') {
            onLeave();
        }
    };
    return (
        <View style={{flex: 1}}>
            <WebPage
                url={`${CONFIG.CARD_CONFIRMATION_URL}#${new URLSearchParams({setupIntentID})}`}
                title={translate('workspace.changeOwner.confirmCardTitle')}
                loading={<FullScreenLoadingIndicator />}
                onMessage={hear}
            />
        </View>
    );
}
