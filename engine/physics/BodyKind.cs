namespace Brondelix.Engine;

/// How a body moves: by forces and contacts, by its velocity alone, or not at all.
public enum BodyKind { Dynamic, Kinematic, Static }

/// Movements that a body can't make. Stored data contain the numbers, so they mustn't change.
[Flags]
public enum Freeze { None = 0, X = 1, Y = 2, Position = 3, Rotation = 4, All = 7 }
