/** An error with a message for the player. The app reads `success` and `error` of the reply, whatever its status. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = 200,
    /** Further fields of the reply, such as an error code. */
    readonly details: object = {},
  ) {
    super(message);
  }

  get reply() {
    return { success: false, error: this.message, ...this.details };
  }
}
