namespace Brondelix.Engine;

/// Something a player can do. Stored data and scripts know it by its number.
/// If `RepeatsAnotherAction` is on, another action does the same. Players may then bind this action's keys to other things.
public sealed record InputAction(int Id, string Name, bool IsAxis = false, bool RepeatsAnotherAction = false);
