namespace Brondelix.Engine;

/// Marks a non-public field that belongs in templates, copies and bundles.
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;

/// Marks a public field as state of the running game: neither copied nor stored.
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotStoredAttribute : Attribute;
