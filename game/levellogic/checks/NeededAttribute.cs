/// The content builder rejects a level that leaves this field empty. The field can hold a reference, a text, a layer mask or a list.
/// A list mustn't have empty entries either.
[AttributeUsage(AttributeTargets.Field)]
public class NeededAttribute : Attribute;
