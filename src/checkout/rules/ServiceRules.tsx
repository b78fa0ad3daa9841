import { sharingRulesOf } from '@/services/groups/sharingRules';
import { Text } from '@/ui/text/Text';
import './ServiceRules.css';

export function ServiceRules({ tag }: { tag: string }) {
  const rules = sharingRulesOf(tag);
  if (!rules) return null;
  return (
    <dl className="ServiceRules">
      <dt>
        <Text id="Rules.scope" />
      </dt>
      <dd>
        <Text id={`Rules.scopes.${rules.scope}`} />
      </dd>
      {rules.mode && (
        <>
          <dt>
            <Text id="Rules.mode" />
          </dt>
          <dd>
            <Text id={`Rules.modes.${rules.mode}`} />
          </dd>
        </>
      )}
    </dl>
  );
}
