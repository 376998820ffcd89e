namespace Brondelix.Content.Puppets;

/// A boss who guards a way. He is made like any creature, but fought in an arena of his own, not tried in the showground's pens.
public abstract class Boss(string kind) : Creature(kind)
{
    /// Shows an arrow beside a weak spot while the boss's animator is in one of the `open` states.
    /// The arrow is for players who haven't found out yet when and where to hurt him.
    protected static WeakSpotSign MarkWeakSpot(AI2DController him, Transform spot, Vector2 beside, params string[] open)
    {
        var here = new SceneObject("Here", him.Transform).At(0, 0, -1).Child("Sign", sign => sign.Off().DrawnAsArrow(1.5f));
        return here.Add<WeakSpotSign>(p => (p.boss, p.spot, p.tipOffset, p.vulnerableStates) = (him, spot, beside, open));
    }
}
