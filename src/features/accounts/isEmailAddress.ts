/** Whether something can be an e-mail address. Which ones there are, the server knows: members must not be kept out here. */
export const isEmailAddress = (text: string) => /^[^\s@]+@([^\s@.]+\.)+[^\s@.]{2,}$/.test(text.trim());
