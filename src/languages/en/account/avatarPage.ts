/**
 * Words the choice of a profile picture, by upload, letter or creature, with separate messages for
 * a picture that couldn't be made and one that couldn't be saved.
 */
export const avatarPage = {
    chooseLetter: 'Or choose a letter',
    chooseCreature: 'Or choose a creature',
    creature: ({number}: {number: number}) => `Creature ${number}`,
    // For example, letter B with number 3 gives "Letter B, colour 3".
    letter: ({letter, number}: {letter: string; number: number}) => `Letter ${letter}, colour ${number}`,
    notSaved: "The picture couldn't be made. Please try again.",
    title: 'Edit profile picture',
    uploadFailed: "Your picture couldn't be saved. Please try again.",
    uploadPhoto: 'Upload photo',
};
