/**
 * Words the refusals of a name, with separate texts for special characters, reserved words, and a
 * comma or semicolon.
 */
export const personalDetails = {
    error: {
        cannotContainSpecialCharacters: "A name can't contain special characters.",
        containsReservedWord: "A name can't contain the words Ledgerra or Dovetta.",
        hasInvalidCharacter: "A name can't contain a comma or semicolon.",
    },
};
