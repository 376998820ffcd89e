namespace Brondelix.Engine;

/// Something a player can do. Stored data and scripts know it by its number.
public sealed record InputAction(int Id, string Name, bool IsAxis = false);
