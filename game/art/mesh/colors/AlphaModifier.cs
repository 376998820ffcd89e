namespace Tavik.Visual;

/// Makes a mesh more opaque with the distance from its middle, in all directions or to one side.
public abstract class FadesFromMiddle : Behaviour, IMeshModifer
{
    public float minAlpha, maxAlpha = 1;
    public float distanceBlendAlpha = 5;            // units from the lowest alpha to the highest
    public bool uniDirectionnal;                    // if on, all directions count, in spite of the name
    public Vector3 blendDirection = new(0, 1, 0);   // used if `uniDirectionnal` is off. For each axis: above 0 shows only the mesh's positive side, below 0 only its negative side; 0 ignores the axis

    public int priority => 20;

    public bool HasModifications() => false;

    /// The colour of the mesh's builder, or null without one.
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

/// Reads the opacity of the `MeshBuilder` on the same object, but fades the mesh of the `MeshBuilderV3` there.
public class AlphaModifier : FadesFromMiddle
{
    protected override Color? BuilderColor => Get<MeshBuilder>().Is(out var builder) ? builder.myColor : null;
}

public class AlphaModifierV3 : FadesFromMiddle
{
    protected override Color? BuilderColor => Get<MeshBuilderV3>().Is(out var builder) ? builder.myColor : null;
}
