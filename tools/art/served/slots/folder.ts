/** The slot games' folder among the back-end's pictures. */
export const SLOT_FOLDER = 'app/images/games/slots';
