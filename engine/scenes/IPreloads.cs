namespace Brondelix.Engine;

/// A component that loads something by name when it wakes or starts. Whatever it needs is read while the scene loads,
/// or the scene's first frame would have to wait for all of that.
public interface IPreloads
{
    IEnumerator<Wait> Preload();
}
