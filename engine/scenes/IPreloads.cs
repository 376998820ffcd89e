namespace Brondelix.Engine;

/// A component or script action that will load content by name, for example the foes that it spawns. `Preload` reads this content while the scene loads,
/// or the game would stutter when the content is needed.
public interface IPreloads
{
    IEnumerator<Wait> Preload();
}
