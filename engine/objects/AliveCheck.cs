using System.Diagnostics.CodeAnalysis;

namespace Brondelix.Engine;

public static class AliveCheck
{
    /// Whether the object exists: neither null nor destroyed.
    public static bool Is<T>([NotNullWhen(true)] this T? candidate, [NotNullWhen(true)] out T? there) where T : EngineObject => (there = candidate) != null;
}
