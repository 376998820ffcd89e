namespace Brondelix.Engine;

/// Fades all objects below it in the hierarchy, and decides whether players can use them.
/// If one group lies inside another, their alphas are multiplied, and players can use only what both groups allow.
public sealed class CanvasGroup : Behaviour
{
    public float alpha = 1;                 // may be above 1: a fade from 2 stays full for half its time
    public bool takesInput = true;          // buttons among its children can be pressed
    public bool blocksInput = true;         // the pointer stops at its children and doesn't reach what they cover
    public bool ignoresParentGroups;        // groups farther up in the hierarchy don't count

    /// Returns the alpha of all groups from the object upward, multiplied.
    public static float AlphaOf(SceneObject shown)
    {
        float result = 1;
        for (Transform? at = shown.Transform; at != null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is not { Enabled: true } group) continue;
            result *= Math.Clamp(group.alpha, 0, 1);
            if (group.ignoresParentGroups) break;
        }
        return result;
    }

    public static bool TakesInput(SceneObject target) => All(target, static group => group.takesInput);

    public static bool BlocksInput(SceneObject target) => All(target, static group => group.blocksInput);

    static bool All(SceneObject target, Func<CanvasGroup, bool> allows)
    {
        for (Transform? at = target.Transform; at != null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is not { Enabled: true } group) continue;
            if (!allows(group)) return false;
            if (group.ignoresParentGroups) break;
        }
        return true;
    }
}
