namespace Brondelix.Engine;

/// What a contact hook is told: who touches whom, where, and how fast.
public readonly struct Contact
{
}
