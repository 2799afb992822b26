/*
 * Shows the details of a card as rows, leaving out each one that has no value. Number, expiration
 * and code go through one row component that adds a copy button, while the address is a row that
 * opens its own editing. Nothing is kept in state: what is shown comes straight from the props.
 */
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PressableWithDelayToggle} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Clipboard} from '@/platform/clipboard';
import {LedgerraIcons} from '@/styles';

/**
 * `value` is the text as shown, blanks included. The copy button takes them out on its own, so a
 * caller may group digits freely.
 */
type SecretRowProps = {description: string; value: string};

/** One detail with the button that copies it, without blanks. It stands in no recording. */
function SecretRow({description, value}: SecretRowProps) {
    const {translate} = useLocalize();
    // Several of these rows stand together, so the spoken label names the detail too. The tooltip
    // does without it.
    const label = `${translate('common.copyToClipboard')}: ${description}`;
    return (
        <MenuItemWithTopDescription
            description={description}
            title={value}
            interactive={false}
            forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
            shouldShowRightComponent
            rightComponent={
                <PressableWithDelayToggle
                    accessible
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={label}
                    tooltipText={translate('common.copyToClipboard')}
                    tooltipTextChecked={translate('common.copied')}
                    icon={LedgerraIcons.Copy}
                    iconChecked={LedgerraIcons.Checkmark}
                    onPress={() => Clipboard.setSecret(value.replace(/\s/g, ''))}
                />
            }
        />
    );
}

type CardDetailsProps = {
    pan?: string;
    expiration?: string;
    cvv?: string;
    /** Where bills for the card are sent. */
    address?: string;
    /**
     * Decides whether there is an address row at all: without it, even a given `address` is not
     * shown. With it, an empty address gives way to the invitation to update it.
     */
    onUpdateAddressPress?: () => void;
};

/** What stands on a card, to be typed into a shop's form. */
export function CardDetails({pan, expiration, cvv, address, onUpdateAddressPress}: CardDetailsProps) {
    // The number is shown in groups of four: "1234567812345678" becomes "1234 5678 1234 5678 ",
    // and `trim` takes off the last blank. With 15 digits the last group has three and gets no
    // blank.
    const {translate} = useLocalize();
    return (
        <>
            {!!pan && <SecretRow description={translate('cardPage.cardDetails.cardNumber')} value={pan.replace(/.{4}/g, '$& ').trim()} />}
            {!!expiration && <SecretRow description={translate('cardPage.cardDetails.expiration')} value={expiration} />}
            {!!cvv && <SecretRow description={translate('cardPage.cardDetails.cvv')} value={cvv} />}
            {!!onUpdateAddressPress && (
                <MenuItemWithTopDescription
                    description={translate('cardPage.cardDetails.address')}
                    title={address || translate('cardPage.cardDetails.updateAddress')}
                    numberOfLinesTitle={0}
                    shouldShowRightIcon
                    forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
                    onPress={onUpdateAddressPress}
                />
            )}
        </>
    );
}
