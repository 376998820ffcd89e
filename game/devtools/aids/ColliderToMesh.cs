using Tavik.Visual;

/// Shows what heroes stand on, when the stored setting "LD" is 1.
public class ColliderToMesh : Behaviour
{
    PolygonCollider myPc2;
    MeshRenderer myMeshRenderer;

    public override void OnWake() => (myPc2, myMeshRenderer) = (Get<PolygonCollider>(), Get<MeshRenderer>());

    public override void OnStart()
    {
        myMeshRenderer.Enabled = StoredSettings.GetNumber("LD") == 1;
        if (!myMeshRenderer.Enabled) return;
        var mesh = new Mesh { Name = "Collider" };
        mesh.SetVertices([.. myPc2.points.Select(static point => point.WithZ(0))]);
        mesh.SetTriangles([.. new TavikTriangulator([.. myPc2.points]).Triangulate()]);
        mesh.Changed();
        myMeshRenderer.SharedMesh = mesh;
    }
}
