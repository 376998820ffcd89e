// later: its contents.
public class ErrorLogViewer : Asset;
