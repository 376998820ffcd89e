/// The content builder refuses a level that leaves this field empty: a reference, a text, a mask of layers, or a list, which may have no holes either.
[AttributeUsage(AttributeTargets.Field)]
public class NeededAttribute : Attribute;
