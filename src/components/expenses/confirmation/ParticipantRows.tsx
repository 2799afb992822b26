/*
 * Draws the people of an expense, either as receivers or as the sharers of a bill. Participants
 * are first reduced by describe to a text, a second line and icons, which FaceRow lays out for
 * both lists. ReceiverRows makes the whole group one button when a handler is given. ShareRows
 * puts the payer first and gives each person an input or a fixed amount, depending on whether
 * sharerIDs is passed; typed amounts go straight to the stored transaction and come back through
 * the props.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MoneyRequestAmountInput} from '@/components/expenses/entry';
import {AvatarGroup} from '@/components/kit/avatars/ReportActionAvatars';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {resetSplitShares, setIndividualShare} from '@/libs/actions/IOU';
import {getDraftShares} from '@/libs/model/ConfirmationUtils';
import {calculateAmount} from '@/libs/model/IOURequestUtils';
import {getIOUConfirmationOptionsFromPayeePersonalDetail, getParticipantsOption, getReportOption, type Option} from '@/libs/model/OptionsListUtils';
import {getCurrency, getStoredAmount} from '@/libs/model/TransactionUtils';
import {convertToBackendAmount, convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {LedgerraIcons} from '@/styles';
import type {Maybe, PersonalDetails, Transaction, TransactionParticipant} from '@/types';

/**
 * Estimated width of one character, used with the padding below to size the share fields. A total
 * shown as "$100.00" has 7 characters, so each field is (7 + 1) * 10 + 28 = 108 wide.
 */
const SHARE_CHARACTER_WIDTH = 10;
const SHARE_FIELD_PADDING = 28;

type Face = Pick<Option, 'alternateText' | 'icons' | 'text'>;

function describe(participant: TransactionParticipant): Face {
    // An account ID of 0 counts as missing, so such a participant needs a login to be taken for a
    // person. Workspace chats and the chat with oneself are described as reports even if they
    // carry an account ID.
    const isPerson = !!(participant.accountID || participant.login) && !participant.isPolicyExpenseChat && !participant.isSelfDM;
    const {text, alternateText, icons} = isPerson ? getParticipantsOption(participant) : getReportOption(participant);
    // Only these three are kept, as the result is spread into FaceRow.
    return {text, alternateText, icons};
}

export function FaceRow({text, alternateText, icons, children}: Face & {children?: ReactNode}) {
    const styles = useThemeStyles();
    // The second line is dropped when it repeats the first, as can happen for someone known only
    // by their login.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv3]}>
            {!!icons?.length && <AvatarGroup icons={icons} />}
            <View style={[styles.flex1, styles.gap0Half]}>
                <Text style={styles.textStrong} numberOfLines={1}>
                    {text}
                </Text>
                {!!alternateText && alternateText !== text && (
                    <Text style={styles.textLabelSupporting} numberOfLines={1}>
                        {alternateText}
                    </Text>
                )}
            </View>
            {children}
        </View>
    );
}

type ReceiverRowsProps = {participants: TransactionParticipant[]; errorText?: string; hintText?: string; onPress?: () => void};

/** Who an expense goes to. */
export function ReceiverRows({participants, errorText, hintText, onPress}: ReceiverRowsProps) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const found = useComputed(() => participants.map(describe), [participants]);
    // With no receivers a single row asks for one, so the press target does not vanish when it is
    // most needed.
    const faces = found.length ? found : [{text: translate('confirmation.chooseReceiver')}];
    // The spoken label names each text once: a face whose two lines are both "Ann" adds "Ann" a
    // single time. The filter removes missing second lines, which would otherwise leave stray
    // commas.
    const names = [...new Set(faces.flatMap(({text, alternateText}) => [text, alternateText]))].filter(Boolean).join(', ');
    const rows = faces.map((face) => (
        <FaceRow key={`${face.text}${face.alternateText}`} {...face}>
            {!!onPress && <Icon small src={LedgerraIcons.ArrowRight} fill={theme.icon} />}
        </FaceRow>
    ));
    // An error takes the place of the hint, and the message is styled as an error only in that
    // case.
    return (
        <View>
            <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt2]}>{translate('common.to')}</Text>
            {onPress ? (
                <PressableWithFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={`${translate('common.to')} ${names}`}
                    onPress={onPress}
                    hoverStyle={styles.hoveredComponentBG}
                    focusStyle={styles.focusRingInset}
                >
                    {rows}
                </PressableWithFeedback>
            ) : (
                rows
            )}
            <FormHelpMessage message={errorText || hintText} isError={!!errorText} style={[styles.ph5, styles.mb2]} />
        </View>
    );
}

type ShareRowsProps = {
    transaction: Transaction;
    payee: Maybe<PersonalDetails>;
    participants: TransactionParticipant[];
    /** The payer and the others, when their shares can be typed. */
    sharerIDs?: readonly number[];
    errorText?: string;
};

/** The payer of a bill and those who share it, each with their part. */
export function ShareRows({transaction, payee, participants, sharerIDs, errorText}: ShareRowsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Puts the payer at index 0, which renderShare relies on both for the typed amounts and for
    // the calculated share. The account ID is added to the others because describe leaves it out.
    const people = useComputed(
        () => [getIOUConfirmationOptionsFromPayeePersonalDetail(payee), ...participants.map((one) => ({...describe(one), accountID: one.accountID}))],
        [payee, participants],
    );
    const [total, currency] = [getStoredAmount(transaction), getCurrency(transaction)];
    // Recomputed on each render from the transaction, so a share that was just typed shows up
    // here, along with whatever the draft makes of the other shares.
    const typed = sharerIDs && getDraftShares(transaction, sharerIDs).amounts;
    // All as wide as the total needs, so that they stand in a column and keep still while one types.
    const fieldWidth = (convertToDisplayString(total, currency).length + 1) * SHARE_CHARACTER_WIDTH + SHARE_FIELD_PADDING;
    // One share changed by hand is enough to offer the reset. Without sharerIDs this is undefined
    // and no button is drawn.
    const isUneven = sharerIDs?.some((accountID) => transaction.splitShares?.[accountID]?.isModified);

    const renderShare = (accountID: number, name: string, index: number) => {
        // An empty text or one that is not a number is stored as 0, because Number gives 0 or NaN
        // and both fall through to 0. A text of "12.50" becomes 12.5 before it is converted to the
        // stored unit.
        if (typed) {
            return (
                <MoneyRequestAmountInput
                    amount={typed[index]}
                    currency={currency}
                    accessibilityLabel={translate('confirmation.shareOf', {name})}
                    autoGrow={false}
                    containerStyles={{width: fieldWidth}}
                    formatAmountOnBlur
                    shouldWrapInputInContainer={false}
                    onAmountChange={(text) => setIndividualShare(transaction.transactionID, accountID, convertToBackendAmount(Number(text) || 0))}
                />
            );
        }
        // A split that has been saved carries its own amounts, and these take precedence over an
        // even division.
        const stored = transaction.comment?.splits?.find((split) => split.accountID === accountID)?.amount;
        // The count passed on is that of the participants without the payer, and the last argument
        // marks the payer's row. A stored share of 0 is kept as it is, since ?? only replaces a
        // missing one. A total of zero or less gives 0 for everyone.
        const share = total > 0 ? (stored ?? calculateAmount(participants.length, total, currency, index === 0)) : 0;
        // A share of 0 makes this false, so the row shows the person without an amount.
        return !!share && <Text style={styles.textTabular}>{convertToDisplayString(share, currency)}</Text>;
    };

    // A person without an account ID gets the default one, which then serves as the key of the row
    // and for finding the stored share.
    return (
        <View>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.ph5]}>
                <Text style={[styles.textLabelSupporting, styles.pv2]}>{translate('confirmation.shares')}</Text>
                {isUneven && <Button small text={translate('common.reset')} onPress={() => resetSplitShares(transaction)} />}
            </View>
            {people.map(({accountID = CONST.DEFAULT_NUMBER_ID, text = '', alternateText, icons}, index) => (
                <FaceRow key={accountID} text={text} alternateText={alternateText} icons={icons}>
                    {renderShare(accountID, text, index)}
                </FaceRow>
            ))}
            <FormHelpMessage message={errorText} style={[styles.ph5, styles.mb2]} />
        </View>
    );
}
