namespace Brondelix.Content;

/// Something in the content is wrong. The message tells its maker what and where.
public sealed class ContentException(string message) : Exception(message);
