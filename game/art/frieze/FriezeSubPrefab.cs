namespace Tavik.Visual;

/// All that grows on one kind of edge of a drawn ground: on its floors, its walls or its ceilings.
public class FriezeSubPrefab : Behaviour
{
    public Frieze.LevelArtPointType orientation;
    public Material friezeMaterial;
    public PopulatedObject[] populatedObjects = [];
}
