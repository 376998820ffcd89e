namespace Brondelix.Content.Puppets;

/// One of those who guard a way. He is made like any creature, fought in an arena of his own, and stands in no pen.
public abstract class Boss(string kind) : Creature(kind);
