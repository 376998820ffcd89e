/// Errors that somebody has gathered, to look at.
public class ErrorLogViewer : Asset
{
    public ErrorData data = new();
}
