import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';

/** One step of several, with its number. */
export function OrderedListRow({index, children}: {index: number; children: ReactNode}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.gap2]}>
            <Text>{`${index}.`}</Text>
            <View style={[styles.flex1, styles.gap3]}>{children}</View>
        </View>
    );
}

type FormHelpMessageRowWithRetryButtonProps = {message: string; isButtonSmall?: boolean; onRetry: () => void};

/** What could not be fetched, and the button that tries again. */
export function FormHelpMessageRowWithRetryButton({message, isButtonSmall = false, onRetry}: FormHelpMessageRowWithRetryButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap3]}>
            <FormHelpMessage message={message} style={[styles.flex1, styles.mt0]} />
            <Button small={isButtonSmall} medium={!isButtonSmall} text={translate('domain.retry')} isDisabled={isOffline} onPress={onRetry} />
        </View>
    );
}
