namespace Tavik.Visual;

/// Only logs which objects still use it. Earlier versions rebuilt the object's mesh in every frame.
public class UpdateMeshBuilderV3 : UpdateOnVisible
{
    public MeshBuilderV3 meshbuilder;
    public Color color;
    [NotStored] public IMeshModifer[] allModifiers;

    public override void StartVisible()
    {
        (meshbuilder, color) = (Get<MeshBuilderV3>(), Color.White);
        allModifiers = Object.GetAll<IMeshModifer>();
        Log.Info("!!!UpdateMeshBuilderV3 found on :\u00a0{0}", Name);
    }
}
