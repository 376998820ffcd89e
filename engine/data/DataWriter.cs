namespace Brondelix.Engine;

internal sealed class DataWriter
{
    public void Plain<T>(T value) => throw new NotImplementedException();
    public void PlainAll<T>(ReadOnlySpan<T> values) => throw new NotImplementedException();
    public bool Count(int? count) => throw new NotImplementedException();
    public void Text(string? value) => throw new NotImplementedException();
    public void Link(EngineObject? value) => throw new NotImplementedException();
    public void Record(object? value) => throw new NotImplementedException();
    public void Type(Type? type) => throw new NotImplementedException();
}
internal sealed class DataReader
{
    public T Plain<T>() => throw new NotImplementedException();
    public T[] PlainAll<T>(int count) => throw new NotImplementedException();
    public void PlainAll<T>(Span<T> into) => throw new NotImplementedException();
    public int Count() => throw new NotImplementedException();
    public string? Text() => throw new NotImplementedException();
    public EngineObject? Link() => throw new NotImplementedException();
    public object? Record(object? own) => throw new NotImplementedException();
    public Type? Type() => throw new NotImplementedException();
}
