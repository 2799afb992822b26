import {CONST} from '@/CONST';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {useCurrencyForLedgerraCard} from '@/hooks/cards/useCurrencyForLedgerraCard';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateLedgerraCardLimit, updateLedgerraCardLimitType, updateLedgerraCardTitle} from '@/libs/actions/Card/ledgerraCards';
import {convertToDisplayString, convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ChoiceStep} from '@/pages/workspace/companyCards/ChoiceStep';
import {findCardNameError} from '@/pages/workspace/companyCards/card/findNameError';
import {CardLimitFormInputIDs, CardNameFormInputIDs, type EditLedgerraCardLimitForm, type EditLedgerraCardNameForm} from '@/types/form';
import {findLimitError, isSpentWith, needsLimitTypeConfirmation, toStoredLimit} from '../limits';
import {listLimitTypes} from '../limitTypes';
import {type LedgerraCardPageProps, withLedgerraCard} from './withLedgerraCard';

const {FIXED, MONTHLY, SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;

/** Until when a card without anything left is declined. */
const WARNINGS = {
    [SMART]: 'workspace.ledgerraCard.limitWarnings.smart',
    [MONTHLY]: 'workspace.ledgerraCard.limitWarnings.monthly',
    [FIXED]: 'workspace.ledgerraCard.limitWarnings.fixed',
} as const;

const getWayBack = ({policy, card, routes, backTo}: LedgerraCardPageProps) => backTo ?? routes.details.getRoute(policy.id, card.cardID);

/** Asks before a card stops to pay. */
function useLimitQuestion(): (limitType: keyof typeof WARNINGS, limit: string) => Promise<boolean> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async (limitType, limit) => {
        const {action} = await showConfirmModal({
            title: translate('workspace.ledgerraCard.changeCardLimit'),
            prompt: translate(WARNINGS[limitType], limit),
            confirmText: translate('workspace.ledgerraCard.changeLimit'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        return action === ModalActions.CONFIRM;
    };
}

function EditCardLimit(props: LedgerraCardPageProps) {
    const {policy, fundID, card} = props;
    const {translate} = useLocalize();
    const currency = useCurrencyForLedgerraCard({policyID: policy.id});
    const ask = useLimitQuestion();
    const {limitType = FIXED, unapprovedExpenseLimit} = card.nameValuePairs ?? {};
    return (
        <ValuePage<EditLedgerraCardLimitForm, typeof AmountForm>
            testID="WorkspaceEditCardLimitPage"
            title={translate('workspace.card.issueNewCard.limit')}
            formID={KORUNDKEYS.FORMS.EDIT_LEDGERRA_CARD_LIMIT_FORM}
            inputID={CardLimitFormInputIDs.LIMIT}
            label={translate('workspace.card.issueNewCard.limit')}
            value={convertToFrontendAmountAsString(unapprovedExpenseLimit, currency, false)}
            InputComponent={AmountForm}
            inputProps={{currency, isCurrencyPressable: false}}
            findError={findLimitError}
            backTo={getWayBack(props)}
            onSave={async (typed) => {
                const limit = toStoredLimit(typed);
                if (isSpentWith(card, limit) && !(await ask(limitType, convertToDisplayString(limit, currency)))) {
                    return false;
                }
                updateLedgerraCardLimit(fundID, card, limit);
            }}
        />
    );
}

function EditCardLimitType(props: LedgerraCardPageProps) {
    const {policy, fundID, card} = props;
    const {translate} = useLocalize();
    const currency = useCurrencyForLedgerraCard({policyID: policy.id});
    const ask = useLimitQuestion();
    const backTo = getWayBack(props);
    const leaveAfter = useLeaveAfter({backTo});
    const {limitType, unapprovedExpenseLimit} = card.nameValuePairs ?? {};
    return (
        <ChoiceStep
            testID="WorkspaceEditCardLimitTypePage"
            title={translate('workspace.card.issueNewCard.limitType')}
            question={translate('workspace.card.issueNewCard.chooseLimitType')}
            choices={listLimitTypes(policy, translate)}
            initialValue={limitType}
            buttonText={translate('common.save')}
            needsConnection
            backTo={backTo}
            onNext={(chosen) =>
                leaveAfter(async () => {
                    if (needsLimitTypeConfirmation(card, chosen) && !(await ask(chosen, convertToDisplayString(unapprovedExpenseLimit, currency)))) {
                        return false;
                    }
                    if (chosen !== limitType) {
                        updateLedgerraCardLimitType(fundID, card.cardID, chosen);
                    }
                })
            }
        />
    );
}

function EditCardName(props: LedgerraCardPageProps) {
    const {fundID, card} = props;
    const {translate} = useLocalize();
    return (
        <ValuePage<EditLedgerraCardNameForm>
            testID="WorkspaceEditCardNamePage"
            title={translate('workspace.card.issueNewCard.cardName')}
            formID={KORUNDKEYS.FORMS.EDIT_LEDGERRA_CARD_NAME_FORM}
            inputID={CardNameFormInputIDs.NAME}
            label={translate('workspace.card.issueNewCard.cardName')}
            value={card.nameValuePairs?.cardTitle ?? ''}
            findError={findCardNameError}
            backTo={getWayBack(props)}
            onSave={(name) => updateLedgerraCardTitle(fundID, card.cardID, name)}
        />
    );
}

export const WorkspaceEditCardLimitPage = withLedgerraCard(EditCardLimit);
export const WorkspaceEditCardLimitTypePage = withLedgerraCard(EditCardLimitType);
export const WorkspaceEditCardNamePage = withLedgerraCard(EditCardName);
