import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useHref } from 'react-router';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { KeyIcon } from '@/icons/KeyIcon';
import { LockIcon } from '@/icons/LockIcon';
import { NetworkIcon } from '@/icons/NetworkIcon';
import { HostLink } from '@/kit/buttons/HostLink';
import { CardLoadingOverlay } from '@/kit/lists/CardLoadingOverlay';
import { useOpenCard } from '@/kit/lists/useOpenCard';
import { PlainTooltip } from '@/kit/overlays/PlainTooltip';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { Stars } from '@/kit/text/Stars';
import type { MoneyLike } from '@/lib/Money';
import { urlPath } from '@/lib/urls';
import type { OwnPost, SecretStatus } from '@/services/groups/Group';
import { isDiscounted } from '@/services/groups/promoPricing';
import { similarGroupsPath } from '@/services/groups/similarGroupsPath';
import { dispatchPixel } from '@/services/pixel';
import { NavigationStore } from '@/stores/NavigationStore';
import { pictureOf } from '@/ui/people/pictureOf';
import { UserVerifiedBadge } from '@/ui/people/UserVerifiedBadge';
import { Image } from '@/ui/pictures/Image';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { isExperienceId } from '../experience/isExperienceId';
import { FeedStore } from '../FeedStore';
import { periodOf } from '../periodOf';
import { cardLabel } from './cardLabel';
import './PostCard.css';

interface PostCardProps extends OwnPost {
  /** Average rating of the owner: null without ratings, undefined while loading. */
  stars?: number | null | undefined;
  /** Shows the discounted price beside the original one. */
  variant?: 'sales' | undefined;
  /** The price is hidden if this is undefined. */
  originalPrice: MoneyLike | undefined;
  discountedPrice?: MoneyLike | undefined;
  /** "sharingCreated" also shows whether the group is public. */
  cardPosition?: 'network' | 'sharingCreated';
  /** Checks whether the group still accepts requests before opening it. */
  checkIfPostMustBeHidden?: boolean;
  children?: ReactNode;
}

export const PostCard = observer(function PostCard(props: PostCardProps) {
  const { details, admin, rating, stars, cardPosition, children } = props;
  const { id, title, image } = details;
  const path = urlPath`/post/${id}`;
  const label = cardLabel(props);

  const { isOpening, press } = useOpenCard(async (isPresent) => {
    const { checkIfPostMustBeHidden, originalPrice, discountedPrice } = props;
    const isOpen =
      !checkIfPostMustBeHidden ||
      (await FeedStore.checkIfUserShouldJoinGroup(id, similarGroupsPath(details), isPresent));
    if (!isOpen || !isPresent()) return;
    dispatchPixel('click-sharing-card', { details, originalPrice, discountedPrice });
    NavigationStore.stack(path);
  });

  return (
    <article className="PostCard" aria-busy={isOpening || undefined}>
      <div className="PostCard--cover">
        <Image uri={image} className="PostCard--picture" />
        {label && (
          <span className="PostCard--label" data-tone={label.tone}>
            <Text id={label.text} />
          </span>
        )}
      </div>
      <div className="PostCard--admin">
        <span className="PostCard--avatar">
          <Image uri={pictureOf(admin.id, admin.image)} className="PostCard--photo" />
          <UserVerifiedBadge userId={admin.id} className="PostCard--verified" />
        </span>
        <span className="PostCard--name">
          <b>{fullNameOf(admin)}</b>
          {admin.trust !== undefined && (
            <small>
              <Text id="PostCard.trust" /> <span>{admin.trust}%</span>
            </small>
          )}
        </span>
      </div>
      <h2 className="PostCard--title" title={title}>
        <HostLink to={path} href={useHref(path)} navigateToUrl={press} className="PostCard--link">
          {title}
        </HostLink>
      </h2>
      {props.originalPrice && <PostPrice {...props} originalPrice={props.originalPrice} />}
      {children}
      {cardPosition !== 'network' && <Visibility isPublic={details.isPublic} />}
      <div className="PostCard--line" data-stars={stars ?? undefined} data-unknown={stars === undefined}>
        <Text id="PostCard.rating" />
        {stars === null && <Text id="PostCard.ratingNotPresent" className="PostCard--faint" />}
        {typeof stars === 'number' && (
          <PlainTooltip content={<Text id="PostCard.ratingTooltip" />}>
            <Stars value={stars} />
          </PlainTooltip>
        )}
      </div>
      {rating && !isExperienceId(id) && <VaultStrip status={rating} serviceTag={details.serviceTag} />}
      {isOpening && <CardLoadingOverlay />}
    </article>
  );
});

const PostPrice = ({
  details,
  variant,
  originalPrice,
  discountedPrice,
}: PostCardProps & { originalPrice: MoneyLike }) => {
  const isOnSale = variant === 'sales' && discountedPrice && isDiscounted(discountedPrice, originalPrice);
  const period = periodOf(details);
  return (
    <p className="PostCard--price" data-sale={isOnSale || undefined}>
      {isOnSale && (
        <s>
          <Price value={originalPrice} />
        </s>
      )}
      <b>
        <Price value={isOnSale ? discountedPrice : originalPrice} />
      </b>
      {period !== 'once' && (
        <Text id={`PostCard.PostPrice.${period}.${isOnSale ? 'priceWithPromo' : 'priceWithoutPromo'}`} />
      )}
    </p>
  );
};

const Visibility = ({ isPublic }: { isPublic: boolean | undefined }) => (
  <p className="PostCard--line PostCard--visibility">
    <Text id="PostCard.postVisibilityTitle" />
    <span>
      <Text id={isPublic ? 'PostCard.postVisibilityPublic' : 'PostCard.postVisibilityPrivate'} />
      {isPublic ? <NetworkIcon /> : <LockIcon />}
    </span>
  </p>
);

/**
 * Shows whether the group's credentials are saved and work. Spotify groups share the owner's home address
 * instead, so they have other texts.
 */
const VaultStrip = observer(function VaultStrip(props: {
  status: SecretStatus;
  serviceTag: string | undefined;
}) {
  const kind = props.serviceTag === 'spotify' ? 'spotify' : 'default';
  const text = LanguageStore.get(runtimeKey(`PostCard.Vaultlet.${kind}.${props.status}`));
  return (
    <p className="PostCard--vault" data-status={props.status}>
      {text}
      <PlainTooltip content={text}>
        <KeyIcon aria-hidden />
      </PlainTooltip>
    </p>
  );
});
