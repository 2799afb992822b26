export type ServiceSignInProps = {
    /** Called first, whatever becomes of the sign-in. */
    onPress?: () => void;
    isDisabled?: boolean;
};
