/** Why the back-end can't start, in a sentence for the person who starts it. */
export class StartProblem extends Error {}
