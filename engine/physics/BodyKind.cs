namespace Brondelix.Engine;

/// How a body moves: by forces and contacts, by its velocity alone, or not at all.
public enum BodyKind { Dynamic, Kinematic, Static }

/// What a body can't do. Stored data hold the numbers.
[Flags]
public enum Freeze { None = 0, X = 1, Y = 2, Position = 3, Rotation = 4, All = 7 }
