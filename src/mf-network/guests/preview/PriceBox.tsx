import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CloseIcon } from '@/icons/CloseIcon';
import { InfoIcon } from '@/icons/InfoIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { Money } from '@/lib/Money';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useGuestTexts } from '../useGuestTexts';

export const PriceBox = observer(function PriceBox({ post }: { post: SharingPostHit }) {
  const { t } = useGuestTexts();
  const [isExpanded, setExpanded] = useState(false);
  const { frequency: context, postTitle: title } = post;
  const price = Money.toString(post.monthlyPrice);

  if (!isExpanded) {
    return (
      <div className="SharingPreview--price">
        {t('SharingPreviewPanel.frequency', { context })}
        <FlatButton endIcon={<InfoIcon fontSize="small" />} onClick={() => setExpanded(true)}>
          {price}
        </FlatButton>
      </div>
    );
  }
  return (
    <div className="SharingPreview--price" data-open>
      <div>
        <p>
          <b>{t('SharingPreviewPanel.priceDetails', { context, price, title })}</b>
        </p>
        <p>{t('SharingPreviewPanel.priceDetailsMessage')}</p>
      </div>
      <MvIconButton
        color="primary"
        size="small"
        aria-label={t('SharingPreviewPanel.close')}
        onClick={() => setExpanded(false)}
      >
        <CloseIcon fontSize="small" />
      </MvIconButton>
    </div>
  );
});
