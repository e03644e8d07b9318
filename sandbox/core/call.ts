import type { Account } from "../accounts/account";
import type { World } from "../world";
import { type ReceivedRequest, type Upload, uploadsOf } from "./receivedRequest";
import { fail } from "./refusals";

/** The app spells a missing value in all of these ways. */
const ABSENT = new Set(["", "null", "undefined"]);

const jsonPairs = (json: unknown) =>
  Object.entries(typeof json === "object" && json !== null ? json : {}).map(([key, value]) => [key, String(value)]);

/** What a handler knows about the request it answers. */
export class Call {
  /** Where this sandbox is served, without a final slash; for addresses in replies. */
  readonly origin: string;
  readonly url: URL;
  readonly json: unknown;
  readonly headers: Record<string, string>;
  readonly uploads: Upload[];
  private readonly values: string[][];

  constructor(
    readonly world: World,
    url: string,
    received: ReceivedRequest,
    pathParams: Record<string, string>,
  ) {
    this.url = new URL(url);
    this.origin = this.url.origin;
    this.json = received.json;
    this.headers = received.headers;
    this.uploads = uploadsOf(received);
    this.values = [
      ...this.url.searchParams,
      ...received.fields,
      ...jsonPairs(received.json),
      ...Object.entries(pathParams),
    ];
  }

  /** Every value of a repeated field, from the query, the body or the path. */
  list(name: string) {
    return this.values.flatMap(([key, value = ""]) =>
      (key === name || key === `${name}[]`) && !ABSENT.has(value) ? [value] : [],
    );
  }

  /** A field's last value. */
  text(name: string) {
    return this.list(name).at(-1);
  }

  required(name: string) {
    return this.text(name) ?? fail(422, `The ${name} field is required.`);
  }

  number(name: string) {
    const value = Number(this.text(name));
    return Number.isNaN(value) ? undefined : value;
  }

  flag(name: string) {
    return ["1", "true"].includes(this.text(name) ?? "");
  }

  get token() {
    return this.headers.token ?? this.text("token");
  }

  /** The caller's account, or nothing for a guest. A token that is given must be good. */
  visitor(): Account | undefined {
    const { token } = this;
    if (token === undefined) return undefined;
    return (
      this.world.accounts.find((account) => account.tokens.includes(token)) ??
      fail(401, "Your session has expired. Please log in again.")
    );
  }

  /** The caller's account. A `user_id` in the request must be its own. */
  account(): Account {
    const account = this.visitor() ?? fail(401, "Please log in to continue.");
    const claimed = this.number("user_id") ?? account.id;
    return claimed === account.id ? account : fail(403, "This record belongs to another account.");
  }

  /** The caller's share of a store's records. */
  own<Entry extends { accountId: number }>(entries: Entry[]) {
    const { id } = this.account();
    return entries.filter(({ accountId }) => accountId === id);
  }

  /** Lets a record through when it is the caller's. */
  owned<Entry extends { accountId: number }>(entry: Entry) {
    return entry.accountId === this.account().id ? entry : fail(403, "This record belongs to another account.");
  }
}
