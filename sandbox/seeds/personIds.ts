/** Whom seeds, cases and tests know by name. Whoever appears in one file only is named there. */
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
/** Whose order in the store never ends. */
export const WAITING_SHOPPER = 200_165;
/** The owner whom members are unhappy with. */
export const UNRELIABLE = 200_182;
/** Signed up with a friend's code, joined a group and got the share back. */
export const DINA = 200_193;
