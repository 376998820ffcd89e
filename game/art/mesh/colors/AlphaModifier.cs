namespace Tavik.Visual;

/// Lets a mesh fade in with the distance from its own middle, in all directions or to one side.
public abstract class FadesFromMiddle : Behaviour, IMeshModifer
{
    public float minAlpha, maxAlpha = 1;
    public float distanceBlendAlpha = 5;            // units from one to the other
    public bool uniDirectionnal;                    // the distance counts, whichever way
    public Vector3 blendDirection = new(0, 1, 0);   // the axes that count, and the side of the middle on which it shows

    public int priority => 20;

    public bool HasModifications() => false;

    /// Of the builder whose mesh it is; null without one.
    protected abstract Color? BuilderColor { get; }

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (BuilderColor is not { } look)
        {
            TavikDebug.LogArtSettingsWarning("AlphaModifier : no MeshBuilder in " + Name, this);
            return;
        }
        var painted = new Color[mesh.colors.Length];
        for (int i = 0; i < painted.Length; i++) painted[i] = mesh.colors[i].WithAlpha(AlphaAt(mesh.vertices[i], look.A));
        mesh.colors = painted;
    }

    float AlphaAt(Vector3 vertex, float whole)
    {
        if (!uniDirectionnal)
            for (int axis = 0; axis < 3; axis++)
                if (blendDirection[axis] == 0) vertex[axis] = 0;
                else if (Sign(vertex[axis]) != Sign(blendDirection[axis])) return minAlpha;
        return whole * Blend(minAlpha, maxAlpha, vertex.Length() / distanceBlendAlpha);
    }
}

/// For a mesh of the older builder.
public class AlphaModifier : FadesFromMiddle
{
    protected override Color? BuilderColor => Get<MeshBuilder>().Is(out var builder) ? builder.myColor : null;
}

public class AlphaModifierV3 : FadesFromMiddle
{
    protected override Color? BuilderColor => Get<MeshBuilderV3>().Is(out var builder) ? builder.myColor : null;
}
