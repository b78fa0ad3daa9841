import { Translate } from '@/i18n/Translate';
import { SelectableList } from '@/kit/fields/SelectableList';
import type { DocumentType } from './documentTypes';
import './DocumentChoice.css';

interface DocumentChoiceProps {
  types: readonly DocumentType[];
  /**
   * Group of translation keys. `DocumentsInfo` has longer names, which explain what a document is accepted
   * for.
   */
  names?: 'Documents' | 'DocumentsInfo';
  value: string;
  onChange: (type: string) => void;
}

const classes = { title: 'DocumentChoice--title' };

export const DocumentChoice = ({ types, names = 'Documents', ...choice }: DocumentChoiceProps) => (
  <SelectableList
    {...choice}
    classes={classes}
    initialItemHeight={60}
    options={types.map((name) => ({ name, title: <Translate name={`${names}.${name}`} /> }))}
  />
);
