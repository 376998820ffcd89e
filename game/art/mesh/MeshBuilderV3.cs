namespace Tavik.Visual;

/// Builds the mesh that its object shows.
// later: the building. Until then it only colours what is drawn there.
public class MeshBuilderV3 : Behaviour
{
    Color color = Color.White;

    public virtual Color myColor
    {
        get => color;
        set
        {
            color = value;
            IColorHelper.ApplyOnThis(value, Transform, changeAplha: true);
        }
    }
}
