namespace Brondelix.Engine;

/// A picture that cameras draw into and materials read from.
public class Picture : Asset
{
}
