namespace Brondelix.Engine;

/// Marks a static field that a reset leaves as it is, for instance a cache.
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeepOnResetAttribute : Attribute;
