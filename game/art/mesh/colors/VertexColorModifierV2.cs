namespace Tavik.Visual;

/// Gives the builder on the same object another colour. The first build only takes note of the new colour; the second one shows it.
public class VertexColorModifierV2 : Behaviour, IMeshModifer
{
    public bool blendWithOriginalVertexColor;
    public MeshBuilderV3 mb;
    public Color color, lastColor;

    public int priority => 30;

    public override void OnStart() => (mb, lastColor) = (Get<MeshBuilderV3>(), color);

    /// Returns true once after each change of colour.
    public bool HasModifications()
    {
        bool isNew = color != lastColor;
        lastColor = color;
        return isNew;
    }

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (mb != null) mb.myColor = lastColor = color;
    }
}
