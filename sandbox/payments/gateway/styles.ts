/**
 * Style sheet for the gateway's pages, kept as one string. Pages are a single column at most 440px
 * wide, and most rules target bare elements, so the markup alone decides how a page looks. The
 * last two children of a dl, its final dt and dd, are drawn larger and bold, so whichever pair is
 * added last gets that emphasis. The .primary and .outcomes classes outrank the element rules for
 * buttons and sections. The input's zero min-width lets it shrink beside its neighbours in a
 * .field.
 */
export const STYLES = `
  * { box-sizing: border-box; }
  body { margin: 0; background: #f4f6fa; color: #1c2230; font: 15px/1.45 system-ui, Roboto, sans-serif; }
  main { max-width: 440px; margin: 0 auto; padding: 16px; display: grid; gap: 12px; }
  h1, h2, p, dl, dd { margin: 0; }
  h1 { font-size: 18px; }
  h2 { font-size: 13px; font-weight: 600; }
  h2, p, dt, label { color: #586174; }
  section { background: #fff; border: 1px solid #e1e6ef; border-radius: 14px; padding: 16px; display: grid; gap: 12px; }
  .notice { text-align: center; padding: 32px 20px; }
  dl { display: grid; grid-template-columns: 1fr auto; gap: 6px 16px; border-top: 1px solid #e1e6ef; padding-top: 12px; }
  dd { text-align: right; font-variant-numeric: tabular-nums; }
  dl > :nth-last-child(-n + 2) { color: #1c2230; font-size: 17px; font-weight: 700; }
  form { display: grid; gap: 12px; }
  label { display: grid; gap: 6px; font-size: 13px; }
  .field { display: flex; align-items: center; gap: 10px; padding: 0 12px; border: 1px solid #c9d1e0; border-radius: 10px; }
  input { flex: 1; min-width: 0; height: 46px; border: 0; background: none; color: #1c2230; font: inherit; font-size: 16px; }
  button, a {
    display: grid; place-items: center; width: 100%; min-height: 46px; border: 1px solid #c9d1e0; border-radius: 10px;
    background: #fff; color: #004182; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer;
  }
  .primary { min-height: 50px; border: 0; background: #004182; color: #fff; font-size: 16px; }
  .outcomes { background: none; border-style: dashed; border-color: #c9d1e0; gap: 8px; }
`;
