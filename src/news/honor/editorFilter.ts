import escape from 'lodash/escape';

const LINE_BREAK = '(?:\\r\\n|\\r|\\n)';

/** Makes the markup of an article out of what a user has written. */
export function editorFilter(text: string): string {
  if (!text) return '<p></p>';
  return escape(text)
    .replace(/((?:https?|cmp):\/\/\S+)/g, '<a href="$1">$1</a>')
    .replace(new RegExp(`${LINE_BREAK}{2}`, 'g'), '</p><p>')
    .replace(new RegExp(LINE_BREAK, 'g'), '<br>')
    .replace(/\s\s/g, ' &nbsp');
}
