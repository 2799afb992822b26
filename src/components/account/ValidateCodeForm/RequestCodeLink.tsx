import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ValidateCodeCountdown} from '@/components/account/ValidateCodeCountdown';
import {Text} from '@/components/kit/basics/Text';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type RequestCodeLinkProps = {
    onRequestCode: () => void;
    isDisabled?: boolean;
    /** The last request is still on its way, or has failed: nobody is told then that a code was sent. */
    isNotSent?: boolean;
    /** The last code is of no more use already when this is first drawn, so nobody has to wait for it. */
    isDue?: boolean;
};

/** Says when another code can be had, and then offers it. */
export function RequestCodeLink({onRequestCode, isDisabled = false, isNotSent = false, isDue = false}: RequestCodeLinkProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isCountingDown, setIsCountingDown] = useState(!isDue);
    const [wasRequested, setWasRequested] = useState(false);

    const request = () => {
        setIsCountingDown(true);
        setWasRequested(true);
        onRequestCode();
    };

    return (
        <View style={[styles.gap2, styles.alignItemsStart]}>
            {isCountingDown ? (
                <ValidateCodeCountdown onCountdownFinish={() => setIsCountingDown(false)} />
            ) : (
                <PressableWithFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('validateCodeForm.magicCodeNotReceived')}
                    disabled={isDisabled}
                    onPress={request}
                    shouldUseAutoHitSlop
                >
                    <Text style={[styles.textLabel, isDisabled ? styles.textSupporting : styles.link]}>
                        {translate('validateCodeForm.magicCodeNotReceived')}
                    </Text>
                </PressableWithFeedback>
            )}
            {wasRequested && isCountingDown && !isNotSent && <DotIndicatorMessage type="success" messages={{sent: 'validateCodeForm.newCodeSent'}} />}
        </View>
    );
}
