/** What analytics is told about a press on one of the home screen's own controls. */
export const pressOnHome = (entityName: string) => ({
  entity_name: entityName,
  screen_name: "Home",
  source_of_action: "Home",
});
