/** Days after the payment of a share in which its refund can be requested. */
export const REFUND_DAYS = 25;
