import { useState } from 'react';
import useSWR from 'swr';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { Markdown } from './Markdown';

const PREVIEW_LENGTH = 500;

async function fetchText(url: string): Promise<string> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  return response.text();
}

export function MarkdownDescription({ description }: { description: string }) {
  const [isOpen, setOpen] = useState(false);
  const { data: text } = useSWR(description, fetchText, {
    suspense: false,
    revalidateOnFocus: false,
    onError: console.warn,
  });
  if (!text) return null;
  return (
    <>
      <article>
        <Markdown text={isOpen ? text : `${text.slice(0, PREVIEW_LENGTH)}...`} />
      </article>
      <FlatButton size="small" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {isOpen ? 'NASCONDI' : 'CONTINUA A LEGGERE'}
      </FlatButton>
    </>
  );
}
