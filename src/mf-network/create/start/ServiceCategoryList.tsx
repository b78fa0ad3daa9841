import { CategoryIcon } from '@/icons/CategoryIcon';
import type { SharingService } from '@/services/groups/catalogue';
import { useServicesByCategories } from '../../data/catalogueHooks';
import { NoService } from './NoService';
import { ServiceWithImage } from './ServiceWithImage';
import { useStartTexts } from './useStartTexts';
import './ServiceCategoryList.css';

interface SectionProps {
  category: string;
  services: readonly SharingService[];
}

function CategorySection({ category, services }: SectionProps) {
  const { t } = useStartTexts();
  const key = `ServiceCategoryTitle.${category}` as 'ServiceCategoryTitle.music';
  return (
    <section className="ServiceCategory">
      <h2>
        <span className="ServiceCategory--icon">
          <CategoryIcon variant={category} />
        </span>
        {t(key, { defaultValue: t('ServiceCategoryTitle.other') })}
      </h2>
      <div className="ServiceCategory--services">
        {services.map((service) => (
          <ServiceWithImage key={service.id} service={service} />
        ))}
      </div>
    </section>
  );
}

/** Services by category, largest category first. With a filter, a flat list of the matching services. */
export function ServiceCategoryList({ filter }: { filter: string }) {
  const categories = Object.entries(useServicesByCategories());
  if (!filter) {
    return categories
      .filter(([, services]) => services.length > 0)
      .sort(([, one], [, other]) => other.length - one.length)
      .map(([category, services]) => (
        <CategorySection key={category} category={category} services={services} />
      ));
  }

  // Phones put a blank behind a suggested word.
  const query = filter.trim().toLowerCase();
  const matchingServices = categories
    .flatMap(([, services]) => services)
    .filter(({ name }) => name.toLowerCase().includes(query));
  // A service can belong to several categories.
  const services = new Map(matchingServices.map((service) => [service.id, service]));
  if (services.size === 0) return <NoService />;
  return (
    <div className="ServiceCategory--found">
      {[...services.values()].map((service) => (
        <ServiceWithImage key={service.id} service={service} />
      ))}
    </div>
  );
}
