namespace Brondelix.Content;

/// Something in the content is wrong. The message says what and where.
public sealed class ContentException(string message) : Exception(message);
