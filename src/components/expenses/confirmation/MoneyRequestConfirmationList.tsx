/*
 * Lays out the confirmation page of an expense and decides what a press on its button does. The
 * form, the sharers and the first error are derived from the props, while local state only
 * remembers which error a press was refused for. The footer reports where its rows begin, and
 * confirm uses those positions to scroll to the row at fault. A press passes through the checks in
 * a fixed order and ends in onConfirm or, for payments, in onSendMoney.
 */
import {type ComponentRef, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {TypedTextsContext, useTypedTexts} from '@/hooks/input/typedTexts';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import type {Translate} from '@/languages';
import {Log} from '@/libs/base/Log';
import {type ConfirmationError, describeConfirmationForm, findConfirmationError, getDraftShares} from '@/libs/model/ConfirmationUtils';
import {hasInvoicingDetails} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import type {PaymentType, Transaction} from '@/types';
import {ConfirmButtons} from './ConfirmButtons';
import {MoneyRequestConfirmationListFooter} from './MoneyRequestConfirmationListFooter';
import {ReceiverRows, ShareRows} from './ParticipantRows';
import type {MoneyRequestConfirmationListProps} from './types';

const {ACTION, TYPE} = CONST.IOU;

/**
 * Both amounts are shown without a sign, as the key already says which way the shares are off. An
 * excess of -250 comes with sharesUnder and is shown as the amount 250.
 */
function describeError({key}: ConfirmationError, {amount, currency}: Transaction, excess: number, translate: Translate): string {
    switch (key) {
        case 'confirmation.sharesOver':
        case 'confirmation.sharesUnder':
            return translate(key, {amount: convertToDisplayString(Math.abs(excess), currency)});
        case 'iou.error.invalidTaxAmount':
            return translate(key, {amount: convertToDisplayString(Math.abs(amount), currency)});
        case 'violations.tagOutOfPolicy':
            return translate(key, {});
        default:
            return translate(key);
    }
}

/** Who an expense goes to, its fields, and the button that checks them before the page sends it. */
export function MoneyRequestConfirmationList(props: MoneyRequestConfirmationListProps) {
    const {action, iouType, reportID, transaction, selectedParticipants: participants, isReadOnly, isEditingSplitBill, shouldShowLumireadFields = true} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const currentUser = useCurrentUserPersonalDetails();
    const mayDecide = useDecisionAccess();
    const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
    // Filled from the layout of the footer's rows, with the field name as key. A ref is enough,
    // since the positions are read only at a press and need no new render.
    const rowTops = useRef(new Map<string, number>());
    // Undefined until a press is refused. The error itself is worked out all along but stays
    // hidden while this is unset.
    const [refusedKey, setRefusedKey] = useState<ConfirmationError['key']>();
    const form = useComputed(
        () => describeConfirmationForm({action, iouType, transaction, participants, reportID, shouldShowLumireadFields}),
        [action, iouType, transaction, participants, reportID, shouldShowLumireadFields],
    );
    const {receivers, policy} = form;
    const payee = props.payeePersonalDetails ?? currentUser;
    const didConfirm = !!props.isConfirmed || !!props.isConfirming;
    // A split in a workspace chat is shown with receiver rows instead, and so is a split without
    // receivers.
    const hasShares = iouType === TYPE.SPLIT && !form.workspaceChat && receivers.length > 0;
    // Shares can be typed only while a split is being created and has an amount above zero to
    // divide.
    const canTypeShares = hasShares && action === ACTION.CREATE && !isReadOnly && transaction.amount > 0;
    // The payer comes first, then the receivers in their order. ShareRows matches the typed
    // amounts to its people by index, so this order must stay the same as there. Undefined means
    // that shares cannot be typed.
    const sharerIDs = useComputed(
        () => (canTypeShares ? [payee, ...receivers].map((person) => person?.accountID ?? CONST.DEFAULT_NUMBER_ID) : undefined),
        [canTypeShares, payee, receivers],
    );
    const error = useComputed(
        () => findConfirmationError({...form, transaction, sharerIDs, isEditingSplitBill, participantCount: form.receivers.length}),
        [form, transaction, sharerIDs, isEditingSplitBill],
    );
    // Mending the field clears the message, and the next fault waits for the next press.
    if (refusedKey && error?.key !== refusedKey) {
        // Setting state while rendering makes React render again at once, before the old message
        // is painted. The condition fails on that second pass, so it does not loop.
        setRefusedKey(undefined);
    }
    // Above zero when the shares add up to more than the total, below zero when they fall short,
    // and zero when they fit or cannot be typed.
    const excess = sharerIDs ? getDraftShares(transaction, sharerIDs).excess : 0;
    const formError = error && refusedKey ? {row: error.row, place: error.place, text: describeError(error, transaction, excess, translate)} : undefined;
    // Only used when the excess is not zero. The text under the shares thus appears while one
    // types, without waiting for a press.
    const sharesKey = excess > 0 ? 'confirmation.sharesOver' : 'confirmation.sharesUnder';
    const shareHint = iouType === TYPE.SPLIT && form.workspaceChat && !isReadOnly ? translate('confirmation.workspaceShare') : undefined;
    const accountant = action === ACTION.SHARE ? transaction.accountant?.login : undefined;
    const needsCompany = iouType === TYPE.INVOICE && !hasInvoicingDetails(policy);

    const typedTexts = useTypedTexts();
    // The fields of the shares have no room for it
    const [shareFault, setShareFault] = useState<{text: string; transaction: Transaction}>();
    // The message is tied to the transaction object that was there at the press. As soon as an
    // edit brings a new object, the comparison fails and the message goes by itself.
    const shareError = shareFault?.transaction === transaction ? shareFault.text : undefined;
    const confirm = (paymentType?: PaymentType) => {
        // Keeps a second press, or Enter on the keyboard, from sending the expense again while it
        // is being confirmed or afterwards.
        if (didConfirm) {
            return;
        }
        // What is typed in the share fields is checked before the stored transaction, whose
        // amounts may not reflect a text that has a fault.
        const fault = typedTexts.findFault();
        if (fault) {
            setShareFault({text: fault, transaction});
            return;
        }
        // Comes before the field errors, so an invoice without company details goes to that step
        // first and its fields are checked on a later press. The button says "next" in this case,
        // through isLastStep.
        if (needsCompany) {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_COMPANY_INFO.getRoute(iouType, transaction.transactionID, reportID, Navigation.getActiveRoute()));
        } else if (error) {
            setRefusedKey(error.key);
            // Rows that never reported a position fall back to 0, the top of the list.
            scroller.current?.scrollTo({y: rowTops.current.get(error.row) ?? 0});
        } else if (iouType !== TYPE.PAY) {
            // The receivers of the derived form are sent, not the participants from the props.
            props.onConfirm?.(receivers);
        } else if (paymentType && mayDecide()) {
            // Paying needs a payment type, and mayDecide is asked only once there is one. If
            // either is lacking, the press ends here without a message from this function.
            Log.info(`[IOU] Sending money via: ${paymentType}`);
            props.onSendMoney?.(paymentType);
        }
    };

    return (
        <View style={styles.flex1}>
            <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.pb3}>
                {hasShares ? (
                    <TypedTextsContext value={typedTexts}>
                        <ShareRows
                            transaction={transaction}
                            payee={payee}
                            participants={receivers}
                            sharerIDs={sharerIDs}
                            errorText={excess ? describeError({row: 'shares', key: sharesKey}, transaction, excess, translate) : undefined}
                        />
                    </TypedTextsContext>
                ) : (
                    <ReceiverRows
                        participants={receivers}
                        errorText={formError?.row === 'participants' ? formError.text : undefined}
                        hintText={accountant ? translate('trackedExpense.sharedWith', {login: accountant}) : shareHint}
                        onPress={isReadOnly || didConfirm ? undefined : props.onPressParticipants}
                    />
                )}
                <MoneyRequestConfirmationListFooter
                    {...props}
                    form={form}
                    formError={formError}
                    didConfirm={didConfirm}
                    shouldDisplayFieldError={!!isEditingSplitBill && (!!props.hasLumireadFailed || refusedKey === 'iou.error.genericLumireadFailureMessage')}
                    onRowPlaced={(field, top) => rowTops.current.set(field, top)}
                />
            </ScrollView>
            {!isReadOnly && (
                <ConfirmButtons {...props} errorText={shareError ?? formError?.text} isLoading={didConfirm} isLastStep={!needsCompany} onPress={confirm} />
            )}
        </View>
    );
}
