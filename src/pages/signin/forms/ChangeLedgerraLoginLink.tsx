/*
 * Names the stored login and offers a link to go back from it. What going back does is left to the
 * surrounding form through onPress; the forms here pass clearSignInData, after which the page
 * chooses a form anew.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {endSentence} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

/** The way back for somebody who signs in with another login than they wanted. */
export function ChangeLedgerraLoginLink({onPress}: {onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);

    // Without a stored login the question is left out and the link remains. The double negation
    // matters for an empty login: React Native wants text inside a Text, and the bare string would
    // otherwise land directly in the View.
    return (
        <View style={[styles.changeLedgerraLoginLinkContainer, styles.alignItemsCenter]}>
            {!!credentials?.login && (
                <Text style={styles.textLabelSupporting}>{translate('loginForm.notYou', {user: formatPhoneNumber(credentials.login)})}</Text>
            )}
            <PressableWithFeedback role={CONST.ROLE.LINK} accessibilityLabel={translate('common.goBack')} onPress={onPress} shouldUseAutoHitSlop>
                <Text style={[styles.textLabel, styles.link]}>{endSentence(translate('common.goBack'))}</Text>
            </PressableWithFeedback>
        </View>
    );
}
