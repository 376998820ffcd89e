namespace Tavik.Visual;

/// All that grows on one kind of edge.
public class FriezeSubPrefab : Behaviour
{
    public Frieze.LevelArtPointType orientation;
    public Material friezeMaterial;
    public PopulatedObject[] populatedObjects = [];
}
