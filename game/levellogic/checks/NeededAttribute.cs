/// The content builder rejects a level that leaves this field empty: a reference, a text, a layer mask, or a list, which mustn't have empty entries either.
[AttributeUsage(AttributeTargets.Field)]
public class NeededAttribute : Attribute;
