import DOMPurify from 'dompurify';

/** What is left of a backend's HTML: plain text structure, pictures, and links that lead somewhere harmless. */
export const cleanHtml = (html: string): string =>
  DOMPurify.sanitize(html, {
    ALLOWED_TAGS: [...texts, ...lists, ...tables, 'a', 'img'],
    ALLOWED_ATTR: ['href', 'src', 'alt', 'title', 'dir', 'lang', 'width', 'height', 'colspan', 'rowspan', 'start'],
    ALLOWED_URI_REGEXP: /^(https?:|mailto:|tel:|www\.|\/(?!\/))/i,
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  });

const texts = [
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'p', 'div', 'span', 'br', 'hr', 'blockquote', 'pre'],
  ...['strong', 'b', 'em', 'i', 'u', 's', 'small', 'sub', 'sup'],
];
const lists = ['ul', 'ol', 'li', 'dl', 'dt', 'dd'];
const tables = ['table', 'caption', 'thead', 'tbody', 'tfoot', 'tr', 'th', 'td'];
