/*
 * Filters markup through DOMPurify with two closed lists, which replace the library's defaults, so
 * a tag or attribute has to be named here to survive.
 */
import DOMPurify from 'dompurify';

const ALLOWED_TAGS = [
  ...['a', 'b', 'blockquote', 'br', 'center', 'code', 'del', 'div', 'em', 'figcaption', 'figure', 'font'],
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'hr', 'i', 'img', 'ins', 'li', 'mark', 'ol', 'p', 'pre', 's'],
  ...['section', 'small', 'span', 'strike', 'strong', 'sub', 'sup', 'table', 'tbody', 'td', 'tfoot', 'th'],
  ...['thead', 'tr', 'u', 'ul'],
];
/**
 * Names starting with data- or aria- pass by the two flags below; loading-text has no such prefix
 * and must be listed.
 */
const ALLOWED_ATTR = [
  ...['align', 'alt', 'class', 'color', 'colspan', 'height', 'href', 'loading-text', 'rel', 'rowspan', 'src'],
  ...['style', 'target', 'title', 'width'],
];

/** Markup from outside (the backend, remote configuration) reduced to content and its formatting. */
export function sanitizeHtml(markup: string): string {
  return DOMPurify.sanitize(markup, {
    ALLOWED_TAGS,
    ALLOWED_ATTR,
    ALLOW_DATA_ATTR: true,
    ALLOW_ARIA_ATTR: true,
  });
}
