/**
 * Draws three people on a disc, of whom the front one varies. The table gives a colour and extra
 * shapes per role; the component looks up the role and paints the extras last, so that crown and
 * badge lie on top.
 */
const looks = {
  joiner: {
    front: '#fa7d95',
    extra: (
      <>
        <circle cx="76" cy="76" r="14" fill="#d62950" stroke="#fff" strokeWidth="4" />
        <path d="M76 69.5v13M69.5 76h13" stroke="#fff" strokeWidth="3.5" strokeLinecap="round" />
      </>
    ),
  },
  admin: {
    front: '#835bf9',
    extra: (
      <>
        <path d="m35 25-2-15 8.5 6L48 6l6.5 10 8.5-6-2 15Z" fill="#fea41d" />
        <circle cx="76" cy="76" r="14" fill="#fea41d" stroke="#fff" strokeWidth="4" />
        <circle cx="76" cy="76" r="7" stroke="#fff3dc" strokeWidth="2.5" />
      </>
    ),
  },
};

/** Members of a group, with its owner or a new member in front. */
export function PeopleIllustration({
  leading: frontPerson = 'joiner',
  size = 93,
}: {
  /**
   * Taken from the table's keys, so a role added there is accepted here too.
   */
  leading?: keyof typeof looks;
  /**
   * Width and height in pixels. The view box stays at 96, so 93 scales the drawing to about 97 %.
   */
  size?: number;
}) {
  // "admin" gives a violet figure with a crown; the default gives a pink one with a plus badge.
  const { front, extra } = looks[frontPerson];
  return (
    <svg width={size} height={size} viewBox="0 0 96 96" fill="none" aria-hidden="true">
      <circle cx="48" cy="48" r="46" fill="#eae8fe" />
      <g fill="#b9b0f8">
        <circle cx="22" cy="43" r="8.5" />
        <path d="M8 70.7C9 60 15 54 22 54s14 6 15 20l-7 16.3A46 46 0 0 1 8 70.7Z" />
        <circle cx="74" cy="43" r="8.5" />
        <path d="M88 70.7C87 60 81 54 74 54s-14 6-15 20l7 16.3A46 46 0 0 0 88 70.7Z" />
      </g>
      <g fill={front} stroke="#eae8fe" strokeWidth="3">
        <path d="M22 85.9C22 66 34 57 48 57s26 9 26 28.9a46 46 0 0 1-52 0Z" />
        <circle cx="48" cy="38" r="13" />
      </g>
      {extra}
    </svg>
  );
}
