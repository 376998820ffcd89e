namespace Brondelix.Engine;

/// Marks a static field whose content may outlive a reset: caches that only depend on code.
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeepOnResetAttribute : Attribute;
