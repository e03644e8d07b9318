/**
 * Drives the control page around the embedded app. Forms and fields become commands posted under
 * `/_sandbox/`, and once a second `refresh` reads the outbox, settings, faults and one activity
 * list and redraws from them. The server holds the state, so a change made elsewhere shows up too.
 * The selects get their options before the first refresh, because a select cannot show a value it
 * has no option for.
 */
const $ = (selector) => document.querySelector(selector);
const { accounts, appointments, permissions, cities } = JSON.parse($("#lists").textContent);

const walletPush = {
  notification: { title: "Cashback", body: "See what is in your wallet" },
  data: { type: "Wallet" },
};
/**
 * The keys are the labels of the example list, and the values are whole commands that land in the
 * text box as JSON, ready to edit and send.
 */
const EXAMPLES = {
  "Push, app in the background": { push: walletPush, state: "background" },
  "Push, app in the foreground": { push: walletPush, state: "foreground" },
  "Push that launches the app": {
    push: { data: { type: "Feedback", appointmentId: appointments.awaitingFeedback } },
    state: "quit",
  },
  "Incoming call": { push: { data: { type: "call_patient", name: "Dr. Amna Riaz" } } },
  Link: { link: "/pakistan/lahore/dermatologist" },
  "Invitation link": { dynamicLink: "https://www.heliva.example/?invitedBy=HV-1" },
  Route: { route: "SetLocation", params: {} },
  "In-app message": { inAppMessage: { title: "Free check-up week", body: "Book by Friday." } },
  "Forced update": {
    update: "downloaded",
    remoteConfig: {
      show_update_banner: true,
      force_update: { value: true, heading: "Update Heliva", text: "This version is no longer supported." },
    },
  },
};

function element(tag, properties, ...children) {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children);
  return node;
}

const read = async (path) => (await fetch(`/_sandbox/${path}`)).json();
/**
 * Without a body argument JSON.stringify gives undefined, and the request goes out empty, as for
 * "reset".
 */
const post = async (path, body) =>
  (await fetch(`/_sandbox/${path}`, { method: "POST", body: JSON.stringify(body) })).json();
const command = (body) => post("device", body);
/**
 * Using `replace` loads the app's start page without adding an entry to the browser's history.
 */
const restartApp = () => $("iframe").contentWindow.location.replace("/");

/** Rows are redrawn only when they change, so that a code can be selected and copied. */
function showRows(list, rows) {
  if (list.dataset.rows === JSON.stringify(rows)) return;
  list.dataset.rows = JSON.stringify(rows);
  list.replaceChildren(
    ...rows.map(([key, text]) => element("li", {}, element("code", {}, key), element("span", { title: text }, text))),
  );
}

/**
 * Entries are told apart by their fields: a request has a `method`, an analytics entry a
 * `channel`, and the rest are shown as text or JSON.
 */
function activityRow(entry) {
  if (entry.method) return [entry.method, entry.url];
  if (entry.channel) return [entry.channel, `${entry.name} ${JSON.stringify(entry.params ?? {})}`];
  return ["•", typeof entry === "string" ? entry : JSON.stringify(entry)];
}

/**
 * The select offers only cities, while a typed command can set any position, so this finds the
 * option to show. The result is compared as JSON text, so its keys must stand in the same order as
 * in the options. Distance in degrees is enough for ranking, and null selects "No fix".
 */
function nearestCity(position) {
  if (!position) return null;
  const distance = ({ latitude, longitude }) =>
    Math.hypot(latitude - position.latitude, longitude - position.longitude);
  const { latitude, longitude } = cities.toSorted((one, other) => distance(one) - distance(other))[0];
  return { latitude, longitude };
}

function showSettings(settings) {
  const show = (field, value) => {
    // The field in use is left alone, or the refresh each second would overwrite what is being
    // typed.
    if (field !== document.activeElement) field[field.type === "checkbox" ? "checked" : "value"] = value;
  };
  for (const field of document.querySelectorAll("[data-setting]")) show(field, settings[field.dataset.setting]);
  show($("#position"), JSON.stringify(nearestCity(settings.position)));
  for (const name of permissions) show($(`#permission-${name}`), settings.permissions[name] ?? "ask");
}

function showFaults(faults) {
  // An entry with `times` at 0 is hidden, while one without `times` stays listed.
  const active = faults.filter(({ times }) => times !== 0);
  $("#fault output").value = active.map(({ match, mode }) => `${match}: ${mode}`).join(", ") || "Nothing is broken.";
}

const FRAME_AND_KEYS = 92;
/**
 * A window 514 high gives (514 - 92) / 844 = 0.5; from 936 up the factor stays at 1.
 */
const fitPhone = () => $(".phone").style.setProperty("--fit", Math.min(1, (innerHeight - FRAME_AND_KEYS) / 844));

async function refresh() {
  const kind = $("#activity-kind").value;
  // The reads run side by side, and if one fails the round ends before anything is redrawn.
  // Requests have a list of their own; other kinds are keys of the device record.
  const [outbox, settings, faults, activity] = await Promise.all([
    read("outbox"),
    read("device/settings"),
    read("faults"),
    kind === "requests" ? read("requests") : read("device").then((record) => record[kind]),
  ]);
  showRows(
    $("#outbox"),
    outbox
      .slice(-3)
      .reverse()
      .map(({ to, code }) => [code, `to ${to}`]),
  );
  showRows($("#activity"), activity.slice(-50).reverse().map(activityRow));
  showSettings(settings);
  showFaults(faults);
}

/** `send` gets the form's fields, and gives what to say about the outcome. */
function onSubmit(form, send) {
  form.onsubmit = async (event) => {
    event.preventDefault();
    // `send` must return a promise, since `catch` hangs on it. It turns a failure, such as a
    // command that is not valid JSON, into text for the form's output.
    form.querySelector("output").value = await send(Object.fromEntries(new FormData(form))).catch(String);
  };
}

showRows(
  $("#accounts"),
  accounts.map(({ phone, about }) => [phone, about]),
);

for (const field of document.querySelectorAll("[data-setting]")) {
  field.onchange = () => command({ [field.dataset.setting]: field.type === "checkbox" ? field.checked : field.value });
}

for (const permission of permissions) {
  const onchange = ({ target }) => command({ permission, answer: target.value });
  const answers = ["ask", "granted", "denied", "blocked"].map((answer) => new Option(answer));
  const select = element("select", { id: `permission-${permission}`, onchange }, ...answers);
  $("#permissions").append(element("label", { className: "row" }, element("span", {}, permission), select));
}

// The rest pattern leaves latitude and longitude, so the option's value is the very JSON that
// `onchange` parses and sends. "null" becomes a real null.
$("#position").append(
  ...cities.map(({ name, ...position }) => new Option(name, JSON.stringify(position))),
  new Option("No fix", "null"),
);
$("#position").onchange = ({ target }) => command({ position: JSON.parse(target.value) });

const showExample = () => ($("textarea").value = JSON.stringify(EXAMPLES[$("#example").value], null, 2));
$("#example").append(...Object.keys(EXAMPLES).map((name) => new Option(name)));
$("#example").onchange = showExample;
showExample();

onSubmit($("#doctor"), async (fields) => (await post("doctor", fields)).message);
onSubmit($("#instant-call"), async () => (await post("instant-call/accept")).message);
// The answer has a message when the command was refused or drew a remark; otherwise the form says
// "Sent."
onSubmit($("#command"), async (fields) => (await command(JSON.parse(fields.command))).message ?? "Sent.");
onSubmit(
  $("#fault"),
  async (fault) => (await post("faults", { ...fault, ms: 3000 })).message ?? "Broken until mended.",
);

onSubmit($("#claim"), async () => (await post("claims/pay", {})).message);

$("#mend").onclick = () => fetch("/_sandbox/faults", { method: "DELETE" }).then(refresh);
$("#back").onclick = () => command({ back: true });
$("#restart").onclick = restartApp;
// The order matters: the world is replaced first, then the storage that this page shares with the
// app's frame is emptied, and only then does the app start again, with neither old data nor an old
// session.
$("#reset").onclick = async () => {
  await post("reset");
  localStorage.clear();
  restartApp();
};

fitPhone();
addEventListener("resize", fitPhone);

// The sandbox may be restarting; the next round tries again.
const refreshQuietly = () => refresh().catch(() => undefined);
void refreshQuietly();
setInterval(refreshQuietly, 1000);
