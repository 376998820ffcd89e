/// A collection of errors to look through.
public class ErrorLogViewer : Asset
{
    public ErrorData data = new();
}
