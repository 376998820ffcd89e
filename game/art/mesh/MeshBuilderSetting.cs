/// Values that all built meshes share.
public class MeshBuilderSetting : Asset
{
    public Curve DefaultVertexModifierCurve;    // how a mesh is bent until its designer draws another curve
}
