namespace Brondelix.Engine;

/// Something a player can do. Stored data and scripts know it by its number.
/// An alternative action only repeats another one, so its keys may be used for other things.
public sealed record InputAction(int Id, string Name, bool IsAxis = false, bool RepeatsAnotherAction = false);
