namespace Brondelix.Engine;

/// Something a player can do. Stored data and scripts know it by its number.
/// If `RepeatsAnotherAction` is on, another action does the same as this one. So players can reuse this action's keys without being asked first.
public sealed record InputAction(int Id, string Name, bool IsAxis = false, bool RepeatsAnotherAction = false);
