/// Figures that built meshes share.
public class MeshBuilderSetting : Asset
{
    public Curve DefaultVertexModifierCurve;    // how a curve bends a mesh before its designer has drawn another
}
