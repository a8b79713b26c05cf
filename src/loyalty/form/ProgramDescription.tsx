import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { HAS_NAMED_ACTIONS } from '../../components/accessibility/HAS_NAMED_ACTIONS';
import { onDoubleTap } from '../../components/accessibility/onDoubleTap';
import { cls } from '../../components/theme/classes';
import { followLink } from '../../components/web/followLink';
import { HtmlTemplate } from '../../components/web/HtmlTemplate';
import { addressKind } from '../../platform/addressKind';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { type HtmlElement, type HtmlNode, parseHtml } from '../../text/parseHtml';
import type { LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

export function ProgramDescription({ program }: { program: LoyaltyProgramRecord }) {
  const { id, loyalty_type_id } = program;
  const { template, link, failure } = readDescription(program.description_html ?? '');
  useEffect(() => {
    if (!failure) return;
    // Not the whole record: it holds the customer's numbers.
    crashReporter.notify(new Error('Unable to parse Loyalty Program Description HTML'), {
      loyaltyProgram: { id, loyalty_type_id },
      error: { message: failure },
    });
  }, [failure, id, loyalty_type_id]);

  return (
    <HtmlTemplate
      {...(HAS_NAMED_ACTIONS && asOneElement(link))}
      template={template}
      defaultTextColor="GREY_6"
      defaultFontStyle="f_b2"
      defaultBoldFontStyle="f_c2"
      style={cls('mt3')}
    />
  );
}

const asOneElement = (link = ''): ViewProps => ({
  accessible: true,
  accessibilityRole: addressKind(link) ? 'button' : 'text',
  ...onDoubleTap(() => followLink(link), 'activate'),
});

/** The template would fail on the same HTML, so of what cannot be parsed it gets the words alone. */
function readDescription(html: string) {
  try {
    return { template: html, link: linksIn(parseHtml(html))[0]?.href };
  } catch (error) {
    return { template: html.replace(/<[^>]*>/g, ' '), failure: String(error) };
  }
}

const linksIn = (nodes: HtmlNode[]): HtmlElement[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string') return [];
    return node.tag === 'a' ? [node] : linksIn(node.children);
  });
