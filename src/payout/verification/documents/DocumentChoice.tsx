import { Translate } from '@/i18n/Translate';
import { SelectableList } from '@/kit/fields/SelectableList';
import type { DocumentType } from './documentTypes';
import './DocumentChoice.css';

interface DocumentChoiceProps {
  types: readonly DocumentType[];
  /** Where the longer names stand: those that say what a document may be used for. */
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
