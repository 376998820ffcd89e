namespace Brondelix.Engine;

/// Marks a field that isn't public as part of what templates, copies and bundles hold.
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;

/// Marks a public field as state of the running game: neither copied nor stored.
[AttributeUsage(AttributeTargets.Field)]
public sealed class RuntimeAttribute : Attribute;
