/** Accounts that several files refer to. Others are declared in the file that uses them. */
export const OLIVIA = 200_101;
export const MARCO = 200_102;
export const VERA = 200_103;
export const CARLA = 200_105;
export const PAOLO = 200_106;
export const UGO = 200_107;
export const RITA = 200_109;
export const BRUNO = 200_110;
export const SOFIA = 200_111;
/** Has automatic payouts. */
export const SUBSCRIBER = 200_164;
/** Has an order in the store that never completes. */
export const WAITING_SHOPPER = 200_165;
export const UNRELIABLE = 200_182;
/** Signed up with a friend's code, joined a group and got a refund. */
export const DINA = 200_193;
