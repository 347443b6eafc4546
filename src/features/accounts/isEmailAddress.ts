/** A deliberately loose check: the server knows which addresses exist, and no member must be locked out here. */
export const isEmailAddress = (text: string) => /^[^\s@]+@([^\s@.]+\.)+[^\s@.]{2,}$/.test(text.trim());
