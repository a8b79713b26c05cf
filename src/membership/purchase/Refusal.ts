/** A purchase that was turned down by the server or the device. Its message, unlike a script's, is for the customer. */
export class Refusal extends Error {}
/** Before they buy again, customers are to look at what they hold. */
export class Unconfirmed extends Refusal {}
