/// Shown in editing tools, but not to be changed there.
[AttributeUsage(AttributeTargets.Field)]
public class ReadOnlyAttribute : Attribute;
