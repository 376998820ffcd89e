namespace Tavik.Helpers;

public static partial class TavikUtility
{
    /// A value that a routine and its caller both read and write.
    public class Handle<T>(T initialValue)
    {
        public T value = initialValue;
    }
}
