namespace Tavik.Visual;

// The plants along the outline.
public partial class Frieze
{
    public bool enableSubPrefabs, optionalSubPrefabs;
    public FriezeSubPrefab horizontalPopulate, verticalPopulate, roofPopulate;
    public bool isDrawCallKiller = true;        // if on, `BuildMeshes(true)` marks the plants for a building tool that combines them into a few meshes
    public float globalSubPrefabProbabilityMul = 1, globalSubPrefabScaleyMul = 1;
    public int globalSeed;
    [NotStored] public Dice currentRandom;

    public void CreatePopulateObjects(ContinousFriezeData frieze, bool isBuild)
    {
        populateGo = new SceneObject("populatedObjects", Transform) { Layer = Object.Layer, Tag = optionalSubPrefabs ? "OptionalArt" : "Art" };
        Scatter(populateGo, frieze, currentRandom, globalSubPrefabProbabilityMul, globalSubPrefabScaleyMul);
        populateGo.Transform.LocalPosition = new(0, 0, offsetFromCenterFrieze);
        if (isBuild && isDrawCallKiller) populateGo.Add<CombineMeshBuilder>();
    }

    protected override PopulatedObject[] GrowingOn(eFriezeOrientation side)
    {
        var set = side switch { eFriezeOrientation.horizontal => horizontalPopulate, eFriezeOrientation.roof => roofPopulate, _ => verticalPopulate };
        return set != null ? set.populatedObjects : null;
    }

    protected override bool IsBare(int point) => DataOf(point / polyline2D.smoothingLevel).noSubPrefabs;

    protected override void Tint(PopulatedObject plant, int point, Dice dice)
    {
        var ground = friezeColor + (GetColor(point) - friezeColor) * plant.position.Y;
        foreach (var builder in plant.meshbuilders)
        {
            var own = plant.enableColor ? plant.colorRandom.At((float)dice.Double()) * DataOf(point / polyline2D.smoothingLevel).color : builder.myColor;
            builder.myColor = own * _populateColor * ground;
            builder.CompleteBuildMesh(false);
        }
        foreach (var sprite in plant.spriteRenderers)
            sprite.color = _populateColor * (plant.enableColor ? plant.colorRandom.At((float)dice.Double()) : sprite.color);
    }
}
