/** An order needs exactly the ten digits. */
export const isPhoneComplete = (phone: string) => /^\d{10}$/.test(phone);
