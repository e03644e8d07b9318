/*
 * Renders the gateway's HTML pages: a checkout with amounts, a test instrument and a pay button,
 * and a short notice with an optional link. Both hand their content to page, which wraps it in the
 * common document and styles and makes the response. They hold no state; the caller supplies every
 * amount and address.
 */
import { html, raw } from "hono/html";

import { respond } from "../../core/api";
import { rupees } from "../money";
import { STYLES } from "./styles";

/**
 * Content must come from the html helper, which escapes the plain strings put into it. The styles
 * go through raw because escaping would alter their quotes.
 */
export async function page(content: ReturnType<typeof html>, title = "Payment") {
  const markup = await html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${raw(`<style>${STYLES}</style>`)}
      </head>
      <body>
        <main>${content}</main>
      </body>
    </html>`;
  return respond(markup.toString(), "text/html; charset=utf-8");
}

export interface Link {
  label: string;
  href: string;
}

export const noticePage = (title: string, text: string, link?: Link) =>
  page(html`
    <section class="notice">
      <h1>${title}</h1>
      <p>${text}</p>
      ${link && html`<a class="primary" href="${link.href}">${link.label}</a>`}
    </section>
  `);

interface Checkout {
  title: string;
  subtitle: string;
  /** Above the amount due; deductions are negative. */
  lines: [label: string, amount: number][];
  /**
   * Shown as given, not summed from the lines, so the caller must keep the two in step.
   */
  due: number;
  instrument: { brand: string; number: string; iconUrl: string };
  /** Where the form is posted to pay. */
  payAction: string;
  /** The other ways in which a real payment can end. */
  forms?: Link[];
  /**
   * Outcomes that are reached by following a link, so nothing is posted.
   */
  links?: Link[];
}

/**
 * Puts the minus sign ahead of the formatted amount instead of passing a negative number to
 * rupees.
 */
const signed = (amount: number) => (amount < 0 ? `− ${rupees(-amount)}` : rupees(amount));

/**
 * The input has no name, so the form posts no fields and payAction alone must identify the
 * payment. Without forms and links, the hint about other outcomes is left out.
 */
export const checkoutPage = ({
  title,
  subtitle,
  lines,
  due,
  instrument,
  payAction,
  forms = [],
  links = [],
}: Checkout) =>
  page(html`
    <section>
      <header>
        <h1>${title}</h1>
        <p>${subtitle}</p>
      </header>
      <dl>
        ${lines.map(
          ([label, amount]) =>
            html`<dt>${label}</dt>
              <dd>${signed(amount)}</dd>`,
        )}
        <dt>To pay</dt>
        <dd>${rupees(due)}</dd>
      </dl>
    </section>
    <section>
      <form method="post" action="${payAction}">
        <label>
          ${instrument.brand}
          <span class="field">
            <img src="${instrument.iconUrl}" alt="" width="28" height="28" />
            <input value="${instrument.number}" readonly />
          </span>
        </label>
        <button class="primary">Pay ${rupees(due)}</button>
      </form>
    </section>
    <section class="outcomes">
      <h2>
        This is a test gateway: no real money moves. ${forms.length + links.length > 0 && "Other outcomes to try:"}
      </h2>
      ${forms.map(({ label, href }) => html`<form method="post" action="${href}"><button>${label}</button></form>`)}
      ${links.map(({ label, href }) => html`<a href="${href}">${label}</a>`)}
    </section>
  `);
