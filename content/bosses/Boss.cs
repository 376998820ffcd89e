namespace Brondelix.Content.Puppets;

/// One of those who guard a way. He is made like any creature, fought in an arena of his own, and stands in no pen.
public abstract class Boss(string kind) : Creature(kind)
{
    /// An arrow beside that spot of him, while his animator is in one of those states: for who hasn't found out yet when and where he can be hurt.
    protected static PointsWhereItHurts PointAt(AI2DController him, Transform spot, Vector2 beside, params string[] open)
    {
        var here = new SceneObject("Here", him.Transform).At(0, 0, -1).Child("Sign", sign => sign.Off().DrawnAsArrow(1.5f));
        return here.Put<PointsWhereItHurts>(p => (p.whose, p.spot, p.beside, p.open) = (him, spot, beside, open));
    }
}
