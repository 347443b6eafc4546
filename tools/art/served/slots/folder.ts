/** Where the parts of slot games lie among the pictures of the back-end. */
export const SLOT_FOLDER = 'app/images/games/slots';
