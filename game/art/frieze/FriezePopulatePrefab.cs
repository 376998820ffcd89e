namespace Tavik.Visual;

/// All that grows on one kind of edge of a drawn ground.
public class FriezePopulatePrefab : Behaviour
{
    public const string editorFreizeName = "editorFreize";

    public QuorCurveToBoxCollider.LevelArtPointType orientation;
    public Material friezeMaterial;
    public PopulatedObject[] populatedObjects = [];
    public Vector2 friezeScale = new(1, 0.2f);
    public SceneObject editorFreize;
}
