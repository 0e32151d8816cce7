/** One line of a legal text. */
export type LegalRow = {
  kind: 'title' | 'heading' | 'paragraph' | 'spacer';
  text: string;
  /** Stands at the end of the line. */
  link?: { text: string; address: string };
};

const LINK = /\[(.+)\]\((.+)\)$/;

/**
 * The texts are written line by line: "# " begins the title, "## " a heading, and a paragraph may end
 * in a link, as in "官网：[打开](https://…)". Empty lines part the blocks.
 */
export const rowsOf = (text: string): LegalRow[] => text.trim().split('\n').map(rowOf);

function rowOf(line: string): LegalRow {
  if (!line) return { kind: 'spacer', text: '' };
  if (line.startsWith('# ')) return { kind: 'title', text: line.slice(2) };
  if (line.startsWith('## ')) return { kind: 'heading', text: line.slice(3) };
  const [whole, text, address] = LINK.exec(line) ?? [];
  if (!text || !address) return { kind: 'paragraph', text: line };
  return { kind: 'paragraph', text: line.slice(0, -whole!.length), link: { text, address } };
}

const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const lineOf = ({ text, link }: LegalRow) =>
  escape(text) + (link ? `<a href="${escape(link.address)}">${escape(link.text)}</a>` : '');

/** The text as a complete web page that needs nothing from outside. `style` adds to its looks. */
export function pageOf(text: string, style = ''): string {
  const body = rowsOf(text)
    .map((row) => {
      if (row.kind === 'title') return `<p class="header">${lineOf(row)}</p>\n<p>`;
      if (row.kind === 'heading') return `</p>\n<h4>${lineOf(row)}</h4>\n<p>`;
      return row.kind === 'spacer' ? '</p>\n<p>' : `${lineOf(row)}<br>`;
    })
    .join('');
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=320, user-scalable=no">
<style>
body { margin: 0; padding: 35px 20px; font: 15px/26px sans-serif; overflow-wrap: anywhere }
h4 { margin: 20px 0; font-size: 15px }
p:empty { display: none }
.header { font-size: 24px }
${style}</style>
</head>
<body>${body}</p></body>
</html>`;
}
