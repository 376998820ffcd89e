namespace Brondelix.Engine;

/// Something a player can do. Stored data and scripts know it by its number. A spare one is only a second way to what another does: its keys are free.
public sealed record InputAction(int Id, string Name, bool IsAxis = false, bool IsSpare = false);
