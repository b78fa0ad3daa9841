const BULLET = /^- /;
const NUMBER = /^\d+\. /;

/** Removes the backslashes of escaped characters. */
const unescapeText = (text: string) => text.replace(/\\([^\w\s])/g, '$1');

function Block({ text }: { text: string }) {
  const lines = text.split('\n');
  const listMarker = [BULLET, NUMBER].find((one) => lines.every((line) => one.test(line)));
  if (!listMarker) return <p>{unescapeText(text)}</p>;
  const List = listMarker === BULLET ? 'ul' : 'ol';
  return (
    <List>
      {lines.map((line) => (
        <li key={line}>{unescapeText(line.replace(listMarker, ''))}</li>
      ))}
    </List>
  );
}

/** Renders the part of Markdown that the descriptions use: paragraphs and lists of plain text. */
export const Markdown = ({ text }: { text: string }) =>
  text
    .trim()
    .split(/\n{2,}/)
    .map((block) => <Block key={block} text={block} />);
